/*
 * Shows the reservation just made, wholly from the record in the route's parameters. It reads no
 * booking store itself, which matters because the confirmation screen empties the cart and the
 * discounts right after opening this one. The hooks ask for an app review and remove the earlier
 * routes. The button in the footer then follows the link that came with the record.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAppReview } from '@/common/functions/hook/useAppReview';
import { useKeepOnlyRoutes } from '@/common/functions/hook/useKeepOnlyRoutes';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { BookingFooter } from '@/modules/checkout/components/BookingFooter';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import { PartySections } from '../../components/booking/PartySections';
import { TourShowcase } from '../../components/booking/TourShowcase';
import { reservationSteps } from '../../models/booking/TourStep';
import { Tour, type TourScreenProps } from '../../routes';

/** The operator has the reservation. Nothing is paid yet: that follows its answer. */
export function Success({ navigation, route }: TourScreenProps<'TourSuccess'>) {
  // A new piece of data for this screen belongs in the record. Taken from the cart, it would be
  // gone by the time it is drawn.
  const { bookingCode, total, deeplinkUrl, showcase, party } = route.params.response;
  const { t } = useTranslation();
  const styles = useStyles();
  // Both flags are constant: the screen has its data from the first render and waits for nothing.
  useAppReview({ mounted: true, isReadyState: true });
  // The steps before it are used up: back leaves the tours.
  useKeepOnlyRoutes(navigation, Tour.Success);

  // Without a link the press does nothing, though the button is still drawn. The void drops
  // whatever the expression yields, so the handler returns undefined either way.
  const lookUpReservation = () => void (deeplinkUrl && DeeplinkManager.parse(deeplinkUrl));
  const footer = <BookingFooter text={t('tour.reservation.text.button')} onPress={lookUpReservation} />;
  // Steps count from 0: the booking form is 0, the confirmation 1 and this screen 2. The address
  // is a Text nested in the sentence, so it wraps along with the words, and the space at the end
  // of the template keeps it apart from them.
  return (
    <StepFrame isUnderHeader steps={reservationSteps} currentStep={2} footer={footer}>
      <View style={styles.greeting}>
        <SVGBase xml={ImageManager.v2.commons.Tour_Success_illus} />
        <Text centered role="heading" aria-level={2} weight="bold" style={styles.title}>
          {t('tour.reservation.successful.booking')}
        </Text>
        <Text centered weight="bold">
          {t('tour.reservation.successful.waitng.response')}
        </Text>
      </View>
      <PriceBox>
        <AmountRow subTitle={t('tour.reservation.booking.number')} value={bookingCode} />
        <AmountRow subTitle={t('tour.reservation.total.amount')} value={amountText(total)} />
      </PriceBox>
      <Text centered>
        {`${t('tour.reservation.sent.booking.to')} `}
        <Text underline style={styles.email}>
          {party.contractEmail}
        </Text>
      </Text>
      <TourShowcase {...showcase} />
      <PartySections party={party} />
    </StepFrame>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  greeting: { alignItems: 'center', gap: 4 },
  title: { fontSize: FontManager.body, color: typography.textComplete },
  email: { color: typography.textTextLink },
}));
