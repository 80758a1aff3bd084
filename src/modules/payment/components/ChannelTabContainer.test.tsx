/*
 * Renders the container with a real `PaymentUIStore` and picks a channel by keyboard, to check
 * that the overview gives way to the page while the button survives.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { CM } from '@/common/components/Base/theme/CM';
import { setRootStore } from '@/core/rootStore';
import type { ChannelPage } from '../channels/ChannelPage';
import type { PaymentChannel } from '../models/PaymentChannel';
import { PaymentUIStore } from '../stores/PaymentUIStore';
import { ChannelTabContainer } from './ChannelTabContainer';

test('the way to pay that is chosen first keeps the focus, and shows that it is chosen', async () => {
  vi.spyOn(CM, 'screenWidth').mockReturnValue(390);
  // Store and root refer to each other, so an empty root is made first and filled afterwards.
  const root = {} as RootStore;
  const store = new PaymentUIStore(root);
  setRootStore(Object.assign(root, { PaymentUIStore: store }));
  const keys = ['THAIQR', 'CREDIT_CARD', 'COUNTER_PAYMENT'] as const;
  store.setChannels(
    keys.map((key) => ({ key, group_code: key, cms: { iconkey: '' } })) as unknown as readonly PaymentChannel[],
  );
  // `DEFAULT` is a page but no channel: it is what shows before a choice.
  const pages: ChannelPage[] = ['DEFAULT' as const, ...keys].map((name) => ({ name, component: () => <p>{name}</p> }));
  render(<ChannelTabContainer pages={pages} />);
  screen.getByText('DEFAULT');
  const card = screen.getByRole('button', { name: 'payment.channel.CREDIT_CARD' });
  card.focus();
  await userEvent.keyboard('{Enter}');
  screen.getByText('CREDIT_CARD');
  // The last child is the chosen look; it is polled because its opacity may settle only after the
  // key press.
  await expect.poll(() => getComputedStyle(card.lastElementChild!).opacity).toBe('1');
  // Had the bar been mounted anew on the choice, the focus would have been lost.
  expect(document.activeElement).toBe(card);
});
