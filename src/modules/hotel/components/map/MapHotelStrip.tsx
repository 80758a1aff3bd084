/*
 * Shows the hotel cards in a horizontal list that fades in and out, and turns scroll offsets into
 * positions and back. Both directions use the pitch, the width of a card plus its margin. The
 * parent moves the list through the handle and hears of movement through onScroll, including
 * movement that it caused itself.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, FlatList, StyleSheet } from 'react-native';
import { Inert } from '@/common/components/Base/layout/Inert';
import { CM } from '@/common/components/Base/theme/CM';
import { motion } from '@/common/components/Base/theme/motion';
import { useInsets } from '@/common/functions/hook/useInsets';
import { scrollByMouse } from '@/platform/screen/mouseScroll';
import type { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';
import { MapHotelCard } from './MapHotelCard';

export type StripHandle = { scrollToIndex(position: number): void };

type Props = {
  data: readonly ModelItemHotelSuggest[];
  isShown: boolean;
  /** Told at every step, with the card that leads. */
  onScroll: (position: number) => void;
  onPress: (hotel: ModelItemHotelSuggest) => void;
  ref: Ref<StripHandle>;
};

/** The cards of the hotels on the map, along its foot. */
export function MapHotelStrip({ data, isShown, onScroll, onPress, ref }: Props) {
  const width = (CM.screenWidth() * 349) / 428;
  // The 16 is the right margin of MapHotelCard. A screen of 428 gives cards of 349 and a pitch of
  // 365.
  const pitch = width + 16;
  const { bottom } = useInsets();
  const list = useRef<FlatList<ModelItemHotelSuggest>>(null);
  const [opacity] = useState(() => new Animated.Value(0));
  // Without a list of dependencies the handle is renewed at each render, so it uses the current
  // pitch and isShown.
  useImperativeHandle(ref, () => ({
    // A strip that is not seen yet appears with its card in place.
    scrollToIndex: (position) => list.current?.scrollToOffset({ offset: position * pitch, animated: isShown }),
  }));
  useEffect(scrollByMouse, []);
  // The duration comes after the spread and so replaces that of the preset. Stopping the old fade
  // lets a quick change turn back from the opacity reached so far.
  useEffect(() => {
    const fading = Animated.timing(opacity, { ...motion.slide, toValue: isShown ? 1 : 0, duration: 1000 });
    fading.start();
    return () => fading.stop();
  }, [isShown, opacity]);

  // A card leads from 48 points before its place. The last one needs this: with two cards on a
  // screen of 428 the list ends at 354.5, short of 365, yet (354.5 + 48) / 365 rounds down to 1.
  return (
    <Inert inert={!isShown} pointerEvents={isShown ? 'auto' : 'none'} style={[styles.strip, { bottom: bottom + 10 }]}>
      <Animated.View style={{ opacity }}>
        <FlatList
          ref={list}
          horizontal
          data={data}
          keyExtractor={({ hotelId }, index) => `${hotelId} ${index}`}
          renderItem={({ item }) => <MapHotelCard hotel={item} width={width} onPress={onPress} />}
          getItemLayout={(_data, index) => ({ length: pitch, offset: pitch * index, index })}
          initialNumToRender={2}
          windowSize={5}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScroll(Math.floor((nativeEvent.contentOffset.x + 48) / pitch))}
          contentContainerStyle={[styles.cards, { paddingRight: 0.1 * pitch }]}
        />
      </Animated.View>
    </Inert>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0 },
  cards: { paddingLeft: 16, paddingVertical: 8 },
});
