/*
 * Drives the stores of one hotel through their whole life: opening, searching, closing, failing
 * and reserving. The API calls are replaced by answers that repeat the stay they were asked for,
 * so the number of nights on show tells which request an answer came from. Time stands still until
 * a test moves it, which lets answers come late or out of order and lets the ten seconds after
 * closing be measured to the millisecond. Call counts show what was loaded again and what was
 * reused.
 */
import { runInAction } from 'mobx';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { APIResponse } from '@/core/network/APIResponse';
import { session } from '@/core/session';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { HotelAlertManager } from '../../managers/HotelAlertManager';
import { ModelHotelContent } from '../../models/content/ModelHotelContent';
import { ModelHotelPrice } from '../../models/content/ModelHotelPrice';
import { ModelHotelSuggests } from '../../models/ModelHotelSuggests';
import { ModelRoomList } from '../../models/rooms/ModelRoomList';
import { nightsBetween } from '../../models/stayDays';
import type { HotelContentMapStore } from './HotelContentMapStore';

const guests = { numberOfRoom: 1, numberOfAdults: 2, numberOfChildren: 1, ages: [{ age: 4 }] };
/**
 * The day has one digit, so this holds for 0 to 8 nights: `stay(2)` leaves on 2030-05-03.
 */
const stay = (nights: number) => ({ checkIn: '2030-05-01', checkOut: `2030-05-0${1 + nights}`, ...guests });

type Days = { checkIn?: string; checkOut?: string };
/**
 * Prices grow with the nights: three at 1,000 give 3,000, with 2,700 for members and 300 of tax.
 */
function priced({ checkIn, checkOut }: Days, nightly = 1000) {
  const sellingPrice = nightly * nightsBetween(checkIn, checkOut);
  return { sellingPrice, memberPrice: sellingPrice * 0.9, taxAndFeeIncluded: sellingPrice / 10, currency: 'THB' };
}
const tokens = { sellingBaseEncode: 'guest', memberEncode: 'member', sellingEncode: 'markup' };
/**
 * Rate `a` is the cheaper one and alone carries the price tokens. Rate `b` has breakfast and costs
 * 1,200 a night, so a filter that leaves only `b` changes the list visibly.
 */
const roomsFor = (criteria: Days) => {
  const withBreakfast = { itemId: 'b', ...priced(criteria, 1200), itemsIncluded: [{ key: 'POLICY.BOARD.BREAKFAST' }] };
  const ratePlan = [{ itemId: 'a', ...priced(criteria), ...tokens }, withBreakfast];
  return new ModelRoomList({ data: { ...criteria, currency: 'THB', roomDetail: [{ ratePlan }] } });
};
const priceFor = (criteria: Days) => new ModelHotelPrice({ data: { ...priced(criteria), criteria } });

/**
 * Even with 0 the pending promises get to run, so answers that are ready at once have been taken
 * in afterwards.
 */
const pass = (ms = 0) => vi.advanceTimersByTimeAsync(ms);
/**
 * The clock starts when this is called, not when the store asks. A test that needs it to start
 * with the request wraps it in a function.
 */
const slowly = <Answer>(ms: number, answer: Answer) =>
  new Promise<Answer>((resolve) => setTimeout(resolve, ms, answer));

const serve = () => ({
  content: vi.spyOn(HotelAPIManager, 'getHotelContent').mockResolvedValue(new ModelHotelContent()),
  price: vi.spyOn(HotelAPIManager, 'getHotelPrice').mockImplementation(async ({ criteria }) => priceFor(criteria)),
  nearby: vi
    .spyOn(HotelAPIManager, 'getHotelSuggest')
    .mockImplementation(async (stay) => new ModelHotelSuggests({ data: [{ sellingPrice: 900 }] }, stay)),
  rooms: vi.spyOn(HotelAPIManager, 'getRoomList').mockImplementation(async (criteria) => roomsFor(criteria)),
  preBooking: vi.spyOn(HotelAPIManager, 'preBooking').mockResolvedValue({ reservationId: 'R1' }),
});

