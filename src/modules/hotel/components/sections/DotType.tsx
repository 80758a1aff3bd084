/*
 * Draws the dots and the connecting lines of a timeline, in colours of the current theme.
 */
import { View } from 'react-native';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** A step of a timeline. */
export function DotType({ type }: { type?: string }) {
  const { icon } = useTheme().color;
  // A missing or unknown type finds no colour: the dot is then invisible but still takes 16
  // points, its 12 and a margin of 2 on both sides.
  const colours: Record<string, string> = { complete: icon.complete, primary: icon.fillPrimary, error: icon.error };
  return <View style={[useStyles().dot, { backgroundColor: colours[type ?? ''] }]} />;
}

/** Leads from a step to the next. */
export const LineV = () => <View style={useStyles().line} />;

const useStyles = themedStyles(({ dividers }) => ({
  dot: { width: 12, height: 12, margin: 2, borderRadius: 6 },
  line: { flexGrow: 1, width: 0.5, backgroundColor: dividers.defaultBoarder },
}));
