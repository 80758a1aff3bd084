/*
 * Edits a single answer, the person's covid vaccine status. The form is filled with all personal
 * data, the select field opens a sheet, and a choice there is written to the form and closes the
 * sheet. Saving is a separate step through submit.vaccine.
 */
import { observer } from 'mobx-react-lite';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { EditorPage } from '../../../components/EditorPage';
import { useFilled } from '../../../components/useFilled';
import { isVisible } from '../../models/FieldRow';
import { vaccineText } from '../../models/fieldTables';
import type { Whose } from '../../models/Whose';
import { ModalVaccine } from '../sheets/ModalVaccine';
import { usePerson } from '../usePerson';
import { fieldTexts } from './fieldTexts';

/**
 * Doubles as the field's title for family.
 */
const PLACEHOLDER = 'account.profile.placeholder.covid.vaccine';

export const VaccineEditor = observer(function VaccineEditor({ whose }: { whose: Whose }) {
  const { form, person, submit } = usePerson(whose);
  const isOwn = whose === 'profile';
  const isFilled = useFilled(() => {
    form.fillPersonal(person);
    // Runs after the fill so that it sees the person's stored answer. Only an empty or absent one
    // turns into 'No'; 'Yes' would stay.
    if (!isOwn) form.personalInformaion.covidVaccine ||= 'No';
  });
  if (!isFilled) return null;

  const info = form.personalInformaion;
  // Visibility is kept in the form, so opening and closing redraw this observer.
  const showSheet = (visible: boolean) => {
    form.modalVaccine = visible;
  };
  // Saving needs an answer. Family members start with one because of the default above, whereas
  // the user's own may still be empty; then the field gets that empty value and vaccineText is not
  // called.
  return (
    <EditorPage disabled={!info.covidVaccine} onSave={submit.vaccine}>
      {isVisible(`${whose}.personal.covid.vaccine`) && (
        <SelectInput
          {...fieldTexts([isOwn ? 'account.profile.title.covid.vaccine' : PLACEHOLDER, PLACEHOLDER])}
          isNeeded
          value={info.covidVaccine && vaccineText(whose, info.covidVaccine)}
          mode={form.checkVaccine}
          onPress={() => showSheet(true)}
        />
      )}
      <ModalVaccine
        visible={form.modalVaccine}
        selected={info.covidVaccine}
        onClose={() => showSheet(false)}
        onPress={(value) => {
          info.covidVaccine = value;
          showSheet(false);
        }}
      />
    </EditorPage>
  );
});
