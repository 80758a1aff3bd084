import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Inert } from '@/common/components/Base/layout/Inert';
import { type AnimatedScroll, useIsCollapsed } from '@/common/functions/hook/AnimatedScroll';
import { ActivitiesDetailNavbar } from './ActivitiesDetailNavbar';
import { NavbarSwiping, type NavbarSwipingProps } from './NavbarSwiping';

type Props = NavbarSwipingProps & { scroll: ReturnType<typeof AnimatedScroll> };

/** Buttons that float over the pictures, and the filled bar with the tabs that takes their place further down. */
export function DetailHeaders({ scroll, ...navbar }: Props) {
  const isCollapsed = useIsCollapsed(scroll.scrollClamp);
  return (
    <>
      <Inert inert={isCollapsed} pointerEvents="box-none" style={styles.over}>
        <Animated.View pointerEvents="box-none" style={[scroll.StyleOpacity, scroll.StyleTranslateY]}>
          <ActivitiesDetailNavbar detail={navbar.detail} onBackward={navbar.onBackward} />
        </Animated.View>
      </Inert>
      <Inert inert={!isCollapsed} style={styles.over}>
        <Animated.View style={scroll.StyleSeachDrop}>
          <NavbarSwiping {...navbar} />
        </Animated.View>
      </Inert>
    </>
  );
}

const styles = StyleSheet.create({ over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });
