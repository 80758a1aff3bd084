/** The routes of the member's own profile. */
export const Account = {
  ProfileScreen: 'ProfileScreen',
  EditPersonalInformation: 'EditPersonalInformation',
  AddPersonalPassport: 'AddPersonalPassport',
  EditPersonalPassport: 'EditPersonalPassport',
  PersonalMileage: 'PersonalMileage',
  EditPersonalVaccine: 'EditPersonalVaccine',
  EditContract: 'EditContract',
  EditCurrentAddress: 'EditCurrentAddress',
  EditTaxInvoiceAddress: 'EditTaxInvoiceAddress',
  Passport: 'Passport',
  PassportView: 'PassportView',
  NoPassport: 'NoPassport',
  PreviewPassport: 'PreviewPassport',
} as const;
