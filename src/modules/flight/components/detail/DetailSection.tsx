import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { Title } from '@/common/components/Base/Title';

type Props = {
  title: string;
  /** Stands between the title and the card. */
  note?: ReactNode;
  children?: ReactNode;
};

/** A titled card of the flight detail. */
export const DetailSection = ({ title, note, children }: Props) => (
  <View>
    <Title type="normal" text={title} />
    {note}
    <Card style={styles.card}>{children}</Card>
  </View>
);

const styles = StyleSheet.create({ card: { gap: 8, marginTop: 6 } });
