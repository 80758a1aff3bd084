import { Fields } from '@/core/network/Fields';
import { ChannelEntry, counterPayOrderBy, type PaymentChannel } from './PaymentChannel';
import type { PaymentChannelSupportResponse } from './PaymentChannelSupportResponse';
import { PaymentOrder } from './PaymentOrder';

const groupOf = (entry: unknown) => new Fields(entry).text('group_code');
/** Each with the amount of its entry: the two kinds of counters may ask for different ones. */
const providersOf = (entry: unknown) => {
  const { amount } = new ChannelEntry(entry);
  return new Fields(entry).list('payment_provider').map((provider) => Object.assign({}, provider, { amount }));
};

/** The channels of a payment reference, laid out as the content service says. */
export class PaymentChannelRetrieveResponse {
  /** The channels in the order of the layout. */
  readonly channels: readonly PaymentChannel[];
  /** The way in which the reference was paid, also one that the app does not offer. */
  readonly paid?: ChannelEntry;
  readonly order: PaymentOrder;
  readonly status: string;
  readonly requestId: string;

  constructor(reply: unknown, layout: PaymentChannelSupportResponse) {
    const fields = new Fields(reply);
    const entries = fields.list('data');
    this.status = fields.text('status');
    this.requestId = fields.text('requestId');
    this.order = new PaymentOrder(fields.value('order'));
    this.channels = this.setChannels(entries, layout);
    this.paid = entries.map((entry) => new ChannelEntry(entry)).find(({ status }) => status === 'y');
  }

  /** Two kinds of counters come as two entries and are one channel here. */
  private setChannels(entries: readonly unknown[], layout: PaymentChannelSupportResponse): readonly PaymentChannel[] {
    const service = entries.find((entry) => groupOf(entry) === 'COUNTER_SERVICE');
    const hasCounters = entries.some((entry) => groupOf(entry) === 'COUNTER_PAYMENT');
    const merged = (entry: unknown): PaymentChannel[] => {
      const isService = groupOf(entry) === 'COUNTER_SERVICE' && !hasCounters;
      const key = isService ? 'COUNTER_PAYMENT' : groupOf(entry);
      const channel = { ...new ChannelEntry(entry), group_code: key };
      if (key === 'THAIQR') return [{ ...channel, key, cms: layout.THAIQR, payment_provider: [] }];
      if (key === 'CREDIT_CARD') return [{ ...channel, key, cms: layout.CREDIT_CARD, payment_provider: [] }];
      if (key !== 'COUNTER_PAYMENT') return [];
      const providers = isService ? providersOf(entry) : [...providersOf(service), ...providersOf(entry)];
      const cms = layout.COUNTER_PAYMENT;
      return [{ ...channel, key, cms, payment_provider: counterPayOrderBy(providers, cms) }];
    };
    return entries.flatMap(merged).sort((a, b) => a.cms.order - b.cms.order);
  }
}
