/*
 * Draws a white bar that reaches from the top of the screen to below the navbar, ending in a row
 * of tabs that scrolls sideways. The parent owns the chosen index, and a press just reports the
 * new one. Each chip stores its measured place in a ref, and when the index or the screen width
 * changes, an effect uses that place to bring the chosen chip to the middle.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { type LayoutRectangle, type ScrollView, useWindowDimensions, View } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { SideRow } from '../SideRow';

export type NavbarSwipingProps = {
  /** The label keys of the tabs. */
  tabs: readonly string[];
  /**
   * Position in `tabs`, from 0. The stored layouts use the same positions.
   */
  tabIndex: number;
  onPressTab: (index: number) => void;
};

/** The white behind an activity's buttons, with a chip for each tab below them. */
export function NavbarSwiping({ tabs, tabIndex, onPressTab }: NavbarSwipingProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { width: screen } = useWindowDimensions();
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, since a measured chip changes nothing that is drawn and needs no new
  // render.
  const chips = useRef<LayoutRectangle[]>([]);
  // Scrolls so that the middle of the chip meets the middle of the screen. A chip at 300 with a
  // width of 100 on a screen of 390 gives 300 + (100 - 390) / 2 = 155, which puts its centre, 350,
  // at 195. A chip that is not measured yet is left alone.
  useEffect(() => {
    const chip = chips.current[tabIndex];
    if (chip) row.current?.scrollTo({ x: chip.x + (chip.width - screen) / 2 });
  }, [tabIndex, screen]);
  // The padding keeps the chips clear of the status bar and the navbar's buttons. Labels double as
  // React keys, so two tabs can't share one.
  return (
    <View style={[styles.filled, { paddingTop: useInsets().top + NAVBAR_HEIGHT }]}>
      <SideRow ref={row}>
        {tabs.map((title, index) => (
          <Touchable
            key={title}
            {...chosenState(index === tabIndex)}
            onPress={() => onPressTab(index)}
            onLayout={({ nativeEvent: { layout } }) => {
              chips.current[index] = layout;
            }}
            style={[styles.chip, index === tabIndex && styles.current]}
          >
            <TextStyled weight="semibold" size="textSmall" color={index === tabIndex ? 'textTextLink' : 'textBody'}>
              {t(title)}
            </TextStyled>
          </Touchable>
        ))}
      </SideRow>
    </View>
  );
}

/**
 * Chips that are not chosen carry a transparent border of the same 3 points, so choosing one
 * colours the line without moving its label.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  filled: { backgroundColor: background.white, ...shadows.card },
  chip: {
    height: 46, // the height of the tab bar, which it covers
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  current: { borderBottomColor: typography.textTextLink },
}));
