/*
 * Shows one room of a booking from the `ModelRoomBooking` that the route hands over, so nothing is
 * loaded here. The screen gathers tags, requests, facilities and policies from the model first,
 * then draws a group for each of them that has something to show. `Request` and `Policy` draw
 * single entries of two of those groups. The booking store is asked only for requests that the
 * room itself doesn't carry.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { CancellationPolicies } from '../../components/roomDetail/CancellationPolicies';
import { DetailGroup } from '../../components/roomDetail/DetailGroup';
import { RoomIamges } from '../../components/roomDetail/RoomIamges';
import { HtmlRenderText } from '../../components/sections/HtmlRenderText';
import { PageCard } from '../../components/sections/PageCard';
import { ValueChip } from '../../components/sections/ValueChip';
import { TagsRoomCard } from '../../components/tags/TagsRoomCard';
import { HotelTagsManager } from '../../managers/HotelTagsManager';
import { BooingStatusRoomDetail } from '../../models/booking/bookingEnums';
import type { ModelRequestBooking } from '../../models/booking/ModelContactInfo';
import type { PolicyGroup } from '../../models/booking/ModelPolicies';
import type { HotelScreenProps } from '../../routes';

/** All that is known of one room of a booking, before it is made or after. */
export function HotelBookingRoomInfoScreen({ route }: Pick<HotelScreenProps<'HotelBookingRoomInfo'>, 'route'>) {
  // The param is the model itself, not an id: whoever opens this route must have the room at hand.
  const { room } = route.params;
  const { HotelBookingUIStore } = useStores().HotelRootStore;
  const { t } = useTranslation();
  const tags = HotelTagsManager.filterTagsHotelBookingRoomInfo(room);
  // The room's own requests win and the two sources are never merged. With two requests on the
  // room those two are shown; with an empty list, length 0, the store is asked for what was
  // entered under this `bookingId`.
  const requests = room.requestBookings.length
    ? room.requestBookings
    : HotelBookingUIStore.requestBooking(room.bookingId);
  // Beds come first. Spreading into a new array leaves both lists of the model untouched: one bed
  // and three facilities give four tags, and two empty lists make the group disappear.
  const facilities = [...room.beds, ...room.facilityActivityRoom];
  const { isVisible: hasPolicies, policies } = room.hotelBookingDetail.policies;
  // The conditions compare with `> 0` because a bare length of 0 would itself be rendered, which
  // React Native doesn't allow outside a text. A cancelled room hides its cancellation policies
  // even if it has some.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <RoomIamges images={room.roomImages} />
        <PageCard>
          <TextStyled role="heading" aria-level={2} weight="bold" size="small" style={styles.name}>
            {room.name}
          </TextStyled>
          {tags.length > 0 && (
            <DetailGroup title={t('hotel.room.header.detail')}>
              <TagsRoomCard itemsIncludeds={tags} />
            </DetailGroup>
          )}
          {requests.length > 0 && (
            <DetailGroup title={t('hotel.booking.room.detail')}>
              <TextStyled size="extraSmall" weight="semibold">
                {t('hotel.booking.requests')}
              </TextStyled>
              {requests.map((request, place) => (
                <Request key={String(place)} {...request} />
              ))}
            </DetailGroup>
          )}
          {room.cancellationPolicies.length > 0 && room.bookingStatus !== BooingStatusRoomDetail.CANCELED && (
            <CancellationPolicies cancellationPolicies={room.cancellationPolicies} />
          )}
          {facilities.length > 0 && (
            <DetailGroup title={t('hotel.room.hotel.facilityActivityRoom.title')}>
              <TagsRoomCard itemsIncludeds={facilities} />
            </DetailGroup>
          )}
          {hasPolicies && (
            <DetailGroup title={t('hotel.room.hotel.policies.title')}>
              <View style={styles.policies}>
                {policies.map((policy, place) => (
                  <Policy key={String(place)} policy={policy} />
                ))}
              </View>
            </DetailGroup>
          )}
        </PageCard>
      </ScrollView>
    </SafeAreaWrapperContent>
  );
}

/**
 * The type becomes part of the translation key in lower case, so `Room` and `room` both end at
 * `hotel.booking.requests.room`. A new type therefore needs a text under its own key.
 */
function Request({ type, value }: ModelRequestBooking) {
  const { t } = useTranslation();
  return (
    <View style={styles.request}>
      <TextStyled size="extraBage" style={styles.wish}>
        {t(`hotel.booking.requests.${type.toLowerCase()}`, { value, context: 'show' })}
      </TextStyled>
      <TextStyled size="extraBage" color="textComplete">
        {t('hotel.booking.requests.charges.may.apply')}
      </TextStyled>
    </View>
  );
}

/**
 * Only pieces of type `html` are rendered as markup; every other type is printed literally, tags
 * included. A policy with an empty description still shows its heading.
 */
const Policy = ({ policy: { headingText, description } }: { policy: PolicyGroup }) => (
  <View>
    <ValueChip text={headingText} />
    {description.map(({ content, type }, place) =>
      type === 'html' ? (
        <HtmlRenderText key={String(place)} html={content} />
      ) : (
        <TextStyled key={String(place)} size="extraBage">
          {content}
        </TextStyled>
      ),
    )}
  </View>
);

/**
 * `flex: 1` gives the wish the width that the note on charges leaves, so a long wish wraps instead
 * of pushing the note out of the row.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: MAIN_PADDINGBOTTOM },
  name: { marginBottom: 12 },
  request: { flexDirection: 'row', gap: 8, marginTop: 4 },
  wish: { flex: 1, marginVertical: 0 },
  policies: { gap: 12 },
});
