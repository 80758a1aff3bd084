/*
 * Exercises the booking store against a real RootStore: visitor totals and limits, show times and
 * languages, markets, and the restoring of a cart item. Most data comes through the chooseActivity
 * helper, while two tests feed hand-built packages straight into detailStore so that odd dates and
 * price rows can be tried. A fresh root before a test keeps the counts and markets of the previous
 * one out of it. The expectations largely read derived getters, so they check the chain from
 * package to day to show time to counted rows.
 */
import { beforeEach, expect, it } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { readDate } from '@/core/locale/readDate';
import { chooseActivity } from '../../../../../test/chooseActivity';
import { startServices } from '../../../../../test/services';
import { ActivityDetail } from '../../models/ActivityDetail';
import { OperationDate } from '../../models/OperationDate';
import { ActivitiesDetailStore } from '../detail/ActivitiesDetailStore';
import { ActivitiesSelectBookingStore } from './ActivitiesSelectBookingStore';

// Awaited at the top level, so the services have started before the first test asks for an
// activity.
await startServices();
let root: RootStore;
beforeEach(() => {
  root = RootStore.create();
});

/**
 * A row key joins the pax type, the row's position in the price list and, for a price tied to a
 * market, that market's code in lower case. Further down, child-[1]-south is the second entry of
 * paxAmounts, not the second child.
 */
const [ADULT, CHILD] = ['adult-[0]', 'child-[1]'];
const [THAI, FOREIGN, FOREIGN_CHILD] = ['adult-[0]-th', 'adult-[2]-foreign', 'child-[3]-foreign'];

it('sums the visitors, and stops at the last place', async () => {
  const { choice } = await chooseActivity(root, 'skyview-deck', [ADULT, ADULT, CHILD]);
  expect(choice?.totals).toEqual({ list: 1300, guest: 1170, member: 1040 });
  // The fourth key asks for a place that is gone. The add is refused without an error, so the
  // count stays at 3.
  const few = await chooseActivity(root, 'longtail-sunrise', [ADULT, ADULT, CHILD, ADULT]);
  expect([few.totalPersonQuantity, few.canBeAddPerson(CHILD)]).toEqual([3, false]);
});

it('selects the show time that a time or a language stands for', async () => {
  const store = await chooseActivity(root, 'old-town-walk', [ADULT]);
  // 09:00 is already the chosen time, so the visitor stays counted. The later change to TH is
  // another show time and brings the count to 0.
  store.selectTime('09:00');
  expect(store).toMatchObject({ times: ['09:00', '13:00'], languages: ['EN', 'TH'], totalPersonQuantity: 1 });
  store.selectLanguage('TH');
  expect(store).toMatchObject({ selectedOperationDetail: { showTime: '09:00 TH' }, totalPersonQuantity: 0 });
  store.selectTime('13:00');
  expect(store.selectedOperationDetail?.showTime).toBe('13:00 EN');
});

it('keeps the chosen hour when the calendar has read the day anew', async () => {
  const store = await chooseActivity(root, 'old-town-walk', []);
  store.selectTime('13:00');
  store.addPerson(ADULT);
  const { selectedPackageData: pack, selectedOperationData: day } = store;
  // The day is rebuilt as an OperationDate so that it keeps its methods, and goes in through
  // setDetailData, past the select methods that would clear the visitors.
  const readAnew = (operationDetails = day!.operationDetails) =>
    store.detailStore.setDetailData(pack!.packageId, [Object.assign(new OperationDate(), day, { operationDetails })]);
  // Dropping the first show time moves the later ones down a place. A stored index would now point
  // at another show, while the stored text still finds 13:00 EN.
  readAnew(day!.operationDetails.slice(1));
  expect(store.choice).toMatchObject({ showTime: '13:00 EN', visitors: { length: 1 } });
  readAnew([]);
  expect(store).toMatchObject({ choice: undefined, selectedDepartureTimeIndex: -1 });
});

