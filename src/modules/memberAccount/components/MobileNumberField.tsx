import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { PhoneInput, type PhoneInputProps } from '@/common/components/Base/inputs/PhoneInput';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import type { PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { MainStack } from '@/core/navigation/MainStack';

type Props = Pick<PhoneInputProps, 'title' | 'placeholder' | 'mode' | 'errorMessage' | 'useAsterisk'> & {
  /** Gets a new `mobileNumber` for every change: screens that are open above still hold the old one. */
  store: { mobileNumber: Readonly<PhoneNumberValue> };
  /** The country can be chosen whatever the sign-in is open to. */
  anyCountry?: boolean;
};

/** The mobile number of a form's store, with the choice of its country where the app is open to several. */
export const MobileNumberField = observer(function MobileNumberField({ store, anyCountry, ...field }: Props) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { phoneCode, value } = store.mobileNumber;

  const chooseCountry = () => {
    if (!anyCountry && ConfigurationManager.get('is.support.multiple.country.phone.authentication') !== '1') return;
    navigation.navigate(MainStack.SelectCountryPhoneCodeScreen, {
      store,
      valueName: 'mobileNumber',
      valueSelected: phoneCode.code ?? '',
    });
  };
  return (
    <PhoneInput
      {...field}
      isNeeded
      phoneISO={phoneCode.country.code}
      buttonImage={phoneCode.country.flagIconUrl}
      buttonText={`+${phoneCode.code ?? ''}`}
      onClickButton={chooseCountry}
      value={value}
      onChangeText={(digits) => {
        store.mobileNumber = { ...store.mobileNumber, value: digits };
      }}
    />
  );
});
