import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  icon: string;
  iconColor?: string;
  text: string;
  /** The text is something that the traveller has chosen or filled in. */
  isDone?: boolean;
  /** The trip is over or cancelled. */
  isGrey?: boolean;
  endIcon?: string;
  onPress?: () => void;
};

/** A card of one line: a person of the booking, or an option. */
export function IconRow({ icon, iconColor, text, isDone, isGrey, endIcon, onPress }: Props) {
  const styles = useStyles();
  const colors = useTheme().color.icon;
  const grey = isGrey ? colors.disable : undefined;
  return (
    <Card onPress={onPress} style={styles.row}>
      <SVGBase xml={icon} width={24} height={24} color={grey ?? iconColor ?? colors.fillPrimary} />
      <Text weight="semibold" style={[styles.text, isDone && styles.done, isGrey && { color: grey }]}>
        {text}
      </Text>
      {!!endIcon && <SVGBase xml={endIcon} width={24} height={24} color={grey ?? colors.black} />}
    </Card>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  text: { flex: 1, minWidth: 0, marginVertical: 0, fontSize: FontManager.textSmall }, // a surname is one long word
  done: { color: typography.textComplete },
}));
