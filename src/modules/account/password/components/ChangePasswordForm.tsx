/*
 * Draws the fields for the current and the new password, and the sheet that asks where a reset
 * code is to go. What was typed, what is hidden and whether the sheet is open all live in the
 * store; the form reads them, hands presses and text back, and redraws as an observer when they
 * change. Each time it mounts it starts from a cleared store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import { NewPasswordFields } from '@/modules/memberAccount/components/NewPasswordFields';
import { PasswordField } from '@/modules/memberAccount/components/PasswordField';
import { NoteBox } from '../../components/NoteBox';
import { SheetPage } from '../../components/SheetPage';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { ModalResetPasswordChoice } from './ModalResetPasswordChoice';

/** The form for an account that has a password of its own. */
export const ChangePasswordForm = observer(function ChangePasswordForm(props: Pick<StackScreenProps, 'navigation'>) {
  // The profile is read for the date of the last change alone. The state of the form comes from
  // the other store.
  const { ProfileStore, AccountProfileStore } = useStores();
  const { ChangePasswordUIStore: store } = AccountProfileStore;
  const { t } = useTranslation();
  // The order matters: the choice is set up on a store that has just been cleared, so that nothing
  // from an earlier visit is mixed into it.
  useEffect(() => {
    store.clearStoreChangePassword();
    store.initChoice();
  }, [store]);

  const current = t('change.password.placeholder.current.password');
  // One message for both the current and the new password.
  const breaksRules = t('member.signup.email.error.password');
  // Only the first button can be disabled. The one for a forgotten password has to work while the
  // fields are empty, since whoever needs it cannot fill them in.
  return (
    <SheetPage
      buttons={
        <>
          <SubmitButton
            text={t('change.password.button.change.password')}
            disabled={store.disableChangePassword}
            onPress={() => store.onChangePassword(props.navigation)}
          />
          <Button
            type="outline"
            size="large"
            text={t('change.password.button.change.forgot.password')}
            onPress={() => store.showChoice(true)}
          />
        </>
      }
    >
      <View style={styles.lastUpdate}>
        <Title type="normal" text={t('change.password.last.update')} />
        <TextStyled size="textSmall" color="textBody">
          {TextFormatUtil.dateTimeFormat(ProfileStore.profileInfo?.lastPasswordUpdateDate)}
        </TextStyled>
      </View>
      <PasswordField
        marksPass
        title={current}
        placeholder={current}
        maxLength={100}
        value={store.currentPassword}
        onChangeText={(text) => {
          // The store holds the only copy of the text: it comes back to the field through `value`.
          store.currentPassword = text;
        }}
        mode={store.checkCurrentPassword}
        errorMessage={breaksRules}
        hidden={store.hideCurrentPassword}
        onToggle={() => {
          // Uncovers the current password alone; the new ones are left as they are.
          store.hideCurrentPassword = !store.hideCurrentPassword;
        }}
      />
      <NewPasswordFields
        marksPass
        clearClipboard
        store={store}
        errorMessage={breaksRules}
        maxLengthConfirm={100}
        note={<NoteBox text={t('change.password.text.note.detail')} />}
      />
      <ModalResetPasswordChoice
        visible={store.visibleModalResetPasswordChoice}
        choice={store.choice}
        onClose={() => store.showChoice(false)}
        onSelect={store.onSelect}
      />
    </SheetPage>
  );
});

/**
 * Wrapping lets the date drop below its label on a narrow screen or in a language with longer
 * words.
 */
const styles = StyleSheet.create({
  lastUpdate: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
