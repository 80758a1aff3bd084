/*
 * Asks about differing amounts through a root store and answers by pressing the alert's buttons,
 * while translations are mocked to return their keys.
 */
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { acceptsAmount } from './acceptsAmount';

vi.mock('@/core/locale/Translations', () => ({ t: (key: string) => key }));

test('a booked price that is not the agreed one is paid only when the traveller says so', async () => {
  const { AlertStore } = new RootStore();
  await expect(acceptsAmount({ agreed: 800.004, booked: 800 })).resolves.toBe(true);
  expect(AlertStore.visible).toBe(false);

  // Button 0 pays and button 1 leaves it for later, so each index comes with the answer it must
  // give.
  for (const [button, isAccepted] of [true, false].entries()) {
    const answer = acceptsAmount({ agreed: 800, booked: 900 });
    expect(AlertStore.visible).toBe(true);
    AlertStore.actions?.[button]?.onPress();
    await expect(answer).resolves.toBe(isAccepted);
    expect(AlertStore.visible).toBe(false);
  }

  const unanswered = acceptsAmount({ agreed: 800, booked: 900 });
  // This replaces the actions of the open question, which counts as a no, and the new alert must
  // stay.
  AlertStore.show({ header: 'Your sign-in has ended' });
  await expect(unanswered).resolves.toBe(false);
  expect(AlertStore.visible).toBe(true);
});
