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
    const after = (steps: typeof conditions) => steps.map(({ from, amount }) => step('After', from, amount));
    // Of the steps that have begun, the latest holds; until then, the nearest to come. One without a date may be near.
    const inOrder = [...conditions].sort((a, b) => (+a.from || 0) - (+b.from || 0));
    const begun = inOrder.filter(({ from }) => from <= now);
    const next = inOrder.find((condition) => !begun.includes(condition));
    const current = begun.at(-1) ?? next;
    const isFree = begun.length === 0 || current?.amount === 0;
    if (next && isFree && first && first.from > now && differenceInDays(next.from, now) >= 1)
      return [step('Before', next.from, 0), ...after(conditions)];
    const coming = conditions.filter((condition) => condition !== current && !begun.includes(condition));
    return [step('Since', startOfDay(now), current?.amount), ...after(coming)];
  },
};
