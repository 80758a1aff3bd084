/*
 * Searches for a booking of one product at a time; the card is keyed by the product, so pressing
 * another chip mounts a new card and what was held in the old one's state is gone.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { ProductChips } from '../components/ProductChips';
import { SearchBookingCard } from '../components/search/SearchBookingCard';
import type { ProductType } from '../models/productItems';

export function SearchBooking() {
  const [type, setType] = useState<ProductType>('Flight');
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <View>
        <ProductChips selected={[type]} onPress={setType} />
      </View>
      <SearchBookingCard key={type} type={type} />
    </SafeAreaWrapperContent>
  );
}
