import { type ComponentRef, useEffect, useRef } from 'react';
import { type LayoutRectangle, type ScrollView, useWindowDimensions, View } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { SideRow } from '../SideRow';
import { ActivitiesDetailNavbar } from './ActivitiesDetailNavbar';

export type NavbarSwipingProps = {
  detail: ActivityDetail;
  onBackward: () => void;
  /** The label keys of the tabs. */
  tabs: readonly string[];
  tabIndex: number;
  onPressTab: (index: number) => void;
};

/** The filled header of an activity: its name, its buttons and a chip for each tab. */
export function NavbarSwiping({ detail, onBackward, tabs, tabIndex, onPressTab }: NavbarSwipingProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { width: screen } = useWindowDimensions();
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const chips = useRef<LayoutRectangle[]>([]);
  useEffect(() => {
    const chip = chips.current[tabIndex];
    if (chip) row.current?.scrollTo({ x: chip.x + (chip.width - screen) / 2 });
  }, [tabIndex, screen]);
  return (
    <View style={styles.filled}>
      <ActivitiesDetailNavbar detail={detail} onBackward={onBackward} headerTitle={detail.activityName} />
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

const useStyles = themedStyles(({ background, typography }) => ({
  filled: { backgroundColor: background.white, ...shadows.card },
  chip: {
    height: 46, // of the tab bar, which it covers
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  current: { borderBottomColor: typography.textTextLink },
}));
