/** The routes of the family's screens. The comma keeps the list apart from the app-level route that opens the stack. */
export const FamilyMember = {
  MemberListScreen: 'MemberListScreen,',
  ProfileInformationScreen: 'FamilyProfileInformationScreen',
  NewMemberScreen: 'NewMemberScreen',
  EditFamilyCurrentAddress: 'EditFamilyCurrentAddress',
  EditFamilyTaxInvoiceAddress: 'EditFamilyTaxInvoiceAddress',
  EditFamilyInformation: 'EditFamilyInformation',
  AddFamilyPassprt: 'AddFamilyPassprt',
  EditFamilyPassprt: 'EditFamilyPassprt',
  FamilyMileage: 'FamilyMileage',
  EditFamilyVaccine: 'EditFamilyVaccine',
  EditFamilyContact: 'EditFamilyContact',
  FamilyPassport: 'FamilyPassport',
  NoPassport: 'NoPassport',
  PreviewPassport: 'PreviewPassport',
} as const;

export const Test = { TestFamily: 'TestFamilyScreen' } as const;
