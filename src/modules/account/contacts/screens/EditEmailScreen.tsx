/*
 * Changes the address whose sheet was opened last. The form edits the `email` field of the store,
 * filled on mounting and emptied on unmounting. Submitting hands `navigation` to the store, which
 * pops this screen once the member has confirmed and a code has been sent.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { SheetPage } from '../../components/SheetPage';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { TypedEmailField } from '../components/TypedEmailField';

export const EditEmailScreen = observer(function EditEmailScreen({ navigation }: StackScreenProps) {
  const { EmailAccountUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  useEffect(() => {
    // With nothing selected the form starts empty, and `disableEdit` then keeps the button off, as
    // it does while the address is unchanged.
    store.setEmail(store.selectEmail?.address ?? '');
    // Otherwise the form for a new address would start with this one.
    return store.clearStoreAddEmail;
  }, [store]);
  return (
    <SheetPage
      buttons={
        <SubmitButton
          text={t('email.account.button.add.email')}
          disabled={store.disableEdit}
          onPress={() => store.editEmail(navigation)}
        />
      }
    >
      <TypedEmailField />
      <TextStyled size="textSmall" color="textBody">
        {t('email.account.add.email.only.note')}
      </TextStyled>
    </SheetPage>
  );
});
