import { ScrollView, StyleSheet } from 'react-native';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import type { TourPackage } from '../../models/detail/TourPackage';
import { PriceInfo, useShownMonth } from './PriceInfo';

type Props = { tour: TourPackage; visible: boolean; onClose: () => void; onPeriod: (periodID: string) => void };

/** The departures in a sheet, for the tabs that have no calendar. It keeps its month from one opening to the next. */
export function SelectTourModal({ tour, visible, onClose, onPeriod }: Props) {
  const [month, setMonth] = useShownMonth(tour);
  return (
    <ModalBottom coverScreen visible={visible} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <PriceInfo tour={tour} month={month} onMonth={setMonth} onPeriod={onPeriod} />
      </ScrollView>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 20 } });
