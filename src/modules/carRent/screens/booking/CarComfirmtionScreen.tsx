/*
 * Lays out step 3 of the booking as a title over three payment cards: pay now, pay later and pay
 * partial. The screen handles no payment itself, it only passes each card its type.
 */
import { View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import { PaymentOptionCard } from '../../components/booking/PaymentOptionCard';
import { CarPage } from '../../components/CarPage';

/** The last step: how the car is paid for. */
export function CarComfirmtionScreen() {
  const { t } = useTranslation();
  return (
    <CarPage step={3}>
      <View>
        <Title type="normal" text={t('car.rental.payment1')} />
        <PaymentOptionCard type="PAY_NOW" />
        <PaymentOptionCard type="PAY_LATER" />
        <PaymentOptionCard type="PAY_PARTIAL" />
      </View>
    </CarPage>
  );
}
