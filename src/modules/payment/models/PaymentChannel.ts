import { Fields } from '@/core/network/Fields';
import { ChannelImage } from './ChannelImage';
import type { CounterPayLayout, PaymentChannelSupportResponse, PaymentGroup } from './PaymentChannelSupportResponse';

/** The company that takes the money at a counter. */
export class CounterProvider {
  readonly id: string;
  /** Label key of its name. */
  readonly key_label: string;
  /** What the barcode says, and what stands under it. */
  readonly barcode_encode: string;
  readonly barcode_display: string;
  readonly BarcodeFormat = 'CODE128';
  /** What is paid at this counter. */
  readonly amount: number;

  constructor(
    entry: unknown,
    readonly order = 0,
    readonly icon = new ChannelImage(),
  ) {
    const fields = new Fields(entry);
    this.id = fields.text('id');
    this.key_label = fields.text('key_label');
    this.barcode_encode = fields.text('barcode_encode');
    this.barcode_display = fields.text('barcode_display');
    this.amount = fields.number('amount');
  }
}

/** The providers with the logos and in the order of the layout. */
export function counterPayOrderBy(entries: readonly unknown[], layout: CounterPayLayout): readonly CounterProvider[] {
  return entries
    .flatMap((entry) => {
      const known = layout.counters.find(({ key }) => key === new Fields(entry).text('key_label'));
      if (known) return [new CounterProvider(entry, known.order, known.logo)];
      return layout.isMatchOnly ? [] : [new CounterProvider(entry, 99, layout.not_found_image)];
    })
    .sort((a, b) => a.order - b.order);
}

/** One way to pay a reference, as the payment service lists it. */
export class ChannelEntry {
  readonly currency: string;
  readonly processingFee: number;
  /** What is paid this way, its fee included. */
  readonly amount: number;
  readonly secure_key: string;
  readonly time_expire: string;
  readonly group_code: string;
  readonly channel_name: string;
  readonly payment_method: string;
  readonly product_identifier: string;
  readonly brand_identifier: string;
  /** The bank's page for a card, and where it leads in the end. */
  readonly action_url: string;
  readonly success_url?: string;
  readonly fail_url?: string;
  readonly card_type?: string;
  /** What the QR code says. */
  readonly thaiqr_data?: string;
  /** "y" once the reference was paid this way. */
  readonly status: string;
  readonly payment_date: string;

  constructor(entry: unknown) {
    const fields = new Fields(entry);
    this.currency = fields.text('currency');
    this.processingFee = fields.number('processingFee');
    this.amount = fields.number('amount');
    this.secure_key = fields.text('secure_key');
    this.time_expire = fields.text('time_expire');
    this.group_code = fields.text('group_code');
    this.channel_name = fields.text('channel_name');
    this.payment_method = fields.text('payment_method');
    this.product_identifier = fields.text('product_identifier');
    this.brand_identifier = fields.text('brand_identifier');
    this.action_url = fields.text('action_url');
    this.success_url = fields.text('success_url') || undefined;
    this.fail_url = fields.text('fail_url') || undefined;
    this.card_type = fields.text('card_type') || undefined;
    this.thaiqr_data = fields.text('thaiqr_data') || undefined;
    this.status = fields.text('status');
    this.payment_date = fields.text('payment_date');
  }
}

/** A channel with the layout of its group: `PaymentChannel<'THAIQR'>` has `cms.banks`. */
export type PaymentChannel<Group extends PaymentGroup = PaymentGroup> = Group extends PaymentGroup
  ? ChannelEntry & {
      /** The group. */
      readonly key: Group;
      readonly cms: PaymentChannelSupportResponse[Group];
      readonly payment_provider: readonly CounterProvider[];
    }
  : never;

export const channelOf = <Group extends PaymentGroup>(channels: readonly PaymentChannel[], group: Group) =>
  channels.find(({ key }) => key === group) as PaymentChannel<Group> | undefined;
