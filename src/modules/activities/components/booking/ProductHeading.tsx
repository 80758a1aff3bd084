import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';

/** A heading with a picture at its right end: the activities', unless another is given. */
export const ProductHeading = ({ picture, children }: { picture?: string; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.text}>{children}</View>
    <SVGBase xml={picture ?? ImageManager.v2.icon64.Activities_64px} width={48} height={48} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 }, text: { flex: 1 } });
