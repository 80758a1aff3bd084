import { CameraView, scanFromURLAsync, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Photo } from '../photos/photos';
import '../photos/qr';
import { settle } from '../settle';

export interface Code {
  /** The text in the code. */
  readonly data: string;
  readonly type: string;
}

export interface CameraHandle {
  /** The photo once it is saved, or none when the camera failed. */
  takePhoto(): Promise<Photo | undefined>;
}

type Props = {
  torch?: boolean;
  /** Called with every code that the camera sees, again and again while it sees it. */
  onCode?: (code: Code) => void;
  onReady?: (camera: CameraHandle) => void;
  style?: StyleProp<ViewStyle>;
};

/** The live picture of the back camera. It asks for the permission when it is first drawn, and stays dark without it. */
export function Camera({ torch = false, onCode, onReady, style }: Props) {
  const camera = useRef<CameraView>(null);
  const [permission, ask] = useCameraPermissions();
  const mayAsk = permission && !permission.granted && permission.canAskAgain;
  useEffect(() => {
    if (mayAsk) ask().catch(() => {});
  }, [mayAsk, ask]);

  const takePhoto = () => settle(async () => camera.current?.takePictureAsync(), undefined, 15_000);
  return (
    <View style={[styles.box, style]}>
      {permission?.granted && (
        <CameraView
          ref={camera}
          style={styles.picture}
          facing="back"
          enableTorch={torch}
          barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
          onBarcodeScanned={onCode && (({ data, type }) => onCode({ data, type }))}
          onCameraReady={() => onReady?.({ takePhoto })}
        />
      )}
    </View>
  );
}

/** The codes in a saved picture; none when it cannot be read. */
export const readCodes = (picture: string) =>
  settle<readonly Code[]>(() => scanFromURLAsync(picture, ['qr']), [], 15_000);

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: 'black', overflow: 'hidden' },
  picture: { flex: 1 },
});
