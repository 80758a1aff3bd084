/*
 * Shows a guest score in a coloured pill with its wording beside it, aligned to the right end of
 * the column. Both texts are drawn just as they are passed in, so the caller does the formatting
 * and the translating.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  /**
   * Already text: no rounding or number format is applied here.
   */
  score: string;
  /** The text beside it, translated. */
  scoreKey: string;
  style?: StyleProp<ViewStyle>;
};

/** The score that guests have given a hotel. */
export function Reviews({ score, scoreKey, style }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.column, style]}>
      <View style={styles.row}>
        <View style={styles.pill}>
          <Text weight="semibold" style={styles.score}>
            {score}
          </Text>
        </View>
        <Text weight="semibold" style={styles.label}>
          {scoreKey}
        </Text>
      </View>
    </View>
  );
}

/**
 * The score is set 2 smaller than its label. Only the label may shrink, so a long wording wraps
 * and leaves the pill whole.
 */
const useStyles = themedStyles(({ button, typography }) => ({
  column: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pill: { paddingVertical: 2, paddingHorizontal: 12, borderRadius: 12, backgroundColor: button.primaryNormal },
  score: { fontSize: FontManager.extraBage - 2, color: typography.textWhite },
  label: { flexShrink: 1, fontSize: FontManager.extraBage, color: typography.textButton },
}));
