/*
 * Wraps a horizontal ScrollView with the app's side padding and sets up scrolling by mouse once,
 * when the row mounts.
 */
import { type ComponentProps, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { scrollByMouse } from '@/platform/screen/mouseScroll';

/** A row that scrolls sideways, also under a mouse. */
export function SideRow({ contentContainerStyle, ...rest }: ComponentProps<typeof ScrollView>) {
  useEffect(scrollByMouse, []);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.row, contentContainerStyle]}
      {...rest}
    />
  );
}

/**
 * A caller's contentContainerStyle is merged after this padding and can override it, while other
 * props replace the defaults outright.
 */
const styles = StyleSheet.create({ row: { paddingHorizontal: MAIN_PADDINGHORIZONTAL } });
