import { observer } from 'mobx-react-lite';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';
import { EditorPage } from './EditorPage';
import { PersonalFields } from './PersonalFields';
import { useFilled } from './useFilled';

export const PersonalEditor = observer(function PersonalEditor({ whose }: { whose: Whose }) {
  const { form, person, submit } = usePerson(whose);
  if (!useFilled(() => form.fillPersonal(person))) return null;
  return (
    <EditorPage disabled={form.disableProfileSave} onSave={submit.personal}>
      <PersonalFields whose={whose} />
    </EditorPage>
  );
});
