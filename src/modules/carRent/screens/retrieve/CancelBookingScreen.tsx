/*
 * Shows a summary of the booking held in the view-booking store, with a button that cancels it.
 * The booking is taken from the store when the screen opens, and that same object is passed back
 * to cancelBooking. The screen itself neither asks again nor navigates after the tap.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarHead } from '../../components/CarHead';
import { CarPage } from '../../components/CarPage';
import { CardShadow } from '../../components/cards';
import { FittedImage } from '../../components/FittedImage';
import { useCarStyles } from '../../components/useCarStyles';

/** The booking that is about to be cancelled. */
export function CancelBookingScreen() {
  const { CarViewBookingStore: store } = useStores().CarRootStore;
  // Keeping the first value ties the button to what the user sees: if the store moves on to
  // another booking while the screen is open, the one shown is still the one that gets cancelled.
  const [booking] = useState(store.carBooking);
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const car = useCarStyles();
  // Opened while the store holds no booking, the screen stays empty; all that follows relies on
  // there being one.
  if (!booking) return null;
  const { carData } = booking;
  // The summary shows two identifiers from different places: bookingId belongs to the car data,
  // bookingNo to the booking itself. The title and the button share one text.
  return (
    <CarPage>
      <View>
        <Title type="normal" text={t('carRental.car.paymented2')} />
        <CardShadow>
          <CarHead carData={carData}>
            <Text style={car.note}>{carData.modelCategory}</Text>
          </CarHead>
          <View style={[car.row, styles.summary]}>
            <FittedImage uri={carData.modelPictureUrl} width={106} height={106} />
            <View style={car.fill}>
              <Text weight="semibold" numberOfLines={1} style={car.link}>
                {carData.bookingId}
              </Text>
              <Text weight="semibold" numberOfLines={1}>
                {booking.bookingNo}
              </Text>
              <View style={car.row}>
                <SVGBase xml={ImageManager.v2.icon20.Check_Fill_20px} width={20} height={20} color={icon.complete} />
                <Text style={car.fill}>{t('car.rental.FreeCancel')}</Text>
              </View>
            </View>
          </View>
        </CardShadow>
      </View>
      <Button
        type="solid"
        size="large"
        text={t('carRental.car.paymented2')}
        onPress={() => store.cancelBooking(booking)}
      />
    </CarPage>
  );
}

const styles = StyleSheet.create({ summary: { gap: 16 } });
