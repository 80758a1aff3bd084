/*
 * Drives the result screen's store from a submitted form to a chosen and priced trip, against a
 * service started once. One helper fills the form and starts the search, another waits for a leg
 * to finish and returns its offers, and the tests then choose among them. Each test gets a new
 * root store, so choices and lists do not carry over. The last group chooses offers built by hand,
 * to check the member price bar with known amounts.
 */
import { runInAction, when } from 'mobx';
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { hasSeats, inDays } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { SearchResult } from '../../models/results/SearchResult';
import { readPlace } from '../../models/search/SearchPlace';
import type { FlightSearchResultUIStore } from './FlightSearchResultUIStore';

let sandbox: Awaited<ReturnType<typeof startServices>>;
let root: RootStore;
let results: FlightSearchResultUIStore;
beforeAll(async () => {
  sandbox = await startServices();
  sandbox.world.flights.usualStream.ms = 20;
  await ConfigurationManager.fetch();
});
beforeEach(() => {
  root = RootStore.create();
  results = root.FlightRootStore.FlightSearchResultUIStore;
});

const navigation = { getState: vi.fn(), pop: vi.fn(), push: vi.fn() };

/** Searches as the form would. */
function search(to: string, type: 'OW' | 'RT', separate = false, days = 7): void {
  const { FlightSearchUIStore: form } = root.FlightRootStore;
  const place = (code: string) => readPlace({ type: 'airport', code, city: { code, name: code }, country: {} });
  const searchDate = { start: new Date(inDays(30)), end: type === 'RT' ? new Date(inDays(30 + days)) : undefined };
  runInAction(() => {
    form.selectedFlightType = type;
    Object.assign(form, { from: place('BKK'), to: place(to), searchDate, separate, selectedCabinClass: 'ECONOMY' });
  });
  // The form has to provide the criteria first: without them searchFlight starts nothing, as a
  // test below shows.
  form.onSearch();
  results.searchFlight();
}
const list = (leg: 'departure' | 'return') => results.resultList(leg);
const ended = async (leg: 'departure' | 'return') => {
  // Both conditions are needed: before a search nothing is loading, and a list is ready with its
  // first offers while more may still come.
  await when(() => !list(leg).isLoading && list(leg).isReady);
  return list(leg).offers;
};

describe('a search', () => {
  it.each([
    ['one way', 'NRT', 'OW', false, 'normal'],
    ['both ways in Thailand', 'CNX', 'RT', false, 'separate'],
    ['both ways abroad', 'NRT', 'RT', false, 'split'],
    ['both ways abroad, as two', 'NRT', 'RT', true, 'separate'],
    ['one way, as two', 'NRT', 'OW', true, 'separate'],
  ] as const)('%s', async (_name, to, type, separate, mode) => {
    search(to, type, separate);
    expect(results.searchMode).toBe(mode);
    expect((await ended('departure')).length).toBeGreaterThan(0);
    // Split returns wait for a chosen departure, and a one-way trip has no way back even in
    // separate mode, so only a separate round trip finds returns by itself.
    const hasReturns = mode === 'separate' && type === 'RT';
    expect(list('return').found > 0).toBe(hasReturns);
  });

  it('needs criteria', () => {
    results.searchFlight();
    expect(list('departure').isLoading).toBe(false);
  });
});

