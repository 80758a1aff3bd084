/*
 * Draws the airport search as a text field above one of two lists: suggestions and recent places
 * while the keyword is empty, search results otherwise. Mounting asks for the suggestions and the
 * recent places, and unmounting clears the store. The keyword lives in the store, so the field,
 * the typing pause and the results work from the same value. Both lists hand the pressed place to
 * one callback, which writes it into the search form, records it as recent and goes back.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { SuggestField } from '@/common/components/UI/SuggestField';
import { dismissOnDrag } from '@/common/functions/dismissOnDrag';
import { useStores } from '@/common/functions/hook/useStores';
import { useTypingPause } from '@/common/functions/hook/useTypingPause';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { AirportListItem } from '../../components/search/AirportListItem';
import { AirportRecentItem } from '../../components/search/AirportRecentItem';
import { SuggestedPlaces } from '../../components/search/SuggestedPlaces';
import type { SearchPlace } from '../../models/search/SearchPlace';
import type { FlightScreenProps } from '../../routes';

/** Where a trip begins or ends: typed, suggested, or chosen before. */
export const FlightSearchAirportScreen = observer(function FlightSearchAirportScreen({
  navigation,
  route,
}: FlightScreenProps<'FlightSearchAirport'>) {
  const { FlightSearchAirportUIStore, FlightSearchUIStore } = useStores().FlightRootStore;
  const { keyword } = FlightSearchAirportUIStore;
  const { mode } = route.params;
  const { t } = useTranslation();
  const styles = useStyles();

  // Neither request waits for the other. The clean-up calls the same clearStore as the clear
  // button of the field, so leaving the screen and emptying the field end in the same state.
  useEffect(() => {
    void FlightSearchAirportUIStore.getSuggestion();
    void FlightSearchAirportUIStore.getResentAirports();
    return () => FlightSearchAirportUIStore.clearStore();
  }, [FlightSearchAirportUIStore]);
  // The field only stores the text; the request leaves through this hook, which is given the
  // keyword of the current draw.
  useTypingPause(keyword, () => FlightSearchAirportUIStore.searchAirports(keyword));

  const choose = useCallback(
    (place: SearchPlace) => {
      // The first press goes back and takes the focus away. Without this check a second press
      // would choose the place again and leave one more screen.
      if (!navigation.isFocused()) return; // pressed twice
      // Mode 'source' fills 'from'; every other mode fills 'to'.
      FlightSearchUIStore.choosePlace(mode === 'source' ? 'from' : 'to', place);
      // Not awaited, so the way back does not depend on how long the recording takes.
      void FlightSearchAirportUIStore.addRecentAirport(place);
      navigation.goBack();
    },
    [FlightSearchUIStore, FlightSearchAirportUIStore, mode, navigation],
  );
  return (
    <View style={styles.screen}>
      <SuggestField
        title={t('flight.input.title.where')}
        icon={ImageManager.v2.icon20.Location_20px}
        value={keyword}
        onChangeText={(text) => FlightSearchAirportUIStore.setKeyword(text)}
        onClear={() => FlightSearchAirportUIStore.clearStore()}
        placeholder={t('flight.input.placeholder.search')}
        iconLeft={ImageManager.v2.icon20.Search_20px}
      />
      {keyword ? <Results onPress={choose} /> : <Offers onPress={choose} />}
    </View>
  );
});

/**
 * Both lists take the same callback, so a place is chosen in the same way wherever it was pressed.
 */
type Props = { onPress: (place: SearchPlace) => void };

/** The places that are offered while nothing is typed. */
const Offers = observer(function Offers({ onPress }: Props) {
  const { FlightSearchAirportUIStore: store } = useStores().FlightRootStore;
  const { suggestionsDomestic, suggestionsInter, loadingSuggestion, recentAirports } = store;
  const { t } = useTranslation();
  // A failure puts one retry in place of both suggestion lists. The recent places stand outside
  // that choice and are still offered; with none of them, their heading is left out as well.
  return (
    <ScrollViewWapper useInsetBottom keyboardShouldPersistTaps="handled">
      <Title type="normal" text={t('flight.title.popular_suggest')} style={fixed.heading} />
      {store.hasSuggestionFailed ? (
        <LoadFailed title={t('flight.search.places.failed')} onRetry={() => void store.getSuggestion()} />
      ) : (
        <>
          <SuggestedPlaces
            title={t('flight.title.domestic')}
            data={suggestionsDomestic}
            isLoading={loadingSuggestion}
            onPress={onPress}
          />
          <SuggestedPlaces
            title={t('flight.title.inter')}
            data={suggestionsInter}
            isLoading={loadingSuggestion}
            onPress={onPress}
          />
        </>
      )}
      {recentAirports.length > 0 && (
        <View style={fixed.heading}>
          <Text role="heading" aria-level={2} weight="semibold">
            {t('flight.title.recent_search')}
          </Text>
          <AirportRecentItem data={recentAirports} onPress={onPress} />
        </View>
      )}
    </ScrollViewWapper>
  );
});

const Results = observer(function Results({ onPress }: Props) {
  const { FlightSearchAirportUIStore: store } = useStores().FlightRootStore;
  const { t } = useTranslation();
  const { airports, isWaiting } = store;
  // Waiting is checked first, so neither the airports nor the failure of an earlier keyword shows
  // while a new answer is due.
  if (isWaiting) return <LoadingView style={fixed.loading} />;
  // A failure is shown only when there is nothing to list: with three airports held, a failed
  // search still draws the three. The retry reads the keyword from the store when it is pressed,
  // not when it was drawn.
  if (store.hasFailed && airports.length === 0)
    return (
      <LoadFailed title={t('flight.search.places.failed')} onRetry={() => void store.searchAirports(store.keyword)} />
    );
  // With 'handled', a press on an airport counts while the keyboard is open; by default the first
  // tap would only close the keyboard.
  return (
    <ScrollViewWapper
      useInsetBottom
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissOnDrag}
      style={fixed.results}
    >
      <AirportListItem data={airports} onPress={onPress} />
    </ScrollViewWapper>
  );
});

/**
 * These styles do not depend on the theme and are made once, when the module loads.
 */
const fixed = StyleSheet.create({
  heading: { marginTop: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  loading: { alignSelf: 'center', marginTop: 32 },
  results: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
});
const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
}));
