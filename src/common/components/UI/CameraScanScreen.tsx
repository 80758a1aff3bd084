/*
 * Shows a live camera with a frame and a shutter button, and hands one photo to the
 * `onTakePicture` callback of the route. The camera gives its handle through `onReady`; until then
 * a press only flashes. Each press starts its own flash and its own capture, and the first capture
 * that yields a photo calls the callback and then goes back. Captures that end later, or after the
 * screen has gone, are ignored.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { CM } from '@/common/components/Base/theme/CM';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Photo } from '@/platform/photos/photos';
import { Camera, type CameraHandle } from '@/platform/views/Camera';

const FLASH = 130;
const FRAME_MARGIN = 2 * MAIN_PADDINGHORIZONTAL;

type Props = { route: { params?: { onTakePicture?: (photo: Photo) => void } } };

/** Takes one photo for whoever opened it. */
export function CameraScanScreen({ route }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { button } = useTheme().color;
  const [camera, setCamera] = useState<CameraHandle>();
  // A count and not a flag, because flashes overlap: with presses at 0 and 50 ms it goes 1, 2,
  // then 1 at 130 and 0 at 180, so the first timer does not cut the second flash short.
  const [flashes, setFlashes] = useState(0);
  // A ref, since several pending `shoot` calls must see the change at once; state would stay as it
  // was in the render each call began in.
  const isDone = useRef(false);
  useEffect(
    () => () => {
      // Leaving the screen while a capture is pending counts as done, so a late photo neither
      // reaches the callback nor goes back a second time.
      isDone.current = true;
    },
    [],
  );

  const shoot = async () => {
    setFlashes((running) => running + 1);
    setTimeout(() => setFlashes((running) => running - 1), FLASH);
    const photo = await camera?.takePhoto();
    // Quick presses take several photos. The first one saved is the answer; the others must not close the opener too.
    if (!photo || isDone.current) return;
    isDone.current = true;
    route.params?.onTakePicture?.(photo);
    DeeplinkManager.goBack();
  };

  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      <Camera onReady={setCamera} />
      {flashes > 0 && <View testID="flash" style={styles.flash} />}
      <SVGBase
        xml={ImageManager.commons.camera_frame}
        width={CM.screenWidth() - 2 * FRAME_MARGIN}
        style={[styles.frame, { top: (CM.screenHeight() * 3) / 8 }]}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('camera.shutter')}
        onPress={shoot}
        style={[styles.shutter, { left: CM.screenWidth() / 2 - 32 }]}
      >
        <SVGBase xml={ImageManager.v2.icon32.camera_32px} color={button.white} />
      </Pressable>
    </SafeAreaWrapper>
  );
}

const useStyles = themedStyles(({ background, button }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  flash: { ...StyleSheet.absoluteFill, backgroundColor: background.white, opacity: 0.5 },
  frame: { position: 'absolute', left: FRAME_MARGIN },
  shutter: {
    position: 'absolute',
    bottom: MAIN_PADDINGBOTTOM,
    padding: 16,
    borderRadius: 50,
    backgroundColor: button.primaryNormal,
  },
}));
