/*
 * Builds the content of the member price bar, or undefined when it is to stay hidden. Signed-in
 * members get an active bar with the saving in their currency and the regular price; guests get an
 * inactive one with the saving and the member price, and pressing it calls signIn. Each of the two
 * has its own configuration key.
 */
import type { MemberPrice } from '@/common/components/UI/SpecialUnlockBanner';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { t } from '@/core/locale/Translations';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { rootStore } from '@/core/rootStore';

interface Prices {
  /** What members save. */
  readonly discount: number;
  readonly price: number;
  readonly memberPrice: number;
  readonly currency: string;
}

/** Tells members what they save, and guests what they would. The configuration can hide either. */
export function memberPriceBar(prices: Prices, signIn: () => void = () => {}): MemberPrice | undefined {
  const { discount, price, memberPrice, currency } = prices;
  const saved = `-${wholeAmount(discount)}`;
  // Read at call time, so the bar has to be built again after signing in or out.
  if (rootStore().AuthStore.isAuthenticated)
    return ConfigurationManager.get('member.discount.bar.ui') === '0'
      ? undefined
      : {
          title: t('flight.price.bar.kudora.active.title'),
          subTitle: t('flight.price.bar.kudora.active.sub.title'),
          value: `${saved} ${currency}`,
          subValue: `${t('common.from.price')} ${NumberFormat.numberWithCommas(price)}`,
          valueSwitch: true,
          type: 'active',
          onPress() {},
          useBgContent: false,
        };
  // Only the exact string '0' hides the bar; any other value, or none, leaves it on show.
  return ConfigurationManager.get('member.discount.bar.ui.inactive') === '0'
    ? undefined
    : {
        title: t('flight.price.bar.kudora.title'),
        subTitle: t('flight.price.bar.kudora.sub.title'),
        value: saved,
        subValue: `${NumberFormat.numberWithCommas(memberPrice)} ${currency}`,
        valueSwitch: false,
        type: 'inactive',
        onPress: signIn,
        useBgContent: true,
      };
}
