import type { ComponentType } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import type { PaymentChannel } from '../models/PaymentChannel';
import type { PaymentGroup } from '../models/PaymentChannelSupportResponse';

/** What every page gets. Its outermost view takes `style` and `onLayout`, so that the pages' frame can follow its height. */
export interface ChannelPageProps {
  /** The chosen channel's place in `routes`; -1 while none is chosen. */
  readonly index: number;
  /** The channels on offer. */
  readonly routes: readonly PaymentChannel[];
  readonly style?: StyleProp<ViewStyle>;
  readonly onLayout?: (event: LayoutChangeEvent) => void;
}

/** The page of a channel group; "DEFAULT" is the overview shown until a channel is chosen. */
export interface ChannelPage {
  readonly name: PaymentGroup | 'DEFAULT';
  readonly component: ComponentType<ChannelPageProps>;
  readonly props?: object;
}
