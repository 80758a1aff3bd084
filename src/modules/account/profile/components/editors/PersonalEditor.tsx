/*
 * Loads a person's own data into the form, shows PersonalFields for it and saves through
 * submit.personal. PersonalFields gets only whose and fetches the form itself through usePerson.
 */
import { observer } from 'mobx-react-lite';
import { EditorPage } from '../../../components/EditorPage';
import { useFilled } from '../../../components/useFilled';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';
import { PersonalFields } from './PersonalFields';

export const PersonalEditor = observer(function PersonalEditor({ whose }: { whose: Whose }) {
  const { form, person, submit } = usePerson(whose);
  // Although it sits in a condition, the hook is called on every render, so the order of hooks
  // holds.
  if (!useFilled(() => form.fillPersonal(person))) return null;
  return (
    <EditorPage disabled={form.disableProfileSave} onSave={submit.personal}>
      <PersonalFields whose={whose} />
    </EditorPage>
  );
});
