/*
 * Stacks its children 12 apart under an optional title; `required` shows only through that title,
 * so without one it has no effect.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/common/components/Base/Title';

type Props = { title?: string; required?: boolean; children: ReactNode };

/** Rows or cards under a caption. */
export const Section = ({ title, required, children }: Props) => (
  <View style={styles.section}>
    {!!title && <Title text={title} useAsterisk={required} />}
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 12 } });
