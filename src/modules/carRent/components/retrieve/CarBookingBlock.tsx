/*
 * Draws one booking from top to bottom: summary card, contact people, notes, terms and facilities,
 * then a button to cancel. It holds no state; the record, the status and the handler come from the
 * parent. The status steers everything: it picks the picture in the head, goes on to the badge and
 * the car summary, and is reduced to one flag that the lower blocks share.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Title } from '@/common/components/Base/Title';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { CarBookingRecord } from '../../models/retrieve/CarBookingRecord';
import { CarContactCard } from '../CarContactCard';
import { daysText } from '../carTexts';
import { CarDetail } from '../detail/CarDetail';
import { CarFacilitiesBlock } from '../detail/CarFacilitiesBlock';
import { CarNotesBlock } from '../detail/CarNotesBlock';
import { CarTermsBlock } from '../detail/CarTermsBlock';
import { useCarStyles } from '../useCarStyles';
import { BookingStatusBadge } from './BookingStatusBadge';

/**
 * The status may be missing. onCancel is called on the press itself, with no question asked here,
 * so a confirmation is up to the parent.
 */
type Props = { booking: CarBookingRecord; status?: BookingStatusEnum; upcomingText: string; onCancel: () => void };

/**
 * Read when the module loads, so the enum must be imported as a value; a type-only import would
 * leave nothing to destructure.
 */
const { CANCELED, PASSED, PENDING } = BookingStatusEnum;

/** A booking's car, people and terms. */
export function CarBookingBlock({ booking, status, upcomingText, onCancel }: Props) {
  const { t } = useTranslation();
  const car = useCarStyles();
  // True for a booking that is over, whether canceled or passed. PENDING stays out of the flag:
  // its blocks look like those of a live booking, yet its button is hidden by a separate test
  // below. So CANCELED, PASSED and PENDING show no button, and a missing status does.
  const cancel = status === CANCELED || status === PASSED;
  const { commons, icon64 } = ImageManager.v2;
  return (
    <View style={styles.block}>
      <View>
        <View style={[car.row, styles.head]}>
          <View style={car.fill}>
            <Title text={daysText('car.rental.Bookingheader.viewbooking', booking.pricedCar.days)} />
            <BookingStatusBadge status={status} text={upcomingText} />
          </View>
          {status === PASSED ? (
            <SVGBase xml={commons.Stamp_Passed_Car} width={60} height={60} />
          ) : (
            <SVGBase xml={icon64.Car_Rent_64px} width={53} height={51} />
          )}
        </View>
        <CarDetail carData={booking.carData} status={status} />
      </View>
      <View>
        <Title type="normal" text={t('carRental.car.paymented1')} />
        <CarContactCard type="contactor" userContact={booking.contact} cancel={cancel} />
        <CarContactCard type="diver" userContact={booking.diver} cancel={cancel} />
      </View>
      <CarNotesBlock cancel={cancel} />
      <CarTermsBlock cancel={cancel} data={booking.terms} />
      <CarFacilitiesBlock cancel={cancel} allData={booking.facilities} />
      {!cancel && status !== PENDING && (
        <Button
          type="outline"
          size="medium"
          text={t('carRental.car.paymented2')}
          onPress={onCancel}
          containerStyle={styles.cancel}
        />
      )}
    </View>
  );
}

/**
 * The gap of 20 parts the blocks, so they need no outer margins of their own. The specific
 * paddingBottom wins over the general padding.
 */
const styles = StyleSheet.create({
  block: { gap: 20, padding: MAIN_PADDINGHORIZONTAL, paddingBottom: 24 },
  head: { marginBottom: 8 },
  cancel: { minWidth: '50%', alignSelf: 'center', marginTop: 12 },
});
