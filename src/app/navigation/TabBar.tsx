/*
 * Draws the tab bar from a fixed list and turns presses into navigation. On each render the menu
 * configuration decides which entries appear, and the navigator's state index decides which one is
 * highlighted. A press is first emitted as a tabPress event and only then navigates. The bar also
 * leaves a reference to its own view in AppStore while it is mounted.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useCallback } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { chosenState } from '@/common/components/Base/chosenState';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { TABBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { BottomTab } from '@/core/navigation/BottomTab';

type Icon = keyof typeof ImageManager.v2.icon24;

interface Item {
  /** Its switch on the content service. */
  readonly menu: string;
  /**
   * Serves both as the React key and as the target of the tabPress event.
   */
  readonly key: string;
  readonly route: string;
  /**
   * A translation key, looked up by TabItem on render, so this constant holds no text in a fixed
   * language.
   */
  readonly label: string;
  readonly icon: Icon;
  /**
   * Left out where one drawing serves both states: the deal tab then falls back to icon and
   * changes only its colour.
   */
  readonly iconFocused?: Icon;
}

/** The tabs in the order of the navigator's routes. */
const ITEMS: readonly Item[] = [
  {
    menu: 'tab.bar.home',
    key: 'tabbar-home',
    route: BottomTab.HomeTab,
    label: 'tabbar.home',
    icon: 'Home_24px',
    iconFocused: 'Home_Fill_24px',
  },
  {
    menu: 'tab.bar.my_booking',
    key: 'tabbar-my_booking',
    route: BottomTab.MyBookingTab,
    label: 'tabbar.booking',
    icon: 'Booking_24px',
    iconFocused: 'Booking_Fill_24px',
  },
  {
    menu: 'tab.bar.deal',
    key: 'tabbar-deal',
    route: BottomTab.DealTab,
    label: 'tabbar.deal',
    icon: 'Percent_Label_Fill_24px',
  },
  {
    menu: 'tab.bar.kudora',
    key: 'tabbar-kudora',
    route: BottomTab.KudoraTab,
    label: 'tabbar.kudora',
    icon: 'Bonus_24px',
    iconFocused: 'Bonus_Fill_24px',
  },
  {
    menu: 'tab.bar.account',
    key: 'tabbar-account',
    route: BottomTab.AccountTab,
    label: 'tabbar.account',
    icon: 'User_24px',
    iconFocused: 'User_Fill_24px',
  },
];

/** Lies over the foot of the tab screens, which reach beneath it. */
export const TabBar = observer(function TabBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const { AppStore } = useStores();
  const styles = useStyles();

  // React calls this with the view on mount and with null on unmount, so the store does not hold
  // on to a removed bar. A stable callback matters: a new function on each render would make React
  // set null and then the view again every time.
  const keepView = useCallback(
    (bar: ComponentRef<typeof View> | null) => {
      AppStore.tabbarView = bar;
    },
    [AppStore],
  );
  const press = ({ key, route }: Item, isFocused: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    // Pressing the tab in front goes nowhere. The merge option keeps the parameters the route
    // already has: a deal tab opened with code A1 still has it after a press, which passes
    // undefined.
    if (!isFocused && !event.defaultPrevented) navigation.navigate(route, undefined, { merge: true });
  };

  return (
    <View ref={keepView} style={styles.bar}>
      <SafeAreaWrapper noneFocus={['top']}>
        <View style={styles.row}>
          {ITEMS.map((item, position) => {
            if (!AppMenuConfigManager.get(item.menu).visible) return null;
            // The position counts hidden entries too, because they return null inside map instead
            // of being filtered out first. With booking hidden, account is the fourth button but
            // keeps position 4, matching its route index. Filtering beforehand would highlight the
            // wrong tab.
            const isFocused = state.index === position;
            return <TabItem key={item.key} item={item} isFocused={isFocused} onPress={() => press(item, isFocused)} />;
          })}
        </View>
      </SafeAreaWrapper>
    </View>
  );
});

function TabItem({ item, isFocused, onPress }: { item: Item; isFocused: boolean; onPress: () => void }) {
  const { icon24 } = ImageManager.v2;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const styles = useStyles();
  return (
    <Pressable accessibilityRole="button" {...chosenState(isFocused)} onPress={onPress} style={styles.item}>
      <View>
        {isFocused && (
          <SVGBase
            xml={ImageManager.commons.shadow}
            width={24}
            height={6}
            color={ColorManager.neutral4}
            style={styles.shadow}
          />
        )}
        <SVGBase
          xml={icon24[(isFocused && item.iconFocused) || item.icon]}
          color={isFocused ? icon.fillPrimary : icon.fillEmpty}
        />
      </View>
      <Text
        centered
        numberOfLines={1}
        weight={isFocused ? 'bold' : undefined}
        style={[styles.label, isFocused && styles.labelFocused]}
      >
        {t(item.label)}
      </Text>
    </Pressable>
  );
}

/**
 * Each item has flex 1, so the visible ones share the row: at a width of 380, less 20 of padding,
 * five get 72 each and four get 90. The shadow drops its top edge to sit at the icon's foot at its
 * own height.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: background.white,
    boxShadow: '0px 3px 9px rgba(0, 0, 0, 0.22)',
  },
  row: {
    height: TABBAR_HEIGHT,
    paddingHorizontal: 10,
    flexDirection: 'row',
  },
  item: { flex: 1, alignItems: 'center', paddingTop: 12 },
  shadow: { ...StyleSheet.absoluteFill, top: undefined },
  label: { marginTop: 4, fontSize: FontManager.bage, color: typography.textDisable },
  labelFocused: { color: typography.textTextLink },
}));
