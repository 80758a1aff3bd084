/*
 * Takes codes from the camera or from a picked picture and hands their text to
 * DeeplinkManager.parse. Both ways share one handler, which lets a code through and then drops
 * others until its link is done and a pause has passed. The camera is mounted only while the
 * screen has the focus. CameraScanner is the bare camera view, exported with its own torch and
 * style.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { chosenState } from '@/common/components/Base/chosenState';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { Camera, type Code, readCodes } from '@/platform/views/Camera';

/**
 * Milliseconds from the end of parse, not from the sighting: a link that takes 5000 ms keeps other
 * codes out for 6000 ms in all.
 */
const PAUSE = 1000;

/** Takes one code at a time: the camera reports the same one again and again. */
function useCodeHandler(): (code: Code) => Promise<void> {
  // A ref and not state: a report that comes before the next render must already see the new
  // value, and nothing drawn depends on it.
  const isOpen = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // On unmount the cleanup reads timer.current at that moment, so it cancels the latest pause.
  useEffect(() => () => clearTimeout(timer.current), []);
  return async ({ data }) => {
    // An empty code returns before the gate closes, so it does not keep out a readable one that
    // follows.
    if (!isOpen.current || !data) return;
    // This must come before the await. The camera goes on reporting while parse runs, and each
    // report would start another parse if the gate closed only afterwards.
    isOpen.current = false;
    // Anybody can print a code: it may only name a screen of the app, never open a page.
    await DeeplinkManager.parse(data, true);
    timer.current = setTimeout(() => {
      isOpen.current = true;
    }, PAUSE);
  };
}

/** Reads QR codes that hold a link into the app, from the camera or from a saved picture. */
export function ScannerScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { button } = useTheme().color;
  // Kept in the screen and not in the camera view, so the choice outlasts the camera being
  // unmounted when the focus is lost.
  const [torch, setTorch] = useState(false);
  const handleCode = useCodeHandler();
  const isFocused = useIsFocused();

  // When nothing is picked, address is empty and the list of codes too, so nothing is followed. A
  // failure of picking, reading or following ends in the log and leaves the screen usable.
  const scanPicture = async () => {
    try {
      const picked = await ImageManager.choosePhotoFromLibrary();
      // The picker may give a list or a single value; of a list only the first entry is read.
      const address = Array.isArray(picked) ? picked[0] : picked;
      const [code] = address ? await readCodes(address) : [];
      // A picture passes the same gate as the camera, so its code is dropped while another link is
      // being followed or the pause still runs. Of several codes in one picture only the first
      // counts.
      if (code) await handleCode(code);
    } catch (error) {
      console.log('The picture could not be scanned', error);
    }
  };

  // The order matters: later siblings are drawn on top, so the mask covers the camera while the
  // title and the buttons stay above the mask and can be pressed.
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      {/* The camera is off below the screen that a code opened: still in sight, the code would open it again. */}
      {isFocused && <CameraScanner handleBarCodeScanned={handleCode} flash={torch} />}
      <SVGBase
        xml={ImageManager.commons.Subtract}
        width={CM.screenWidth()}
        height={CM.screenHeight()}
        style={styles.mask}
      />
      <Text weight="bold" centered style={styles.title}>
        Scan QR Code
      </Text>
      <View style={styles.actions}>
        <Touchable accessibilityLabel={t('camera.torch')} {...chosenState(torch)} onPress={() => setTorch(!torch)}>
          <SVGBase xml={ImageManager.commons.Flashlight} />
        </Touchable>
        <Touchable accessibilityLabel={t('camera.gallery')} onPress={scanPicture}>
          <SVGBase xml={ImageManager.commons.Gallery} />
        </Touchable>
      </View>
      <Touchable accessibilityLabel={t('camera.close')} onPress={() => DeeplinkManager.goBack()} style={styles.close}>
        <SVGBase xml={ImageManager.v2.icon24.Close_24px} color={button.white} />
      </Touchable>
    </SafeAreaWrapper>
  );
}

type CameraScannerProps = {
  handleBarCodeScanned?: (code: Code) => void;
  /** The torch, off when absent. */
  flash?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function CameraScanner({ handleBarCodeScanned, flash, style }: CameraScannerProps) {
  // The caller's style comes last and so wins over the default, for instance over the radius of
  // 14.
  return <Camera onCode={handleBarCodeScanned} torch={flash} style={[camera.view, style]} />;
}

const camera = StyleSheet.create({ view: { flex: 1, borderRadius: 14 } });

const useStyles = themedStyles(({ typography }) => ({
  screen: { flex: 1, backgroundColor: 'black' },
  mask: { position: 'absolute', left: 0, top: 0 },
  title: {
    position: 'absolute',
    top: 64,
    width: '100%',
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    fontSize: FontManager.small,
    color: typography.textWhite,
  },
  actions: {
    position: 'absolute',
    bottom: 64,
    width: '100%',
    paddingHorizontal: 32,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  close: { position: 'absolute', top: 64, left: 32, width: 64, height: 64 },
}));
