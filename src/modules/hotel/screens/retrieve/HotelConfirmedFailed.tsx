/*
 * Fetches one booking by the order id in its route and shows the stay, an explanation and a button
 * for booking the hotel again. Mounting, a changed id and the retry button all go through the same
 * load function. Each load takes a check from Questions, and its answer is used only if that check
 * still holds. Until a stay has arrived the page is blank or offers the retry.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { isUnanswered } from '@/core/network/APIResponse';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { StayHeaderCard } from '../../components/booking/StayHeaderCard';
import { StayHeading } from '../../components/booking/StayHeading';
import { CHECK_IN_TIMES, CHECK_OUT_TIMES, dottedRangeText } from '../../models/content/stayTimes';
import type { HotelInfo } from '../../models/retrieve/HotelInfo';
import { Hotel } from '../../routes';

/**
 * Typed for a list of one route, whose params and order id may both be missing.
 */
type Props = NativeStackScreenProps<
  { HotelConfirmedFailed: { bookingOrderId?: string } | undefined },
  'HotelConfirmedFailed'
>;

/**
 * Only the route is passed to this screen, so navigation goes through DeeplinkManager: first to
 * the hotel stack, then to the detail page inside it. The booking's own searchHotel goes along as
 * the criteria.
 */
const bookAgain = ({ hotelID, hotelName, searchHotel }: HotelInfo) =>
  DeeplinkManager.navigation.navigate(MainStack.HotelStack, {
    screen: Hotel.Detail,
    params: { hotelId: hotelID, title: hotelName, criteria: searchHotel },
  });

/** A stay that was paid and that the hotel did not confirm. The page stays empty for a booking that is not known. */
export function HotelConfirmedFailed({ route }: Pick<Props, 'route'>) {
  const { bookingOrderId } = route.params ?? {};
  const { t } = useTranslation();
  const [stay, setStay] = useState<HotelInfo>();
  const [hasFailed, setFailed] = useState(false);
  // The initializer makes one Questions for the life of the screen. A new one at each render would
  // also change load, and with it rerun the effect without end.
  const [questions] = useState(() => new Questions());
  // Stay and failure are cleared first, so a retry returns to the blank page. counts() is asked
  // when the answer arrives, not when the request is sent, which keeps a late answer for an
  // earlier id from replacing a newer one. A failure that isUnanswered does not recognise leaves
  // the page blank without a retry.
  const load = useCallback(() => {
    const counts = questions.ask();
    setStay(undefined);
    setFailed(false);
    HotelAPIManager.getHotelInfo(bookingOrderId).then(
      (read) => counts() && setStay(read),
      (failure) => counts() && setFailed(isUnanswered(failure)),
    );
  }, [bookingOrderId, questions]);
  // A new order id makes a new load, so the earlier question is dropped before the next is asked.
  // Leaving the screen drops it too.
  useEffect(() => {
    load();
    return () => questions.drop();
  }, [load, questions]);

  // This return has to come after the hooks, which React needs in the same order at each render.
  // Below it the stay is known to be set.
  if (!stay)
    return (
      <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
        {hasFailed && <LoadFailed title={t('hotel.failed.booking')} onRetry={load} />}
      </SafeAreaWrapperContent>
    );
  const times = {
    checkIn: dottedRangeText(CHECK_IN_TIMES, stay.checkInTime1, stay.checkInTime2),
    checkOut: dottedRangeText(CHECK_OUT_TIMES, stay.checkOutTime1, stay.checkOutTime2),
  };
  // HotelInfo spells its id hotelID while the card is given hotelId, so the id is copied under
  // that name.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <StayHeading title={t('hotel.booking.summary.header')} nights={stay.nights} />
        <StayHeaderCard stay={{ ...stay, hotelId: stay.hotelID }} times={times} />
        <SVGBase xml={ImageManager.v2.commons.Hotel_refund_booking} width={174} height={129} style={styles.picture} />
        <TextStyled role="heading" aria-level={2} centered weight="bold" size="small">
          {t('hotel.confirmed.failed.head')}
        </TextStyled>
        <TextStyled centered size="extraSmall" color="textBody" style={styles.text}>
          {t('hotel.confirmed.failed.description')}
        </TextStyled>
      </ScrollView>
      <FixBottomView>
        <Button type="solid" size="large" text={t('hotel.retrieve.reBooking')} onPress={() => bookAgain(stay)} />
      </FixBottomView>
    </SafeAreaWrapperContent>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  picture: { alignSelf: 'center', marginTop: 52, marginBottom: 32 },
  text: { marginTop: 16 },
});
