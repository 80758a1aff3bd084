/*
 * Shows a room with its picture, facilities and leading price, and unfolds its rates when touched.
 * Whether it is open lives in RoomsListUIStore under roomIdRef, not in the card, so that state
 * outlasts an unmount by the list. One progress value from useDropdown drives both folds in
 * opposite directions, so the price shrinks as the rates grow. The first card may also open itself
 * after a short wait, while the store's isInitializeAnimate is set.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { ImageManager } from '@/common/assets/ImageManager';
import { Inert } from '@/common/components/Base/layout/Inert';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { fingersOnly, Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { WrapRoomCard, WrapRoomCardRecommend } from '@/common/components/UI/placeholders/RoomCard';
import { useTranslation } from '@/core/locale/useTranslation';
import { useDropdown, WrapArrowRotate } from '../../hook/useDropdown';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { ModelRoomOffer } from '../../models/rooms/ModelRoomOffer';
import { ImageSafe } from '../ImageSafe';
import { ButtonSeeMore } from '../sections/ButtonSeeMore';
import { Fold, useSpringHeight } from '../sections/WrapView';
import { TagsRoomCard } from '../tags/TagsRoomCard';
import { RateCard } from './RateCard';
import { RatePrice, RateTagKudora } from './RatePrice';

/** The time (ms) that the first card stands closed before it opens itself. */
const FIRST_LOOK = 500;

/**
 * The card reads its open state from the store, so these props only say which room it is, where it
 * stands and which inset it shares.
 */
type Props = {
  room: ModelRoomOffer;
  /** Its place in the list. */
  no: number;
  /**
   * One value created by RoomList and shared by all its cards; the list's footer takes its height
   * from it.
   */
  contentInsetBottomValue: SharedValue<number>;
};

/** A room with its leading price. A touch opens its rates in the place of that price. */
export const RoomCard = observer(function RoomCard({ room, no, contentInsetBottomValue }: Props) {
  const { roomIdRef, roomName, ratePlanTop } = room;
  const { RoomsListUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  const { fillPrimary } = useTheme().color.icon;
  // Read during render, so the observer follows this room's entry in openRooms. The same flag
  // drives the animation, the expanded state and which of the two folds is inert.
  const open = page.openRooms.has(roomIdRef);
  const onToggle = () => page.toggleRoom(roomIdRef);
  const { content, progress } = useDropdown(open, contentInsetBottomValue);
  // Measures the price block by itself, since its height differs from that of the rates.
  const summary = useSpringHeight();
  // The mirror of progress: at 0.25 the rates have a share of 0.25 and the price one of 0.75.
  // Deriving it from the same value keeps the two folds in step without a second animation.
  const closedShare = useDerivedValue(() => 1 - progress.value);

  // Only place 0 qualifies, and only while the store's flag is up. If the flag drops during the
  // wait, the effect's cleanup cancels the opening.
  const opensItself = no === 0 && page.isInitializeAnimate;
  // An effect event sees the latest roomIdRef when it fires. Another room arriving at place 0
  // therefore neither restarts the wait nor opens the room that stood there before.
  const openItself = useEffectEvent(() => page.openFirstRoom(roomIdRef));
  // Depends on opensItself alone, so ordinary renders leave a running timer untouched.
  useEffect(() => {
    if (!opensItself) return;
    const timer = setTimeout(() => openItself(), FIRST_LOOK);
    // Covers unmounting too: a card that leaves the list within FIRST_LOOK opens nothing.
    return () => clearTimeout(timer);
  }, [opensItself]);

  // Undefined for a room without pictures, which leaves ImageSafe with tryUri and the watermark
  // text. As the key of ImageSafe it also mounts a fresh image when the address changes, so no
  // loading state carries over from the previous one.
  const picture = room.roomImage[0]?.imageUrl;
  return (
    <WrapRoomCardRecommend testID="room" isRecommend={room.isRecommend}>
      {room.isRecommend && <Ribbon text={room.supplierCode || t('hotel.detail.room.recommend')} />}
      <WrapRoomCard style={styles.card}>
        <View style={styles.picture}>
          <ImageSafe
            key={picture}
            isLoading
            uri={picture}
            tryUri={room.hotelPopularImages}
            textWatermark={t('hotel.none.picture.text.mark')}
          />
        </View>
        <Pressable {...fingersOnly} onPress={onToggle}>
          <View style={styles.heading}>
            <TextStyled role="heading" aria-level={2} weight="semibold" size="small" style={styles.name}>
              {roomName}
            </TextStyled>
            <Touchable
              accessibilityLabel={`${t('hotel.button.seeMore')}, ${roomName}`}
              aria-expanded={open}
              hitSlop={10}
              onPress={onToggle}
              style={styles.toggle}
            >
              <TextStyled color="textButton" size="extraBage">
                {t('hotel.button.seeMore')}
              </TextStyled>
              <WrapArrowRotate progress={progress}>
                <SVGBase xml={ImageManager.v2.icon16.Down_S_16px} width={16} height={16} color={fillPrimary} />
              </WrapArrowRotate>
            </Touchable>
          </View>
          <TagsRoomCard itemsIncludeds={[...room.beds, ...room.popularFacilityActivityRoom]} />
          <ButtonSeeMore
            isShow={room.isSeeMoreFacilityActivityRoom}
            text={t('hotel.button.seeMore.amenity')}
            subject={roomName}
            onPress={() => page.onOpenModalAmenity(room.facilityActivityRoom)}
            style={styles.amenities}
          />
          <Fold {...summary} share={closedShare}>
            <Inert inert={open} testID="room-price" style={styles.summary}>
              <RateTagKudora rate={ratePlanTop} />
              <RatePrice rate={ratePlanTop} subject={roomName} />
            </Inert>
          </Fold>
        </Pressable>
        <Fold {...content} share={progress}>
          <Inert inert={!open} style={styles.rates}>
            {room.ratePlan.map((rate) => (
              <RateCard key={rate.itemId} ratePlan={rate} />
            ))}
          </Inert>
        </Fold>
      </WrapRoomCard>
    </WrapRoomCardRecommend>
  );
});

/**
 * Its text is the supplier code when the room has one and the translated recommendation otherwise,
 * since an empty code counts as missing in the caller.
 */
const Ribbon = ({ text }: { text: string }) => (
  <View style={styles.ribbon}>
    <SVGBase xml={ImageManager.v2.icon32.bell_illus} width={16} height={16} />
    <TextStyled color="textWhite" size="extraSmall" weight="semibold">
      {text}
    </TextStyled>
  </View>
);

/**
 * The name takes the free width of the heading, so a long one wraps instead of pushing the toggle
 * out. The picture clips its content to keep the rounded corners.
 */
const styles = StyleSheet.create({
  ribbon: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 4, paddingHorizontal: 12 },
  card: { paddingHorizontal: 12, paddingBottom: 12 },
  picture: { height: 140, overflow: 'hidden', borderRadius: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 8, paddingBottom: 4 },
  name: { flex: 1 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  amenities: { alignSelf: 'flex-start', marginTop: 2 },
  summary: { gap: 4, paddingTop: 4 },
  rates: { gap: 16, paddingTop: 12 },
});
