/*
 * Lets a member type a promotion's code and join with it. The promotion is looked up once by the
 * key in the route; an effect then leaves the screen if there is nothing to join, or puts the
 * sign-in over it if a member is needed. Presses of the apply button go through one `OneAtATime`,
 * and a refusal is remembered as the refused text, from which the field's error state is derived.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { ParallaxScrollView } from '@/common/components/Base/layout/ParallaxScrollView';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { OneAtATime } from '@/core/state/OneAtATime';
import { Auth, type AuthParams } from '@/modules/memberAccount/routes';
import { CustomerPromotionManager } from './CustomerPromotionManager';
import { joinPromotion } from './joinPromotion';
import { type PromotionPlace, promotionLabel } from './promotionLabel';

/**
 * The params are optional because the sign-in's callback navigates here without them.
 */
type Props = NativeStackScreenProps<{ PromotionProgram: { promotionId?: string } | undefined }, 'PromotionProgram'>;

/** The sign-in lies over this screen: it leads back here, or out of both. */
function askToSignIn(): void {
  const { navigation } = DeeplinkManager;
  // `cancel` pops two screens, the sign-in and this one, since a guest left here could not use the
  // promotion.
  const params: AuthParams['SigninScreen'] = {
    callback: () => navigation.navigate(MainStack.PromotionProgram),
    cancel: () => navigation.pop(2),
  };
  navigation.navigate(MainStack.AuthStack, { screen: Auth.SigninScreen, params });
}

/** Where a member joins a promotion with its code. */
export function PromotionProgram({ navigation, route }: Props) {
  const { AuthStore } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { top } = useInsets();
  // Looked up at mount and then held, so neither a reload of the promotions nor a change of the
  // route's params swaps it while the member types. A missing id becomes an empty key.
  const [promotion] = useState(() => CustomerPromotionManager.get(route.params?.promotionId ?? ''));
  // Kept in state so that all renders share one instance; a new one per render would not know of a
  // join still running.
  const [joining] = useState(() => new OneAtATime());
  const [code, setCode] = useState('');
  const [refused, setRefused] = useState<string>();
  useEffect(() => {
    // Covers an unknown promotion as well as one without a code. The pop happens after the first
    // render, so the code below must cope with an undefined `promotion`.
    if (!promotion?.code) navigation.pop();
    else if (promotion.login && !AuthStore.token) askToSignIn();
  }, [promotion, navigation, AuthStore]);

  const text = (place: PromotionPlace) => t(promotionLabel(promotion, place));
  // Comparing texts instead of keeping a flag ties the error to what was sent. If `ABC` is sent
  // and the field reads `ABCD` when the refusal arrives, no error appears on the new text.
  const isRefused = refused === code;
  const apply = () =>
    joining.run(async () => {
      // An empty field is not sent and gives no error. `code` is the text at the time of the
      // press, even if the member types on while waiting.
      if (promotion && code && !(await joinPromotion(promotion, code))) setRefused(code);
    });
  return (
    <ParallaxScrollView
      automaticallyAdjustKeyboardInsets
      headerHeight={250}
      header={<CachedImage source={{ uri: promotion?.cover }} resizeMode="cover" style={styles.cover} />}
      renderFixedHeader={() => (
        <Touchable
          accessibilityLabel={t('navbar.back')}
          onPress={() => navigation.pop()}
          style={[styles.back, { marginTop: Math.max(top, 8) }]}
        >
          <SVGBase xml={ImageManager.v2.icon24.Left_24px} color={icon.strokeWhite} />
        </Touchable>
      )}
      contentContainerStyle={styles.panel}
    >
      <View style={styles.intro}>
        <Title type="normal" level={1} text={text('page.title')} />
        <TextStyled color="textBody">{text('page.description')}</TextStyled>
      </View>
      <TextInput
        editable
        changeRealtime
        value={code}
        onChangeText={(typed) => {
          // Forgets the refusal on a real change, so that typing `ABCD` and going back to `ABC`
          // does not bring the error back unasked. A report of the same text leaves the error
          // standing.
          if (typed !== code) setRefused(undefined);
          setCode(typed);
        }}
        placeholder={text('page.input.placeholder')}
        iconLeft={ImageManager.v2.icon24.coupon_24px}
        iconLeftColor={isRefused ? icon.error : icon.fillEmpty}
        buttonRight
        buttonRightType="solid"
        buttonRightText={text('page.input.apply.button')}
        buttonRightAction={apply}
        mode={isRefused ? InputTextModeEnum.ERROR : InputTextModeEnum.NORMAL}
        errorMessage={text('page.input.error.message')}
      />
      <TextStyled color="textBody">{text('page.guidance')}</TextStyled>
    </ParallaxScrollView>
  );
}

/**
 * The cover's 250 must match `headerHeight` above. The panel's margin of -15 pulls it up over the
 * cover, so that the picture shows behind its rounded corners.
 */
const useStyles = themedStyles(() => ({
  cover: { width: '100%', height: 250 },
  back: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 16,
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.45)',
  },
  panel: { gap: 16, marginTop: -15, padding: 16, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  intro: { gap: 8 },
}));