let root: RootStore;
let hotels: HotelContentMapStore;
let service: ReturnType<typeof serve>;
beforeEach(() => {
  // The clock is replaced before the stores are made, so that no timer of theirs runs on real
  // time.
  vi.useFakeTimers();
  root = RootStore.create();
  hotels = root.HotelRootStore.HotelContentMapStore;
  service = serve();
});
afterEach(() => void vi.useRealTimers());

/**
 * Looked up anew on each use, because the stores behind the id change once they have been dropped.
 */
const hotel = () => hotels.ScreenState('A');
const isKept = () => hotels.ScreenMap.has('A');
/**
 * In the order content, headline price, hotels nearby, rooms, which is how the expected lists
 * below are to be read.
 */
const calls = () =>
  [service.content, service.price, service.nearby, service.rooms].map(({ mock }) => mock.calls.length);
const signIn = () => runInAction(() => root.AuthStore.setAuthenticated(true, 'token'));

/**
 * Each opening counts as one more page of the hotel and needs its own `clean`.
 */
async function open(nights = 1) {
  hotels.initializeScreen({ hotelId: 'A', criteriaSearch: stay(nights) });
  await pass();
}
/**
 * Opens a page that offers no rooms and brings no stay.
 */
async function read() {
  hotels.initializeScreen({ hotelId: 'A', isNoSelectRooms: true });
  await pass();
}
/** Searches as the search sheet does. */
async function search(nights: number) {
  const form = hotel().HotelRoomListSearchUiStore;
  form.setStay(stay(nights));
  await form.sumbitSearch();
  form.setStoreNumber();
  await pass();
}
/** The nights of the header, of the rooms and of the headline price. */
const nightsShown = () => {
  // Three stores hold the stay separately. They agree only when all three numbers are equal.
  const { HotelRoomListSearchUiStore: form, RoomsListStore: rooms, HotelContentStore: content } = hotel();
  return [form.searchData, rooms.roomList.searchCriteria, content.HotelPrice.criteria].map(({ checkIn, checkOut }) =>
    nightsBetween(checkIn, checkOut),
  );
};

/** The nights that the hotels nearby are priced for, and open with. */
const nightsNearby = () => {
  const { checkIn, checkOut } = hotel().HotelSuggestStore.hotelSuggest.hotelList[0]?.dataSearchHotel ?? {};
  return nightsBetween(checkIn, checkOut);
};

