/*
 * Builds the label and value rows of the profile cards, once for the member and once for the
 * family. Both tables come from one function when the module loads; the text functions in them run
 * later, with the Family record that is to be shown. A row carries its menu switch and its label
 * key, so a card can filter and draw rows without knowing the fields. The two tables have the same
 * groups, and differ in the switch keys, the vaccine labels and one mileage row.
 */
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import type { ContactPhone } from '../../models/ContactPhone';
import type { Family } from '../../models/Family';
import type { FieldRow } from './FieldRow';
import type { Whose } from './Whose';

/**
 * The inner keys are the two outcomes vaccineText can reach: undefined, an empty text and 'No'
 * lead to No, other texts to Yes. So 'family' with undefined gives
 * 'ACCOUNT.FAMILY.TITLE.VACCINE.UNVACCINATED'.
 */
const vaccineLabels = {
  profile: { Yes: 'ACCOUNT.PROFILE.TITLE.VACCINE.VACCINATED', No: 'ACCOUNT.PROFILE.TITLE.VACCINE.UNVACCINATED' },
  family: { Yes: 'ACCOUNT.FAMILY.TITLE.VACCINE.VACCINATED', No: 'ACCOUNT.FAMILY.TITLE.VACCINE.UNVACCINATED' },
};

/** A person who has said nothing counts as not vaccinated. */
export const vaccineText = (whose: Whose, covidVaccine?: string): string =>
  t(vaccineLabels[whose][!covidVaccine || covidVaccine === 'No' ? 'No' : 'Yes']);

const short = (text?: string) => TextFormatUtil.textLength15Format(text);
/**
 * Takes the whole ContactPhone, so a contact must have the phone object even when its number is
 * empty.
 */
const phone = ({ cnumber }: ContactPhone) => TextFormatUtil.phoneFormatNational(cnumber);

/**
 * Only the switch keys follow whose; the label keys are shared. With 'family' the mobile row gets
 * the switch 'family.contacts.mobile' but keeps the label 'account.profile.title.mobile.number'.
 */
function fieldTables(whose: Whose) {
  // The declared type of text lets the rows below destructure a Family without naming its type
  // each time.
  const row = (configKey: string, titleKey: string, text: FieldRow<Family>['text']): FieldRow<Family> => ({
    configKey,
    titleKey,
    text,
  });
  // Has a fixed family switch, as only the family's table takes it in. Just the first mileage
  // entry is shown; with an empty list the optional chaining passes undefined on instead of
  // throwing.
  const mileageNumber = row('family.personal.mileage.number', 'account.profile.title.mileage.number', ({ mileage }) =>
    short(mileage[0]?.mileage_number),
  );
  // The order within a group is the order of the rows in the table, so moving a row here moves it
  // for both kinds of person.
  return {
    personalInformation: [
      row(`${whose}.personal.title`, 'account.profile.title.title', ({ title }) => title.name_en),
      row(`${whose}.personal.first.name`, 'account.profile.title.first.name', ({ firstnameEn }) => short(firstnameEn)),
      row(`${whose}.personal.middle.name`, 'account.profile.title.middle.name', ({ midnameEn }) => short(midnameEn)),
      row(`${whose}.personal.last.name`, 'account.profile.title.last.name', ({ lastnameEn }) => short(lastnameEn)),
      row(`${whose}.personal.birthdate`, 'account.profile.title.birthdate', ({ birthdate }) =>
        TextFormatUtil.dateFormat(birthdate),
      ),
      row(`${whose}.personal.nationality`, 'account.profile.title.nationality', ({ nationality }) =>
        short(nationality.nameEn),
      ),
      row(`${whose}.personal.id.number`, 'account.profile.title.id.number', ({ IDnumber }) => short(IDnumber)),
    ],
    personalPassport: [
      row(`${whose}.personal.passport.number`, 'account.profile.title.passport.number', ({ passport }) =>
        short(passport.no),
      ),
      row(`${whose}.personal.passport.expired`, 'account.profile.title.passport.expired', ({ passport }) =>
        TextFormatUtil.dateFormat(passport.expire_date),
      ),
      row(`${whose}.personal.issue.country`, 'account.profile.title.issue.country', ({ passport }) =>
        short(passport.issued_country.nameEn),
      ),
    ],
    personalMileage: [
      row(`${whose}.personal.mileage.airline`, 'account.profile.title.mileage.airline', ({ mileage }) =>
        short(mileage[0]?.mileage_airline_name),
      ),
      ...(whose === 'family' ? [mileageNumber] : []),
    ],
    personalVaccine: [
      row(`${whose}.personal.covid.vaccine`, 'account.profile.title.covid.vaccine', ({ covidVaccine }) =>
        vaccineText(whose, covidVaccine),
      ),
    ],
    contactCall: [
      row(`${whose}.contacts.mobile`, 'account.profile.title.mobile.number', ({ contact }) => phone(contact.phone)),
      row(`${whose}.contacts.emergency.home`, 'account.profile.title.emergency.home.number', ({ contact }) =>
        phone(contact.emergencyHomeNumber),
      ),
      row(`${whose}.contacts.emergency.mobile`, 'account.profile.title.emergency.mobile.number', ({ contact }) =>
        phone(contact.emergencyMobileNumber),
      ),
      row(`${whose}.contacts.email`, 'account.profile.placeholder.email', ({ contact }) => short(contact.email)),
    ],
    // These two have the member's switches for the family too.
    contactAddress: [
      row('profile.address.current', 'account.profile.title.current.address', ({ address }) =>
        short(address.addressno || address.name),
      ),
    ],
    contactTaxDetail: [
      row(
        'profile.address.tax.invoice',
        'account.profile.title.mobile.number',
        (person) => person.phone && phone(person.phone),
      ),
      row('profile.contacts.tax.address', 'account.profile.title.emergency.home.number', ({ contact }) =>
        short(contact.emergencyHomeNumber.cnumber),
      ),
    ],
  };
}

/** The lines that tell of a person. The tabs draw the passport, the mileage and the addresses in ways of their own. */
export const ProfileFieldTables = fieldTables('profile');
/**
 * Built by a second call, so its rows are objects of their own and its vaccine row uses the
 * family's labels.
 */
export const FamilyFieldTables = fieldTables('family');
