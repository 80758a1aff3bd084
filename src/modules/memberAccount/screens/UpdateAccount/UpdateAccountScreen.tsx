import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { ModalPicture } from '@/common/components/UI/gallery/ModalPicture';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { AccountPage } from '../../components/AccountPage';
import { FormPage } from '../../components/FormPage';
import { ProfilePhoto } from '../../components/ProfilePhoto';

const PHOTO = { width: 352, height: 352 };

/** The name of a new member, and a photo if they like. */
export const UpdateAccountScreen = observer(function UpdateAccountScreen() {
  const { MemberAccountRootStore, AlertStore } = useStores();
  const { UpdateAccountUIStore: store } = MemberAccountRootStore;
  const { t } = useTranslation();
  const [isChoosing, setChoosing] = useState(false);
  useEffect(() => {
    DeeplinkManager.setLockDeeplink();
    return () => {
      DeeplinkManager.unlockDeeplink();
      store.clearStoreUpdateAccount();
    };
  }, [store]);

  const explainRefusal = () =>
    AlertStore.show({
      header: t('system.camera.permission.header'),
      title: t('system.camera.permission.title'),
      buttonRow: true,
      actions: [{ text: t('alert.account.button.cancel'), onPress: AlertStore.close }],
    });
  return (
    <AccountPage>
      <FormPage
        buttons={
          <SubmitButton
            text={t('member.update.account.button.next')}
            disabled={store.disableNextUpdate}
            onPress={() => store.updateAccount()}
          />
        }
      >
        <ProfilePhoto
          address={store.imageProfile === store.initialImage ? undefined : store.imageProfile}
          placeholder={store.initialImage}
          onPress={() => setChoosing(true)}
        />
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
      <ModalPicture
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        setImage={(address) => {
          store.imageProfile = address;
        }}
        resize={PHOTO}
        onError={() => setTimeout(explainRefusal, 400)}
      />
    </AccountPage>
  );
});

type NameFieldProps = Pick<TextInputProps, 'title' | 'value' | 'onChangeText' | 'mode' | 'errorMessage'>;

const NameField = (props: NameFieldProps) => (
  <TextInput {...props} editable placeholder={props.title} maxLength={50} autoCapitalize="words" />
);
