/*
 * Declares the routes of the member's own profile as a table and hands it to `ScreenStack`, which
 * renders them. An entry joins a route name, a function that gives the component, and the options
 * made by `titled` from a translation key. Some entries share a part: adding and editing a
 * passport use the same form under different titles, and the passport pages for a stored or a
 * missing passport share one title.
 */
import { titled } from '@/common/components/Base/titled';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { Account } from './routes';
import {
  EditContract,
  EditCurrentAddress,
  EditPersonalInformation,
  EditPersonalVaccine,
  EditTaxInvoiceAddress,
  NoPassport,
  PassportView,
  PersonalMileageScreen,
  PersonalPassportForm,
  PreviewPassport,
} from './screens/ownScreens';
import { PassportScreen } from './screens/PassportScreen';
import { ProfileScreen } from './screens/ProfileScreen';

/**
 * The table stands outside the component, so renders get the same array. A component is named
 * inside a function and is looked up when that function is called, not while the table is built. A
 * new screen needs its route in `Account` as well as an entry here.
 */
const screens: Screens = [
  [Account.ProfileScreen, () => ProfileScreen, titled('account.button.profile')],
  [Account.EditPersonalInformation, () => EditPersonalInformation, titled('account.edit.header.personal')],
  [Account.PersonalMileage, () => PersonalMileageScreen, titled('account.edit.header.mileage')],
  [Account.EditPersonalVaccine, () => EditPersonalVaccine, titled('account.edit.header.vaccine')],
  [Account.EditContract, () => EditContract, titled('account.profile.title.header.mobile')],
  [Account.EditCurrentAddress, () => EditCurrentAddress, titled('account.profile.title.header.current.address')],
  [
    Account.EditTaxInvoiceAddress,
    () => EditTaxInvoiceAddress,
    titled('account.profile.title.header.tax.invoice.address'),
  ],
  [Account.Passport, () => PassportScreen, titled('ACCOUNT.MENU.HEADER.MY.PASSPORT')],
  [Account.PassportView, () => PassportView, titled('ACCOUNT.MENU.HEADER.MY.PASSPORT')],
  [Account.NoPassport, () => NoPassport, titled('ACCOUNT.MENU.HEADER.MY.PASSPORT')],
  [Account.PreviewPassport, () => PreviewPassport, titled('ACCOUNT.MENU.HEADER.PASSPORT.PREVIEW')],
  [Account.AddPersonalPassport, () => PersonalPassportForm, titled('ACCOUNT.MENU.ADD.HEADER.PASSPORT')],
  [Account.EditPersonalPassport, () => PersonalPassportForm, titled('ACCOUNT.MENU.EDIT.HEADER.PASSPORT')],
];

/** The member's own profile, its editors and the passport. */
export const AccountProfileStack = () => <ScreenStack screens={screens} />;
