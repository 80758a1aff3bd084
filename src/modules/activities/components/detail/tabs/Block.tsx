import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';

/** A heading of a tab, with what belongs under it. */
export const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Title type="normal" text={title} />
    {children}
  </View>
);

/** Plain lines; a dash where there are none. */
export const BlockLines = ({ lines }: { lines: readonly string[] }) =>
  (lines.length ? lines : ['-']).map((line, place) => (
    <TextStyled key={String(place)} size="extraBage">
      {line}
    </TextStyled>
  ));

const styles = StyleSheet.create({ block: { gap: 8, marginBottom: 16 } });
