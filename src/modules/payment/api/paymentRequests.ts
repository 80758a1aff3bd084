/*
 * Describes the requests that a payment needs, as objects with an address, a query and, for the
 * payment service, a body. Four of them read content: the layout of channels, card types, counters
 * and response codes. The last one posts a payment reference. Nothing is sent from here; the query
 * and the body are built when their methods are called.
 */
import type { APIRequest } from '@/core/network/APIRequest';
import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';

/**
 * Each dotted path names one nested part to be included in the answer. Banks and counters are
 * listed by themselves and again with the picture below them.
 */
const pictures = [
  'CREDIT_CARD.cards.icon',
  'CREDIT_CARD.cards.icon_in_active',
  'THAIQR.thai_qr_payment',
  'THAIQR.icon',
  'COUNTER_PAYMENT.not_found_image',
  'COUNTER_PAYMENT.counters',
  'COUNTER_PAYMENT.counters.logo',
  'CREDIT_CARD.icon',
  'COUNTER_PAYMENT.icon',
  'THAIQR.banks',
  'THAIQR.banks.icon',
];

/** How the channels are laid out. */
export class PaymentChannelSupoortAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/payment-channel`;
  override makeQuery() {
    return { populate: pictures };
  }
}

/** All card types, also those that no channel takes now. */
export class PaymentCreditCardsAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/payment-credit-cards`;
  override makeQuery() {
    return { populate: '*' };
  }
}

export class PaymentCounterPaysAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/payment-counter-pays`;
  override makeQuery() {
    return { populate: '*' };
  }
}

export class PaymentResponseCodeAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContentWeb}/payment-response-codes`;
  override makeQuery() {
    // The high limit asks for all codes in one answer instead of a first page. The locale is read
    // when the query is built, so a request made before a change of language still asks for the
    // new one.
    return { populate: 'deep', 'pagination[limit]': 10000, locale: session.locale };
  }
}

/** The channels and the order of a payment reference, and whether it is paid. */
export class PaymentChannelRetrieveAPIRequest implements APIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = ServiceURLs.sabuypayRetrieve;
  constructor(private readonly payment_ref: string) {}
  makeQuery() {
    return {};
  }
  makeBody() {
    // The reference travels in the body alone; the query stays empty.
    return { payment_ref: this.payment_ref };
  }
}
