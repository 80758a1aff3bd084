/*
 * Draws the form for a first password: two fields over a button, with their values, checks and
 * saving left to the store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { NewPasswordFields } from '@/modules/memberAccount/components/NewPasswordFields';
import { EditorPage } from '../../components/EditorPage';

/**
 * These are keys, not yet translated.
 */
const texts = {
  password: {
    title: 'CHANGE.PASSWORD.CREATE.PASSWORD.TITLE.PASSWORD',
    placeholder: 'CHANGE.PASSWORD.CREATE.PASSWORD.PLACEHOLDER.PASSWORD',
  },
  repeated: {
    title: 'CHANGE.PASSWORD.CREATE.PASSWORD.TITLE.CONFIRM.PASSWORD',
    placeholder: 'CHANGE.PASSWORD.CREATE.PASSWORD.PLACEHOLDER.CONFIRM.PASSWORD',
    error: 'CHANGE.PASSWORD.CREATE.PASSWORD.ERROR.CONFIRM.PASSWORD',
  },
};

/** The first password of an account. */
export const CreatePasswordScreen = observer(function CreatePasswordScreen() {
  const { ChangePasswordUIStore: store } = useStores().AccountProfileStore;
  // Returns the store's function as the effect's clean-up, so the passwords are cleared on
  // leaving, not on opening. It is called without its store, so it must not depend on `this` being
  // passed.
  useEffect(() => store.clearStoreChangePassword, [store]);
  return (
    <EditorPage
      button="CHANGE.PASSWORD.CREATE.PASSWORD.BUTTON.CREATE"
      disabled={store.disableCreatePassword}
      onSave={store.createPassword}
    >
      <NewPasswordFields leadsOn clearClipboard store={store} texts={texts} note={null} />
    </EditorPage>
  );
});
