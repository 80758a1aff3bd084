/*
 * Gives the filter's pages one scrolling frame with shared padding; a tap on a control inside
 * still reaches it while the keyboard is open.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

export const FilterPage = ({ children }: { children: ReactNode }) => (
  <ScrollViewWapper keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
    {children}
  </ScrollViewWapper>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 4, paddingBottom: 24 },
});
