import type { PaymentChannel } from './PaymentChannel';
import type { PaymentGroup } from './PaymentChannelSupportResponse';

/** The groups that have a page. Channels that the layout puts at one place keep this order. */
const pageOrder: readonly PaymentGroup[] = ['THAIQR', 'CREDIT_CARD', 'COUNTER_PAYMENT'];

/** The channels that the traveller can choose from, in the order of the layout. */
export const offeredChannels = (channels: readonly PaymentChannel[]): readonly PaymentChannel[] =>
  pageOrder
    .flatMap((group) => channels.find(({ key, cms }) => key === group && !cms.isDisable) ?? [])
    .sort((a, b) => a.cms.order - b.cms.order);
