/*
 * Lays out one scrolling page of the filter screen, with a title above whatever children it is
 * given.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

/** A page of the filter screen; its tab reads the other props. */
export function FilterPage({ title, children }: TabPageProps & { title: string; children: ReactNode }) {
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      <Title type="normal" text={title} style={styles.title} />
      {children}
    </ScrollView>
  );
}

/**
 * The padding belongs to the content, not to the scroll view, so the last 24 points scroll along
 * with the children.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 24 },
  title: { marginBottom: 8 },
});