it.each<[string, (store: ActivitiesSelectBookingStore) => void]>([
  ['package', (store) => store.init(store.selectedPackage ?? '')],
  [
    'day',
    (store) => store.selectNewOperationTime({ start: readDate(store.selectedPackageData?.operationDates[1]?.date) }),
  ],
])('another %s begins without visitors and markets', async (_change, change) => {
  const store = await chooseActivity(root, 'royal-heritage-museum', [THAI]);
  expect(store.choice?.visitors).toMatchObject([{ nationable: ['TH'] }]);
  change(store);
  expect(store).toMatchObject({ choice: undefined, selectedNationalityList: [], selectedDepartureTimeIndex: -1 });
  // This show time requires markets, so its rows wait for one to be added and the list is empty.
  store.selectDepartTime(0);
  expect(store.itemsOf()).toEqual([]);
});

it('a day that cannot be read is no day', () => {
  const { detailStore, selectBookingStore: store } = root.ActivitiesRootStore;
  const packages = [{ packageId: 'p', operationDates: [{ date: 'soon' }] }];
  detailStore.initData('a', new ActivityDetail({ packages }));
  store.init('p');
  expect(store).toMatchObject({ date: { start: undefined }, selectedOperationData: undefined });
});

it('a market takes along its own rows, and children who are left alone', () => {
  const { detailStore, selectBookingStore: store } = root.ActivitiesRootStore;
  const [th, south] = [
    { code: 'TH', name: '' },
    { code: 'SOUTH', name: '' },
  ];
  const prices = {
    sellingDashPrice: 3,
    sellingNotLoginPrice: 2,
    sellingLoginPrice: 1,
    sellingGetNowPrice: 0,
    sellingSavePrice: 0,
  };
  // The last row has a null login price and is not offered: the final list lacks it although its
  // market is chosen.
  const paxAmounts = [
    { ...prices, paxType: 'ADULT', requiredTarget: th },
    { ...prices, paxType: 'CHILD', requiredTarget: south },
    { ...prices, paxType: 'ADULT', requiredTarget: south, sellingLoginPrice: null },
  ];
  const operationDetails = [{ allotment: { remain: 9 }, requiredTargets: [th, south], paxAmounts }];
  detailStore.initData(
    'a',
    new ActivityDetail({ packages: [{ packageId: 'p', operationDates: [{ date: '2030-01-01', operationDetails }] }] }),
  );
  store.init('p');
  store.selectTime('');
  // The second th is turned away because that market is already listed.
  for (const market of [th, south, th]) store.addNationalityToList(market);
  for (const key of ['adult-[0]-th', 'child-[1]-south']) store.addPerson(key);
  expect(store.totalPersonQuantity).toBe(2);
  // The only counted adult leaves with th, so the child of south goes back to 0, but its row stays
  // on offer.
  store.removeNationalityOnList(th);
  expect(store.selectedNationalityList).toEqual([south]);
  expect(store.itemsOf()).toMatchObject([['child-[1]-south', { quantity: 0 }]]);
});

it('a second store restores an item with its markets, and leaves the open activity alone', async () => {
  const item = (await chooseActivity(root, 'royal-heritage-museum', [THAI, FOREIGN, FOREIGN, FOREIGN_CHILD])).choice!;
  await chooseActivity(root, 'skyview-deck');
  // The editor gets a detail store of its own, so loading the museum there cannot replace the
  // activity that is open in the root's store.
  const editor = new ActivitiesSelectBookingStore(new ActivitiesDetailStore(root.ActivitiesRootStore));
  await editor.initFromCart(item, 'en');
  expect(editor.choice).toEqual(item);
  expect(root.ActivitiesRootStore.detailStore.activitiesId).toBe('skyview-deck');
  await editor.initFromCart({ ...item, activityId: 'gone' }, 'en');
  expect(editor).toMatchObject({ isError: true, isLoading: false });
});
