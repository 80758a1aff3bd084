/*
 * Draws one page for each journey and on it one card for each traveller, with the ticket and the
 * baggage that belong to both. The pages cannot be swiped; they turn only through the handle given
 * to `setRef`. For each card a ticket is looked up by journey and traveller, and free and
 * purchased extras are joined into one list of lines. The card itself knows nothing of journeys:
 * it gets the finished lines, the ticket and the booking status.
 */
import { useWindowDimensions, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { type CarouselHandle, CarouselView } from '@/common/components/Base/CarouselView';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL, MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { Datetime } from '@/core/locale/Datetime';
import { useTranslation } from '@/core/locale/useTranslation';
import { openDocument } from '@/core/navigation/openDocument';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import { AddonUtil } from '../../addons/AddonUtil';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import type { Passenger } from '../../models/booking/Passenger';
import type { ReservationJourney } from '../../models/booking/ReservationJourney';
import type { ETicket } from '../../models/retrieve/ETicket';
import type { PNR } from '../../models/retrieve/PNR';
import { FlightETicketTag } from './FlightETicketTag';

type Props = {
  passengers: readonly Passenger[];
  status?: BookingStatusEnum;
  /** One for each journey that has its tickets. */
  pnrs: readonly PNR[];
  /**
   * The order counts: a page's index here picks its ticket record, and the journey at index 0 is
   * the one whose purchases may also cover later ones.
   */
  journeys: readonly ReservationJourney[];
  /** Gets what turns the page: it follows the flight cards. */
  setRef: (carousel: CarouselHandle) => void;
};

const { PASSED, CANCELED } = BookingStatusEnum;

/** Who flies on each journey, with which ticket and which baggage. */
export function FlightRetrieveTravelers({ passengers, status, pnrs, journeys, setRef }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const styles = useStyles();
  // Pages are narrower than the window by the side paddings, while the slider itself is as wide as
  // the window.
  const pageWidth = width - MAIN_PADDINGHORIZONTAL_LR;
  // Opacity 0 for inactive pages hides the neighbour that would otherwise show at the edge. The
  // cards are keyed by passenger uuid, so a uuid must not occur twice within a journey.
  return (
    <View>
      <Title text={`${t('flight.retrieve.traveler.title')} (${passengers.length})`} />
      <CarouselView
        data={journeys}
        sliderWidth={width}
        itemWidth={pageWidth}
        scrollEnabled={false}
        inactiveSlideOpacity={0}
        setRef={setRef}
        containerStyle={styles.carousel}
        contentContainerCustomStyle={styles.room}
        renderItem={({ item: journey, index }) => (
          <View style={styles.page}>
            {journey.bookingInfo.map((info, n) => (
              <Traveller
                key={info.passenger.uuid}
                info={info}
                extras={[...baggageLines(journey, info), ...boughtLines(journeys, index, info)]}
                eTicket={ticketOf(pnrs, journeys, index, n)}
                status={status}
              />
            ))}
          </View>
        )}
      />
    </View>
  );
}

/** While some are still to come, a place in the lists says nothing. A ticket that names nobody goes by it all the same. */
function ticketOf(
  pnrs: readonly PNR[],
  journeys: readonly ReservationJourney[],
  index: number,
  n: number,
): ETicket | undefined {
  // With two journeys and a single record whose `reservationJourneyIndex` is 1, the lengths differ
  // and the search goes by that index: page 0 finds nothing and page 1 gets the record. With two
  // records, page 1 simply takes the second.
  const isWhole = pnrs.length === journeys.length;
  const pnr = isWhole ? pnrs[index] : pnrs.find(({ reservationJourneyIndex }) => reservationJourneyIndex === index);
  const uuid = journeys[index]?.bookingInfo[n]?.passenger.uuid;
  // A ticket with a uuid must match the traveller wherever it stands; its place counts only if it
  // has none. For the traveller at n = 1, a matching ticket at place 0 is found first, and an
  // unnamed one at place 1 is not reached.
  return pnr?.eTickets.find(({ passengerUUID }, place) => (passengerUUID ? passengerUUID === uuid : place === n));
}

/**
 * One row under the divider of a card. An empty icon is allowed: the row is then drawn with its
 * text alone.
 */
interface Line {
  readonly icon: string;
  readonly text: string;
}

/**
 * A traveller without a type, a flight without facility data and a type without an entry all end
 * in an empty list. The renderer is passed as a bare function, so `map` calls it without `this`
 * and with the index as second argument; it must depend on neither.
 */
const baggageLines = ({ splittedFlight }: ReservationJourney, { passenger: { type } }: BookingInfo): Line[] =>
  (type ? (splittedFlight.facility?.baggage.byPassenger[type] ?? []) : []).map(AddonUtil.renderFreeBaggage);

/** What the traveller bought for this journey, or with the first one for both. */
function boughtLines(journeys: readonly ReservationJourney[], index: number, info: BookingInfo): Line[] {
  // On the first page there is nothing earlier to look at; without this check its own purchases
  // that include the return would be listed twice.
  const before = index > 0 ? journeys[0]?.bookingInfo : undefined;
  // The traveller is found by uuid and not by place, so the journeys need not list their
  // passengers in the same order.
  const outbound = before?.find(({ passenger }) => passenger.uuid === info.passenger.uuid)?.purchasedSSRs ?? [];
  // Say a traveller bought A, which includes the return, and B for the first journey, and C for
  // the second: page 0 lists A and B, page 1 lists C and then A.
  return [...info.purchasedSSRs, ...outbound.filter(({ structure }) => structure.includeReturn)].map(
    ({ structure }) => ({
      icon: AddonUtil.renderIconSSR(structure),
      text: AddonUtil.renderPurchasedSSR(structure),
    }),
  );
}

type TravellerProps = { info: BookingInfo; extras: readonly Line[]; eTicket?: ETicket; status?: BookingStatusEnum };

/**
 * The whole card is the button for the ticket document. It can be pressed only while there is a
 * document and the booking is neither passed nor canceled.
 */
function Traveller({ info: { passenger }, extras, eTicket, status }: TravellerProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  const { User_Fill_16px, Right_S_16px } = ImageManager.v2.icon16;
  const isOver = status === PASSED || status === CANCELED;
  // Either false or a style; React Native skips false in a style array, so the texts keep their
  // own colour while the booking is current.
  const grey = isOver && { color: icon.disable };
  const paper = eTicket?.eTicketDocument;
  // The link's colour tells whether there is a document, as does that of the arrow beside it.
  const link = paper ? typography.textButton : typography.textBody;
  // The same text can occur twice among the extras, so its position is part of the row's key.
  return (
    <Card onPress={paper && !isOver ? () => openDocument(paper) : undefined} style={styles.card}>
      <View style={styles.row}>
        <SVGBase xml={User_Fill_16px} width={16} height={16} color={isOver ? icon.disable : icon.fillPrimary} />
        <Text weight="semibold" style={[styles.fill, grey]}>
          {passenger.fullname}
        </Text>
        <Text style={[styles.small, grey]}>{Datetime.formatToDDMMMYYYYString(passenger.birthDate)}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.fill}>
          <View style={styles.tag}>
            <FlightETicketTag status={status} eTicketNumber={eTicket?.eTicketNumber} />
          </View>
        </View>
        <Text underline style={[styles.small, { color: link }]}>
          {t('flight.retrieve.eTicket')}
        </Text>
        <SVGBase xml={Right_S_16px} width={16} height={16} color={paper ? icon.fillPrimary : icon.fillEmpty} />
      </View>
      {extras.length > 0 && <Divider lineStyle={isOver && { backgroundColor: icon.disable }} />}
      {extras.map(({ icon: picture, text }, n) => (
        <View key={`${text}${String(n)}`} style={styles.row}>
          {!!picture && <SVGBase xml={picture} width={16} height={16} color={isOver ? icon.disable : icon.complete} />}
          <Text style={[styles.fill, styles.small, grey]}>{text}</Text>
        </View>
      ))}
    </Card>
  );
}

/**
 * The negative margin takes the carousel out over the side padding around it, because its slider
 * is given the full window width.
 */
const useStyles = themedStyles(() => ({
  carousel: { marginHorizontal: -MAIN_PADDINGHORIZONTAL },
  room: { paddingVertical: 8 }, // room for the cards' shadow
  page: { gap: 12, paddingHorizontal: 1 },
  card: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  tag: { flexDirection: 'row' },
  small: { fontSize: FontManager.extraSmall },
}));
