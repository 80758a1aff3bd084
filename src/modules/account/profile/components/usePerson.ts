/*
 * Picks, from one word, everything a screen about a person needs: the record to show, the store
 * that holds its form, the photo store and the routes to go on to. A screen opens others by a
 * neutral name and saves through the submit functions, which hand the alert store and the
 * navigation to the chosen form store. The hook keeps no state of its own and builds its result
 * anew on each call, so the store values in it are those of the current render.
 */
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useStores } from '@/common/functions/hook/useStores';
import { FamilyMember } from '../../family/routes';
import { Family } from '../../models/Family';
import type { Whose } from '../models/Whose';
import { Account } from '../routes';

/**
 * Both halves need the same keys, since open takes its names from the profile half and looks them
 * up in either. For example, 'contact' leads to Account.EditContract for 'profile' and to
 * FamilyMember.EditFamilyContact for 'family'.
 */
const routes = {
  profile: {
    personal: Account.EditPersonalInformation,
    mileage: Account.PersonalMileage,
    vaccine: Account.EditPersonalVaccine,
    contact: Account.EditContract,
    currentAddress: Account.EditCurrentAddress,
    taxInvoiceAddress: Account.EditTaxInvoiceAddress,
    passport: Account.Passport,
    previewPassport: Account.PreviewPassport,
    addPassport: Account.AddPersonalPassport,
    editPassport: Account.EditPersonalPassport,
  },
  family: {
    personal: FamilyMember.EditFamilyInformation,
    mileage: FamilyMember.FamilyMileage,
    vaccine: FamilyMember.EditFamilyVaccine,
    contact: FamilyMember.EditFamilyContact,
    currentAddress: FamilyMember.EditFamilyCurrentAddress,
    taxInvoiceAddress: FamilyMember.EditFamilyTaxInvoiceAddress,
    passport: FamilyMember.FamilyPassport,
    previewPassport: FamilyMember.PreviewPassport,
    addPassport: FamilyMember.AddFamilyPassprt,
    editPassport: FamilyMember.EditFamilyPassprt,
  },
};

/** Evens out the member and the selected one of the family, so that one screen serves both. For an `observer`. */
export function usePerson(whose: Whose) {
  const { AccountProfileStore, ProfileStore, AlertStore: alert } = useStores();
  const { ProfileUIStore: own, ProfileFamilyUIStore: family, FamilyStore } = AccountProfileStore;
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const isOwn = whose === 'profile';
  // Either store, so only methods that both of them have can be called through it; the others go
  // through own or family by name.
  const form = isOwn ? own : family;
  // While there is no owner information, person is a blank Family, so that the member's screens
  // can read its fields without a check.
  return {
    navigation,
    /** What the service holds. */
    person: isOwn ? (FamilyStore.ownerInformation ?? new Family()) : ProfileStore.getFamilyById,
    form,
    passportPhotos: isOwn ? AccountProfileStore.PassportUIStore : AccountProfileStore.PassportFamilyUIStore,
    open: (screen: keyof typeof routes.profile, params?: object) => navigation.navigate(routes[whose][screen], params),
    /** Each asks, saves, leaves the screen and tells how it went. */
    submit: {
      // Goes to the family store whatever whose is, because a new person is a family member even
      // when the member's own data is selected.
      newMember: () => family.updatePersonalInformation(alert, navigation),
      contact: () => form.updateContract(alert, navigation),
      currentAddress: () => form.updateCurrentAddress(alert, navigation),
      taxInvoiceAddress: () => form.updateTaxInvoiceAddress(alert, navigation),
      passport: () => form.createPersonalPassport(alert, navigation),
      ...(isOwn
        ? {
            personal: () => own.updatePersonalInformation(alert, navigation),
            vaccine: () => own.updateVaccinePersonal(alert, navigation),
            addMileage: () => own.addMileagePersonal(alert, navigation),
            changeMileage: () => own.updateMileagePersonal(alert, navigation),
            removeMileage: () => own.deleteMileagePersonal(alert, navigation),
            removePassport: () => own.deletePersonalPassport(alert, navigation),
          }
        : {
            // The third argument is what tells this change of a selected person from newMember,
            // which calls the same method without it.
            personal: () => family.updatePersonalInformation(alert, navigation, true),
            vaccine: () => family.updateVaccineFamily(alert, navigation),
            addMileage: () => family.addMileageFamily(alert, navigation),
            changeMileage: () => family.updateMileageFamily(alert, navigation),
            removeMileage: () => family.deleteMileageFamily(alert, navigation),
            removePassport: () => family.deleteFamilyPassport(alert, navigation),
          }),
    },
  };
}
