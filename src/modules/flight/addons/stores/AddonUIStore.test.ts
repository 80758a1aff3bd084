import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Navigation } from '@/core/navigation/Navigation';
import { APIManager } from '@/core/network/APIManager';
import { savedPassenger } from '../../../../../sandbox/flight/flightPassengers.ts';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { hasSeats, searchFlights } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import type { SearchResult } from '../../models/results/SearchResult';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { CartStore } from '../../stores/booking/CartStore';
import type { AddonKind } from '../models/addonKinds';
import type { AddonUIStore } from './AddonUIStore';

const { world } = await startServices();
let there: SearchResult;
let back: SearchResult;
let withStop: SearchResult;
beforeAll(async () => {
  world.flights.usualStream.ms = 20;
  const offers = async (from: string, to: string) =>
    (await searchFlights({ from, to })).at(-1)!.readOffers().filter(hasSeats);
  there = (await offers('BKK', 'HKT')).find(({ legOne }) => legOne.segments.length === 1)!;
  back = (await offers('HKT', 'BKK')).find(({ legOne }) => legOne.segments.length === 1)!;
  withStop = (await offers('BKK', 'LHR')).find(({ legOne }) => legOne.segments.length === 2)!;
});

let root: RootStore;
let cart: CartStore;
let addons: AddonUIStore;
let fares: number;
beforeEach(async () => {
  world.faults.length = 0;
  root = RootStore.create();
  FlightAlertManager.init();
  ({ CartStore: cart, AddonUIStore: addons } = root.FlightRootStore);
  DeeplinkManager.navigation = { pop: vi.fn() } as unknown as Navigation;
  await AppMenuConfigManager.fetch();
});

async function open(offers = [there], adults = 2, children = 0, infants = 0) {
  cart.init(adults, children, infants, 'THB');
  await cart.addItemsToCart(offers);
  await addons.getListAddon(cart.reservation!.id);
  await addons.SeatUIStore.lookup?.arrival();
  fares = cart.totalPrice;
}
const kind = (key: AddonKind) => addons.addonItemUIStore[key]!;
function pick(key: AddonKind, position = 0, nth = 0, direction: JourneyDirectionEnum = 'departure') {
  const { passenger, bookingInfo } = addons.rowsOf(direction)[position]!;
  kind(key).onSelectitem(direction, passenger, kind(key).offersTo(bookingInfo)[nth]!);
}
/** Taps a free seat that costs 150. */
function tapSeat(nth: number) {
  const cells = addons.SeatUIStore.dataLayout.flatMap(({ data }) => data.flat());
  addons.SeatUIStore.onItemSelected(cells.filter((cell) => cell.isFreeSeat && cell.price === 150)[nth]!.choice);
}
function buySeat(nth: number) {
  tapSeat(nth);
  addons.SeatUIStore.onSaveSeatLayout();
  return addons.SeatUIStore.onSubmit();
}
/** What the service holds, by journey and traveller. */
const held = (id = cart.reservation!.id) =>
  [...world.flights.reservations.get(id)!.extras]
    .sort()
    .map(([, codes]) => codes.map((code) => code.replace(/^SEAT.*/, 'SEAT')).join());
/** What the cards show as bought, and what the total has grown by. */
const amounts = () => [
  addons.addonList.reduce((sum, { key }) => sum + kind(key).totalAmountWithoutClone, 0),
  cart.totalPrice - fares,
];
const WRITE = '/updateSSRs';
const read = () => `/reservation/${cart.reservation?.id}`;

