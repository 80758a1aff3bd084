/*
 * Offers two ways to recover a password, by mobile number or by e-mail, as tabs under a common
 * heading. This component only holds the frame and the choice of tab; each tab view clears its own
 * form store and draws its own form. The chosen index lives in a store, and observer redraws the
 * tabs when it changes.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { NewTabView } from '@/common/components/Base/tabs/NewTabView';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { TabForgotEmailView } from './TabForgotEmailView';
import { TabForgotMobileView } from './TabForgotMobileView';

/** Sends a code to whoever forgot the password. */
export const ForgotPasswordScreen = observer(function ForgotPasswordScreen() {
  // Since the index is in the store and not in component state, it outlives the screen; nothing
  // here sets it back on opening.
  const { ForgotPasswordUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const styles = useStyles();
  return (
    <SafeAreaWrapper noneFocus={['bottom']} style={styles.screen}>
      <ContainerShadow>
        <View style={styles.heading}>
          <SVGBase xml={ImageManager.v2.icon32.Password_32px} color={icon.fillPrimary} />
          <TextStyled role="heading" aria-level={1} weight="bold" size="small">
            {t('member.forgot.password.header')}
          </TextStyled>
        </View>
        <NewTabView
          currentIndexTab={store.currentIndexTab}
          setIndex={(index) => {
            // The index follows the order of the children below: 0 is the mobile tab, 1 the e-mail
            // tab. Reordering them changes what a stored index means.
            store.currentIndexTab = index;
          }}
        >
          <TabForgotMobileView key="forgotMobile" tabtitle={t('member.signin.mobile.tab')} />
          <TabForgotEmailView key="forgotEmail" tabtitle={t('member.signin.email.tab')} />
        </NewTabView>
      </ContainerShadow>
    </SafeAreaWrapper>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginBottom: 8,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
  },
}));
