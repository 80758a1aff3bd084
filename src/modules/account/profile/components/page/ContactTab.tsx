/*
 * Shows a person's contact data and addresses as cards, read-only, with an action on each that
 * opens the matching editor. Contact rows come from a field table chosen by whose and are drawn by
 * FieldRows. Address lines are laid out here, because the fields that hold them depend on the
 * country.
 */
import { observer } from 'mobx-react-lite';
import { CardContent } from '@/common/components/Base/CardContent';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Address } from '../../../models/Address';
import { isVisible } from '../../models/FieldRow';
import { FamilyFieldTables, ProfileFieldTables } from '../../models/fieldTables';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';
import { CardList } from './CardList';
import { FieldLine, FieldRows } from './FieldRows';

/** How a person is reached, and the two addresses. */
export const ContactTab = observer(function ContactTab({ whose }: { whose: Whose }) {
  const { person, open } = usePerson(whose);
  const { t } = useTranslation();
  // Both tables are applied to the same kind of source below, the person from usePerson.
  const { contactCall } = whose === 'profile' ? ProfileFieldTables : FamilyFieldTables;
  // The user's own contact card is always present, even if all its rows are switched off; the
  // family one also depends on 'family.contacts'. The address cards follow their own switches for
  // both.
  return (
    <CardList>
      {(whose === 'profile' || isVisible('family.contacts')) && (
        <CardContent title={t('account.profile.title.header.contact')} iconRightAction={() => open('contact')}>
          <FieldRows rows={contactCall} source={person} />
        </CardContent>
      )}
      {isVisible(`${whose}.address.current`) && (
        <CardContent
          title={t('account.profile.title.header.current.address')}
          iconRightAction={() => open('currentAddress')}
        >
          <AddressLines address={person.address} />
        </CardContent>
      )}
      {isVisible(`${whose}.address.tax.invoice`) && (
        <CardContent
          title={t('account.profile.title.header.tax.invoice.address')}
          iconRightAction={() => open('taxInvoiceAddress')}
        >
          <AddressLines address={person.taxInvoiceAddress} />
          <FieldLine titleKey="account.profile.title.tax.id.number" text={person.taxInvoiceAddress.IDnumber} />
        </CardContent>
      )}
    </CardList>
  );
});

/**
 * Compares the id and not the name, so the displayed country name has no influence on the layout.
 */
const checkCountry = ({ country }: Address): boolean => country.id === 'TH';

/**
 * Produces the same seven lines for every address, and an empty part appears as a dash through
 * FieldLine.
 */
function AddressLines({ address }: { address: Address }) {
  // Both arrays must keep the order number, road, subdistrict, district, city, as they are
  // unpacked by position. For 'TH' the road line shows address.road; for any other country it
  // shows address1, the district line shows address2, and the subdistrict is left empty. Country
  // name and post code are read the same way in both cases.
  const [number, road, subDistrict, district, city] = checkCountry(address)
    ? [address.addressno, address.road, address.subDistrict.name, address.district.name, address.state.name]
    : [address.name, address.address1, '', address.address2, address.city];
  return (
    <>
      <FieldLine titleKey="account.profile.tabview.address" text={number} />
      <FieldLine titleKey="account.profile.placeholder.road" text={road} />
      <FieldLine titleKey="account.profile.placeholder.sub.district" text={subDistrict} />
      <FieldLine titleKey="account.profile.placeholder.district" text={district} />
      <FieldLine titleKey="account.profile.placeholder.city" text={city} />
      <FieldLine titleKey="account.profile.placeholder.country" text={address.country.name} />
      <FieldLine titleKey="account.profile.placeholder.post.code" text={address.zipcode} />
    </>
  );
}
