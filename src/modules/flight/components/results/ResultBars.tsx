/*
 * Puts three layers over a result list: a clipped box with the small and the full header, the
 * contact popup, and the form to search again. The headers move and fade by the animated styles
 * that the caller passes in, so scrolling needs no render here. Whether the form is open is state
 * of this component, while the popup keeps its own and lends out its switch, its flag and its
 * view.
 */
import { type ComponentProps, memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { shadows } from '@/common/components/Base/theme/shadows';
import { ContactPopup } from '@/common/components/UI/contact/ContactPopup';
import type { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { ownLayer } from '@/platform/screen/ownLayer';
import { FlightSearchAgainModal } from './FlightSearchAgainModal';
import { ResultHeader, SmallResultHeader } from './ResultHeader';
import { useRestingPoint } from './useResultSession';

/**
 * The navbar row, 40 for the chips of InformationBar, and 40 that remain for the filter bar. If a
 * row changes its height this has to follow, as the box below cuts off what reaches beyond it.
 */
export const HEADER_HEIGHT = 80 + NAVBAR_HEIGHT;

/**
 * The types are taken from the header and the scroll hook themselves, so they follow changes made
 * there.
 */
type Props = Pick<ComponentProps<typeof ResultHeader>, 'leg' | 'navigation'> &
  Pick<ReturnType<typeof AnimatedScroll>, 'StyleOpacity' | 'StyleTranslateY' | 'StyleSeachDrop'>;

/** What lies over a result list: its headers, the ways to reach the company, and the form to search again. */
export const ResultBars = memo(function ResultBars({ leg, navigation, ...scroll }: Props) {
  const stores = useStores();
  const [isSearching, setSearching] = useState(false);
  // Called as a function and not drawn as an element, because its switch and its view are needed
  // in different places. It has to run at every render.
  const contact = ContactPopup({ iconTransitionCoordinate: useRestingPoint() });
  const { top } = useInsets();
  return (
    <>
      <View pointerEvents="box-none" style={[styles.clip, { top }]}>
        <Animated.View pointerEvents="none" style={[styles.header, scroll.StyleSeachDrop]}>
          <SmallResultHeader leg={leg} />
        </Animated.View>
        <Animated.View style={[styles.header, scroll.StyleOpacity, scroll.StyleTranslateY]}>
          <ResultHeader
            leg={leg}
            navigation={navigation}
            onPress={() => {
              // Runs before the form is shown, so what it sets is in place when the modal becomes
              // visible.
              stores.FlightRootStore.FlightSearchUIStore.setSearchClone();
              setSearching(true);
            }}
            onTogglePopup={contact.togglePopup}
            isActivePopup={contact.isOpen}
          />
        </Animated.View>
      </View>
      <View pointerEvents="box-none" style={styles.bubble}>
        {contact.Component}
      </View>
      <FlightSearchAgainModal
        visible={isSearching}
        onClose={() => setSearching(false)}
        navigation={navigation}
        stores={stores}
      />
    </>
  );
});

/**
 * The clip starts below the top inset, so a header that slides up disappears at that edge. Its 8
 * extra points leave room for the shadow, which `overflow: 'hidden'` would cut.
 */
const styles = StyleSheet.create({
  bubble: { ...StyleSheet.absoluteFill, zIndex: 2 }, // it rises over all that lies beside it, but not over the form
  clip: { position: 'absolute', left: 0, right: 0, height: HEADER_HEIGHT + 8, overflow: 'hidden', zIndex: 1 },
  header: {
    ...ownLayer,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    ...shadows.bar,
  },
});
