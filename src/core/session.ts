/**
 * What every call tells the services about its caller. `AuthManager`, `LocaleManager` and `ConfigurationManager` own
 * these values; they stand here because those managers make calls themselves.
 */
export const session: {
  locale: string;
  token: string | undefined;
  customerId: string | undefined;
  businessUnitId: string | undefined;
  appId: string | undefined;
} = {
  locale: 'en',
  token: undefined,
  customerId: undefined,
  businessUnitId: undefined,
  appId: undefined,
};
