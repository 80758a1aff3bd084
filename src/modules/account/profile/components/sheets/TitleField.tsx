/*
 * Joins a select field to its sheet of titles: a press on the field opens the sheet, and a choice
 * is reported to the caller before the sheet closes.
 */
import { observer } from 'mobx-react-lite';
import { SelectInput, type SelectInputProps } from '@/common/components/Base/inputs/SelectInput';
import type { TitleName } from '../../../models/TitleName';
import { ModalTitle } from './ModalTitle';

type Props = SelectInputProps & {
  /**
   * The form is passed as an object because the field writes the open flag back into it.
   */
  form: { modalTitle: boolean };
  chosen: TitleName;
  onChoose: (title: TitleName) => void;
};

/** The field for a form of address, with its sheet. */
export const TitleField = observer(function TitleField({ form, chosen, onChoose, ...field }: Props) {
  const showSheet = (visible: boolean) => {
    form.modalTitle = visible;
  };
  // `value` and `onPress` come after the spread, so the same props from a caller have no effect.
  // The field shows name_en in every locale.
  return (
    <>
      <SelectInput {...field} value={chosen.name_en} onPress={() => showSheet(true)} />
      <ModalTitle
        visible={form.modalTitle}
        onClose={() => showSheet(false)}
        onPress={(title) => {
          onChoose(title);
          showSheet(false);
        }}
      />
    </>
  );
});
