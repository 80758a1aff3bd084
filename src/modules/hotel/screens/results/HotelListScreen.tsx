/*
 * Shows the found hotels with two headers laid over each other at the top of the screen.
 * useInitializeHotelList gives the title and the list's ref, and AnimatedScroll gives a scroll
 * handler together with the styles that it drives. The list reports its scrolling to that handler,
 * and the headers change through those styles.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { ownLayer } from '@/platform/screen/ownLayer';
import { HEADER_HEIGHT, HotelListInformationBar } from '../../components/results/HotelListInformationBar';
import { ListHotels } from '../../components/results/ListHotels';
import { SmallListHeader } from '../../components/results/SmallListHeader';
import { useInitializeHotelList } from '../../hook/useInitializeHotelList';
import type { HotelScreenProps } from '../../routes';

/** The hotels of a search, under a header that makes way for them. */
export const HotelListScreen = observer(function HotelListScreen(props: HotelScreenProps<'List'>) {
  const { name, refFlatList } = useInitializeHotelList(props);
  const { HotelFavUIStore } = useStores().HotelRootStore;
  // HEADER_HEIGHT is used here and for the headers' box, so animation and layout share one
  // measure. The list must receive handleScroll, or the headers would not follow it.
  const { handleScroll, StyleOpacity, StyleTranslateY, StyleSeachDrop } = AnimatedScroll(HEADER_HEIGHT);
  const { top } = useInsets();
  const styles = useStyles();
  // A link comes here without passing the landing page.
  useEffect(() => void HotelFavUIStore.setupHotelFav(), [HotelFavUIStore]);

  // The small header comes first and so lies beneath the information bar. It takes no touches, and
  // box-none lets those that miss the bar through to the list.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View pointerEvents="box-none" style={[styles.headers, { top }]}>
        <Animated.View pointerEvents="none" style={[styles.header, StyleSeachDrop]}>
          <SmallListHeader title={name} />
        </Animated.View>
        <Animated.View style={[styles.header, StyleOpacity, StyleTranslateY]}>
          <HotelListInformationBar title={name} />
        </Animated.View>
      </View>
      <ListHotels ref={refFlatList} handleScroll={handleScroll} />
    </View>
  );
});

/**
 * The headers are positioned absolutely and give their box no height, so it has its own, with 20
 * to spare; whatever moves beyond that is clipped.
 */
const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  headers: { position: 'absolute', left: 0, right: 0, height: HEADER_HEIGHT + 20, overflow: 'hidden', zIndex: 3 },
  header: { ...ownLayer, position: 'absolute', top: 0, left: 0, right: 0 },
}));
