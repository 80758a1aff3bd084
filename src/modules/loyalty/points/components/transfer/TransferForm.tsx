/*
 * Provides the fields of the transfer form: the amount with its conditions, and two ways to name
 * the receiver, by mobile number or by member id. No field keeps a value of its own. What is typed
 * goes to the transfer store through a setter and comes back as the value on the next render,
 * which is why each component is an observer. The receiver's field is passed in as an element, so
 * the same form serves either way.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { PhoneInput } from '@/common/components/Base/inputs/PhoneInput';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Panel } from '../pieces/Panel';

/** A page of the transfer screen: who gets the points, and how many. */
export const TransferForm = observer(function TransferForm({ receiver }: { receiver: ReactNode }) {
  // The store's setters are passed as bare functions here and below, so they have to work when
  // called without the store in front. The scroll view lets a press on a control through while the
  // keyboard is up, where otherwise the first tap would only close it.
  const store = useStores().KudoraRootStore.Transfer;
  const { t } = useTranslation();
  return (
    <KeyboardAwareScrollViewWapper keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      {receiver}
      <TextInput
        editable
        value={store.transferPoint}
        onChangeText={store.setTransferPoint}
        keyboardType="number-pad"
        iconLeft={ImageManager.v2.icon20.Bonus_Fill_20px}
        iconLeftColor={useTheme().color.icon.pending}
        placeholder={t('kudora.point.placeholder.text')}
        componentRight={<Text>{t('kudora.unit.point')}</Text>}
        mode={store.checkPointIsValid}
        errorMessage={store.errorPointMessage}
      />
      <Panel>
        <TextStyled color="textBody">{t('kudora.transfer.conditions.system.transfer.text')}</TextStyled>
      </Panel>
    </KeyboardAwareScrollViewWapper>
  );
});

/**
 * Joins the dialling code and the number in one input, both read from the same store value. A code
 * of 66 shows as "+66" on the button, and a missing one leaves only the plus sign.
 */
export const MobileField = observer(function MobileField() {
  const store = useStores().KudoraRootStore.Transfer;
  const { t } = useTranslation();
  const { phoneCode, value } = store.mobileNumber;
  // Opens the country list, if the app is configured for more than one country.
  const chooseCountry = () => {
    // Only the string '1' lets the press through; with any other value, a missing one included,
    // the button does nothing.
    if (ConfigurationManager.get('is.support.multiple.country.phone.authentication') !== '1') return;
    // The list gets the store and the name of the field rather than a callback, so renaming that
    // field in the store means changing this string too.
    const params = { store, valueName: 'mobileNumber', valueSelected: phoneCode.code ?? '' };
    DeeplinkManager.navigation.navigate(MainStack.SelectCountryPhoneCodeScreen, params);
  };
  return (
    <PhoneInput
      value={value}
      onChangeText={store.setMobileNumber}
      phoneISO={phoneCode.country.code}
      buttonText={`+${phoneCode.code ?? ''}`}
      buttonImage={phoneCode.country.flagIconUrl}
      onClickButton={chooseCountry}
      placeholder={t('kudora.mobile.number.placeholder.text')}
      mode={store.checkUsername}
    />
  );
});

/**
 * Has its own store value, so typing here leaves the mobile number as it was. Unlike the other
 * inputs it passes no validity mode. The theme hook is called inside the markup, which is allowed
 * only while no early return or condition comes before it.
 */
export const MemberIdField = observer(function MemberIdField() {
  const store = useStores().KudoraRootStore.Transfer;
  const { t } = useTranslation();
  return (
    <TextInput
      editable
      value={store.wendoraId}
      onChangeText={store.setWendoraId}
      keyboardType="phone-pad"
      iconLeft={ImageManager.v2.icon20.User_Fill_20px}
      iconLeftColor={useTheme().color.icon.disable}
      placeholder={t('kudora.transfer.wendora.id.text')}
    />
  );
});

const styles = StyleSheet.create({ form: { gap: 16, padding: 16 } });
