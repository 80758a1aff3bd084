/*
 * Draws grey blocks in the layout of a CarModelCard, for the time in which no data is there yet.
 */
import { StyleSheet, View } from 'react-native';
import { PlainCard } from '@/common/components/Base/Card';
import { CM } from '@/common/components/Base/theme/CM';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { SkeletonComponent } from '@/common/components/UI/placeholders/SkeletonComponent';

/**
 * The width is given twice: as a prop of SkeletonComponent and, with the height, in the style.
 */
const Block = ({ width, height }: { width: number; height: number }) => (
  <SkeletonComponent width={width} style={[styles.block, { width, height }]} />
);

/** Stands for a car while it is on its way. */
export function SkeletonCarCard() {
  // The same sum as for the picture in CarModelCard, also a third as high as wide. Change both
  // together.
  const width = CM.getScreenWidthWithMainPadding() - 24;
  return (
    <PlainCard style={styles.card}>
      <View style={[styles.row, styles.apart]}>
        <Block width={140} height={24} />
        <Block width={80} height={24} />
      </View>
      <Block width={width} height={width / 3} />
      <View style={styles.row}>
        <Block width={64} height={22} />
        <Block width={64} height={22} />
        <Block width={64} height={22} />
      </View>
      <Block width={width / 2} height={16} />
      <HairlineDivider />
      <View style={[styles.row, styles.apart]}>
        <Block width={110} height={28} />
        <Block width={120} height={32} />
      </View>
    </PlainCard>
  );
}

/**
 * The card's height is fixed and space-between shares out what is left: at a width of 330 the
 * picture takes 110 of the 310.
 */
const styles = StyleSheet.create({
  card: { height: 310, justifyContent: 'space-between', marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  apart: { justifyContent: 'space-between' },
  block: { overflow: 'hidden', borderRadius: 8 },
});
