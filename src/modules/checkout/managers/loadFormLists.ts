/*
 * Starts the lookups of the traveller forms side by side and resolves when the last has settled,
 * with the profile's own lists among them for a signed-in member only.
 */
import type { RootStore } from '@/app/RootStore';
import { AppNationalityManager } from '@/core/lookups/AppNationalityManager';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { NationalityManager } from '@/core/lookups/NationalityManager';
import { CountryCodeManager } from '@/modules/checkout/managers/CountryCodeManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';

/** What the forms choose from. Never fails: a list that is missing leaves its picker empty. */
export async function loadFormLists({ AuthStore, ProfileStore }: RootStore): Promise<void> {
  // A list that is already held puts a plain false here, which settles at once. With Promise.all
  // the first refusal would end the wait for the rest.
  await Promise.allSettled([
    AppNationalityManager.nationalitiesMap.size === 0 && AppNationalityManager.fetch(),
    NationalityManager.init(),
    CountryCodeManager.init(),
    PassengerManager.init(),
    CountryPhoneCodeManager.countryPhoneCodes.length === 0 && CountryPhoneCodeManager.fetch(),
    ...(AuthStore.isAuthenticated ? [ProfileStore.setupContract(), ProfileStore.setupPersonal()] : []),
  ]);
}
