import { PAYMENTSTACK, type PaymentScreenProps, type PaymentSteps } from '../routes';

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

/** Pays with a card on the bank's page. A second press while that page is open pays nothing. */
export function payByCard(
  navigation: PaymentScreenProps<'PaymentMain'>['navigation'],
  card: CardForm,
  steps?: PaymentSteps,
): void {
  const { routes } = navigation.getState();
  if (routes.some(({ name }) => name === PAYMENTSTACK.BankProcessWebView)) return;
  atHand = card;
  navigation.navigate(PAYMENTSTACK.BankProcessWebView, { steps });
}

/** The card, once. */
export function takeCard(): CardForm | undefined {
  const card = atHand;
  atHand = undefined;
  return card;
}
