import Animated from 'react-native-reanimated';
import { chosenState } from '@/common/components/Base/chosenState';
import { Inert } from '@/common/components/Base/layout/Inert';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { type AnimatedScroll, useIsCollapsed } from '@/common/functions/hook/AnimatedScroll';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { SideRow } from '../SideRow';
import { ActivitiesDetailNavbar } from './ActivitiesDetailNavbar';

type Props = {
  detail: ActivityDetail;
  scroll: ReturnType<typeof AnimatedScroll>;
  onBackward: () => void;
  /** The label keys of the tabs. */
  tabs: readonly string[];
  tabIndex: number;
  onPressTab: (index: number) => void;
};

/** Buttons that float over the pictures, and the filled bar with the tabs that takes their place further down. */
export function DetailHeaders({ detail, scroll, onBackward, tabs, tabIndex, onPressTab }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const isCollapsed = useIsCollapsed(scroll.scrollClamp);
  return (
    <>
      <Inert inert={isCollapsed} pointerEvents="box-none" style={styles.over}>
        <Animated.View pointerEvents="box-none" style={[scroll.StyleOpacity, scroll.StyleTranslateY]}>
          <ActivitiesDetailNavbar detail={detail} onBackward={onBackward} />
        </Animated.View>
      </Inert>
      <Inert inert={!isCollapsed} style={styles.over}>
        <Animated.View style={[styles.filled, scroll.StyleSeachDrop]}>
          <ActivitiesDetailNavbar detail={detail} onBackward={onBackward} headerTitle={detail.activityName} />
          <SideRow>
            {tabs.map((title, index) => (
              <Touchable
                key={title}
                {...chosenState(index === tabIndex)}
                onPress={() => onPressTab(index)}
                style={[styles.chip, index === tabIndex && styles.current]}
              >
                <TextStyled weight="semibold" size="textSmall" color={index === tabIndex ? 'textTextLink' : 'textBody'}>
                  {t(title)}
                </TextStyled>
              </Touchable>
            ))}
          </SideRow>
        </Animated.View>
      </Inert>
    </>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  filled: { backgroundColor: background.white, ...shadows.card },
  chip: {
    height: 43,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  current: { borderBottomColor: typography.textTextLink },
}));
