/*
 * Lists the offers for one leg of a search and leads on to the next step. Choosing an offer
 * records it in FlightSearchResultUIStore; going on then either lays this same screen over itself
 * for the return leg or, once the choice is complete, adds it to the cart. The list and the price
 * bar share that one way forward. Scrolling the list drives the bars above it, and the selections
 * of the two legs are kept apart by leg.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, View, type ViewProps } from 'react-native';
import { Inert } from '@/common/components/Base/layout/Inert';
import type { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { UnseenTitle } from '@/common/components/Base/UnseenTitle';
import { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { t } from '@/core/locale/Translations';
import { followPress } from '@/platform/screen/followPress';
import { FilteredList } from '../../components/results/FilteredList';
import { HeaderListContentView } from '../../components/results/HeaderListContentView';
import { HEADER_HEIGHT, ResultBars } from '../../components/results/ResultBars';
import { ResultEmpty } from '../../components/results/ResultEmpty';
import { ResultPriceBar } from '../../components/results/ResultPriceBar';
import { ResultSummary } from '../../components/results/ResultSummary';
import { useResultSession } from '../../components/results/useResultSession';
import { signInForMemberPrices } from '../../managers/signInForMemberPrices';
import type { SearchResult } from '../../models/results/SearchResult';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { Flight, type FlightScreenProps } from '../../routes';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;

/** The screen stays on the page beneath the filter screen, where a keyboard must not reach it. */
const InFrontOnly = (props: ViewProps) => <Inert {...props} inert={!useIsFocused()} />;

/** The offers for one leg of the search. The return leg has a screen of its own over that of the departure. */
export const FlightSearchResultScreen = observer(function FlightSearchResultScreen({
  navigation,
  route,
}: FlightScreenProps<'FlightSearchResult'>) {
  const [leg] = useState(route.params?.leg ?? DEPARTURE);
  useResultSession(leg);
  const stores = useStores();
  const { FlightSearchResultUIStore: results } = stores.FlightRootStore;
  const { handleScroll, scrollClamp, ...header } = AnimatedScroll(HEADER_HEIGHT);
  const { top } = useInsets();
  const styles = useStyles();
  const price = useRef<ComponentRef<typeof Touchable>>(null);

  // The handlers keep their identity between renders. They go to the list and into the memoized
  // header below, which would be rebuilt each time if changeDeparture were new.
  const actions = useMemo(() => {
    const { FlightDetailUIStore } = stores.FlightRootStore;
    // The return leg is pushed, because navigating to the route that is already in front would
    // change its parameters instead of adding a screen.
    const proceed = () => {
      if (!navigation.isFocused()) return; // a second tap
      if (results.checkComplete(leg)) void results.addToCart();
      else navigation.push(Flight.FlightSearchResult, { leg: RETURN, title: t('flight.nav.title.return') });
    };
    return {
      proceed,
      // If onSelectFlight returns a truthy value, followPress takes over from the press, and the
      // price bar's element is looked up only when it asks. Otherwise the tap goes straight on,
      // just as submitting the price bar does.
      onPress(offer: SearchResult, press: GestureResponderEvent) {
        if (results.onSelectFlight(offer, leg)) followPress(press, () => price.current);
        else proceed();
      },
      // The offer must be in the store before navigating, since the detail screen reads it on its
      // first render.
      onPressDetail(offer: SearchResult) {
        FlightDetailUIStore.showOffer(offer);
        navigation.navigate(Flight.FlightDetail, { leg });
      },
      onPressPromo: () => signInForMemberPrices(navigation),
      // The return choice is dropped before going back, so it doesn't outlast the departure it was
      // made with. The departure stays selected as far as this step goes.
      changeDeparture() {
        results.clear(RETURN);
        navigation.goBack();
      },
    };
  }, [stores, results, navigation, leg]);
  // What is left in card are the three press handlers that the list takes as props.
  const { proceed, changeDeparture, ...card } = actions;

  // Only the return leg has the chosen departure at the head of its list. On the departure leg
  // this is undefined, and so is the header.
  const departure = leg === RETURN ? results.selectedDepartureFlight : undefined;
  const chosen = useMemo(
    () => departure && <HeaderListContentView selectedFlight={departure} onPress={changeDeparture} />,
    [departure, changeDeparture],
  );
  return (
    <InFrontOnly style={[styles.screen, { paddingTop: top }]}>
      <UnseenTitle text={t(leg === DEPARTURE ? 'flight.nav.title.depart' : 'flight.nav.title.return')} />
      <ResultBars leg={leg} navigation={navigation} {...header} />
      <View style={styles.body}>
        <FilteredList
          {...card}
          leg={leg}
          isAuthen={stores.AuthStore.isAuthenticated}
          selectedKey={results.selectedOn(leg)?.bookingKey}
          paddingTop={HEADER_HEIGHT + 16}
          onScroll={handleScroll}
          header={chosen}
          empty={EMPTY[leg]}
        />
      </View>
      <ResultPriceBar leg={leg} navigation={navigation} price={price} onSubmit={proceed} />
      {results.checkComplete(leg) && <ResultSummary navigation={navigation} />}
    </InFrontOnly>
  );
});

/**
 * Looked up by leg, so the keys must equal the values of JourneyDirectionEnum. The elements are
 * built once and stay the same between renders.
 */
const EMPTY = { departure: <ResultEmpty leg={DEPARTURE} />, return: <ResultEmpty leg={RETURN} /> };

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  body: { flex: 1, overflow: 'hidden' },
}));
