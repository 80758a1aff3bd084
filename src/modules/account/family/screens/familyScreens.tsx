/*
 * Binds the shared profile editors and passport pages to the family by passing `whose="family"`,
 * so that each can be registered as a screen without parameters. No state is kept here, and none
 * of these components says which member is meant; that rests on the selection made before the
 * screen opens.
 */
import { AddressEditor } from '../../profile/components/editors/AddressEditor';
import { ContactEditor } from '../../profile/components/editors/ContactEditor';
import { MileageEditor } from '../../profile/components/editors/MileageEditor';
import { PersonalEditor } from '../../profile/components/editors/PersonalEditor';
import { VaccineEditor } from '../../profile/components/editors/VaccineEditor';
import { PassportForm } from '../../profile/components/passport/PassportForm';
import { PassportInvitation } from '../../profile/components/passport/PassportInvitation';
import { PassportPreview } from '../../profile/components/passport/PassportPreview';
import { StoredPassport } from '../../profile/components/passport/StoredPassport';

// The screens of the member's own profile, for the selected family member.

export const EditFamilyInformation = () => <PersonalEditor whose="family" />;
export const FamilyMileageScreen = () => <MileageEditor whose="family" />;
export const EditFamilyVaccine = () => <VaccineEditor whose="family" />;
export const EditFamilyContact = () => <ContactEditor whose="family" />;
export const EditFamilyCurrentAddress = () => <AddressEditor whose="family" path="currentAddress" />;
/**
 * Differs from the current address by its path alone, so a change to AddressEditor reaches both
 * screens.
 */
export const EditFamilyTaxInvoiceAddress = () => <AddressEditor whose="family" path="taxInvoiceAddress" />;
export const FamilyPassportForm = () => <PassportForm whose="family" />;
/**
 * FamilyPassport shows this one if the selected member's passport has an id, and FamilyNoPassport
 * otherwise.
 */
export const FamilyPassportView = () => <StoredPassport whose="family" />;
export const FamilyNoPassport = () => <PassportInvitation whose="family" />;
export const FamilyPreviewPassport = () => <PassportPreview whose="family" />;
