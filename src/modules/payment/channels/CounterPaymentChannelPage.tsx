import { View } from 'react-native';
import type { ChannelPageProps } from './ChannelPage';

export const CounterPaymentChannelPage = ({ style, onLayout }: ChannelPageProps) => (
  <View style={style} onLayout={onLayout} />
);