describe('the list', () => {
  it('has the kinds that are offered and switched on, and numbers the passengers by type', async () => {
    const real = AppMenuConfigManager.get.bind(AppMenuConfigManager);
    vi.spyOn(AppMenuConfigManager, 'get').mockImplementation((key) => real(key.endsWith('meal') ? 'none' : key));
    await open([there, back], 2, 1, 1);
    expect(addons.addonList.map(({ key }) => key).join()).toBe(
      'BAGGAGE,BAGGAGE_SPECIAL,SEAT,INSURANCE,PRIORITY_BOARDING,FLEXIBLE,REFUND,INFANT',
    );
    expect(addons.rowsOf('return').map(({ number }) => number)).toEqual([1, 2, 1, 1]);
    expect(kind('BAGGAGE').startPriceAt).toMatchObject({
      ssr: { structure: { price: 400 } },
      passenger: { length: 3 },
    });
    expect(kind('REFUND').offersTo(addons.rowsOf('departure')[3]!.bookingInfo)).toEqual([]);
  });

  it('that cannot be had is told, and asked for again', async () => {
    await open([there], 1);
    world.faults.push({ path: read(), kind: 'refused', times: 1 });
    addons.clearStore();
    await addons.getListAddon(cart.reservation!.id);
    expect([addons.loading, addons.addonList.length, root.AlertStore.visible]).toEqual([false, 0, true]);
    await root.AlertStore.actions?.[0]?.onPress();
    await expect.poll(() => addons.addonList).toHaveLength(9);
    expect(root.AlertStore.visible).toBe(false);
  });

  it('in the test mode sells samples, and takes their refusal for success', async () => {
    vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => (key === 'addon.ui.test.mode' ? '1' : undefined));
    await open([there], 1, 0, 1);
    pick('FLEXIBLE', 1);
    expect(await kind('FLEXIBLE').onSubmit()).toBe(true);
    expect([...amounts(), root.AlertStore.visible]).toEqual([500, 0, false]);
  });
});

describe('a write-back', () => {
  it('buys the picks of every kind, and shows them all as bought; a later tap stays a pick', async () => {
    await open();
    pick('MEAL', 1, 1);
    pick('MEAL', 1, 0);
    pick('BAGGAGE');
    expect(addons.productPriceData('MEAL').subValue).toBe('( x1 Add ons =  180 THB)');
    const written = kind('BAGGAGE').onSubmit();
    await Promise.resolve();
    pick('BAGGAGE', 1);
    expect(await written).toBe(true);
    expect(held()).toEqual(['BAGGAGE.0.15KG', 'MEAL.0.CURRY']);
    expect([...amounts(), kind('BAGGAGE').quantityWithClone]).toEqual([580, 580, 2]);
  });

  it('waits its turn: seats and bags do not undo each other, nor do seats buy a pick', async () => {
    await open([there], 1);
    world.faults.push({ path: WRITE, kind: 'slow', ms: 60, times: 1 });
    pick('BAGGAGE');
    const both = [kind('BAGGAGE').onSubmit(), buySeat(0)];
    expect(await addons.mayContinue()).toBe(false);
    pick('MEAL');
    expect(await Promise.all(both)).toEqual([true, true]);
    expect(held()).toEqual(['BAGGAGE.0.15KG,SEAT']);
    await kind('MEAL').onSubmit();
    expect(held()).toEqual(['BAGGAGE.0.15KG,MEAL.0.CURRY,SEAT']);
    expect([...amounts(), await addons.mayContinue()]).toEqual([730, 730, true]);
  });

  it('that is refused in part tells so, shows what was bought, and can be tried again', async () => {
    await open();
    pick('REFUND', 0);
    pick('REFUND', 1);
    world.faults.push({ path: WRITE, kind: 'refused', times: 1 });
    expect(await kind('REFUND').onSubmit()).toBe(false);
    expect([...amounts(), root.AlertStore.visible]).toEqual([290, 290, true]);
    expect(await kind('REFUND').onSubmit()).toBe(true);
    expect(amounts()).toEqual([580, 580]);
  });

  it('whose answer was lost has bought the pick all the same', async () => {
    await open([there], 1);
    pick('BAGGAGE');
    loseAnswer(WRITE);
    expect(await kind('BAGGAGE').onSubmit()).toBe(true);
    expect([...amounts(), root.AlertStore.visible]).toEqual([400, 400, false]);
  });

  it('that is answered but changes nothing is told as a failure', async () => {
    await open([there], 1);
    const ignoreNextWrite = () => vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce({ data: {} } as never);
    pick('BAGGAGE');
    ignoreNextWrite();
    expect(await kind('BAGGAGE').onSubmit()).toBe(false);
    expect([...amounts(), kind('BAGGAGE').quantityWithClone, root.AlertStore.visible]).toEqual([0, 0, 1, true]);

    root.AlertStore.close();
    expect(await kind('BAGGAGE').onSubmit()).toBe(true);
    pick('BAGGAGE');
    ignoreNextWrite();
    expect(await kind('BAGGAGE').onSubmit()).toBe(false);
    expect([...amounts(), kind('BAGGAGE').quantityWithClone, root.AlertStore.visible]).toEqual([400, 400, 0, true]);
  });

  it('that cannot be read back holds the booking until the total is known', async () => {
    await open([there], 1);
    pick('BAGGAGE');
    world.faults.push({ path: read(), kind: 'refused', times: 3 });
    expect(await kind('BAGGAGE').onSubmit()).toBe(false);
    expect(await buySeat(0)).toBe(false);
    expect(held()).toEqual(['BAGGAGE.0.15KG,SEAT']);
    expect([await addons.mayContinue(), await addons.mayContinue()]).toEqual([false, true]);
    expect(amounts()).toEqual([550, 550]);
  });

  it('outlives the step, which shows its outcome when it opens again', async () => {
    await open([there], 1);
    world.faults.push({ path: WRITE, kind: 'slow', ms: 40, times: 1 });
    pick('BAGGAGE');
    void kind('BAGGAGE').onSubmit();
    void buySeat(0);
    addons.clearStore();
    await addons.getListAddon(cart.reservation!.id);
    expect(amounts()).toEqual([550, 550]);
  });

  it('leaves the next booking alone', async () => {
    await open([there], 1);
    world.faults.push({ path: WRITE, kind: 'slow', ms: 150, times: 1 });
    pick('BAGGAGE');
    const written = kind('BAGGAGE').onSubmit();
    addons.clearStore();
    await cart.addItemsToCart([back]);
    const { reservation } = cart;
    await written;
    expect(cart.reservation).toBe(reservation);
    expect(root.AlertStore.visible).toBe(false);
  });

  it('adds no insurance without the consent, but gives one up', async () => {
    await open();
    for (const traveller of world.flights.reservations.get(cart.reservation!.id)!.travellers) traveller.insured = {};
    const insurance = kind('INSURANCE');
    insurance.consentUseAndCollectionPersonalInfo = true;
    pick('INSURANCE', 0);
    await insurance.onSubmit();
    expect(held()).toEqual(['INSURANCE.0.CARE', '']);
    insurance.consentUseAndCollectionPersonalInfo = false;
    pick('INSURANCE', 1);
    insurance.onCancelItem('departure', addons.passengers[0]!);
    await insurance.onSubmit();
    expect([...held(), insurance.quantityWithClone]).toEqual(['', '', 1]);
    await insurance.onCloseSSR();
    expect(insurance.quantityWithClone).toBe(0);
  });
});

