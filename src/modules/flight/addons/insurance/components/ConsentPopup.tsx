/*
 * Shows a popup with a title, a text that scrolls and a button to accept. It keeps no state: the
 * caller decides through `visible` whether it is shown, and learns of the outcome through the two
 * callbacks. Accepting calls `onPress` and nothing more, so closing the popup afterwards is up to
 * the caller.
 */
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Popup } from '@/common/components/UI/Popup';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * `onPress` stands for consent. `onClose` stands for leaving without it, and is given both to the
 * cross and to the popup itself.
 */
type Props = { title: string; text: string; visible: boolean; onClose: () => void; onPress: () => void };

/** A text to agree to. */
export function ConsentPopup({ title, text, visible, onClose, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { black } = useTheme().color.icon;
  // The heading and the button lie outside the scroll view, so they stay in sight however long the
  // text is, and the text can be accepted without scrolling to its end.
  return (
    <Popup visible={visible} onClose={onClose}>
      <View style={styles.head}>
        <Title type="normal" text={title} style={styles.title} />
        <Touchable accessibilityLabel={t('common.close')} onPress={onClose} style={styles.close}>
          <SVGBase xml={ImageManager.v2.icon24.Close_24px} color={black} />
        </Touchable>
      </View>
      <ScrollView showsVerticalScrollIndicator={false} tabIndex={0}>
        {/* Claims the touch, so that a drag scrolls the text and does not swipe the popup away. */}
        <View onStartShouldSetResponder={() => true} style={styles.text}>
          <TextStyled size="extraSmall">{text}</TextStyled>
        </View>
      </ScrollView>
      <Button type="solid" size="medium" text={t('common.accept')} onPress={onPress} containerStyle={styles.accept} />
    </Popup>
  );
}

/**
 * The padding of `close` is inside the touchable, so it widens the area that takes the tap and not
 * just the space around the cross.
 */
const useStyles = themedStyles(({ background }) => ({
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, backgroundColor: background.whiteOverlay },
  title: { flex: 1, paddingVertical: 8 },
  close: { padding: 12 },
  text: { paddingTop: 16, paddingHorizontal: 16 },
  accept: { margin: 16 },
}));
