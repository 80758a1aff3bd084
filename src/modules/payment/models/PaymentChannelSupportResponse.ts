/*
 * Turns the content service's reply into the layout of the three payment groups. The response's
 * constructor takes one record per group from under `attributes` and hands it, with that group's
 * icon, to the group's own class. The shared base class reads the place and the disabled flag,
 * while each subclass adds its images and sorted lists. PaymentChannelRetrieveResponse then
 * attaches the matching group to a channel as `cms` and sorts the channels by its `order`.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { Fields } from '@/core/network/Fields';
import { type CardTypeLayout, readCardTypes } from './CardTypeLayout';
import { ChannelImage } from './ChannelImage';
import { orderOf } from './orderOf';

/** The groups of payment channels that the app can show. */
export const PAYMENTSUPPORT = {
  CounterPay: 'COUNTER_PAYMENT',
  CreaditCard: 'CREDIT_CARD',
  Qrcode: 'THAIQR',
} as const;
export type PaymentGroup = (typeof PAYMENTSUPPORT)[keyof typeof PAYMENTSUPPORT];

/**
 * Unwraps list entries: `{ attributes: { key: 'a', order: 2 } }` becomes `{ key: 'a', order: 2 }`,
 * the form that ProviderLogo reads.
 */
const attributesOf = (fields: Fields, path: string): unknown[] =>
  fields.list(path).map((entry) => new Fields(entry).value('attributes'));

/** A bank that reads the codes, or a counter that takes the money. */
export class ProviderLogo {
  /** For a counter, this is the `key_label` of its providers. */
  readonly key: string;
  readonly logo: ChannelImage;
  readonly order: number;
  constructor(attributes: unknown) {
    const fields = new Fields(attributes);
    this.key = fields.text('key');
    // `icon` is read only when `logo` is null or undefined; an empty `logo` would not fall through
    // to it.
    this.logo = new ChannelImage(fields.value('logo') ?? fields.value('icon'));
    // An `order` of 0 counts as no place: orderOf turns it into 9999, so that entry sorts behind
    // one with 3.
    this.order = orderOf(fields);
  }
}

/** The logos in their order. */
export const readProviderLogos = (records: readonly unknown[]): readonly ProviderLogo[] =>
  records.map((attributes) => new ProviderLogo(attributes)).sort((a, b) => a.order - b.order);

abstract class ChannelLayout {
  readonly order: number;
  readonly isDisable: boolean;
  constructor(
    fields: Fields,
    /** Markup. */
    readonly iconkey: string,
  ) {
    this.order = orderOf(fields);
    // A disabled group is still built and keeps its channel in PaymentChannelRetrieveResponse;
    // offeredChannels is what drops it from the choice.
    this.isDisable = fields.flag('isDisable');
  }
}

export class QRCodeLayout extends ChannelLayout {
  /** The banner over the code. */
  readonly thai_qr_payment: ChannelImage;
  readonly banks: readonly ProviderLogo[];
  constructor(fields: Fields, iconkey: string) {
    super(fields, iconkey);
    this.thai_qr_payment = new ChannelImage(fields.value('thai_qr_payment'));
    this.banks = readProviderLogos(attributesOf(fields, 'banks.data'));
  }
}

export class CounterPayLayout extends ChannelLayout {
  readonly key = PAYMENTSUPPORT.CounterPay;
  readonly not_found_image: ChannelImage;
  readonly counters: readonly ProviderLogo[];
  /** Offers only the counters listed here. */
  readonly isMatchOnly: boolean;
  constructor(fields: Fields, iconkey: string) {
    super(fields, iconkey);
    this.not_found_image = new ChannelImage(fields.value('not_found_image'));
    this.counters = readProviderLogos(attributesOf(fields, 'counters.data'));
    this.isMatchOnly = fields.flag('isMatchOnly');
  }
}

export class CreditCardLayout extends ChannelLayout {
  readonly key = PAYMENTSUPPORT.CreaditCard;
  readonly cardTypes: readonly CardTypeLayout[];
  constructor(fields: Fields, iconkey: string) {
    super(fields, iconkey);
    this.cardTypes = readCardTypes(attributesOf(fields, 'cards.data'));
  }
}

/** How the channels are laid out: their order, logos, card types and counters. It always has every group. */
export class PaymentChannelSupportResponse {
  readonly iconkeys: Readonly<Record<PaymentGroup, string>>;
  readonly THAIQR: QRCodeLayout;
  readonly COUNTER_PAYMENT: CounterPayLayout;
  readonly CREDIT_CARD: CreditCardLayout;

  constructor(reply?: unknown) {
    const { Counter_pay_illus, QR_Code_illus, credit_card_illus } = ImageManager.v2.icon32;
    // Must be set before the groups below, since each takes its icon from here.
    this.iconkeys = { COUNTER_PAYMENT: Counter_pay_illus, THAIQR: QR_Code_illus, CREDIT_CARD: credit_card_illus };
    // The group name serves as the path in the reply too: 'THAIQR' reads `attributes.THAIQR`.
    // Renaming a value in PAYMENTSUPPORT therefore changes what is read.
    const group = (name: PaymentGroup) => new Fields(reply).record(`attributes.${name}`);
    this.THAIQR = new QRCodeLayout(group('THAIQR'), this.iconkeys.THAIQR);
    this.COUNTER_PAYMENT = new CounterPayLayout(group('COUNTER_PAYMENT'), this.iconkeys.COUNTER_PAYMENT);
    this.CREDIT_CARD = new CreditCardLayout(group('CREDIT_CARD'), this.iconkeys.CREDIT_CARD);
  }
}
