/*
 * A text link followed by a small arrow. `disabled` both blocks the press and greys the link, and
 * `subject` is only heard, never drawn.
 */
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

type Props = {
  text: string;
  /** The room that it belongs to: a screen reader hears such a link on every card. */
  subject: string;
  underline?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** A small link on a room's card. */
export function ArrowLink({ text, subject, underline, disabled, onPress }: Props) {
  const { textDisable, textTextLink } = useTheme().color.typography;
  // One colour serves the text and the arrow, so they cannot differ when the link is disabled.
  const color = disabled ? textDisable : textTextLink;
  // The label joins both texts, as in "Details, Twin room". The slop adds 10 on each side, so a
  // row as low as its 16 high arrow answers over 36.
  return (
    <Touchable
      accessibilityLabel={`${text}, ${subject}`}
      disabled={disabled}
      hitSlop={10}
      onPress={onPress}
      style={styles.row}
    >
      <TextStyled size="extraBage" weight="medium" underline={underline} color={color}>
        {text}
      </TextStyled>
      <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} width={16} height={16} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
