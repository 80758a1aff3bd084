/*
 * Collects the first name, the last name and a photo, and submits them through
 * UpdateAccountUIStore. The fields write to the store as they change, and the store supplies the
 * check modes and tells whether the button is disabled; whether the photo sheet is open is local
 * state. Deep links are locked while the screen is mounted, and closing it clears the store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { PhotoSheet } from '@/common/components/UI/gallery/PhotoSheet';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { OneAtATime } from '@/core/state/OneAtATime';
import { AccountPage } from '../../components/AccountPage';
import { FormPage } from '../../components/FormPage';
import { ProfilePhoto } from '../../components/ProfilePhoto';

/** The name of a new member, and a photo if they like. */
export const UpdateAccountScreen = observer(function UpdateAccountScreen() {
  const { MemberAccountRootStore } = useStores();
  const { UpdateAccountUIStore: store } = MemberAccountRootStore;
  const { t } = useTranslation();
  const [isChoosing, setChoosing] = useState(false);
  // The initialiser makes one object for the life of the screen, so that quick presses of the
  // button all go through the same guard. A new one at each render would know nothing of a save
  // that is still running.
  const [saving] = useState(() => new OneAtATime());
  // The store outlives the screen, so the cleanup clears it as well as lifting the lock. It runs
  // on unmount, or if store were ever another object.
  useEffect(() => {
    DeeplinkManager.setLockDeeplink();
    return () => {
      DeeplinkManager.unlockDeeplink();
      store.clearStoreUpdateAccount();
    };
  }, [store]);

  return (
    <AccountPage>
      <FormPage
        buttons={
          <SubmitButton
            text={t('member.update.account.button.next')}
            disabled={store.disableNextUpdate}
            onPress={() => saving.run(() => store.updateAccount())}
          />
        }
      >
        <ProfilePhoto address={store.imageProfile} placeholder={store.initialImage} onPress={() => setChoosing(true)} />
        <NameField
          title={t('member.update.account.placeholder.firstname')}
          value={store.firstname}
          onChangeText={(text) => {
            store.firstname = text.trim();
          }}
          mode={store.checkFirstname}
          errorMessage={t('member.update.account.error.firstname')}
        />
        <NameField
          title={t('member.update.account.placeholder.lastname')}
          value={store.lastname}
          onChangeText={(text) => {
            store.lastname = text.trim();
          }}
          mode={store.checkLastname}
          errorMessage={t('member.update.account.error.lastname')}
        />
      </FormPage>
      <PhotoSheet
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        setImage={(address) => {
          store.imageProfile = address;
        }}
      />
    </AccountPage>
  );
});

type NameFieldProps = Pick<TextInputProps, 'title' | 'value' | 'onChangeText' | 'mode' | 'errorMessage'>;

/**
 * Declared outside the screen on purpose: inside it, this would be a new component type at each
 * render, and the input would be mounted again and lose the focus while the member types. The
 * title doubles as the placeholder.
 */
const NameField = (props: NameFieldProps) => (
  <TextInput {...props} isNeeded editable placeholder={props.title} maxLength={50} autoCapitalize="words" />
);
