import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { qrCells } from './qrCells';

type Props = {
  value?: string;
  size?: number;
  /** A sign for its middle, at most a fifth as wide as the code. */
  children?: ReactNode;
};

/** A text as a QR code; nothing without a text. */
export function QRCode({ value = '', size = 168, children }: Props) {
  const cells = useMemo(() => qrCells(value), [value]);
  if (cells.length === 0) return null;
  const dark = cells.flatMap((row, y) => row.map((cell, x) => (cell ? `M${x} ${y}h1v1h-1z` : '')));
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size} viewBox={`0 0 ${cells.length} ${cells.length}`}>
        <Path d={dark.join('')} fill="#000" />
      </Svg>
      <View style={styles.sign}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