describe('the stores of a hotel', () => {
  it('load once, and serve a traveller who comes back within ten seconds', async () => {
    await open();
    hotels.clean('A');
    // One millisecond short of the limit. The minute that follows the return shows that the coming
    // removal was called off, not just put off.
    await pass(9999);
    await open();
    await pass(60_000);
    expect(calls()).toEqual([1, 1, 1, 1]);
    hotels.clean('A');
    await pass(10_000);
    expect(hotel()).toBe(hotels.preDataDefual);
  });

  it('load all that is priced again for another stay, also for the first one after an edit', async () => {
    await open();
    await open(2);
    // The content does not depend on the stay, so it alone is not asked for a second time.
    expect(calls()).toEqual([1, 2, 2, 2]);
    await search(3);
    await open(2);
    expect(nightsShown()).toEqual([2, 2, 2]);
  });

  it('load again what has failed, each thing once', async () => {
    for (const call of [service.content, service.price, service.nearby, service.rooms])
      call.mockRejectedValueOnce('lost');
    await open();
    expect(hotel().HotelRoomListSearchUiStore.searchData).toEqual(stay(1));
    expect(hotel().HotelContentStore.status).toBe('failed');
    expect(hotel().HotelContentUIStore.isPriceReady).toBe(false);
    expect([hotel().HotelSuggestStore.status, hotel().RoomsListStore.hasFailed]).toEqual(['failed', true]);
    // Only the first call of each kind was set to fail. A count of 3 would mean that two parts had
    // both repeated the same request.
    hotel().tryAgain();
    await pass();
    expect(calls()).toEqual([2, 2, 2, 2]);
  });

  it.each([
    ['lost', () => Promise.reject('lost')],
    ['late', () => slowly(500, priceFor(stay(1)))],
  ])('take the price from the rooms when it is %s', async (_how, answer) => {
    service.price.mockImplementationOnce(answer);
    await open(2);
    // The late answer is for one night and arrives after the rooms for two. It must not replace
    // the price taken from them.
    await pass(500);
    expect([hotel().HotelContentUIStore.isPriceReady, nightsShown()]).toEqual([true, [2, 2, 2]]);
  });

  it('stay until the last page of the hotel has closed', async () => {
    await open();
    await open();
    hotels.clean('A');
    await pass(60_000);
    expect(isKept()).toBe(true);
    hotels.clean('A');
    // Coming back only to read is enough to stop the removal that the last closing had begun.
    await read();
    await pass(60_000);
    expect(isKept()).toBe(true);
    hotels.clean('A');
    await pass(10_000);
    expect(isKept()).toBe(false);
  });

  it('show the page below its own stay again, also one that was searched there', async () => {
    await open();
    await search(2);
    await open(4);
    expect(nightsShown()).toEqual([4, 4, 4]);
    hotels.clean('A');
    // Checked before any time passes: the page below is for two nights, while the rooms at hand
    // are still those for four.
    expect(hotel().HotelCartStore.canReserve).toBe(false);
    await pass();
    expect([nightsShown(), nightsNearby()]).toEqual([[2, 2, 2], 2]);
    const before = calls();
    // A page that is only read has no stay of its own, so closing it leaves nothing to restore and
    // nothing to load.
    await read();
    hotels.clean('A');
    hotels.clean('A');
    await pass();
    expect(calls()).toEqual(before);
  });

  it('name the stay of the page below again when the rooms of the upper one have not come', async () => {
    service.rooms.mockResolvedValue(roomsFor(stay(1))); // of a search whose days only the service knows
    hotels.initializeScreen({ hotelId: 'A', searchId: 's' });
    await pass();
    const shown = () => hotel().HotelRoomListSearchUiStore.searchData;
    expect(shown()).toEqual(stay(1));
    hotels.initializeScreen({ hotelId: 'A', criteriaSearch: stay(4) });
    // Closed with no time in between, so the rooms for four nights are still on their way.
    hotels.clean('A');
    await pass();
    expect(shown()).toEqual(stay(1));
  });

  it('are not priced for a page that is only read, nor dropped after it', async () => {
    await read();
    hotels.clean('A');
    await pass(60_000);
    // No page with a stay has been open yet, so the ten seconds do not apply. Only the content and
    // the hotels nearby were loaded.
    expect([isKept(), calls()]).toEqual([true, [1, 0, 1, 0]]);
    await open(2);
    await read();
    expect([service.price.mock.calls.length, nightsShown()]).toEqual([1, [2, 2, 2]]);
  });

  it('load again for a reader who has changed the language', async () => {
    await read();
    hotels.clean('A');
    vi.spyOn(session, 'locale', 'get').mockReturnValue('th');
    await read();
    // The second reading in the new language finds its content there: two calls are one for each
    // language, not one for each visit.
    await read();
    expect(service.content).toHaveBeenCalledTimes(2);
  });

  it('keep the days that are being chosen while the rooms are still on their way', async () => {
    service.rooms.mockImplementation((criteria) => slowly(500, roomsFor(criteria)));
    await open();
    // Held from before the rooms arrive. If their arrival put another calendar in its place, the
    // choice made below would be lost.
    const calendar = hotel().HotelRoomListSearchUiStore.CalendarInterval;
    await pass(500);
    // Months count from zero, so 4 is May.
    runInAction(() => Object.assign(calendar, { end: new Date(2030, 4, 9) }));
    expect(hotel().HotelRoomListSearchUiStore.formData.checkOut).toBe('2030-05-09');
  });

  it('keep what is being chosen during a refresh, also where a link names a child without its age', async () => {
    const { ages: _ages, ...linked } = stay(1);
    hotels.initializeScreen({ hotelId: 'A', criteriaSearch: linked });
    await pass();
    const { HotelRoomListSearchUiStore: form, RoomsListStore: rooms } = hotel();
    const refresh = rooms.refreshChange();
    // The refresh is still running here. Its answer says two adults, and must not undo the third.
    form.setAddNumber('ADULTS');
    await refresh;
    expect(form.numberOfAdults).toBe(3);
  });

  it('name the days of the rooms after another try, also where a link names no night', async () => {
    service.rooms.mockResolvedValue(roomsFor(stay(1)));
    service.nearby.mockRejectedValueOnce('lost'); // the page offers another try
    // Arrival and departure are the same day. The rooms answer with one night, and from then on
    // that is the stay to name.
    hotels.initializeScreen({ hotelId: 'A', criteriaSearch: stay(0) });
    await pass();
    service.rooms.mockRejectedValueOnce('lost');
    await hotel().RoomsListStore.refreshChange();
    hotel().tryAgain();
    await pass();
    expect(hotel().HotelRoomListSearchUiStore.searchData).toEqual(stay(1));
  });

  it('take no slow answer for an earlier stay', async () => {
    service.rooms.mockReturnValueOnce(slowly(500, roomsFor(stay(1))));
    service.price.mockReturnValueOnce(slowly(500, priceFor(stay(1))));
    await open();
    await search(3);
    // Both answers for one night come in now, after those for three are on show.
    await pass(500);
    expect(nightsShown()).toEqual([3, 3, 3]);
  });
});

