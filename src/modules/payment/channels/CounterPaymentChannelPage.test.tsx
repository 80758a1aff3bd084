/*
 * Runs the counter page and its provider picker against a real payment store, with an order made
 * in the test services. Before each test a new root store is built and the order's channels are
 * loaded, because the page reads everything through `useStores`. The tests then press buttons by
 * their translation keys and look at the barcode, the modal store, the sticky message or the link
 * that was opened.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { observer } from 'mobx-react-lite';
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { HotelModelStore } from '@/app/stores/HotelModelStore';
import { StickyStore } from '@/app/stores/StickyStore';
import { PermissionsManager } from '@/core/device/PermissionsManager';
import { Translations } from '@/core/locale/Translations';
import { setRootStore } from '@/core/rootStore';
import { links } from '@/platform/links/links';
import { startServices } from '../../../../test/services';
import { CounterProviderPicker } from '../components/CounterProviderPicker';
import { PaymentUIStore } from '../stores/PaymentUIStore';
import { CounterPaymentChannelPage } from './CounterPaymentChannelPage';

/**
 * Started once for the file, so all tests share this `world`; each one adds its own order to it.
 */
const { world } = await startServices();
let store: PaymentUIStore;
let root: RootStore;

/**
 * The page only asks for the picker to open, through the store. This wrapper puts the two
 * together, and being an observer it draws again when the modal flag or the channels change.
 */
const Page = observer(function Page() {
  const counters = store.PaymentCounterPayUIStore;
  return (
    <>
      <CounterPaymentChannelPage index={0} routes={store.paymentChannels.channels} />
      <CounterProviderPicker
        data={counters.channels?.payment_provider ?? []}
        visible={counters.counterPayModal}
        onClose={() => counters.onCloseCounterPayModal()}
        onPress={(_provider, index) => counters.onChangeActiveIndex(index)}
      />
    </>
  );
});

beforeEach(async () => {
  // The stores receive this object while it is still empty and `Object.assign` fills the same one
  // later, so they can reach each other through it.
  root = {} as RootStore;
  store = new PaymentUIStore(root);
  const others = { StickyStore: new StickyStore(root), ModalStore: new HotelModelStore(root) };
  setRootStore(Object.assign(root, others, { PaymentUIStore: store }));
  const { reference } = world.paymentOrders.create({
    product: 'flight',
    bookingNumber: 'WF1',
    title: 'Flight',
    amount: 1000,
    currency: 'THB',
    expires: new Date(Date.now() + 600_000),
  });
  // Has to finish before a test renders or reads `channels!`, since it loads the channels of the
  // order. The mail address given here is the one the mail test expects.
  await store.init({ payment_ref: reference, productsContactMail: 'flight@wendora.example' });
});

const press = (name: string | RegExp) => userEvent.click(screen.getByRole('button', { name }));
/**
 * Finds the button by its accessible label but returns the text inside it, which is the readable
 * number under the bars.
 */
const barcode = () => screen.getByRole('button', { name: /^payment.barcode.enlarge/ }).textContent;

test('shows the barcode of the chosen counter, here and enlarged', async () => {
  store.PaymentCounterPayUIStore.activeIndex = 7; // left by a payment with more counters
  render(<Page />);
  // The barcode of the first provider is expected although the index is 7: an index beyond the
  // list must not leave the page without a counter.
  const [first, second] = store.PaymentCounterPayUIStore.channels!.payment_provider;
  expect(barcode()).toBe(first?.barcode_display);
  await press('payment.counter.one');
  await press('payment.counter.two');
  expect(barcode()).toBe(second?.barcode_display);
  await press(/^payment.barcode.enlarge/);
  expect(root.ModalStore.visibleCenterModal).toBe(true);
  // `Page` has no host for modals, so the content that was put into the store is rendered
  // separately, next to the page.
  render(root.ModalStore.childrenComponent);
  expect(screen.getAllByText(second!.barcode_display)).toHaveLength(3); // the page, its slip, and enlarged
});

// Only `true` counts as saved; `false` and `undefined` both lead to the failure message.
test.each([
  [true, 'PAYMENT.SAVE.BARCODE.SUCCESS'],
  [false, 'PAYMENT.SAVE.BARCODE.FAIL'],
  [undefined, 'PAYMENT.SAVE.BARCODE.FAIL'],
])('tells whether the slip was saved: %s', async (isSaved, message) => {
  const save = vi.spyOn(PermissionsManager, 'captureViewContentToGallery').mockResolvedValue(isSaved);
  render(<Page />);
  await press('payment.barcode.save');
  expect(root.StickyStore).toMatchObject({ message, success: isSaved === true });
  // The ref handed to the capture must point at the mounted slip at the time of the press, so its
  // text is checked too.
  expect(save.mock.lastCall?.[0]?.current).toHaveProperty('textContent', expect.stringContaining('1099'));
});

// The texts hold `&`, `#`, `%`, `?` and a line break, which would cut or change the address if
// they were not encoded. For example, `100% paid` has to travel as `100%25%20paid`.
test('writes the mail word for word', async () => {
  const resources = {
    'payment.mail.sendSlip.subject': 'Slip & receipt #1',
    'payment.mail.sendSlip.body': '100% paid\nBye?',
  };
  Translations.addResource({ lng: 'en', ns: 'translation', resources });
  const open = vi.spyOn(links, 'open').mockResolvedValue(false);
  render(<Page />);
  await press('payment.barcode.sendSlip');
  // Reading the link back with `URL` decodes it. If nothing was opened, the empty fallback makes
  // the constructor throw and the test fails.
  const mail = new URL(open.mock.lastCall?.[0] ?? '');
  expect([mail.protocol, mail.pathname]).toEqual(['mailto:', 'flight@wendora.example']);
  expect(Object.fromEntries(mail.searchParams)).toEqual({ subject: 'Slip & receipt #1', body: '100% paid\nBye?' });
});

test('says so when no counter takes the payment', () => {
  render(<Page />);
  // Emptied after the first render, so this also proves that the open page follows the store;
  // `act` lets React finish the update before the check.
  act(() => store.PaymentCounterPayUIStore.setState([]));
  expect(screen.getByText('payment.counter.none')).toBeDefined();
});
