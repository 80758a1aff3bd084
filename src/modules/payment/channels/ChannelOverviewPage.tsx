import { View } from 'react-native';
import type { ChannelPageProps } from './ChannelPage';

export const ChannelOverviewPage = ({ style, onLayout }: ChannelPageProps) => (
  <View style={style} onLayout={onLayout} />
);
