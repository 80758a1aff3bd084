/*
 * Looks like an input field but is one button: typing happens nowhere here, and a press only calls
 * onPress. The value and the mode come from the parent, which also does the checking that mode
 * reports.
 */
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  /**
   * An empty string means that nothing is chosen: the placeholder takes its place, in regular
   * weight, with the icon in the disabled colour.
   */
  value: string;
  placeholder: string;
  icon: string;
  onPress: () => void;
  disabled?: boolean;
  mode?: InputTextMode;
};

/** Shows the chosen interest, and opens the screen that chooses one. */
export function InterestCard({ value, placeholder, icon, onPress, disabled, mode }: Props) {
  const styles = useStyles();
  const { fillPrimary, disable } = useTheme().color.icon;
  // Later styles win over earlier ones. Disabled changes only the background and the mode only the
  // border, so a card can show both; without a mode there is no border.
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      style={[
        styles.card,
        disabled && styles.disabled,
        mode === InputTextModeEnum.ERROR && styles.refused,
        mode === InputTextModeEnum.PASS && styles.passed,
      ]}
    >
      <SVGBase xml={icon} width={20} height={20} color={value ? fillPrimary : disable} />
      <TextStyled
        size="small"
        weight={value ? 'semibold' : 'regular'}
        color={value ? 'textComplete' : 'textPlaceholder'}
        numberOfLines={2}
        style={styles.text}
      >
        {value || placeholder}
      </TextStyled>
    </Touchable>
  );
}

/**
 * The height is fixed at 54 and a border is drawn inside it, so a change of mode does not shift
 * what lies around the card.
 */
const useStyles = themedStyles(({ background, icon }) => ({
  card: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 16,
    paddingRight: 10,
    borderRadius: 16,
    backgroundColor: background.white,
    ...shadows.card,
  },
  disabled: { backgroundColor: background.disabled },
  refused: { borderWidth: 1, borderColor: icon.error },
  passed: { borderWidth: 1, borderColor: icon.complete },
  text: { flex: 1 },
}));
