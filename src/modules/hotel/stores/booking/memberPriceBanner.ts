/*
 * Picks one saving, by whether the reader is signed in, and builds the banner's texts round it. It
 * shows nothing when that saving is not above zero or the bar is switched off.
 */
import type { MemberPrice } from '@/common/components/UI/SpecialUnlockBanner';
import { moneyText } from '@/core/locale/moneyText';
import { t } from '@/core/locale/Translations';
import { HotelDefaultValueManager } from '../../managers/HotelDefaultValueManager';
import type { ModelBookingHeader } from '../../models/booking/ModelBookingHeader';

/** Tells a member what `discount` they get, and a guest what they would save as one. None when that is nothing. */
export function memberPriceBanner(
  { sellingPrice, memberPrice, totalPriceAndFree, currency }: ModelBookingHeader,
  discount: number,
  isMember: boolean,
): MemberPrice | undefined {
  // At 1,000 for guests and 900 for members the saving is 100. A member price of 0 means there is
  // none; without this check the full 1,000 would show as saved.
  const asMember = memberPrice > 0 ? sellingPrice - memberPrice : 0;
  const saving = isMember ? discount : asMember;
  if (saving <= 0 || HotelDefaultValueManager.isDisableBarPromotion()) return undefined;
  return {
    type: isMember ? 'active' : 'inactive',
    title: t(isMember ? 'hotel.price.bar.kudora.active.title' : 'hotel.price.bar.kudora.title'),
    subTitle: t(isMember ? 'hotel.price.bar.kudora.active.sub.title' : 'hotel.price.bar.kudora.sub.title'),
    value: `-${moneyText(saving)} ${currency}`,
    subValue: t('hotel.price.bar.kudora.active.sub.subValue', { price: moneyText(totalPriceAndFree) }),
    valueSwitch: false,
    useBgContent: true,
  };
}