describe('seats', () => {
  const seated = () => addons.SeatUIStore.dataPassenger.purchasedSSRs.map(Boolean);

  it('go to one passenger after the other; a tap on a picked one gives it back', async () => {
    await open([there], 3, 0, 1);
    for (const nth of [0, 1, 2, 3]) tapSeat(nth);
    expect([seated(), addons.SeatUIStore.selectPassengerIndex]).toEqual([[true, true, true], 2]);
    tapSeat(0);
    expect([seated(), addons.SeatUIStore.selectPassengerIndex]).toEqual([[false, true, true], 0]);
    expect(addons.SeatUIStore.dataSeatDetail.map(({ price }) => price)).toEqual(['150', '250', '390']);
  });

  it('of every flight begin with the first passenger, and go on to whoever has none', async () => {
    await open([there, back], 3);
    const { SeatUIStore: seats } = addons;
    for (const nth of [0, 1, 2]) tapSeat(nth);
    seats.show(1, 0);
    expect(seats.selectPassengerIndex).toBe(0);
    seats.selectPassengerIndex = 2;
    for (const nth of [0, 1, 2]) tapSeat(nth);
    expect(seated()).toEqual([true, true, true]);
  });

  it('of a flight that is opened again go on with the passenger whose turn it was', async () => {
    await open([there], 2);
    const { SeatUIStore: seats } = addons;
    tapSeat(0);
    seats.onSaveSeatLayout();
    seats.show(0, 0);
    tapSeat(1);
    expect(seated()).toEqual([true, true]);
  });

  it('of all flights are kept or dropped together, and come back on their own flight', async () => {
    await open([withStop], 1);
    const { SeatUIStore: seats } = addons;
    const pickBoth = () => {
      seats.show(0, 0);
      tapSeat(0);
      seats.button[1]?.onClick();
      tapSeat(0);
    };
    pickBoth();
    seats.onCloseSeatLayout();
    expect([seats.quantityWithClone, seats.hasChanges]).toEqual([0, false]);
    pickBoth();
    expect(addons.productPriceData('SEAT').subValue).toBe('( x0 Add ons =  0 THB)');
    seats.button[1]?.onClick();
    expect(addons.productPriceData('SEAT').subValue).toBe('( x2 Add ons =  300 THB)');
    expect(seats.hasChanges).toBe(true);
    expect(await seats.onSubmit()).toBe(true);
    expect(seats.flights.map(({ saved }) => saved[0]?.structure.segmentIndex)).toEqual([0, 1]);
    expect([seats.hasChanges, seats.segmentIndex]).toEqual([false, 0]);

    // Without the map of the second flight there is no way on to it, and its bought seat is sent all the same.
    seats.flights = seats.flights.slice(0, 1);
    expect(seats.button[1]?.label).toBe('add.on.seat.save.button');
    await buySeat(1);
    expect(held()).toEqual(['SEAT,SEAT']);
  });

  it.each(['refused', 'cut'] as const)('whose maps were %s are asked for again', async (kind) => {
    world.faults.push({ path: '/ancillary/', kind, times: 1 });
    await open([there], 1);
    const { SeatUIStore: seats } = addons;
    expect(seats.isLoading).toBe(true);
    expect([await seats.lookup?.arrival(), seats.isLoading, seats.flights.length]).toEqual([true, false, 1]);
  });

  it('of an earlier booking do not come late', async () => {
    await open([withStop], 1);
    world.faults.push({ path: '/ancillary/', kind: 'slow', ms: 300, times: 1 });
    const late = addons.SeatUIStore.init(cart.reservation!);
    await open([there], 1);
    await late;
    expect(addons.SeatUIStore.flights).toHaveLength(1);
  });
});

