import type { ComponentRef } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useInsets } from '@/common/functions/hook/useInsets';
import { ContentInfo } from '../../components/plan/ContentInfo';
import { TravelPlanDayTabs } from '../../components/plan/TravelPlanDayTabs';
import type { TourScreenProps } from '../../routes';

/** The list goes to the day that was asked for once its texts are laid out (ms). */
const OPENING = 1000;
/** The day that is being read lies so far under the list's upper edge. */
const PROBE = 16;

/** The whole programme, day after day. The chips follow the traveller's own scrolling, not the screen's. */
export function TravelPlanDetail({ route }: TourScreenProps<'TourTravelPlanDetail'>) {
  const { data, initailIndex = 0 } = route.params;
  const { bottom } = useInsets();
  const [current, setCurrent] = useState(initailIndex);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const heights = useRef<number[]>([]);
  const isDragging = useRef(false);
  // The top comes from the heights: a browser does not tell when a day is moved down by the one above it.
  const topOf = (place: number) => heights.current.slice(0, place).reduce((sum, height) => sum + height, 0);

  const show = (place: number) => {
    isDragging.current = false;
    setCurrent(place);
    list.current?.scrollTo({ y: topOf(place), animated: true });
  };
  const open = useEffectEvent(() => !isDragging.current && show(current));
  useEffect(() => {
    const timer = setTimeout(() => open(), OPENING);
    return () => clearTimeout(timer);
  }, []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isDragging.current) return;
    const passed = data.filter((_, place) => topOf(place) <= nativeEvent.contentOffset.y + PROBE);
    setCurrent(Math.max(passed.length - 1, 0));
  };
  const drag = (isOn: boolean) => () => {
    isDragging.current = isOn;
  };
  // A browser reports no drags: there the chips follow from a finger or a wheel until the next chip is pressed.
  const dragging =
    Platform.OS === 'web'
      ? { onTouchMove: drag(true), onWheel: drag(true) }
      : { onScrollBeginDrag: drag(true), onScrollEndDrag: drag(false) };

  return (
    <View style={styles.screen}>
      <TravelPlanDayTabs data={data} currentContent={current} onPress={show} />
      <ScrollView
        ref={list}
        tabIndex={0}
        {...dragging}
        onScroll={follow}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      >
        {data.map((day, place) => (
          <View
            key={String(place)}
            onLayout={({ nativeEvent }) => {
              heights.current[place] = nativeEvent.layout.height;
            }}
          >
            <ContentInfo day={day} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
