/*
 * Draws the line between sections and a cover that hides the last one. `RemoveLiner` must directly
 * follow a `Liner`, as it is placed by that height.
 */
import { View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/**
 * Shared with `cover`, whose margins and height add up to minus this: -40 + 20 - 29.5 = -49.5.
 */
const HEIGHT = 49.5;

/** Ends a section. */
export function Liner() {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <Divider position="left" lineStyle={styles.line} />
    </View>
  );
}

/** Lies over the `Liner` of the last section, whichever that is. */
export const RemoveLiner = () => <View pointerEvents="none" style={useStyles().cover} />;

const useStyles = themedStyles(({ background }) => ({
  box: { height: HEIGHT, justifyContent: 'center' },
  line: { height: 1.5, opacity: 0.4 },
  cover: { height: 20, marginTop: -40, marginBottom: 20 - HEIGHT, backgroundColor: background.white },
}));
