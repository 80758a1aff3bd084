import { isValidElement, type ReactElement, type ReactNode, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CM } from '../theme/CM';
import { NewTabBar, type Tab } from './NewTabBar';
import { Pager } from './Pager';

/** What a page tells of its tab. */
export type TabPageProps = {
  tabtitle?: string;
  subtitle?: string;
  /** Address of a small picture before the subtitle. */
  subtitleImage?: string;
  /** Markup of an icon before the title. */
  tabIcon?: string;
};

/** A page whose own component has no use for `TabPageProps`. */
export const TabPage = ({ children }: TabPageProps & { children?: ReactNode }) => children;

type Props = {
  /** The pages, each with a `key` and `TabPageProps`. An empty slot gets no tab, but its share of the width. */
  children?: ReactNode;
  /** The page shown first. */
  indexTab?: number;
  /** The page to show, for a caller that keeps the index. */
  currentIndexTab?: number;
  setIndex?: (index: number) => void;
  /** Called after `setIndex`. */
  onIndexChange?: (index: number) => void;
  swipeEnabled?: boolean;
  /** Draws a page only when it is first shown. */
  lazy?: boolean;
  initialLayout?: { width?: number; height?: number };
  /** The style of tabs and pages together. */
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  indicatorColor?: string;
  /** The width of a tab where there are more than three. */
  tabbarWidth?: number;
  tabbarColor?: string;
  /** Each tab is as wide as its label. */
  fitsLabels?: boolean;
};

type Page = ReactElement<TabPageProps>;

const keyOf = ({ key }: Page, index: number) => key ?? `${index}`;
const tabOf = (page: Page, index: number): Tab => {
  const { tabtitle, subtitle, subtitleImage, tabIcon } = page.props;
  return { key: keyOf(page, index), title: tabtitle, subtitle, subtitleImage, icon: tabIcon };
};

/** The caller's index wins, save for a 0 that stays 0: it counts as not given. */
function useIndex({ indexTab = 0, currentIndexTab }: Props) {
  const [own, setOwn] = useState(indexTab);
  const [given, setGiven] = useState(currentIndexTab);
  if (given !== currentIndexTab) {
    setGiven(currentIndexTab);
    if (currentIndexTab !== undefined) setOwn(currentIndexTab);
  }
  return [currentIndexTab || own, setOwn] as const;
}

/** Pages side by side under a row of tabs: a tap on a tab or a swipe turns them. */
export function NewTabView(props: Props) {
  const { children, setIndex, onIndexChange, swipeEnabled = true, lazy, initialLayout, style, onLayout } = props;
  const [wanted, setOwn] = useIndex(props);
  const [width, setWidth] = useState(initialLayout?.width ?? CM.screenWidth());

  const slots = [children].flat(Number.POSITIVE_INFINITY) as ReactNode[];
  const pages = slots.filter((slot): slot is Page => isValidElement(slot));
  const tabs = pages.map(tabOf);
  const [hasSubtitle, setSubtitle] = useState(false);
  if (!hasSubtitle && tabs.some(({ subtitle }) => subtitle)) setSubtitle(true);
  const index = Math.min(wanted, tabs.length - 1);
  const [offset] = useState(() => new Animated.Value(index * width));
  const position = useMemo(() => Animated.divide(offset, width || 1), [offset, width]);

  const select = (next: number) => {
    setOwn(next);
    setIndex?.(next);
    onIndexChange?.(next);
  };

  return (
    <View onLayout={onLayout} style={styles.outer}>
      {tabs.length > 0 && (
        <View style={[styles.whole, StyleSheet.flatten(style)?.height === undefined && styles.fill, style]}>
          <NewTabBar
            {...props}
            tabs={tabs}
            slots={slots.length}
            index={index}
            position={position}
            hasSubtitle={hasSubtitle}
            onSelect={(next) => next !== index && select(next)}
          />
          <Pager
            pages={pages.map((page, n) => ({ key: keyOf(page, n), content: page }))}
            index={index}
            onTurn={select}
            offset={offset}
            width={width}
            onWidth={setWidth}
            swipeEnabled={swipeEnabled}
            lazy={lazy}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { flexGrow: 1, flexShrink: 1 },
  whole: { overflow: 'hidden' },
  fill: { flex: 1 },
});
