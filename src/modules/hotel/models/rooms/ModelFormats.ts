import { differenceInDays } from 'date-fns/differenceInDays';
import { startOfDay } from 'date-fns/startOfDay';
import type { _ModelcancellationPolicies } from './_ModelcancellationPolicies';
import { ModelcancellationPolicies } from './ModelcancellationPolicies';

export const ModelFormats = {
  /** The steps to show, in the service's order. What cannot be read promises no refund and no free days. */
  cancellationPolicies(
    conditions: readonly _ModelcancellationPolicies[],
    total: number,
    currency?: string,
  ): readonly ModelcancellationPolicies[] {
    const step = (action: 'Since' | 'Before' | 'After', from: Date, charge = total) =>
      new ModelcancellationPolicies(charge, from, total, action, currency);
    const now = new Date();
    const [first] = conditions;
    const after = conditions.map(({ from, amount }) => step('After', from, amount));
    if (first && differenceInDays(first.from, now) >= 1) return [step('Before', first.from, 0), ...after];
    return [step('Since', startOfDay(now), first?.amount), ...after.slice(1)];
  },
};
