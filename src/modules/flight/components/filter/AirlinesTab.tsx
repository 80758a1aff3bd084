/*
 * Lists the airlines of one leg with a search field, a choose-all box and a row for each match.
 * The search text lives here, while the selection lives in the filter store: rows call the store
 * with a code and the leg, and the observer redraws from what the store then reports.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { FilterSearch } from '@/common/components/UI/filter/FilterSearch';
import { FilterTitle } from '@/common/components/UI/filter/FilterTitle';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { AirlineFilterRow } from './AirlineFilterRow';
import type { FilterTabProps } from './FilterPage';

/** The choice of airlines. */
export const AirlinesTab = observer(function AirlinesTab({ stores, type: leg }: FilterTabProps) {
  const { FlightFilterUIStore: filter } = stores.FlightRootStore;
  const { t } = useTranslation();
  // The initializer runs once per mount, so the list stays the same while choices change.
  const [airlines] = useState(() => filter.allAirlinesList(leg));
  const [searched, setSearched] = useState('');
  const wanted = searched.toLowerCase();
  // An empty search keeps the full list. An airline without a keyword drops out of a search, as
  // the optional chain then gives undefined. Both sides are lowercased, so "AIR" finds a keyword
  // that holds "Air".
  const shown = wanted ? airlines.filter(({ keyword }) => keyword?.toLowerCase().includes(wanted)) : airlines;
  const selected = filter.airlineSelected(leg);
  // Choose-all is hidden while the search leaves out an airline, since setAirlineSelectAll is told
  // the leg but nothing of the search.
  return (
    <ScrollViewWapper keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <FilterSearch value={searched} onChangeText={setSearched} />
      <View style={styles.header}>
        <FilterTitle>{t('flight.filter.tab.title.airlines')}</FilterTitle>
        {shown.length === airlines.length && (
          <CheckBox
            text={t('flight.filter.text.choose.all')}
            value={filter.isSelectAirlineAll(leg)}
            onPress={() => filter.setAirlineSelectAll(leg)}
          />
        )}
      </View>
      {shown.map(({ code, name, primaryIconUrl }, n) => (
        <View key={code}>
          {n > 0 && <Divider />}
          <AirlineFilterRow
            selected={selected.includes(code)}
            text={name}
            iconUri={primaryIconUrl}
            onPress={() => filter.setAirlineSelect(code, leg)}
            onPressOnly={() => filter.onPressOnly(leg, code)}
          />
        </View>
      ))}
    </ScrollViewWapper>
  );
});

const styles = StyleSheet.create({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 4, paddingBottom: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    marginBottom: 4,
  },
});
