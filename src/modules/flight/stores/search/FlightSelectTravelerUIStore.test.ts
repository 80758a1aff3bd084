/*
 * Checks the choice of travellers and cabin on its temporary copy, and what of it reaches the
 * search form. Counts are put into the form first and start() copies them, so a test can begin
 * from a state that the rules would not let a traveller reach. The form's init() is not called,
 * which leaves its cabin undefined.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { CabinClassEnum } from '../../models/search/CabinClassEnum';
import type { FlightSearchUIStore } from './FlightSearchUIStore';
import type { FlightSelectTravelerUIStore } from './FlightSelectTravelerUIStore';

let form: FlightSearchUIStore;
let travellers: FlightSelectTravelerUIStore;
/**
 * Answers every key with the same value; undefined stands for a limit that is not configured,
 * which gives 9.
 */
const configure = (max?: string) => vi.spyOn(ConfigurationManager, 'get').mockReturnValue(max);
beforeEach(() => {
  const { FlightRootStore } = RootStore.create();
  form = FlightRootStore.FlightSearchUIStore;
  travellers = FlightRootStore.FlightSelectTravelerUIStore;
});
const start = (adultCount: number, childCount: number, infantCount: number) => {
  Object.assign(form, { adultCount, childCount, infantCount });
  travellers.start();
};
const counts = () => Object.values(travellers.tempPassengerSelection).join(' ');

const tooMany = (max: number) => `Number of passenger cannot more than ${max}`;
const tooManyInfants = 'Number of Infant cannot more than adult.';
// Infants do not count towards the limit, so 9 adults and 9 infants pass. Taking an adult from 2
// with 2 infants leaves min(2, 1) = 1 infant. Only additions are checked, so 12 may go down to 11.
test.each([
  ['a child more than the limit', undefined, [9, 0, 0], 'increase child', '9 0 0', tooMany(9)],
  ['an infant beside nine adults', undefined, [9, 0, 8], 'increase infant', '9 0 9', undefined],
  ['an infant without a lap', undefined, [1, 0, 1], 'increase infant', '1 0 1', tooManyInfants],
  ['a configured limit', '4', [3, 1, 0], 'increase adult', '3 1 0', tooMany(4)],
  ['a limit of 0, which is none', '0', [8, 0, 0], 'increase adult', '9 0 0', undefined],
  ['an adult who takes an infant along', undefined, [2, 0, 2], 'decrease adult', '1 0 1', undefined],
  ['one less of more than the limit', undefined, [12, 0, 0], 'decrease adult', '11 0 0', undefined],
] as const)('%s', (_, max, [adult, child, infant], step, left, refusal) => {
  configure(max);
  start(adult, child, infant);
  const [way, type] = step.split(' ') as ['increase' | 'decrease', 'adult' | 'child' | 'infant'];
  expect(travellers[way](type)?.message).toBe(refusal);
  expect(counts()).toBe(left);
});

test('only what is submitted reaches the form', () => {
  start(2, 0, 0);
  travellers.increase('child');
  travellers.selectCabin(CabinClassEnum.BUSINESS);
  expect(form).toMatchObject({ childCount: 0, selectedCabinClass: undefined });
  travellers.submitPassenger();
  travellers.submitCabinClass();
  // Made after submitting, so it changes the copy to 2 children while the form keeps 1.
  travellers.increase('child');
  expect(form).toMatchObject({ adultCount: 2, childCount: 1, selectedCabinClass: 'BUSINESS' });

  travellers.passengerSelectBack();
  expect(counts()).toBe('2 1 0');
  expect(travellers).toMatchObject({ cabinClassSelection: 'BUSINESS', tempCabinClassSelection: undefined });
  // Going back copies the submitted counts, so a further change must not alter them.
  travellers.increase('adult');
  expect(travellers.passengerSelection.adult).toBe(2);
});
