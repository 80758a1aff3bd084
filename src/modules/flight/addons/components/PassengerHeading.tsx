/*
 * Lays out a passenger's name with the type in brackets, and leaves the right end for whatever the
 * caller nests inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import type { Passenger } from '../../models/booking/Passenger';

type Props = {
  passenger: Passenger;
  name: string;
  /** "Adult 2" */
  typeIndex: string;
  /** Stands at the right end. */
  children?: ReactNode;
};

/** Says whose card or dialog this is. */
export function PassengerHeading({ passenger, name, typeIndex, children }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Title isCaption type="normal" text={name} style={styles.name} />
        {!!passenger.type && <TextStyled color="textBody">{`(${typeIndex})`}</TextStyled>}
      </View>
      {children}
    </View>
  );
}

/**
 * The names take the free width, which pushes the children to the right edge. A type that does not
 * fit beside the name wraps below it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  name: { flexShrink: 1 },
});
