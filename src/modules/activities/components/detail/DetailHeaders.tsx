/*
 * Stacks two layers at the top of an activity: the navbar with its buttons, and a filled bar with
 * the tabs. One animated style from `scroll` is given to the navbar's title and to the filled bar,
 * so name, background and tabs change together.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Inert } from '@/common/components/Base/layout/Inert';
import { type AnimatedScroll, useIsCollapsed } from '@/common/functions/hook/AnimatedScroll';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { ActivitiesDetailNavbar } from './ActivitiesDetailNavbar';
import { NavbarSwiping, type NavbarSwipingProps } from './NavbarSwiping';

type Props = NavbarSwipingProps & {
  detail: ActivityDetail;
  onBackward: () => void;
  scroll: ReturnType<typeof AnimatedScroll>;
};

/** Buttons that float over the pictures. Further down they stand on a filled bar, with the name and the tabs. */
export function DetailHeaders({ detail, onBackward, scroll, ...tabs }: Props) {
  // Fading alone would leave the tabs within reach while they can't be seen, so the bar is also
  // held inert until the scroll counts as collapsed.
  const isCollapsed = useIsCollapsed(scroll.scrollClamp);
  return (
    <View pointerEvents="box-none" style={styles.over}>
      <ActivitiesDetailNavbar detail={detail} onBackward={onBackward} titleStyle={scroll.StyleSeachDrop} />
      <Inert inert={!isCollapsed} style={styles.filled}>
        <Animated.View style={scroll.StyleSeachDrop}>
          <NavbarSwiping {...tabs} />
        </Animated.View>
      </Inert>
    </View>
  );
}

/**
 * With no `bottom`, a layer is as high as its content. The outer one uses `box-none`, so touches
 * between the buttons reach the pictures below.
 */
const atTop = { position: 'absolute', top: 0, left: 0, right: 0 } as const;
const styles = StyleSheet.create({ over: { ...atTop, zIndex: 1 }, filled: atTop });