describe('choosing', () => {
  it('completes a trip one way', async () => {
    search('CNX', 'OW');
    const [offer] = await ended('departure');
    expect(results.onSelectFlight(offer!, 'departure')).toBe(true);
    expect(results).toMatchObject({ isComplete: true, selectedDepartureFlight: offer });
    results.clear('departure');
    expect(results).toMatchObject({ isComplete: false, selectedDepartureFlight: undefined });
    expect(list('departure').offers).toEqual([]);
  });

  it('asks for the returns of a departure once, and again after a failure', async () => {
    search('NRT', 'RT');
    const [offer, other] = await ended('departure');
    const fetching = vi.spyOn(results.flightStore, 'retrieveReturnsFlightFromSplitGroupKey');
    sandbox.world.faults.push({ path: '/search/split', kind: 'refused', times: 1 });
    expect(results.onSelectFlight(offer!, 'departure')).toBe(false);
    expect(list('return')).toMatchObject({ isLoading: true, isReady: false });
    expect(await ended('return')).toEqual([]);
    // With the refused one these make four choices of a departure but three requests: offer fails,
    // offer is asked for again, its next choice uses the returns already held, and other needs its
    // own.
    for (const chosen of [offer, offer, other]) {
      results.onSelectFlight(chosen!, 'departure');
      const [back] = await ended('return');
      expect(results.onSelectFlight(back!, 'return')).toBe(true);
      results.clear('return');
    }
    expect(fetching.mock.calls).toEqual([[offer?.groupKey], [offer?.groupKey], [other?.groupKey]]);
  });

  it('offers no way back on the same day that leaves before the landing', async () => {
    search('CNX', 'RT', false, 0);
    const departures = await ended('departure');
    const all = await ended('return');
    // Leaves the time of day, which is compared as text: '12:40' comes before '13', and '15:00'
    // after '15' because it is longer.
    const time = (offer: SearchResult) => offer.flightTime.arrivalDatetime.slice(11);
    const [early, late] = [
      departures.find((offer) => time(offer) < '13'),
      departures.find((offer) => time(offer) > '15'),
    ];
    const { arrivalDatetime } = late!.flightTime;
    results.onSelectFlight(late!, 'departure');
    const possible = all.filter(({ flightTime }) => flightTime.departureDatetime > arrivalDatetime);
    // With an empty list the comparisons below would pass without showing that anything was kept.
    expect(possible.length).toBeGreaterThan(0);
    expect(list('return')).toMatchObject({ offers: possible, found: possible.length });
    expect(root.FlightRootStore.FlightFilterRootStore.offers('return')).toEqual(possible);
    // An earlier landing brings returns back, so a choice must narrow what is shown without losing
    // the delivered list.
    results.onSelectFlight(early!, 'departure');
    expect(list('return').found).toBeGreaterThan(possible.length);
  });

  it('can be priced', async () => {
    search('NRT', 'RT');
    // The order matters: in split mode choosing the departure is what asks for the returns, so
    // waiting for them first would never end.
    for (const leg of ['departure', 'return'] as const) results.onSelectFlight((await ended(leg)).find(hasSeats)!, leg);
    await results.fetchQuotation();
    const { quotation } = results;
    expect(quotation?.fares.map(({ passengerType }) => passengerType)).toEqual(['adult', 'adult']);
    sandbox.world.faults.push({ path: '/checkout', kind: 'refused', times: 1 });
    // A failed pricing keeps the earlier quotation and adds the message.
    await results.fetchQuotation();
    expect(results).toMatchObject({ quotation, isPricing: false, errorMessage: 'flight.list.error.dialog.message' });
  });
});

describe('the member price of the chosen offer', () => {
  const choose = (kudoraPrice: number) =>
    results.onSelectFlight(
      new SearchResult({ fareDetail: { routeFare: { sellingPrice: 2500, kudoraPrice } } }),
      'departure',
    );
  const bar = () => results.promotionMetadata('departure', navigation);
  const signIn = () => root.AuthStore.setAuthenticated(true, 'token');

  it('tells members what they save, and guests what they would', () => {
    expect(bar()).toBeUndefined();
    choose(1200);
    // 2500 - 1200 = 1300 is saved. A guest sees the member price beside it, a member the selling
    // price that it comes down from.
    expect(bar()).toMatchObject({ type: 'inactive', value: '-1,300', subValue: '1,200 THB', valueSwitch: false });
    signIn();
    expect(bar()).toMatchObject({ type: 'active', value: '-1,300 THB', subValue: 'common.from.price 2,500' });
    // A member price equal to the selling price saves nothing, so there is no bar.
    choose(2500);
    expect(bar()).toBeUndefined();
  });

  it.each([
    ['member.discount.bar.ui', true],
    ['member.discount.bar.ui.inactive', false],
  ])('can be hidden by %s', (hidden, isMember) => {
    // The bars of members and guests have a key each, and '0' hides the one it belongs to; the
    // other keys answer undefined.
    vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => (key === hidden ? '0' : undefined));
    choose(1200);
    if (isMember) signIn();
    expect(bar()).toBeUndefined();
  });

  it('leads a guest to the sign-in, and from there to a new search', async () => {
    search('CNX', 'OW');
    choose(1200);
    const navigate = vi.spyOn(DeeplinkManager.navigation, 'navigate');
    bar()?.onPress?.(true);
    const { params } = navigate.mock.lastCall![1] as { params: { callback: () => void } };
    // Two result screens lie above the search form, so the pop has to take 2 away.
    const routes = ['FlightSearch', 'FlightSearchResult', 'FlightSearchResult'].map((name) => ({ name }));
    navigation.getState.mockReturnValue({ routes });
    const { searchCriteria } = results;
    // Checked at the moment of the push: the new search must have replaced the criteria before the
    // screen opens. Without a push this would not run, which the expected count of one below rules
    // out.
    navigation.push.mockImplementation(() => expect(results.searchCriteria).not.toBe(searchCriteria));
    params.callback();
    expect(navigate).toHaveBeenLastCalledWith('FlightSearchResult');
    expect(navigation.pop).toHaveBeenCalledExactlyOnceWith(2);
    const list = { leg: 'departure', title: 'flight.nav.title.depart' };
    expect(navigation.push).toHaveBeenCalledExactlyOnceWith('FlightSearchResult', list);
  });
});
