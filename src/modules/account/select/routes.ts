import type { MileageProgram } from '@/modules/checkout/models/MileageProgram';
import type { Id } from '../models/readId';

/** Where a picker writes: a form's store, and the dotted path of the field in it. */
export type Target<Selected = Id> = {
  store: object;
  valueName: string;
  /** What the field holds now: it is listed first, and marked. */
  valueSelected?: Selected;
};

/** What the pickers take with their routes. Every `value...Name` is a path in the store. */
export type SelectParams = {
  /** `valueSelected` is a code or a name. */
  SelectCountryScreen: Target<string> & {
    /** The country is that of the address at `valueState`: another one empties it. */
    pullCity?: boolean;
    valueState?: string;
    /** With a header, the choice is confirmed in an alert first. */
    alertHeader?: string;
    alertTitle?: string;
    onSubmitAlert?: (code: string) => unknown;
  };
  SelectCityScreen: Target & {
    country?: Id;
    /** Another province empties the three fields below it. */
    pullDistrict?: boolean;
    valueDistrictName?: string;
    valueSubDistrictName?: string;
    valueZipcodeName?: string;
  };
  SelectDistrictScreen: Target & { state?: Id; valueSubDistrictName?: string; valueZipcodeName?: string };
  /** Its `state` is the district. */
  SelectSubDistrictScreen: Target & { state?: Id; zipcodeName?: string };
  SelectNationalityScreen: Target;
  /** With `onSelect` nothing is written. */
  SelectAirlineScreen: Target & { onSelect?: (programme: MileageProgram) => void };
};

export type SelectScreenProps<Route extends keyof SelectParams> = { route: { params?: Partial<SelectParams[Route]> } };
