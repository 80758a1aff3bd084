/*
 * Lays out the lower part of a booked stay: notes and the first guest on the page itself, then a
 * panel with the contact, the price and the receipt link. The booking supplies the people and the
 * address, while the amounts arrive already worked out in the details. The payment flag steers
 * both the status beside the payment heading and whether the total is shown as having something
 * paid.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { openDocument } from '@/core/navigation/openDocument';
import { ContactCard } from '@/modules/checkout/components/ContactCard';
import type { DetailsTotalAmount } from '../../models/booking/detailsTotalAmount';
import type { ModelBooking } from '../../models/booking/ModelBooking';
import type { ModelContactInfo } from '../../models/booking/ModelContactInfo';
import { BookingNotePolicy } from '../booking/BookingNotePolicy';
import { ContentTotalAmount } from '../booking/ContentTotalAmount';

/**
 * The payment flag has three states: undefined while payment is awaited, true when paid, false
 * when cancelled. Giving it a default of false would turn every awaited payment into a cancelled
 * one.
 */
type Props = { booking: ModelBooking; details: DetailsTotalAmount; isPAID?: boolean; isExpired: boolean };

/**
 * Guests and the contact person share one model, so this one mapping feeds both contact cards. The
 * phone is the model's ready-made text.
 */
const cardOf = ({ firstName, lastName, email, phoneText }: ModelContactInfo) => ({
  name: `${firstName} ${lastName}`,
  email,
  phone: phoneText,
});

/** What follows the rooms of a booked stay: its notes, its people, its price and its receipt. */
export function RetrieveGuestPaymentSection({ booking, details, isPAID, isExpired }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Only the first guest gets a card. With an empty guest list this is undefined, and the whole
  // guest block is left out with its heading.
  const [guest] = booking.guestInfo;
  return (
    <>
      <BookingNotePolicy notePolicy={booking.notePolicy} isExpired={isExpired} />
      {guest && (
        <View style={styles.block}>
          <Title text={t('hotel.booking.guest')} />
          <ContactCard {...cardOf(guest)} picture={ImageManager.v2.icon16.User_Fill_16px} isGrey={isExpired} />
        </View>
      )}
      <View style={styles.panel}>
        <View style={styles.block}>
          <Title text={t('hotel.booking.countact')} />
          <ContactCard {...cardOf(booking.contactInfo)} tag={t('hotel.booking.countact')} isGrey={isExpired} />
        </View>
        <View style={styles.block}>
          <PaymentTitle isPAID={isPAID} />
          <Card>
            <ContentTotalAmount
              detailsTotalAmount={details}
              isModel={false}
              // A payment can still be on its way.
              isShowPaymentFree={isPAID && !!details.price.receivedTotalAmount}
            />
          </Card>
        </View>
        <Receipt address={booking.bookingHeader.urlBookingDetail} />
      </View>
    </>
  );
}

/**
 * Picks picture, colour and text together so that they can't disagree. Undefined has to be tested
 * before truthiness, because it is falsy too and would otherwise end up as cancelled.
 */
function PaymentTitle({ isPAID }: Pick<Props, 'isPAID'>) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { Clock_16px, Close_16px, Check_Fill_16px } = ImageManager.v2.icon16;
  const [picture, color, text] =
    isPAID === undefined
      ? [Clock_16px, icon.pending, t('hotel.booking.payment.status.waitng.for.payment')]
      : isPAID
        ? [Check_Fill_16px, icon.complete, t('hotel.booking.payment.status.paid')]
        : [Close_16px, icon.error, t('hotel.booking.payment.status.canceled')];
  return (
    <View style={styles.row}>
      <Title text={t('hotel.booking.payment.detail')} style={styles.fill} />
      <SVGBase xml={picture} width={16} height={16} color={color} />
      <TextStyled size="extraSmall">{text}</TextStyled>
    </View>
  );
}

/**
 * An empty address disables the link and greys both its icon and its text, but the link keeps its
 * place in the panel. The extra 10 of touch area on each side makes up for the small icon and
 * text.
 */
function Receipt({ address }: { address: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  return (
    <Touchable
      disabled={!address}
      hitSlop={10}
      onPress={() => openDocument(address)}
      style={[styles.row, styles.centred]}
    >
      <SVGBase
        xml={ImageManager.v2.icon16.bill_16px}
        width={16}
        height={16}
        color={address ? icon.fillPrimary : icon.fillEmpty}
      />
      <TextStyled underline size="extraSmall" color={address ? 'textTextLink' : 'textDisable'}>
        {t('hotel.booking.button.receipt')}
      </TextStyled>
    </Touchable>
  );
}

/**
 * The negative side margin of 16 undoes the page's own padding, and the panel's padding of 16 then
 * brings its content back in line with the blocks above. Change these together.
 */
const useStyles = themedStyles(({ background }) => ({
  block: { gap: 8 },
  // The panel goes from edge to edge of the page.
  panel: { gap: 24, marginHorizontal: -16, padding: 16, paddingBottom: 40, backgroundColor: background.whiteOverlay },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fill: { flex: 1 },
  centred: { alignSelf: 'center' },
}));
