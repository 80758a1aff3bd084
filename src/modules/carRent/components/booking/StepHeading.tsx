/*
 * Puts a fixed 45 by 45 picture after whatever heading the caller passes in, and keeps a margin of
 * 4 between this row and the card that follows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { useCarStyles } from '../useCarStyles';

/** The heading over a summary card, with the picture of a car. */
export function StepHeading({ children }: { children: ReactNode }) {
  const car = useCarStyles();
  return (
    <View style={[car.row, styles.row]}>
      <View style={car.fill}>{children}</View>
      <SVGBase xml={ImageManager.v2.icon64.Car_Rent_64px} width={45} height={45} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: 4 } });
