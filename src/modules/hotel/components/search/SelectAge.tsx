/*
 * Lets a person turn a wheel to an age and confirm it with a button. The wheel's position is held
 * here while the sheet is open, and the store is written on confirming; closing in another way
 * drops the choice.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { useTranslation } from '@/core/locale/useTranslation';
import type { BaseSearch } from '../../stores/search/BaseSearch';
import { AgeWheel } from './AgeWheel';

type Props = {
  isOpen: boolean;
  onClosse: () => void;
  store: BaseSearch;
  /** The place of the child whose age is chosen. */
  indexEdit: number;
};

/** The sheet in which a child's age is chosen. Only its button writes the age. */
export const SelectAge = observer(function SelectAge({ isOpen, onClosse, store, indexEdit }: Props) {
  const { t } = useTranslation();
  const { ageSelect } = store;
  // Falls back to 1 when there is no child at this index.
  const age = store.agesChildren[indexEdit]?.age ?? 1;
  // Undefined until the wheel is turned, and again once the sheet is hidden, so the next opening
  // starts from the stored age.
  const [turned, setTurned] = useState<number>();
  // Age 1 is at index 0, so age 5 gives 4. With 17 options, age 20 is held at 16.
  const position = turned ?? Math.min(Math.max(age - 1, 0), ageSelect.length - 1);
  const done = () => {
    store.changeAgeChildren(indexEdit, ageSelect[position] ?? age);
    onClosse();
  };
  return (
    <ModalBottom
      visible={isOpen}
      onClose={onClosse}
      onModalHide={() => setTurned(undefined)}
      modalProps={{ swipeDirection: null, label: t('hotel.select.age.child', { age: indexEdit + 1 }) }}
    >
      <View style={styles.sheet}>
        <AgeWheel options={ageSelect} selectedIndex={position} onChange={setTurned} />
        <Button type="solid" size="medium" text={t('add.on.button.done')} onPress={done} />
      </View>
    </ModalBottom>
  );
});

const styles = StyleSheet.create({ sheet: { gap: 16, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 32 } });
