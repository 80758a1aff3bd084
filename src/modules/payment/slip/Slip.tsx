/*
 * Lays out a picture-sized page out of sight, ready to be captured through `refShot`; the caller
 * supplies the content and holds the ref.
 */
import type { ComponentRef, RefObject } from 'react';
import { View, type ViewProps } from 'react-native';
import { AppImageManager } from '@/common/assets/AppImageManager';
import { Inert } from '@/common/components/Base/layout/Inert';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

export type SlipRef = RefObject<ComponentRef<typeof View> | null>;
type Props = ViewProps & { refShot: SlipRef };

/** One screen of what is saved as a picture, under the app's name. It lies above the page, where nobody sees it. */
export function Slip({ refShot, style, children, ...rest }: Props) {
  const styles = useStyles();
  // At a height of 800 the slip starts at -1600 and ends at -800, a full screen above its parent's
  // top edge.
  const height = CM.screenHeight();
  // `collapsable={false}` keeps React Native from flattening the view away, so the ref has a
  // native view to capture.
  return (
    <Inert inert style={[styles.place, { top: -2 * height }]}>
      <View {...rest} ref={refShot} collapsable={false} style={[styles.slip, { height }, style]}>
        <SVGBase {...AppImageManager.getSvgPropFullcontent('payment.image.save.logo.wnd')} style={styles.logo} />
        {children}
      </View>
    </Inert>
  );
}

const useStyles = themedStyles(({ background }) => ({
  place: { position: 'absolute', left: 0, right: 0 },
  slip: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    backgroundColor: background.whiteOverlay,
  },
  logo: { marginBottom: 60 },
}));
