/*
 * Draws the flight search form with the search history and the deals below it, and opens the
 * result list. The values of the form live in FlightSearchUIStore; the screen reads them and
 * passes changes back. A new search and a repeated one both push the result screen with
 * departureList() as its parameters, but each prepares the store in its own way first. Whoever is
 * not signed in also sees a card that starts the sign-in.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Divider } from '@/common/components/Base/Divider';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DetailGuideCard } from '@/common/components/UI/DetailGuideCard';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { keepDatesFresh } from '@/common/functions/keepDatesFresh';
import { MAIN_PADDINGHORIZONTAL, NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { FlightDealsView } from '../../components/search/FlightDealsView';
import { FlightSearchInputs } from '../../components/search/FlightSearchInputs';
import { HistorySearchView } from '../../components/search/HistorySearchView';
import { TypeSearchSelectView } from '../../components/search/TypeSearchSelectView';
import { useSearchPickers } from '../../components/search/useSearchPickers';
import { departureList } from '../../managers/departureList';
import type { SearchCriteria } from '../../models/search/SearchCriteria';
import { Flight, type FlightScreenProps } from '../../routes';

/**
 * Needs nothing from the component, so it is made once and stays the same function at each draw.
 */
const signIn = () => signInAndReturn(MainStack.FlightStack);

export const FlightSearchScreen = observer(function FlightSearchScreen({
  navigation,
}: FlightScreenProps<'FlightSearch'>) {
  const { AuthStore, FlightRootStore } = useStores();
  const { FlightSearchUIStore, FlightFilterUIStore } = FlightRootStore;
  const pickers = useSearchPickers(navigation);
  const { t } = useTranslation();
  const { top } = useInsets();
  const styles = useStyles();
  // The forms of a booking need it later, and ask again if it fails.
  useEffect(() => void FlightRootStore.fetchMasterData().catch(() => {}), [FlightRootStore]);
  // The useCallback is needed: useFocusEffect runs again whenever it gets a new function, so a
  // plain arrow would restart this at each draw. This screen stays mounted under the screens
  // pushed over it, which is why focus and not mounting starts the effect.
  useFocusEffect(useCallback(() => keepDatesFresh(FlightSearchUIStore), [FlightSearchUIStore]));

  const search = () => {
    // The first press pushes the result list and takes the focus away; a second one would
    // otherwise push another list on top.
    if (!navigation.isFocused()) return; // pressed twice
    // The store is prepared before the push, and departureList() is called only after both steps.
    // Clearing the filters keeps those of the last search from narrowing the new one.
    FlightSearchUIStore.startSearch();
    FlightFilterUIStore.clearAllFilter();
    navigation.push(Flight.FlightSearchResult, departureList());
  };
  const searchAgain = (entry: SearchCriteria) => {
    // The order of the two checks counts: a second press stops at the first and does not reach
    // onSearchHistory, which acts on the store. If that call answers false, nothing is pushed and
    // the form stays open.
    if (!navigation.isFocused() || !FlightSearchUIStore.onSearchHistory(entry)) return;
    navigation.push(Flight.FlightSearchResult, departureList());
  };
  // The aircraft starts at the top inset and the sheet NAVBAR_HEIGHT below it: with an inset of
  // 47, the aircraft sits at 47 and the sheet at 47 + NAVBAR_HEIGHT.
  return (
    <View style={[styles.screen, { paddingTop: top + NAVBAR_HEIGHT }]}>
      <SVGBase xml={ImageManager.commons.flight_aircraft_bg} style={[fixed.aircraft, { top }]} />
      <ContainerShadow style={fixed.sheet}>
        <ScrollViewWapper useInsetBottom>
          <View style={fixed.form}>
            <TypeSearchSelectView
              data={FlightSearchUIStore.flightTypes}
              selectedType={FlightSearchUIStore.selectedFlightType}
              onPress={(type) => FlightSearchUIStore.setTypeSearch(type)}
            />
            <FlightSearchInputs {...pickers} />
            <Button
              type="solid"
              size="large"
              text={t('flight.button.search', { context: 'flight' })}
              disabled={!FlightSearchUIStore.canSubmitSearch}
              onPress={search}
              containerStyle={fixed.button}
            />
            <Divider />
            {!AuthStore.isAuthenticated && <DetailGuideCard onPress={signIn} style={fixed.banner} />}
          </View>
          <HistorySearchView
            data={FlightSearchUIStore.searchHistoryList}
            onPress={searchAgain}
            onPressSeeAll={() => navigation.navigate(Flight.SearchHistory)}
            style={fixed.section}
          />
          <FlightDealsView style={fixed.section} />
        </ScrollViewWapper>
      </ContainerShadow>
    </View>
  );
});

/**
 * The aircraft is positioned absolutely, so it takes no room from the sheet, which is drawn after
 * it and over it. The hidden overflow cuts the scrolling content at the edges of the sheet.
 */
const fixed = StyleSheet.create({
  aircraft: { position: 'absolute', right: 12 },
  sheet: { paddingTop: 0, overflow: 'hidden' },
  form: { paddingTop: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  button: { marginVertical: 24 },
  banner: { marginTop: 16 },
  section: { marginTop: 16 },
});
const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
