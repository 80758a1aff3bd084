import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

/** A heading at the screen's margin, over content that runs from edge to edge. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Title type="normal" text={title} style={styles.title} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 16 },
  title: { marginHorizontal: MAIN_PADDINGHORIZONTAL },
});
