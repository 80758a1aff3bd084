/*
 * Edits the address part of the insured person's form. Values and titles are read from the store's
 * field metadata, while lists and picks go through the address draft, which the store owns. The
 * three places are meant to be picked from the largest to the smallest, because the draft supplies
 * the list for each. The folded card shows the whole address as one line.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChoiceField } from '@/modules/checkout/components/form/ChoiceField';
import { chooseFrom } from '@/modules/checkout/components/form/chooseFrom';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import type { InsuredDetailItemUIStore } from '../../stores/InsuredDetailItemUIStore';
import { FormCard } from './FormCard';

/** The insured person's address in Thailand. Each list narrows the next, and the last gives the postal code. */
export const AddressDetail = observer(function AddressDetail({ store }: { store: InsuredDetailItemUIStore }) {
  const { t } = useTranslation();
  const draft = store.address;
  const { address, province, district, subDistrict, postalCode } = store.addressFieldMetadata;
  const title = t('flight.add.on.insurance.address.title');
  // An empty value becomes an empty array, which `flatMap` removes, so the joined line has no
  // double spaces: "1 Main Road", no sub-district, no district, "Bangkok" and no postal code give
  // "1 Main Road Bangkok".
  const written = [address, subDistrict, district, province, postalCode].flatMap(({ value }) => value || []);
  const onPressProvince = () =>
    chooseFrom(
      'flight.nav.title.select.province',
      draft.provinceList,
      (place) => ({ valueCode: place.provinceCode, valueTitle: place.provinceName }),
      draft.province,
      (place) => draft.pickProvince(place),
    );
  // The names shift by one level here: a district carries `amphurCode` and `amphurName`, while
  // `districtCode` and `districtName` belong to a sub-district.
  const onPressDistrict = () =>
    chooseFrom(
      'flight.nav.title.select.district',
      draft.districtList,
      (place) => ({ valueCode: place.amphurCode, valueTitle: place.amphurName }),
      draft.district,
      (place) => draft.pickDistrict(place),
    );
  const onPressSubDistrict = () =>
    chooseFrom(
      'flight.nav.title.select.sub.district',
      draft.subDistrictList,
      (place) => ({ valueCode: place.districtCode, valueTitle: place.districtName }),
      draft.subDistrict,
      (place) => draft.pickSubDistrict(place),
    );
  // The postal code has no change handler, since it follows from the sub-district and is not
  // typed.
  return (
    <FormCard title={title} summary={[{ title, value: written.join(' ') }]}>
      <LatinField
        field={address}
        keyboardType="email-address"
        useUpperCase={false}
        onChangeText={(line) => draft.setLine(line)}
      />
      <ChoiceField field={province} onPress={onPressProvince} />
      <ChoiceField field={district} onPress={onPressDistrict} />
      <ChoiceField field={subDistrict} onPress={onPressSubDistrict} />
      <LatinField field={postalCode} />
    </FormCard>
  );
});
