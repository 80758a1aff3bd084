import type { SelectionItem, SelectionListParams } from '@/common/components/UI/pickers/SelectionList';
import { t } from '@/core/locale/Translations';
import type { Country } from '@/core/lookups/Country';
import { type CountryPhoneCode, CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { type Nationality, NationalityManager } from '@/core/lookups/NationalityManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { Id } from '@/core/network/Fields';

interface Identified {
  readonly id: Id | null | undefined;
}
/** Ids are compared as texts: that of a present choice may have come from another service. */
const idOf = (entry?: Identified) => String(entry?.id ?? '');

/** Opens a list to choose one record from. `title` is a label; `show` says how a record looks there. */
export function chooseFrom<Entry extends Identified>(
  title: string,
  entries: readonly Entry[],
  show: (entry: Entry) => Omit<SelectionItem, 'valueId'>,
  chosen: Identified | undefined,
  /** Gets nothing when the traveller takes the choice back. */
  onChoose: (entry?: Entry) => void,
): void {
  const params: SelectionListParams = {
    title: t(title),
    valueSelected: idOf(chosen),
    dataList: entries.map((entry) => ({ ...show(entry), valueId: idOf(entry) })),
    onSelect: (item) => onChoose(entries.find((entry) => idOf(entry) === item?.valueId)),
  };
  DeeplinkManager.openAbove(MainStack.SelectionList, params);
}

type Choose<Entry> = (
  chosen: Identified | undefined,
  onChoose: (entry?: Entry) => void,
  /** The entries that may be chosen, where not all may. */
  entries?: readonly Entry[],
) => void;

export const choosePhoneCode: Choose<CountryPhoneCode> = (chosen, onChoose, entries) =>
  chooseFrom(
    'flight.nav.title.select.phone.code',
    entries ?? CountryPhoneCodeManager.countryPhoneCodes,
    ({ code, country }) => ({
      valueCode: country.code,
      valueTitle: `${country.name ?? ''}  (+${code ?? ''})`,
      valueIcon: country.flagIconUrl,
    }),
    chosen,
    onChoose,
  );

export const chooseNationality: Choose<Nationality> = (chosen, onChoose, entries) =>
  chooseFrom(
    'flight.nav.title.select.nationality',
    entries ?? NationalityManager.nationality,
    ({ code, name }) => ({ valueCode: code, valueTitle: name }),
    chosen,
    onChoose,
  );

export const chooseCountry: Choose<Country> = (chosen, onChoose, entries) =>
  chooseFrom(
    'flight.nav.title.select.country',
    entries ?? PhoneCodeCountryManager.countries,
    ({ code, name, flagIconUrl }) => ({ valueCode: code, valueTitle: name, valueIcon: flagIconUrl }),
    chosen,
    onChoose,
  );