describe('an infant', () => {
  const form = (direction: JourneyDirectionEnum) => kind('INFANT').infantForm(direction, addons.passengers[1]?.uuid)!;
  const named = { firstname: 'nam', lastname: 'suksan', birthDate: '2026-01-01' };

  it('is picked for both journeys, each at its own offer, and bought only with Done', async () => {
    await open([there, back]);
    form('departure').enter(named);
    form('departure').submit();
    expect(form('return').passenger).toMatchObject({ fullname: 'NAM SUKSAN', type: 'infant' });
    expect([kind('INFANT').totalAmount, ...amounts()]).toEqual([1020, 0, 0]);
    await kind('INFANT').onSubmit();
    expect(held()).toEqual(['', 'INFANT.0.LAP', '', 'INFANT.1.LAP']);
    form('return').cancle();
    expect([form('return').entries.firstname, kind('INFANT').totalAmount, ...amounts()]).toEqual(['', 500, 1020, 1020]);
  });

  it('keeps the name when the step lists anew for a traveller who was corrected, also at the second try', async () => {
    await open();
    form('departure').enter(named);
    form('departure').submit();
    await kind('INFANT').onSubmit();
    const [traveller] = world.flights.reservations.get(cart.reservation!.id)!.travellers;
    traveller!.details = savedPassenger(world, { title: 3, firstName: 'MALEE', lastName: 'SUKSAN' });
    await cart.refetchReservation();
    world.faults.push({ path: read(), kind: 'cut', times: 1 });
    await addons.followPeople();
    void root.AlertStore.actions?.[0]?.onPress();
    await expect.poll(() => addons.rowsOf('departure')[0]?.passenger.firstname).toBe('MALEE');
    expect(form('departure')).toMatchObject({ entries: named, passenger: { fullname: 'NAM SUKSAN' } });
  });

  it('is removed from both journeys where one tab stands for them', async () => {
    await open([there, back]);
    vi.spyOn(addons.reservation!, 'isSplitFlight', 'get').mockReturnValue(true);
    form('departure').enter(named);
    form('departure').submit();
    form('departure').cancle();
    expect(kind('INFANT').quantityWithClone).toBe(0);
  });

  it('needs a name of more than blanks', async () => {
    await open();
    form('departure').enter({ ...named, firstname: '  ' });
    form('departure').submit();
    expect([form('departure').isAllValid, kind('INFANT').quantityWithClone]).toEqual([false, 0]);
  });

  it('needs a passport abroad', async () => {
    await open([withStop]);
    form('departure').enter(named);
    form('departure').submit();
    expect([form('departure').isAllValid, kind('INFANT').quantityWithClone]).toEqual([false, 0]);
  });
});