describe('a changed stay', () => {
  it('gives the headline its price, its tax and its nights, whatever is filtered', async () => {
    await open();
    hotel().RoomsListUIStore.toggleFilter('isBreakfast');
    await search(3);
    expect(hotel().RoomsListStore.roomList.roomDetails).toMatchObject([{ ratePlan: [{ itemId: 'b' }] }]);
    expect(hotel().HotelContentStore.HotelPrice.taxAndFeeIncluded).toBe(300);
    expect([nightsShown(), nightsNearby()]).toEqual([[3, 3, 3], 3]);
    // Three nights of rate `a`, though the filtered list holds only `b` at 3,600.
    expect(hotel().HotelContentUIStore.dataContent.value).toBe('3,000');
    signIn();
    expect(hotel().HotelContentUIStore.dataContent.value).toBe('2,700');
  });

  it('leaves the prices of the stay before outdated until its rooms have come, which a mere refresh does not', async () => {
    const isOutdated = () => hotel().RoomsListStore.isOutdated;
    const seen = [isOutdated()];
    await open();
    const { RoomsListStore: rooms } = hotel();
    // The first load keeps the stay and the second changes it to three nights. Each is looked at
    // while it runs and after it has ended.
    for (const load of [() => rooms.refreshChange(), () => rooms.refreshChange({ hotelId: 'A', ...stay(3) })]) {
      const loading = load();
      seen.push(isOutdated());
      await loading;
      seen.push(isOutdated());
    }
    expect(seen).toEqual([false, false, false, true, false]);
  });

  it('costs a member what guests pay where there is no member price', async () => {
    await open();
    // A member price of 0 stands for none, and must not be shown as a price.
    hotel().HotelContentStore.updatePice({ ...priceFor(stay(3)), memberPrice: 0 });
    signIn();
    expect(hotel().HotelContentUIStore.dataContent.value).toBe('3,000');
  });

  it('for which there is no room leaves no price of the stay before', async () => {
    await open();
    // The answer names its days but holds no rooms.
    service.rooms.mockResolvedValueOnce(new ModelRoomList({ data: stay(3) }));
    await search(3);
    expect(nightsShown()).toEqual([3, 3, 3]);
    expect(hotel().HotelContentUIStore.dataContent.value).toBe('hotel.mainPriceBar.no.room.available');
  });

  it.each([
    ['searched', search],
    ['opened', open],
  ])('that was %s is taken back when its rooms cannot be had', async (_way, change) => {
    await open();
    service.rooms.mockRejectedValueOnce('lost');
    await change(3);
    // Only the rooms failed. The headline and the hotels nearby go back with them, so that no part
    // shows three nights beside rooms for one.
    expect([nightsShown(), nightsNearby()]).toEqual([[1, 1, 1], 1]);
    expect(hotel().criteria).toMatchObject(stay(1));
    expect(hotel().HotelCartStore.canReserve).toBe(true);
  });
});

