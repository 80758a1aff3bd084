/*
 * Checks which name stands in front of a visitor's label, and how the type of the visitor is
 * worded.
 */
import { beforeAll, expect, it } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { PaxAmount } from '@/modules/activities/models/PaxAmount';
import { startServices } from '../../../../test/services';
import { getPlaceHolder } from './getPlaceHolder';

await startServices();
beforeAll(() => RootStore.create().CartGlobalStore.bookingRoot.party.prepare());

/**
 * The last two rows share this market and differ in the nationality alone, so they prove that a
 * known nationality wins over it.
 */
const requiredTarget = { code: 'TH', name: 'RESIDENTS' };

// No labels are loaded: their keys stand in.
it.each([
  [{ paxType: 'CHILD' }, '', 'Cart.child.text 3'],
  [{ paxType: 'SENIOR_CITIZEN' }, '', 'Cart.senior.citizen.text 3'],
  [{ paxType: 'YOUTH', requiredTarget }, '', '(Residents) Youth 3'],
  [{ paxType: 'YOUTH', requiredTarget }, 'TH', expect.stringMatching(/^\(Thai\w*\) Youth 3$/)],
])('the row of %j with the nationality "%s"', (row, nationality, label) => {
  // `toEqual` honours `expect.stringMatching`, which `toBe` would not.
  expect(getPlaceHolder({ row: new PaxAmount(row), nationable: [], nationality }, 3)).toEqual(label);
});
