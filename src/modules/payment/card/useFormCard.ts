/*
 * Keeps a card while it is typed, and derives everything else from it on each drawing: the type
 * from the number, the shown texts from the raw ones, the checks from the shown texts. Only the
 * four raw texts are state, so what is shown and what is checked can't drift apart. Once all
 * checks hold, submitformCreadit hands the card to payByCard together with the channel's addresses
 * and the order's reference.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { payByCard } from '../bank/cardAtHand';
import type { PaymentChannel } from '../models/PaymentChannel';
import type { PaymentScreenProps, PaymentSteps } from '../routes';
import { formatExpiry, isExpiryGood, readExpiry } from './cardExpiry';
import { cardTypeOf, digitsOf, groupCardNumber, isCardNumber, isSecurityCode } from './cardNumber';

const EMPTY = { cardNo: '', expiry: '', securityCode: '', cardHolder: '' };
/** The longest CVV, until the card's type is known. */
const NO_LIMIT = 999;

function maxExpiryYears(): number {
  // A missing or unreadable setting becomes NaN, which is not above 0, so it leads to 30 years
  // just as zero and negative numbers do.
  const years = Number(ConfigurationManager.get('payment.maxYearCardExpiry'));
  return years > 0 ? years : 30;
}

/** A card as it is typed. It lives here alone, and only as long as the form is drawn. */
export function useFormCard(channel: PaymentChannel<'CREDIT_CARD'> | undefined, steps: PaymentSteps | undefined) {
  const { PaymentUIStore } = useStores();
  const navigation = useNavigation<PaymentScreenProps<'PaymentMain'>['navigation']>();
  const [card, setCard] = useState(EMPTY);
  // Building on the latest state keeps every part when several fields change before the next
  // drawing, as when the phone fills in a whole card.
  const change = (part: Partial<typeof EMPTY>) => setCard((known) => ({ ...known, ...part }));

  const type = cardTypeOf(card.cardNo, channel?.cms.cardTypes ?? []);
  const formatCard = groupCardNumber(card.cardNo, type);
  // Taken from the grouped text, not from the typed one, so the digits checked and paid with are
  // those on the screen, already cut to the type's length.
  const number = digitsOf(formatCard);
  const shownExpiry = formatExpiry(card.expiry) ?? card.expiry;
  // The name must be at least three signs out of capitals, dots and spaces; small letters fail,
  // which is why its field uses useUpperCase.
  const checks = {
    validateCardNumber: isCardNumber(number, type),
    validateName: /^[A-Z. ]{3,}$/.test(card.cardHolder),
    validateCardExpiry: isExpiryGood(shownExpiry, maxExpiryYears()),
    validateCardCVC: isSecurityCode(card.securityCode, type),
  };
  const validateAll = Object.values(checks).every(Boolean);

  const submitformCreadit = () => {
    const expiry = readExpiry(shownExpiry);
    // The expiry is read from the shown text: 327 is shown as 03 / 27 and gives month 3 of the
    // year 27 in the present century. Without a channel there is no bank's page to pay on.
    if (!channel || !expiry || !validateAll) return;
    const { brand_identifier, product_identifier, action_url, success_url, fail_url } = channel;
    // Nobody waits for the result here; payByCard itself ignores a second press.
    void payByCard(
      navigation,
      {
        cardNo: number,
        epMonth: expiry.month,
        epYear: expiry.year,
        securityCode: card.securityCode,
        cardHolder: card.cardHolder,
        brandIdentifier: brand_identifier,
        productIdentifier: product_identifier,
        action_url,
        orderRef: PaymentUIStore.paymentChannels.order?.ref1 ?? '',
        successCallback: success_url,
        failCallback: fail_url,
        success_url,
      },
      steps,
    );
  };

  // A type without CVV lengths gets NO_LIMIT as well, because Math.max of nothing is -Infinity.
  return {
    typeCard: type?.key,
    formatCard,
    /** The date as typed, where nothing else is to be shown. */
    formatExpiry: formatExpiry(card.expiry),
    expiry: card.expiry,
    formatCVC: card.securityCode,
    inputName: card.cardHolder,
    cvcLength: type?.validate.cvcLength.length ? Math.max(...type.validate.cvcLength) : NO_LIMIT,
    ...checks,
    validateAll,
    onChangeCardNumber: (text: string) => change({ cardNo: digitsOf(text) }),
    onChangeName: (text: string) => change({ cardHolder: text }),
    // Kept as typed, with its separator: formatExpiry needs it to see that 12 / was deleted to "12
    // /" and to answer with 1. With digits alone the separator would come straight back.
    onChangeExpiry: (text: string) => change({ expiry: text }),
    onChangeCVC: (text: string) => change({ securityCode: digitsOf(text) }),
    onResetFormCard: () => setCard(EMPTY),
    submitformCreadit,
  };
}
