/*
 * Shows a text that cannot be edited, such as a traveller's special request. What goes beyond the
 * third line is cut off.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** A text of up to three lines in a pale frame. */
export function FramedText({ text, isGrey }: { text: string; isGrey?: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.frame}>
      <Text numberOfLines={3} style={isGrey && styles.grey}>
        {text}
      </Text>
    </View>
  );
}

/**
 * `grey` changes the text alone; the border and the background stay as they are.
 */
const useStyles = themedStyles(({ background, border, typography }) => ({
  frame: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: border,
    backgroundColor: background.whiteOverlay,
  },
  grey: { color: typography.textDisable },
}));
