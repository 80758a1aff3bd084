/*
 * Lays out the bill of one priced car from top to bottom: the car itself, its add-ons, its
 * discounts, then the total. All figures come from the pricedCar prop and no store is read here.
 * The cards for add-ons and discounts are left out when their lists are empty. The total is
 * printed as it was given and is not summed from the lines above it.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PricedCar } from '../../models/PricedCar';
import { CardWhiteBg } from '../cards';
import { useCarStyles } from '../useCarStyles';
import { AddOnLines, DiscountLines, PriceInfoCar } from './PriceInfoCar';
import { TotalRow } from './TotalRow';

/** What a car's price is made of: at the confirmation, and while it is paid. */
export function CarPriceDetail({ pricedCar }: { pricedCar: PricedCar }) {
  // days goes only into the text of the car's line; price must already cover the whole rental, as
  // nothing multiplies it.
  const { companyName, model, days, price, currency, addOns, discounts, total } = pricedCar;
  const { t } = useTranslation();
  const car = useCarStyles();
  return (
    <View>
      <Text role="heading" aria-level={2} centered weight="semibold" style={car.large}>
        {t('car.modal.details.title')}
      </Text>
      <CardWhiteBg>
        <Title type="normal" text={companyName} />
        <PriceInfoCar amount={1} name={model} amountDay={days} price={price} currency={currency} />
      </CardWhiteBg>
      {addOns.length > 0 && (
        <CardWhiteBg>
          <Title type="normal" text={t('carRentel.model.addons')} />
          <AddOnLines lines={addOns} />
        </CardWhiteBg>
      )}
      {discounts.length > 0 && (
        <CardWhiteBg>
          <Title type="normal" text={t('car.modal.details.special.offer')} />
          <DiscountLines lines={discounts} />
        </CardWhiteBg>
      )}
      <TotalRow total={total} currency={currency} hasDepositNote />
    </View>
  );
}
