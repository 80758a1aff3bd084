/*
 * Builds made-up offers for each kind of add-on. Small helpers write records in the shape that
 * `SSRModel` reads, one constant per kind holds them under the kind's key, and `sampleSSRs` merges
 * the constants and wraps the records of the kind that is asked for.
 */
import { SSRModel } from '../../models/booking/SSRModel';
import { mockInsuranceSSRs } from '../insurance/models/mockInsuranceSSRs';
import type { AddonKind } from './addonKinds';

// What the test mode offers. No service knows these references.

const blank = { name: '', description: '', currency: 'THB', weight: 0, urlReference: '' };
/**
 * `rest` is spread last, so it replaces the blank values: a meal gets its name, a bag its weight.
 */
const sample = (category: AddonKind, SSRReference: string, price: number, rest: object = {}) => ({
  structure: { ...blank, category, SSRReference, price, ...rest },
});
/**
 * The weight is part of the reference, which keeps the bags apart: `bag(15, 400)` gives "bag15" at
 * 400 THB. Two bags of one weight would share a reference.
 */
const bag = (weight: number, price: number) => sample('BAGGAGE', `bag${weight}`, price, { weight });
/**
 * Takes its reference from the caller, unlike `bag`.
 */
const special = (reference: string, weight: number, price: number) =>
  sample('BAGGAGE_SPECIAL', reference, price, { weight });
const meal = (reference: string, name: string, price: number) => sample('MEAL', reference, price, { name });

const mockBaggageSSRs = { BAGGAGE: [bag(15, 400), bag(20, 450), bag(30, 850), bag(40, 1500)] };
const mockBaggageSpecialSSRs = {
  BAGGAGE_SPECIAL: [special('bbb', 20, 500), special('ccc', 25, 1000), special('ddd', 30, 1500)],
};
const mockMealSSRs = {
  MEAL: [
    meal('m1', 'Chicken rice', 150),
    meal('m2', 'Massaman curry', 200),
    meal('m3', 'Fried noodles', 140),
    meal('m4', 'Tuna sandwich', 100),
    meal('m5', 'Mango with sticky rice', 120),
    meal('m6', 'Fresh fruit', 75),
  ],
};
const mockSeatSSRs = { SEAT: [sample('SEAT', 'seat', 500)] };
const mockPriorityBoardingSSRs = {
  PRIORITY_BOARDING: [sample('PRIORITY_BOARDING', 'first', 200, { name: 'Priority boarding' })],
};
const mockFlexibleSSRs = { FLEXIBLE: [sample('FLEXIBLE', 'bbbdddd', 500, { name: 'Sample Flex Co.' })] };
const mockRefundSSRs = { REFUND: [sample('REFUND', 'bbb', 500, { name: 'Refundable' })] };
const mockInfantSSRs = {
  INFANT: [sample('INFANT', 'SS5c0d7a1e-93b4-4f62-8a57-2e1f6b9d40c3', 1560, { name: 'Infant', description: 'Infant' })],
};

/**
 * Makes new models on each call, so compare samples by reference text and not by object identity.
 */
export function sampleSSRs(kind: AddonKind): readonly SSRModel[] {
  // The `Record` type demands a list for every kind, so the lookup below needs no fallback.
  const samples: Record<AddonKind, readonly { structure: unknown }[]> = {
    ...mockBaggageSSRs,
    ...mockBaggageSpecialSSRs,
    ...mockMealSSRs,
    ...mockSeatSSRs,
    ...mockInsuranceSSRs,
    ...mockPriorityBoardingSSRs,
    ...mockFlexibleSSRs,
    ...mockRefundSSRs,
    ...mockInfantSSRs,
  };
  return samples[kind].map(({ structure }) => new SSRModel(structure));
}
