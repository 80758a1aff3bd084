/*
 * Lists saved mileage entries in a bottom sheet and reports the one that is pressed. It keeps no
 * choice of its own: the caller passes selectIndex, gets the entry and its index through onPress,
 * and decides what is marked next and when the sheet closes.
 */
import { Pressable, ScrollView } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PersonalMileage } from '@/modules/account/models/PersonalMileage';

type Props = {
  visible: boolean;
  onClose: () => void;
  /**
   * The order counts, because selectIndex and the index given to onPress are both positions in
   * this list.
   */
  mileages: readonly PersonalMileage[];
  /** The entry that is marked; -1 for none. */
  selectIndex: number;
  /**
   * A press on the marked row is reported as well, so the caller can treat it as it likes.
   */
  onPress: (entry: PersonalMileage, index: number) => void;
};

/** The frequent-flyer numbers that the profile has of a traveller. */
export function MileagePickerModal({ visible, onClose, mileages, selectIndex, onPress }: Props) {
  const label = useTranslation().t('flight.passenger.detail.mileage.saved');
  const styles = useStyles();
  // The key joins airline and number, so the same number at two airlines still gives two keys. A
  // row looks marked while a finger is on it, too, but chosenState gets the real choice alone.
  return (
    <ModalBottom visible={visible} onClose={onClose} modalProps={{ label }}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {mileages.map((entry, index) => (
          <Pressable
            key={`${entry.mileage_airline_id} ${entry.mileage_number}`}
            accessibilityRole="button"
            {...chosenState(index === selectIndex)}
            onPress={() => onPress(entry, index)}
            style={({ pressed }) => [styles.row, (pressed || index === selectIndex) && styles.markedRow]}
          >
            {({ pressed }) => (
              <Text
                weight="semibold"
                numberOfLines={1}
                style={(pressed || index === selectIndex) && styles.markedText}
              >{`${entry.mileage_airline_name} : ${entry.mileage_number}`}</Text>
            )}
          </Pressable>
        ))}
      </ScrollView>
    </ModalBottom>
  );
}

const useStyles = themedStyles(({ icon, typography }) => ({
  list: { gap: 4, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingVertical: 12 },
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 8 },
  markedRow: { backgroundColor: icon.complete },
  markedText: { color: typography.textWhite },
}));
