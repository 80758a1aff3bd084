/*
 * Ties the routes of the saved travellers to their screens and headers. The table is built once,
 * when the module loads, and `ScreenStack` makes the navigator from it. Several editors come
 * ready-made from `familyScreens`, so what a form does is settled there, while this table decides
 * the route and the title it appears under.
 */
import { titled } from '@/common/components/Base/titled';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { titledWithPicture } from '../components/titledWithPicture';
import { FamilyMember } from './routes';
import { FamilyPassport } from './screens/FamilyPassport';
import { FamilyProfileInformationScreen } from './screens/FamilyProfileInformationScreen';
import {
  EditFamilyContact,
  EditFamilyCurrentAddress,
  EditFamilyInformation,
  EditFamilyTaxInvoiceAddress,
  EditFamilyVaccine,
  FamilyMileageScreen,
  FamilyNoPassport,
  FamilyPassportForm,
  FamilyPreviewPassport,
} from './screens/familyScreens';
import { MemberListScreen } from './screens/MemberListScreen';
import { NewMemberScreen } from './screens/NewMemberScreen';

/**
 * Each entry holds a route, a function that gives the component, and the header. The function puts
 * off reading the imported component until it is called, so building the table doesn't need it.
 * Adding and editing a passport share `FamilyPassportForm` and differ here only in route and
 * title. The passport page and the page for having none share a title instead. A new screen needs
 * its route in `FamilyMember` as well as an entry here.
 */
const screens: Screens = [
  [
    FamilyMember.MemberListScreen,
    () => MemberListScreen,
    titledWithPicture('account.family.member.header', 'family_illus'),
  ],
  [
    FamilyMember.ProfileInformationScreen,
    () => FamilyProfileInformationScreen,
    titled('account.family.member.profile.header'),
  ],
  [
    FamilyMember.NewMemberScreen,
    () => NewMemberScreen,
    titled('account.add.family.member.header', 'account.add.family.member.subheader'),
  ],
  [
    FamilyMember.EditFamilyCurrentAddress,
    () => EditFamilyCurrentAddress,
    titled('account.family.member.address.header'),
  ],
  [
    FamilyMember.EditFamilyTaxInvoiceAddress,
    () => EditFamilyTaxInvoiceAddress,
    titled('ACCOUNT.FAMILY.TITLE.HEADER.TAX.ADDRESS'),
  ],
  [FamilyMember.EditFamilyInformation, () => EditFamilyInformation, titled('ACCOUNT.FAMILY.EDIT.HEADER.PERSONAL')],
  [FamilyMember.AddFamilyPassprt, () => FamilyPassportForm, titled('ACCOUNT.FAMILY.ADD.HEADER.PASSPORT')],
  [FamilyMember.EditFamilyPassprt, () => FamilyPassportForm, titled('ACCOUNT.FAMILY.EDIT.HEADER.PASSPORT')],
  [FamilyMember.FamilyMileage, () => FamilyMileageScreen, titled('ACCOUNT.FAMILY.EDIT.HEADER.MILEAGE')],
  [FamilyMember.EditFamilyVaccine, () => EditFamilyVaccine, titled('ACCOUNT.FAMILY.EDIT.HEADER.VACCINE')],
  [FamilyMember.EditFamilyContact, () => EditFamilyContact, titled('ACCOUNT.FAMILY.TITLE.HEADER.CONTACT')],
  [FamilyMember.FamilyPassport, () => FamilyPassport, titled('ACCOUNT.FAMILY.HEADER.MY.PASSPORT')],
  [FamilyMember.NoPassport, () => FamilyNoPassport, titled('ACCOUNT.FAMILY.HEADER.MY.PASSPORT')],
  [FamilyMember.PreviewPassport, () => FamilyPreviewPassport, titled('ACCOUNT.FAMILY.HEADER.PREVIEW.PASSPORT')],
];

/** The travellers whom the member has saved, and the page and editors of each. */
export const FamilyMemberStack = () => <ScreenStack screens={screens} />;
