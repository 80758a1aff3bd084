export const Setting = {
  MainSetting: 'MainSetting',
  CountrySettingScreen: 'CountrySettingScreen',
  LanguageSettingScreen: 'LanguageSettingScreen',
  CurrencySettingScreen: 'CurrencySettingScreen',
  DistanceUnitSettingScreen: 'DistanceUnitSettingScreen',
  TermPoliciesSettingScreen: 'TermPoliciesSettingScreen',
} as const;

/** `callback` runs after a change, once the screen has closed. */
export type CurrencySettingParams = { callback?: () => void };
