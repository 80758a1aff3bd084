/*
 * Fills the shared form from the stored passport or from nothing, then draws one field for each
 * row that passes the filter. The fields write into that same form, and the page's save button
 * calls submit.passport.
 */
import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { EditorPage } from '../../../components/EditorPage';
import { useFilled } from '../../../components/useFilled';
import { isVisible } from '../../models/FieldRow';
import { optionalFields, passportData, passportEdit } from '../../models/passportTables';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';
import { PassportFormField } from './PassportFormField';

/** Adds a passport, or with the route's `isEdit` changes the stored one. */
export const PassportForm = observer(function PassportForm({ whose }: { whose: Whose }) {
  const { form, person, submit } = usePerson(whose);
  // A route opened without parameters has undefined params; the empty object keeps the
  // destructuring from throwing, and isEdit is then undefined, which means a new passport.
  const { isEdit }: { isEdit?: boolean } = useRoute().params ?? {};
  if (!useFilled(() => form.fillPassport(isEdit ? person.passport : undefined))) return null;

  // A switch can hide only a field listed in optionalFields; a required one stays, or the form
  // could not be completed. A hidden expire_date comes back while errorPassportExpired is set, so
  // that its message has a place to appear.
  const rows = (whose === 'profile' ? passportEdit : passportData).filter(
    ({ field, configKey }) =>
      isVisible(configKey) || !optionalFields.includes(field) || (field === 'expire_date' && form.errorPassportExpired),
  );
  return (
    <EditorPage disabled={form.disablePassportSave} onSave={submit.passport}>
      {rows.map((row) => (
        <PassportFormField key={row.field} whose={whose} row={row} />
      ))}
    </EditorPage>
  );
});
