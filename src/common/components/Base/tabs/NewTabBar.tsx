/*
 * Draws a row of tabs that scrolls sideways, with a line under the selected one. Tab widths come
 * either from a share of the screen, from the caller or from measured labels, and both the line
 * and the scrolling are worked out from that one list of widths. `index` decides which tab looks
 * selected, while `position` moves the line along with the pages between two renders. A press is
 * only reported through `onSelect`; the parent has to hand back the new `index`.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Animated, Platform, ScrollView, View } from 'react-native';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { RemotePicture } from '@/platform/views/RemotePicture';
import { SVGBase } from '../pictures/SVGBase';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { CM } from '../theme/CM';
import { ColorManager } from '../theme/ColorManager';
import { FontManager } from '../theme/FontManager';
import { useTheme } from '../theme/ThemeProvider';
import { themedStyles } from '../theme/themedStyles';

export type Tab = { key: string; title?: string; subtitle?: string; subtitleImage?: string; icon?: string };

type Props = {
  /**
   * Holds no empty slots, so it can be shorter than `slots`; `index` counts in this list.
   */
  tabs: readonly Tab[];
  /** How many tabs the width is meant for. */
  slots: number;
  index: number;
  /** The index while the pages move, with fractions. */
  position: ReturnType<typeof Animated.divide>;
  /**
   * Sets the height of the row and the size of all titles, so tabs without a subtitle match those
   * that have one.
   */
  hasSubtitle: boolean;
  /**
   * Called for a press on the selected tab too; `NewTabView` drops that one.
   */
  onSelect: (index: number) => void;
  indicatorColor?: string;
  /**
   * Used only with more than three slots and without `fitsLabels`; a 0 counts as absent and gives
   * 100.
   */
  tabbarWidth?: number;
  tabbarColor?: string;
  fitsLabels?: boolean;
};

/** What a tab is to a screen reader. iOS knows no tabs. */
export const tabRole = Platform.OS === 'ios' ? 'button' : 'tab';

const FEW = 3;
const MARGIN = MAIN_PADDINGHORIZONTAL;

/** The row of tabs over the pages of `NewTabView`. */
export function NewTabBar({ tabs, slots, index, position, hasSubtitle, onSelect, ...look }: Props) {
  const styles = useStyles();
  const screen = CM.screenWidth();
  // With a screen of 390 and margins of 16, two slots get (390 - 32) / 2 = 179 each. Four slots
  // get `tabbarWidth` or 100 each, and the row may grow wider than the screen.
  const width = slots <= FEW ? (screen - 2 * MARGIN) / slots : look.tabbarWidth || 100;
  const { fitsLabels } = look;
  // Label widths by tab key, not by place, so a known width stays with its tab when the order
  // changes.
  const [measured, setMeasured] = useState<Readonly<Record<string, number>>>({});
  // A label that has not reported its layout counts as 0, so the line starts without width and
  // takes its place as the reports come in.
  const widths = tabs.map(({ key }) => (fitsLabels ? (measured[key] ?? 0) : width));
  // Adds up the widths before a tab: at 100 each, tab 2 starts at 200. The margin is not in it.
  const leftOf = (tab: number) => widths.slice(0, tab).reduce((sum, each) => sum + each, 0);
  const middle = leftOf(index) + (widths[index] ?? 0) / 2;
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  // Brings the middle of the selected tab to the middle of the screen. At 100 each, tab 3 has its
  // middle at 350, so on a screen of 390 the row scrolls to 16 + 350 - 195 = 171. Runs again when
  // measured labels shift that middle.
  useEffect(() => {
    row.current?.scrollTo({ x: MARGIN + middle - screen / 2 });
  }, [middle, screen]);

  // An interpolation needs at least two points, so a single tab gets the range [0, 1].
  const inputRange = Array.from({ length: Math.max(tabs.length, 2) }, (_, tab) => tab);
  // Halfway between tabs 1 and 2, at 1.5, the line stands at 150 for tabs of 100. Clamping keeps
  // it under the first or last tab when the pages are pulled past their end.
  const translateX = position.interpolate({
    inputRange,
    outputRange: inputRange.map(leftOf),
    extrapolate: 'clamp',
  });
  return (
    <View style={[styles.bar, { width: screen, backgroundColor: look.tabbarColor || ColorManager.white }]}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          width: fitsLabels ? undefined : width * slots + 2 * MARGIN,
          paddingHorizontal: MARGIN,
        }}
      >
        <View role="tablist" style={[styles.tabs, { minHeight: hasSubtitle ? 66 : 46 }]}>
          {tabs.map((tab, n) => (
            <Touchable
              key={tab.key}
              accessibilityRole={tabRole}
              aria-selected={n === index}
              onPress={() => onSelect(n)}
              onLayout={
                fitsLabels
                  ? ({ nativeEvent: { layout } }) => setMeasured((known) => ({ ...known, [tab.key]: layout.width }))
                  : undefined
              }
              style={[styles.tab, fitsLabels ? styles.fitted : { width }]}
            >
              <Label tab={tab} isSelected={n === index} isLarge={hasSubtitle} />
            </Touchable>
          ))}
        </View>
        <Animated.View
          style={[
            styles.indicator,
            { width: widths[index], transform: [{ translateX }] },
            !!look.indicatorColor && { backgroundColor: look.indicatorColor },
          ]}
        />
      </ScrollView>
    </View>
  );
}

type LabelProps = { tab: Tab; isSelected: boolean; isLarge: boolean };

function Label({ tab, isSelected, isLarge }: LabelProps) {
  const { title, subtitle, subtitleImage, icon } = tab;
  const styles = useStyles();
  const theme = useTheme().color.icon;
  return (
    <>
      <View style={styles.line}>
        {!!icon && (
          <SVGBase xml={icon} color={isSelected ? theme.fillPrimary : theme.secondary} style={styles.picture} />
        )}
        <Text
          weight="semibold"
          numberOfLines={1}
          style={[styles.title, isLarge && styles.large, isSelected && styles.selected]}
        >
          {title}
        </Text>
      </View>
      {!!subtitle && (
        <View style={styles.line}>
          {!!subtitleImage && <RemotePicture uri={subtitleImage} style={[styles.logo, styles.picture]} />}
          <Text weight="semibold" numberOfLines={1} style={[styles.title, isSelected && styles.selectedSubtitle]}>
            {subtitle}
          </Text>
        </View>
      )}
    </>
  );
}

/**
 * The line is placed absolutely, which ignores the padding of the row, so it needs `left: MARGIN`
 * to start where the tabs do. `flexShrink` on the title lets a long one be cut off instead of
 * pushing out its picture.
 */
const useStyles = themedStyles(({ typography, dividers }) => ({
  bar: { alignSelf: 'center', paddingBottom: 16 },
  tabs: { flexDirection: 'row' },
  tab: { minHeight: 32, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  fitted: { paddingHorizontal: 11 },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  picture: { marginRight: 4 },
  logo: { width: 16, height: 16 },
  title: { flexShrink: 1, fontSize: FontManager.extraSmall, color: typography.textBody },
  large: { fontSize: FontManager.textSmall },
  selected: { color: typography.textButton },
  selectedSubtitle: { color: typography.textPrimary },
  indicator: {
    position: 'absolute',
    bottom: 0,
    left: MARGIN,
    height: 2,
    borderRadius: 2,
    backgroundColor: dividers.activeInputBoarder,
  },
}));
