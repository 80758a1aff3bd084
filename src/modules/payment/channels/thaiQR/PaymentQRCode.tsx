import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { AppImageManager } from '@/common/assets/AppImageManager';
import { qrCells } from '../../barcode/qrCells';
import { ImagesAll } from '../../components/ImagesAll';

const SIZE = 168;
const SIGN = SIZE / 5;

/** The code that banking apps read, with the sign of its scheme in the middle; nothing without a payment to read. */
export function PaymentQRCode({ value = '' }: { value: string | undefined }) {
  const cells = useMemo(() => qrCells(value), [value]);
  if (cells.length === 0) return null;
  const dark = cells.flatMap((row, y) => row.map((cell, x) => (cell ? `M${x} ${y}h1v1h-1z` : '')));
  return (
    <View style={styles.code}>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${cells.length} ${cells.length}`}>
        <Path d={dark.join('')} fill="#000" />
      </Svg>
      <View style={styles.sign}>
        <ImagesAll icon={AppImageManager.getImage('payment.icon.thaiqrLog')} width={SIGN} height={SIGN} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  code: { width: SIZE, height: SIZE },
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
