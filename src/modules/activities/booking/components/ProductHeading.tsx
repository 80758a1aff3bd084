/*
 * Puts any heading content in a row with the activities picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';

/** A heading with the activities' picture at its right end. */
export const ProductHeading = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.text}>{children}</View>
    <SVGBase xml={ImageManager.v2.icon64.Activities_64px} width={48} height={48} />
  </View>
);

/**
 * The text takes the width left over by the picture's 48 and the gap of 12, which keeps the
 * picture at the end.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 }, text: { flex: 1 } });
