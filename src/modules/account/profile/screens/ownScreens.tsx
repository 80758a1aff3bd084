/*
 * Binds the shared editors and passport screens to the member by fixing whose to 'profile'. A
 * navigator gives a screen only its navigation and route, so the choice of person has to be made
 * in a component of its own.
 */
import { AddressEditor } from '../components/editors/AddressEditor';
import { ContactEditor } from '../components/editors/ContactEditor';
import { MileageEditor } from '../components/editors/MileageEditor';
import { PersonalEditor } from '../components/editors/PersonalEditor';
import { VaccineEditor } from '../components/editors/VaccineEditor';
import { PassportForm } from '../components/passport/PassportForm';
import { PassportInvitation } from '../components/passport/PassportInvitation';
import { PassportPreview } from '../components/passport/PassportPreview';
import { StoredPassport } from '../components/passport/StoredPassport';

// The screens that the member shares with the family, for the member.

export const EditPersonalInformation = () => <PersonalEditor whose="profile" />;
export const PersonalMileageScreen = () => <MileageEditor whose="profile" />;
export const EditPersonalVaccine = () => <VaccineEditor whose="profile" />;
export const EditContract = () => <ContactEditor whose="profile" />;
/**
 * The path names the address form to edit; this and the next screen differ in nothing else.
 */
export const EditCurrentAddress = () => <AddressEditor whose="profile" path="currentAddress" />;
export const EditTaxInvoiceAddress = () => <AddressEditor whose="profile" path="taxInvoiceAddress" />;
/**
 * Is not told whether a passport is added or changed: the form store holds that in isPassportEdit.
 */
export const PersonalPassportForm = () => <PassportForm whose="profile" />;
export const PassportView = () => <StoredPassport whose="profile" />;
/**
 * PassportScreen shows this in place of PassportView when the profile has no passport.
 */
export const NoPassport = () => <PassportInvitation whose="profile" />;
export const PreviewPassport = () => <PassportPreview whose="profile" />;
