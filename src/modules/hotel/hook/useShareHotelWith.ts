import { stringify } from 'qs';
import { useCallback } from 'react';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { t } from '@/core/locale/Translations';
import { share } from '@/platform/links/share';

type SharedHotel = { readonly hotelName?: string; readonly hotelDescription?: string };

/** Shares the link to a hotel for a stay. Without the address of the app's links there is nothing to share. */
export function useShareHotelWith(criteria: object | undefined, hotel: SharedHotel, title?: string): () => void {
  const query = stringify({ ...criteria, title });
  const { hotelName = '', hotelDescription = '' } = hotel;
  return useCallback(() => {
    const site = ConfigurationManager.get('wendora.universal.links');
    const link = `${site}/hotel/detail?${query}`;
    if (site) void share.text(t('hotel.share.hotel.detail', { hotelName, link, hotelDescription }));
  }, [query, hotelName, hotelDescription]);
}
