/*
 * Shows nearby transport places in tabs, one tab for each group. NearbyTransportation holds the
 * selected index, TypeTabs reports a press through onSelect, and the rows below are redrawn from
 * the group at that index. TypeTabs also measures its tabs so that a press can scroll the row. The
 * sheet has no tabs and lists its groups one under another through PlacesSheet.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { tabRole } from '@/common/components/Base/tabs/NewTabBar';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { scrollByMouse } from '@/platform/screen/mouseScroll';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { ModelLocalInformation, PlaceGroup } from '../../models/content/ModelLocalInformation';
import { HotelImageManager } from '../sections/HotelImageManager';
import type { SheetProps } from '../sections/SectionSheet';
import { WrapView } from '../sections/WrapView';
import { PlaceRows, PlacesSheet } from './PlaceRows';
import { type Loading, Section } from './Section';

const TITLE = 'hotel.content.header.nearbyTransportation';

type Props = Loading & { nearByLocation: ModelLocalInformation['nearbyPlacesInfo'] };

/** Stations, piers and airports, one kind at a time. */
export const NearbyTransportation = observer(function NearbyTransportation({ nearByLocation, isLoad }: Props) {
  const { isVisible, isSeeDetail, nearbyPlacesHighlights: groups } = nearByLocation;
  const { HotelContentUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  // An index into groups, not a group. If the groups later become fewer, the lookup below finds
  // nothing and the rows are empty instead of failing.
  const [selected, select] = useState(0);
  if (isLoad || !isVisible) return null;
  return (
    <Section title={t(TITLE)} onSeeMore={isSeeDetail ? page.onOpenModalNearbyPlaces : undefined}>
      {groups.length > 0 && <TypeTabs groups={groups} selected={selected} onSelect={select} />}
      <WrapView>
        <PlaceRows places={groups[selected]?.itemPlaces ?? []} />
      </WrapView>
    </Section>
  );
});

type TabsProps = { groups: readonly PlaceGroup[]; selected: number; onSelect: (index: number) => void };

function TypeTabs({ groups, selected, onSelect }: TabsProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Left edge of each tab inside the scrolled row, filled in by onLayout. A ref suits it because
  // press reads it later and a new measure needs no render.
  const starts = useRef<number[]>([]);
  // scrollByMouse is itself the effect, so a function it returns would run as the cleanup on
  // unmount.
  useEffect(scrollByMouse, []);
  const room = CM.getScreenWidthWithMainPadding();
  // One or two tabs take half the room each, so two fill it exactly. From three on, each takes at
  // least 45%: with a room of 300 that is 135 each, 405 together, so the row overflows and
  // scrolls.
  const size = groups.length > 2 ? { minWidth: room * 0.45 } : { width: room / 2 };
  /** Going left keeps the tab before in view. */
  const press = (index: number) => {
    // From tab 1 to tab 3, tab 3 is scrolled to the left edge; from tab 3 back to tab 2, tab 1 is.
    // Pressing the selected tab counts as going left, and the clamp keeps tab 0 from asking for
    // tab -1.
    const first = index > selected ? index : Math.max(index - 1, 0);
    // Measured positions include the row's left padding; taking it off leaves the tab aligned with
    // the page content, and brings the first tab back to offset 0.
    list.current?.scrollTo({ x: (starts.current[first] ?? 0) - MAIN_PADDINGHORIZONTAL });
    onSelect(index);
  };
  return (
    <ScrollView
      ref={list}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.tabs}
      contentContainerStyle={styles.tabRow}
    >
      {groups.map(({ type, imageId }, index) => (
        <Touchable
          key={String(index)}
          accessibilityRole={tabRole}
          aria-selected={index === selected}
          onLayout={({ nativeEvent }) => {
            starts.current[index] = nativeEvent.layout.x;
          }}
          onPress={() => press(index)}
          style={[styles.tab, size, index === selected && styles.selected]}
        >
          <SVGBase {...HotelImageManager.get(imageId, 'default.v2.icon16.Hotel_16px')} width={16} height={16} />
          <TextStyled size="extraBage" color={index === selected ? 'textButton' : 'textPrimary'}>
            {t(type)}
          </TextStyled>
        </Touchable>
      ))}
    </ScrollView>
  );
}

export const ModalNearbyPlaces = (props: SheetProps<readonly PlaceGroup[]>) => (
  <PlacesSheet {...props} title={useTranslation().t(TITLE)} />
);

/**
 * The negative side margins cancel the page padding so tabs scroll to the screen edges, and tabRow
 * puts the padding back inside. The -12 on top cancels the margin under Section's heading. The
 * transparent border reserves the 2 points, so selecting a tab does not shift its content.
 */
const useStyles = themedStyles(({ icon }) => ({
  tabs: { flexGrow: 0, marginTop: -12, marginBottom: 16, marginHorizontal: -MAIN_PADDINGHORIZONTAL },
  tabRow: { minHeight: 50, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 8,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: icon.fillPrimary },
}));