describe('reserving', () => {
  const outcomes = { onSuccess: vi.fn(), onError: vi.fn() };
  const reserve = () => {
    const { HotelCartStore, RoomsListStore } = hotel();
    // The clock has to move while the booking runs: awaiting the booking alone would hang if it
    // waits for a timer.
    return Promise.all([
      HotelCartStore.booknow(RoomsListStore.roomList.roomDetails[0]!.ratePlanTop, outcomes),
      pass(1000),
    ]);
  };
  const sent = () => service.preBooking.mock.calls.map(([[record]]) => record);
  beforeEach(async () => {
    // The outcomes are shared by these tests, so an earlier success would spoil the check that
    // none was reported.
    outcomes.onSuccess.mockClear();
    await open(2);
  });

  it('sends the stay of the rooms once, and the member’s token after a sign-in', async () => {
    // Two presses at once must send a single record.
    await Promise.all([reserve(), reserve()]);
    expect(sent()).toMatchObject([
      {
        itemId: 'a',
        checkOut: '2030-05-03',
        numberOfAdults: '2',
        agesOfChildren: [4],
        totalPrice: 'guest',
        sellingPriceMarkUp: 'markup',
      },
    ]);
    signIn();
    await search(3);
    // The stay is the one reserved at first, not the three nights searched since, but the token is
    // chosen anew and is now the member's.
    expect(await outcomes.onSuccess.mock.lastCall?.[0].prebookingAgain()).toBe('R1');
    expect(sent()[1]).toMatchObject({ checkOut: '2030-05-03', totalPrice: 'member' });
  });

  it('waits for the rooms of another stay, but not for a refresh of the same', async () => {
    service.rooms.mockImplementation((criteria) => slowly(5000, roomsFor(criteria)));
    void hotel().RoomsListStore.refreshChange();
    expect(hotel().HotelCartStore.canReserve).toBe(true);
    await search(3);
    await reserve();
    // Only 1,000 of the 5,000 milliseconds have passed, so the rooms for three nights are not
    // there and the press sends nothing.
    expect(sent()).toEqual([]);
    await pass(5000);
    await reserve();
    expect(sent()).toMatchObject([{ checkOut: '2030-05-04' }]);
  });

  // A 409 hands `onError` to the alert. A breakdown and silence are both told as a connection
  // problem, without it.
  it.each([
    ['the rate is gone', new APIResponse({}, false, 409), [['priceChange', outcomes.onError]]],
    ['the service has broken down', new APIResponse({}, false, 503), [['connection']]],
    ['nothing is heard', new APIResponse(new Error('lost')), [['connection']]],
  ])('says why it did not work when %s', async (_why, failure, told) => {
    const alert = vi.spyOn(HotelAlertManager, 'errorSavePreBooking').mockReturnValue();
    service.preBooking.mockRejectedValue(failure);
    await reserve();
    expect(alert.mock.calls).toEqual(told);
    expect(outcomes.onSuccess).not.toHaveBeenCalled();
  });

  it('says nothing more to a member who has just been signed out', async () => {
    const alert = vi.spyOn(HotelAlertManager, 'errorSavePreBooking').mockReturnValue();
    signIn();
    // The sign-in ends before the refusal is thrown, so the store already sees a guest when it
    // handles the failure.
    service.preBooking.mockImplementation(async () => {
      runInAction(() => root.AuthStore.setAuthenticated(false));
      throw new APIResponse({}, false, 401);
    });
    await reserve();
    expect(alert).not.toHaveBeenCalled();
  });

  it('leaves a sold rate on sale again with the next answer', async () => {
    const rooms = hotel().RoomsListStore;
    const rates = rooms.roomList.roomDetails[0]!.ratePlan;
    rooms.markSold(rates[0]!);
    expect(rates.map((rate) => rooms.isAvailability(rate))).toEqual([false, true]);
    await rooms.refreshChange();
    // Asked with the rate object of the earlier answer: the mark ends with the new answer, even
    // for that object.
    expect(rooms.isAvailability(rates[0]!)).toBe(true);
  });
});
