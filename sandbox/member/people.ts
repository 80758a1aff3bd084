/** The same ids in the profile and in the flight service. */
export const titles = [
  { _id: 1, name: 'นาย', name_en: 'Mr.' },
  { _id: 2, name: 'นาง', name_en: 'Mrs.' },
  { _id: 3, name: 'นางสาว', name_en: 'Ms.' },
  { _id: 4, name: 'เด็กชาย', name_en: 'Master' },
  { _id: 5, name: 'เด็กหญิง', name_en: 'Miss' },
] as const;

export const genders = [
  { _id: 1, name: 'ชาย', name_en: 'Male' },
  { _id: 2, name: 'หญิง', name_en: 'Female' },
] as const;
