/*
 * Builds the press handlers that open the country, city, district and subdistrict screens for one
 * address in the store. The handlers change nothing themselves: they pass the store and dotted
 * paths, from which a screen knows the fields it is concerned with.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { MainStack } from '@/core/navigation/MainStack';
import type { SelectParams } from '../../../select/routes';
import type { AddressForms, AddressName } from '../../stores/AddressForms';

/** Opens the four pickers of an address, each told where to write and what to empty. */
export function addressPickers(navigation: NavigationProp<ParamListBase>, store: AddressForms, path: AddressName) {
  // Ties the params to the route, so a wrong set for a screen fails to compile. The cast is needed
  // because the navigation type knows no specific routes.
  const open = <Route extends keyof SelectParams>(route: Route, params: SelectParams[Route]) =>
    navigation.navigate(route as string, params);
  // Read once per call, so the handlers must be built again after a choice, or they would pass the
  // old ids.
  const { country, state, district, subDistrict } = store[path];
  // The city and district screens both receive these paths to the levels beneath them.
  const below = { valueSubDistrictName: `${path}.subDistrict`, valueZipcodeName: `${path}.zipcode` };
  return {
    // When marksCurrent is false, no country is passed as selected.
    onClickSelectCountry: (marksCurrent: boolean) =>
      open(MainStack.SelectCountryScreen, {
        store,
        valueName: `${path}.country`,
        valueSelected: marksCurrent ? String(country.id) : undefined,
        valueState: path,
        pullCity: true,
      }),
    // What the screen calls a city is stored under state in the address.
    onClickSelectCity: () =>
      open(MainStack.SelectCityScreen, {
        store,
        valueName: `${path}.state`,
        valueSelected: state.id,
        country: country.id,
        pullDistrict: true,
        valueDistrictName: `${path}.district`,
        ...below,
      }),
    onClickSelectDistrict: () =>
      open(MainStack.SelectDistrictScreen, {
        store,
        valueName: `${path}.district`,
        valueSelected: district.id,
        state: state.id,
        ...below,
      }),
    // The state param carries the id of the level above, which here is the district.
    onClickSelectSubDistrict: () =>
      open(MainStack.SelectSubDistrictScreen, {
        store,
        valueName: `${path}.subDistrict`,
        valueSelected: subDistrict.id,
        state: district.id,
        zipcodeName: `${path}.zipcode`,
      }),
  };
}
