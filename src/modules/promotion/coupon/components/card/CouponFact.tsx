import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';

type Props = { title: string; text?: string; children?: ReactNode };

/** A heading in a coupon's details, and what stands under it. */
export const CouponFact = ({ title, text, children }: Props) => (
  <View>
    <Text role="heading" aria-level={2} weight="bold">
      {title}
    </Text>
    {text ? <Text>{text}</Text> : children}
  </View>
);
