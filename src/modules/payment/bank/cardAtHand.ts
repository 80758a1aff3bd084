import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';
import { pause } from '@/core/state/pause';
import { PAYMENTSTACK, type PaymentScreenProps, type PaymentSteps } from '../routes';
import type { PaymentStatus, PaymentUIStore } from '../stores/PaymentUIStore';

/** A card with everything that the bank's page wants to know. */
export interface CardForm {
  readonly cardNo: string;
  readonly epMonth: number;
  readonly epYear: number;
  readonly securityCode: string;
  readonly cardHolder: string;
  readonly brandIdentifier: string;
  readonly productIdentifier: string;
  /** The bank's page. */
  readonly action_url: string;
  readonly orderRef: string;
  readonly successCallback?: string;
  readonly failCallback?: string;
  readonly success_url?: string;
}

/** Lies here between two screens only: never in a route, an address, a store or the phone's storage. */
let atHand: CardForm | undefined;

/** So long a press waits for the payment service (ms): a call may never end, and nobody could pay until then. */
const PATIENCE = 20_000;
const silence = () => pause(PATIENCE).then((): PaymentStatus => ({ status: false, cause: 'unanswered' }));

/** What is to be paid, and how; nothing once the time is over. */
const chosenIn = ({ handOver, isExpiration, awaited, paymentChannels, indexMethodPayment }: PaymentUIStore) =>
  isExpiration || awaited === 'deadline'
    ? undefined
    : `${handOver} ${paymentChannels.channels[indexMethodPayment]?.key}`;

/**
 * Pays with a card on the bank's page, once the payment service has been heard: without a connection that page would be
 * the browser's own. A second press until then, or while the page is open, pays nothing.
 */
export async function payByCard(
  navigation: PaymentScreenProps<'PaymentMain'>['navigation'],
  card: CardForm,
  steps?: PaymentSteps,
): Promise<void> {
  const { AlertStore, PaymentUIStore } = rootStore();
  const { routes } = navigation.getState();
  if (routes.some(({ name }) => name === PAYMENTSTACK.BankProcessWebView)) return;
  const chosen = chosenIn(PaymentUIStore);
  const result = await PaymentUIStore.paying.run(() => Promise.race([PaymentUIStore.getStatus(), silence()]));
  // Pressed twice, or the traveller has gone on or thinks of leaving.
  if (!result || !navigation.isFocused() || chosenIn(PaymentUIStore) !== chosen || AlertStore.visible) return;
  if (result.status || result.cause === 'expired') return PaymentUIStore.noteNews();
  if (result.cause === 'unanswered')
    return AlertStore.show({
      header: t('payment.card.offline.header'),
      title: t('payment.card.offline.title'),
      iconCommon: 'error',
      actions: [{ text: t('common.close'), onPress: AlertStore.close }],
    });
  atHand = card;
  navigation.navigate(PAYMENTSTACK.BankProcessWebView, { steps });
}

/** The card, once. */
export function takeCard(): CardForm | undefined {
  const card = atHand;
  atHand = undefined;
  return card;
}
