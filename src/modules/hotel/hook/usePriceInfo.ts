import { useMemo } from 'react';
import { type Prices, priceInfo } from '../models/priceInfo';

/** Takes the amounts as `HotelPriceManager` has made them. */
export const usePriceInfo = ({ isAuthenticated, sellingPrice, memberPrice, discount, strikethroughPrice }: Prices) =>
  useMemo(
    () => ({ priceInfo: priceInfo({ isAuthenticated, sellingPrice, memberPrice, discount, strikethroughPrice }) }),
    [isAuthenticated, sellingPrice, memberPrice, discount, strikethroughPrice],
  );
