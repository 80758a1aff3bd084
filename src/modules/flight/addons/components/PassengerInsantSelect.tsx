import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card, CardButton } from '@/common/components/Base/Card';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import { headingName } from '../models/addonTexts';
import { PassengerHeading } from './PassengerHeading';

type Props = {
  bookingInfo: BookingInfo;
  typeIndex: string;
  /** A tap on the card beside its buttons. */
  onPress?: () => void;
  children: ReactNode;
};

/** A passenger's card around a choice that is made on the spot. */
export function PassengerInsantSelect({ bookingInfo: { passenger }, typeIndex, onPress, children }: Props) {
  const heading = <PassengerHeading passenger={passenger} name={headingName(passenger)} typeIndex={typeIndex} />;
  return (
    <Card testID="passenger" radiusSize="large" holdsButtons onPress={onPress} style={styles.card}>
      {onPress ? <CardButton onPress={onPress}>{heading}</CardButton> : heading}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
