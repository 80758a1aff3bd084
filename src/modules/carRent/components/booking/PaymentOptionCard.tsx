/*
 * Offers one payment type as a card and asks for confirmation in a centred dialog before acting on
 * it. Both the card and the dialog get only the type and look up its data in the confirmation
 * store themselves, so the wording and the action stay current even while the dialog is open.
 * Pressing the card therefore reserves nothing; the action of the type runs from the dialog's
 * second button.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { ProductPriceView } from '@/common/components/UI/priceBars/ProductPriceView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { TagShowUseKudora } from '@/modules/loyalty/points/components/TagShowUseKudora';
import type { CarPaymentType } from '../../models/booking/CarReservation';
import { CardShadow } from '../cards';
import { showModal } from '../showModal';
import { useCarStyles } from '../useCarStyles';
import { CenterPanel } from './CenterPanel';
import { carPayment } from './carPayment';

type Props = { type: CarPaymentType };

/** A way to pay, with what the car costs that way. */
export const PaymentOptionCard = observer(function PaymentOptionCard({ type }: Props) {
  const { CarComfirmtionStore, CarSelectedUIStore } = useStores().CarRootStore;
  // The store decides everything that differs between types. A disabled type stays visible but
  // grey, cannot be pressed and hides its points tag. A price of 0 or none leaves out the price
  // line, so no zero amount is shown.
  const { visible, disable, text, subtext, recommend, kudora, price, fullprice } =
    CarComfirmtionStore.paymentTypeData(type);
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const car = useCarStyles();
  // A hidden type takes up no room. The check follows the hooks because they must run in the same
  // order in each render.
  if (!visible) return null;
  return (
    <Touchable
      testID={type}
      disabled={disable}
      onPress={() => showModal('center', <PaymentOptionConfirm type={type} />)}
    >
      <CardShadow style={styles.card}>
        <View style={car.row}>
          <Text weight="semibold" style={[car.fill, car.large, disable && car.grey]}>
            {text}
          </Text>
          {recommend && (
            <View style={[car.row, styles.recommend]}>
              <SVGBase
                xml={ImageManager.v2.icon16.Recommend_fill_16px}
                width={16}
                height={16}
                color={icon.fillPrimary}
              />
              <Text style={[car.note, car.link]}>{t('carRental.Recommend')}</Text>
            </View>
          )}
        </View>
        <Text style={[car.note, disable && car.grey]}>{subtext}</Text>
        {!disable && !!kudora && (
          <TagShowUseKudora isAuthen text={kudora} textWeight="semibold" textStyle={styles.points} />
        )}
        {!!price && (
          <ProductPriceView
            dataPrice={{ sellingPrice: price, fullPrice: fullprice, currency: CarSelectedUIStore.currency }}
          />
        )}
      </CardShadow>
    </Touchable>
  );
});

/** Asks once more before the car is reserved. */
const PaymentOptionConfirm = observer(function PaymentOptionConfirm({ type }: Props) {
  // The dialog is shown through the modal store, so the cancel button closes it there, under the
  // same 'center' slot that the card opened.
  const { CarRootStore, ModalStore } = useStores();
  // `onPress` is optional, and a type without one does nothing when confirmed. It is handed
  // `carPayment` to work with. Its outcome is not awaited here, so the action itself has to deal
  // with failures and with closing the dialog.
  const { text, onPress } = CarRootStore.CarComfirmtionStore.paymentTypeData(type);
  const { t } = useTranslation();
  const car = useCarStyles();
  return (
    <CenterPanel>
      <Text centered weight="semibold" style={[car.large, styles.question]}>
        {t('car.rental.payment3', { value: text })}
      </Text>
      <View style={car.row}>
        <Button
          type="outline"
          size="large"
          text={t('car.rental.payment.cancel')}
          onPress={() => ModalStore.setVisible('center', false)}
          containerStyle={car.fill}
        />
        <Button
          type="solid"
          size="large"
          text={t('car.rental.payment10')}
          onPress={() => void onPress?.(carPayment)}
          containerStyle={car.fill}
        />
      </View>
    </CenterPanel>
  );
});

/**
 * The badge colour is fixed and does not follow the theme, unlike the icon inside it.
 */
const styles = StyleSheet.create({
  card: { gap: 4 },
  recommend: { gap: 4, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12, backgroundColor: '#EAF4FF' },
  points: { fontSize: FontManager.bage },
  question: { marginTop: 8, marginBottom: 24 },
});
