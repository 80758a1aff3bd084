/*
 * Lays out one room offer as a scrolling page: pictures first, then a card with name, tags,
 * cancellation terms, hotel policies and facilities. The room model is split among the child
 * components, and its tags pass through HotelTagsManager's filter on the way.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { CancellationPolicies } from '../../components/roomDetail/CancellationPolicies';
import { Facilities } from '../../components/roomDetail/Facilities';
import { PoliciesRoomDetail } from '../../components/roomDetail/PoliciesRoomDetail';
import { RoomIamges } from '../../components/roomDetail/RoomIamges';
import { TagsRoomDetail } from '../../components/roomDetail/TagsRoomDetail';
import { HotelSectionTitle } from '../../components/sections/HotelSectionTitle';
import { PageCard } from '../../components/sections/PageCard';
import { HotelTagsManager } from '../../managers/HotelTagsManager';
import type { HotelScreenProps } from '../../routes';

/** One offer in full. It loads nothing: its route brings all that it shows. */
export function RoomDetailScreen({ route }: Pick<HotelScreenProps<'RoomDetail'>, 'route'>) {
  // modelRoom is required, as its fields are read without a check. The policies may be left out
  // and then count as an empty list.
  const { modelRoom: room, hotelPolicy = [] } = route.params;
  const { t } = useTranslation();
  // Titles are tied to their lists: with no policies and four facilities only the facilities title
  // appears, though both list components are rendered. The lengths are compared with 0 because a
  // bare length of 0 would itself be rendered, and React Native does not accept a number outside a
  // text element.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <RoomIamges images={room.roomImages} />
        <PageCard>
          <TextStyled role="heading" aria-level={2} weight="bold" size="small">
            {room.name}
          </TextStyled>
          <TagsRoomDetail tags={HotelTagsManager.filterTagsRoomAll(room.tags)} />
          <Divider containerStyle={styles.divider} />
          {room.cancellationPolicies.length > 0 && (
            <CancellationPolicies cancellationPolicies={room.cancellationPolicies} />
          )}
          {hotelPolicy.length > 0 && <HotelSectionTitle text={t('hotel.room.hotel.policies.title')} />}
          <PoliciesRoomDetail policyList={hotelPolicy} type="h1" />
          {room.roomFacilities.length > 0 && <HotelSectionTitle text={t('hotel.room.hotel.room.title')} />}
          <Facilities facilityActivity={room.roomFacilities} type="h1" />
        </PageCard>
      </ScrollView>
    </SafeAreaWrapperContent>
  );
}

/**
 * The bottom padding belongs to the scrolled content, so the last facility can be moved clear of
 * the screen's edge.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: MAIN_PADDINGBOTTOM },
  divider: { marginTop: 12, marginBottom: 8 },
});
