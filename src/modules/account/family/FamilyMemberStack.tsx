import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { titled } from '../profile/components/titled';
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

const Stack = createStack();

const screens = [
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
] as const;

/** The travellers whom the member has saved, and the page and editors of each. */
export function FamilyMemberStack() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator initialRouteName={FamilyMember.MemberListScreen}>
      <Stack.Screen
        name={FamilyMember.MemberListScreen}
        getComponent={() => MemberListScreen}
        options={({ navigation, route }) =>
          getNormalNavbarWithIcon(
            navigation,
            route,
            t('account.family.member.header'),
            ImageManager.v2.icon32.family_illus,
          )
        }
      />
      {screens.map(([name, screen, options]) => (
        <Stack.Screen key={name} name={name} getComponent={screen} options={options} />
      ))}
    </Stack.Navigator>
  );
}
