/*
 * Lets a member add an e-mail address, with or without choosing a password. The screen picks one
 * of two views by `isLocal`; both edit the same store and submit through the same `addEmail`, so
 * the store itself has to tell the two cases apart. What was typed is cleared when the screen goes
 * away.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { NewPasswordFields } from '@/modules/memberAccount/components/NewPasswordFields';
import { NoteBox } from '../../components/NoteBox';
import { SheetPage } from '../../components/SheetPage';
import { TypedEmailField } from '../components/TypedEmailField';

export const AddEmailScreen = observer(function AddEmailScreen() {
  const { EmailAccountUIStore: store } = useStores().AccountProfileStore;
  // The arrow function returns the clearing function without calling it, so React runs it as the
  // cleanup, on leaving and not on opening. It is handed over without its store and must work
  // without `this`.
  useEffect(() => store.clearStoreAddEmail, [store]);
  return store.isLocal ? <AddEmailAddressView /> : <AddEmailPasswordView />;
});

/**
 * Asks for the address alone, so its button follows `disableAddEmailOnly`, which is separate from
 * the flag of the form with passwords.
 */
const AddEmailAddressView = observer(function AddEmailAddressView() {
  const { EmailAccountUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const label = t('ACCOUNT.EMAIL.ADD.BUTTON.ADD');
  return (
    <SheetPage buttons={<SubmitButton text={label} disabled={store.disableAddEmailOnly} onPress={store.addEmail} />}>
      <TypedEmailField
        marksPass
        title={t('ACCOUNT.EMAIL.ADD.TITLE.EMAIL')}
        placeholder={t('ACCOUNT.EMAIL.ADD.PLACEHOLDER.EMAIL')}
        errorMessage={t('ACCOUNT.EMAIL.ADD.ERROR.EMAIL')}
      />
      <NoteBox text={t('ACCOUNT.EMAIL.ADD.NOTE')} />
    </SheetPage>
  );
});

/** An address signs in with a password: a member who has none chooses one here. */
const AddEmailPasswordView = observer(function AddEmailPasswordView() {
  const { EmailAccountUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const label = t('email.account.button.add.email');
  // Two labels joined by a line break into one text, which stands below the password fields; those
  // get null for their own note.
  const note = `${t('email.account.add.email.password.note')}\n${t('email.account.add.email.password.note.detail')}`;
  return (
    <SheetPage buttons={<SubmitButton text={label} disabled={store.disableAddEmail} onPress={store.addEmail} />}>
      <TypedEmailField title={t('member.signup.email.placeholder.email')} />
      <NewPasswordFields store={store} maxLengthConfirm={100} note={null} />
      <TextStyled size="textSmall" color="textPlaceholder">
        {note}
      </TextStyled>
    </SheetPage>
  );
});
