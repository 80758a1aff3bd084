import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { RootStore } from '@/app/RootStore';

type Props = { stores: RootStore; locale: string; style?: StyleProp<ViewStyle> };

export const PopularFlightBlock = memo(function PopularFlightBlock(_: Props) {
  return null;
});
