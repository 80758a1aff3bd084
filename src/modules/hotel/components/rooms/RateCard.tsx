/*
 * Renders one rate of a room and lets the traveller book it. RoomsListStore decides whether the
 * rate is available: if so, the reserve button and the price appear, otherwise a sold text takes
 * the button's place and the price is left out. A booking runs through HotelCartStore, whose
 * callbacks either mark the rate sold or open the confirmation and reload the rooms. The note and
 * cancellation tags only hand their data to RoomsListUIStore, which ModalAll reads for its sheets.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import { HotelTagsManager, NO_REFUND_CARD } from '../../managers/HotelTagsManager';
import type { ModelRatePlan } from '../../models/rooms/ModelRatePlan';
import { Hotel, type HotelNavigation } from '../../routes';
import { MargettingTag } from '../MargettingTag';
import { HotelImageManager } from '../sections/HotelImageManager';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';
import { TagRoom } from '../tags/TagRoom';
import { CHECKED, TagsRoomCard } from '../tags/TagsRoomCard';
import { RatePrice, RateTagKudora, useRatePriceText } from './RatePrice';

/** With fewer rooms left the traveller is told. */
const FEW = 5;
/** The rooms are loaded again once the confirmation has begun to open (ms). */
const REFRESH_DELAY = 100;

type Props = { ratePlan: ModelRatePlan };

/** One rate of a room: what it includes, its terms, its price and the way to book it. */
export const RateCard = observer(function RateCard({ ratePlan: rate }: Props) {
  // Asked during render inside an observer, so the card can follow the store when the rate's
  // availability changes there.
  const isAvailability = useHotelScreen().RoomsListStore.isAvailability(rate);
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View testID="rate" style={styles.card}>
      <HotelSectionTitle level={3} text={rate.rateName} style={styles.title} />
      <View style={styles.columns}>
        <View style={styles.facts}>
          <TagsRoomCard itemsIncludeds={rate.itemsIncluded} />
          <TagsNote ratePlan={rate} />
          <RateTagKudora rate={rate} />
          <CancellationTag ratePlan={rate} />
          {rate.tags.map(({ tagCode }) => (
            <View key={tagCode} style={styles.offer}>
              <MargettingTag text={tagCode} />
            </View>
          ))}
        </View>
        {isAvailability ? (
          <Reserve ratePlan={rate} />
        ) : (
          <TextStyled weight="bold" size="header" color="textDisable">
            {t('hotel.price.sold')}
          </TextStyled>
        )}
      </View>
      {isAvailability && <RatePrice rate={rate} />}
    </View>
  );
});

/**
 * Mounted only while the rate is available. It is an observer of its own, so a change in
 * cart.canReserve need not render the whole card again.
 */
const Reserve = observer(function Reserve({ ratePlan: rate }: Props) {
  const { HotelCartStore: cart, RoomsListStore: rooms } = useHotelScreen();
  const navigation = useNavigation<HotelNavigation>();
  const { t } = useTranslation();
  const styles = useStyles();
  // Used only in the button's accessibility label, where it tells apart the many buttons that
  // share the same visible text. The visible amount comes from RatePrice.
  const price = useRatePriceText(rate);
  // Hands the rate to the cart and leaves the outcome to the two callbacks; nothing is navigated
  // or reloaded before one of them runs.
  const onBookNow = () =>
    cart.booknow(rate, {
      // The error itself is not looked at: whatever booknow reports this way ends in markSold for
      // this rate.
      onError: () => rooms.markSold(rate),
      onSuccess(prebooking) {
        // Leaving here skips the reload below as well as the push, so a late answer cannot put a
        // confirmation on top of another screen.
        if (!navigation.isFocused()) return; // the traveller has gone elsewhere meanwhile
        navigation.push(Hotel.HotelConfirmBooking, prebooking);
        // Started after the push and not awaited, so the work of reloading the list does not
        // compete with the first moments of the transition.
        setTimeout(() => rooms.refreshChange(), REFRESH_DELAY);
      },
    });
  // The text about the last rooms needs a known allotment below FEW: 4 shows it, 5 does not, and
  // undefined is ruled out before the comparison.
  return (
    <View style={styles.reserve}>
      {rate.allotment !== undefined && rate.allotment < FEW && (
        <TextStyled right size="extraBage" color="textError">
          {t('hotel.tag.room.ourLast', { value: rate.allotment })}
        </TextStyled>
      )}
      <Button
        type="solid"
        size="small"
        text={t('hotel.button.reserve')}
        accessibilityLabel={`${t('hotel.button.reserve')} ${rate.rateName}, ${price}`}
        disabled={!cart.canReserve}
        onPress={onBookNow}
      />
    </View>
  );
});

/**
 * The seam between a rate's notes and the note sheet: a press passes the whole notePolicy list to
 * the store. A rate without notes yields no tag, and that return stands after the hooks so that
 * their order stays the same on each render.
 */
const TagsNote = observer(function TagsNote({ ratePlan: { notePolicy, rateName } }: Props) {
  const { RoomsListUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  if (notePolicy.length === 0) return null;
  return (
    <TagRoom
      mode="information"
      icon={{ xml: ImageManager.v2.icon20.Review_20px }}
      text={t('hotel.tag.note')}
      textRight={t('hotel.button.seeMore.Detail', { context: 'tag.note' })}
      subject={rateName}
      onPress={() => page.onOpenModalNotePolicy(notePolicy)}
    />
  );
});

/**
 * Turns the policy steps into tags through HotelTagsManager, which may give several or none; an
 * empty result renders nothing. The tag's key picks both the icon and the translated text, with
 * value filling in the text.
 */
const CancellationTag = observer(function CancellationTag({ ratePlan }: Props) {
  const { cancellationPolicies: steps, rateName } = ratePlan;
  const { RoomsListUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  const styles = useStyles();
  // Whichever tag is pressed, the sheet gets the full list of steps and not just the part that the
  // tag speaks of. The tag keyed NO_REFUND_CARD goes without the information icon on its right.
  return HotelTagsManager.freeCancellation(steps).map(({ key, type, value }) => (
    <TagRoom
      key={key}
      mode={type}
      icon={HotelImageManager.get(key, CHECKED)}
      iconRight={key === NO_REFUND_CARD ? undefined : { xml: ImageManager.v2.icon16.Infomation_16px }}
      iconRightColor={ColorManager.black}
      text={t(key, value)}
      subject={rateName}
      weight="semibold"
      containerStyle={styles.terms}
      onPress={() => page.onOpenModalFreeCancellation(steps)}
    />
  ));
});

/**
 * The facts take the width that the reserve column leaves, and flex-end sets the button level with
 * the last fact rather than the first.
 */
const useStyles = themedStyles(({ background }) => ({
  card: { gap: 4, padding: 8, borderRadius: 12, backgroundColor: background.whiteOverlay },
  title: { marginBottom: 0 },
  columns: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  facts: { flex: 1 },
  terms: { marginTop: 4 },
  offer: { marginTop: 6 },
  reserve: { minWidth: 96, gap: 4 },
}));
