/*
 * Sets the stage for car rental tests: one sandbox and two fetches serve the whole test file,
 * while the stores are made anew before each test. `carRental` registers a `beforeEach`, so it
 * must be awaited while tests are collected, not inside one. Its steps build on each other:
 * `select` runs `search` itself, and `signIn` acts on the root store of the current test.
 * `holdBack` stands apart and lets a test decide when an answer arrives.
 */
import { beforeEach, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { CarAlertManager } from '@/modules/carRent/managers/CarAlertManager';
import { CarAutoCompleteModels } from '@/modules/carRent/models/search/CarAutoCompleteModels';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { startServices } from './services';

export const carPlace = (key: string) => new CarAutoCompleteModels({ key, title: key });

/** New stores for each test, against a sandbox, and the first steps of a rental. */
export async function carRental() {
  const { world } = await startServices();
  await Promise.all([AppMenuConfigManager.fetch(), KudoraManager.fetch()]);
  const navigation = { navigate: vi.fn(), reset: vi.fn(), pop: vi.fn() };

  // `navigation` is made once and `signIn` leaves a token behind, so both are wiped here before
  // the next test.
  beforeEach(() => {
    vi.restoreAllMocks();
    vi.clearAllMocks();
    AuthManager.token = '';
    RootStore.create();
    CarAlertManager.init();
    Object.assign(DeeplinkManager.navigation, navigation);
  });
  // A function, since `RootStore.create()` runs before each test: stores kept from an earlier call
  // would belong to an earlier test.
  const cars = () => RootStore.default.CarRootStore;

  /** Three days from 5 March. */
  function search(place = 'CNX'): Promise<void> {
    const { CarMainUIStore, CarSearchUIStore, CarListUIStore } = cars();
    // Months count from 0, so 2 is March.
    CarMainUIStore.CalendarInterval = { start: new Date(2099, 2, 5, 10), end: new Date(2099, 2, 8, 10) };
    CarSearchUIStore.searchDataPick = carPlace(place);
    CarMainUIStore.setSerachData();
    return CarListUIStore.setCarList();
  }

  /** Opens an order for the Kaiyo Lumen: 3,150 for a member, 3,330 for a guest, 3,600 at the counter. */
  async function select(): Promise<void> {
    await search();
    const { CarListUIStore, CarSelectedUIStore: selection } = cars();
    const car = CarListUIStore.modelList.find(({ model }) => model === 'Kaiyo Lumen');
    const company = car?.companyList[0];
    const counter = company?.counterPickupList[0];
    if (!car || !company || !counter) throw new Error('The car is not on offer');
    selection.chooseCar(car);
    selection.chooseCompany(company);
    selection.counterSelected = selection.counterDropOffSelected = counter;
    await selection.carRentalSelected();
  }

  function signIn(balance = 600) {
    const member = world.members.add({ points: { balance, max_transfer: 0 } });
    AuthManager.token = world.members.signIn(member);
    RootStore.default.AuthStore.setAuthenticated(true, AuthManager.token);
    return member;
  }

  return { world, navigation, cars, search, select, signIn };
}

/** Holds back the answer to the next call of a method; gives what lets it through. */
export function holdBack<Name extends string>(
  owner: Record<Name, (...values: never[]) => Promise<unknown>>,
  name: Name,
) {
  const real = owner[name];
  const { promise, resolve } = Promise.withResolvers<void>();
  owner[name] = async (...values) => {
    // Put back before the wait, so one call is held: of two searches the first waits for `resolve`
    // while the second answers freely, and the older answer comes last. The real call starts at
    // once, and its failure is not held back.
    owner[name] = real;
    const [answer] = await Promise.all([real.apply(owner, values), promise]);
    return answer;
  };
  return resolve;
}
