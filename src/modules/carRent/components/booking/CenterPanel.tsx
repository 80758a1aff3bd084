/*
 * Gives centred dialogs a common frame that grows with its content up to a limit and scrolls
 * beyond it.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** The white box of a dialog in the middle of the screen. */
export function CenterPanel({ children }: { children: ReactNode }) {
  // On a screen 800 high the panel stops at 640. The sizes are worked out anew in each render.
  const size = { width: CM.getScreenWidthWithMainPadding(), maxHeight: 0.8 * CM.screenHeight() };
  return (
    <View style={[useStyles().panel, size]}>
      <ScrollView>{children}</ScrollView>
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  panel: { alignSelf: 'center', padding: 16, borderRadius: 16, backgroundColor: background.white },
}));
