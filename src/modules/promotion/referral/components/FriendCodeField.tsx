/*
 * Shows the input for a friend's code and its apply button. The text lives in ReferralUIStore,
 * where link picks it up, so the field and the sender share one value. As an observer the
 * component renders again when that code changes.
 */
import { observer } from 'mobx-react-lite';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * Empty text is NORMAL, AB-1 is PASS, and AB 1 is ERROR because of the space. An ERROR colour does
 * not stop the code from being sent.
 */
const { NORMAL, PASS, ERROR } = InputTextModeEnum;

/** Only colours the field: the service decides. */
const modeOf = (code: string) => (code ? (/^[\w|-]+$/.test(code) ? PASS : ERROR) : NORMAL);

/** Where a member names the friend who invited them. */
export const FriendCodeField = observer(function FriendCodeField() {
  const { ReferralUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  return (
    <TextInput
      editable
      changeRealtime
      useUpperCase
      value={store.code}
      onChangeText={(text) => store.setCode(text.toUpperCase())}
      placeholder={t('REFERRAL.LINK.PLACEHOLDER.CODE')}
      mode={modeOf(store.code)}
      buttonRight={!!store.code}
      buttonRightText={t('coupon.apply.code.button')}
      buttonRightAction={() => store.link()}
      onSubmitEditing={() => store.link()}
    />
  );
});
