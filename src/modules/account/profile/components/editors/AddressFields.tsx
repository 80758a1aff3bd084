/*
 * Draws the inputs of one address and writes what is typed straight into the form. `path` selects
 * the address, its labels and its checks, and the country then decides between two sets of rows.
 * With the country "TH", state, district and subdistrict come from pickers; otherwise the place is
 * typed into free lines. Both sets share the labels but partly fill different fields, so a value
 * typed in one set need not show up in the other.
 */
import { observer } from 'mobx-react-lite';
import type { InputTextMode } from '@/common/components/Base/inputs/InputTextModeEnum';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Whose } from '../../models/Whose';
import type { AddressForms, AddressName } from '../../stores/AddressForms';
import { usePerson } from '../usePerson';
import { addressLabels } from './addressLabels';
import { addressPickers } from './addressPickers';
import { type FieldLabels, fieldTexts } from './fieldTexts';

type Line = 'city' | 'addressno' | 'name' | 'road' | 'address1' | 'address2' | 'zipcode' | 'IDnumber';

/**
 * Brings the checks of the two addresses under common names, so the rows below need not know which
 * address they show. The functions run during the render, where the observer tracks the getters
 * they read. `lastLine` belongs to the `address2` row used outside Thailand, `district` to the
 * picker.
 */
const modesOf = {
  currentAddress: (form: AddressForms) => ({
    country: form.checkCurrentCountry,
    state: form.checkCurrentState,
    city: form.checkCurrentCity,
    addressNo: form.checkCurrentAddressNo,
    road: form.checkCurrentRoad,
    district: form.checkCurrentDistrict,
    lastLine: form.checkCurDistrict,
    subDistrict: form.checkCurrentSubDistrict,
    postCode: form.checkCurPostCode,
  }),
  taxInvoiceAddress: (form: AddressForms) => ({
    country: form.checkTaxCountry,
    state: form.checkTaxState,
    city: form.checkTaxCity,
    addressNo: form.checkTaxAddressNo,
    road: form.checkTaxRoad,
    district: form.checkTaxDistrict,
    lastLine: form.checkTaxsDistrict,
    subDistrict: form.checkTaxSubDistrict,
    postCode: form.checkTaxPostCode,
  }),
};

/** An address in Thailand is chosen from lists; any other is typed. */
export const AddressFields = observer(function AddressFields({ whose, path }: { whose: Whose; path: AddressName }) {
  const { form, navigation } = usePerson(whose);
  const { t } = useTranslation();
  // This is the form's own object, not a copy, so the assignment in `line` changes the form
  // directly.
  const address = form[path];
  const labels = addressLabels[whose][path];
  const modes = modesOf[path](form);
  const pickers = addressPickers(navigation, form, path);
  const isOwn = whose === 'profile';
  // Together with `isOwn` this sets the argument of the country picker, which is false in one case
  // alone: the current address of someone other than the member. `isOwn` also keeps the district
  // picker off until a state is chosen; for others that picker does not wait.
  const isCurrent = path === 'currentAddress';

  // For rows filled from a list: the chosen entry is shown by its name, and the caller adds the
  // press that opens the list.
  const choice = (row: FieldLabels, { name }: { name: string }, mode: InputTextMode) => ({
    ...fieldTexts(row),
    useAsterisk: true,
    value: name,
    mode,
  });
  // For typed rows: `field` names the property that is both shown and written. The same label can
  // go with different fields, as the address number does with `addressno` in Thailand and `name`
  // elsewhere.
  const line = (row: FieldLabels, field: Line, mode: InputTextMode): TextInputProps => ({
    ...fieldTexts(row),
    editable: true,
    useAsterisk: true,
    changeRealtime: true,
    maxLength: 50,
    value: address[field],
    mode,
    onChangeText: (text) => {
      address[field] = text;
    },
  });
  // The limit has to come after the spread to replace the 50 from `line` with 20. The row for the
  // tax number overrides its limit in the same way.
  const postCode = { ...line(labels.postCode, 'zipcode', modes.postCode), maxLength: 20 };

  return (
    <>
      <SelectInput
        {...choice(labels.country, address.country, modes.country)}
        onPress={() => pickers.onClickSelectCountry(isOwn || !isCurrent)}
      />
      {address.country.id === 'TH' ? (
        <>
          <SelectInput {...choice(labels.city, address.state, modes.state)} onPress={pickers.onClickSelectCity} />
          <TextInput {...line(labels.addressNo, 'addressno', modes.addressNo)} />
          <TextInput {...line(labels.road, 'road', modes.road)} />
          <SelectInput
            {...choice(labels.district, address.district, modes.district)}
            disabled={isOwn && !address.state.name}
            onPress={pickers.onClickSelectDistrict}
          />
          <SelectInput
            {...choice(labels.subDistrict, address.subDistrict, modes.subDistrict)}
            disabled={!address.district.name}
            onPress={pickers.onClickSelectSubDistrict}
          />
          <TextInput {...postCode} />
          {labels.idNumber && (
            <TextInput
              {...line(labels.idNumber, 'IDnumber', form.checkTaxIDNumber)}
              maxLength={20}
              keyboardType="phone-pad"
            />
          )}
        </>
      ) : (
        <>
          <TextInput {...line(labels.city, 'city', modes.city)} />
          <TextInput {...line(labels.addressNo, 'name', modes.addressNo)} />
          <TextInput {...line(labels.road, 'address1', modes.road)} />
          <TextInput {...line(labels.district, 'address2', modes.lastLine)} />
          <TextInput
            {...postCode}
            errorMessage={labels.foreignPostCodeError ? t(labels.foreignPostCodeError) : postCode.errorMessage}
          />
        </>
      )}
    </>
  );
});
