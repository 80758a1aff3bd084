import { type ReactNode, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollViewProps,
  View,
  type ViewStyle,
} from 'react-native';
import { motion } from '../theme/motion';
import { themedStyles } from '../theme/themedStyles';

type Props = ScrollViewProps & {
  header?: ReactNode;
  headerHeight: number;
  /** The content moves so many times as fast as the header: 10 when absent, 1 for a header that goes with it. */
  scrollSpeed?: number;
  /** The header counts as hidden once no more than this is left of it. */
  stickyHeaderHeight?: number;
  /** Stays over the top of the screen. */
  renderFixedHeader?: (isHeaderVisible: boolean) => ReactNode;
  onChangeHeaderVisibility?: (isVisible: boolean) => void;
};

// A browser scrolls beside the app's code: a header that the code held back would tremble. So the browser holds it.
const IS_PINNED = Platform.OS === 'web';
const PINNED = { position: 'sticky', top: 0 } as unknown as ViewStyle;

/** White content that scrolls over a slower header. A negative top margin lets the content overlap it. */
export function ParallaxScrollView(props: Props) {
  const { header, headerHeight, scrollSpeed = 10, stickyHeaderHeight = 0, renderFixedHeader, ...more } = props;
  const { onChangeHeaderVisibility, onScroll, contentContainerStyle, children, ...rest } = more;
  const styles = useStyles();
  const [offset] = useState(() => new Animated.Value(0));
  const [isVisible, setVisible] = useState(true);

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    if (!layoutMeasurement.width) return; // another screen covers it
    onScroll?.(event);
    if (contentOffset.y < headerHeight - stickyHeaderHeight === isVisible) return;
    setVisible(!isVisible);
    onChangeHeaderVisibility?.(!isVisible);
  };
  const translateY = offset.interpolate({
    inputRange: [0, headerHeight],
    outputRange: [0, (IS_PINNED ? 0 : headerHeight) - headerHeight / scrollSpeed],
    extrapolate: 'clamp',
  });
  const lag = scrollSpeed !== 1 && [IS_PINNED && PINNED, { transform: [{ translateY }] }];
  return (
    <View style={styles.screen}>
      {renderFixedHeader && <View style={styles.fixed}>{renderFixedHeader(isVisible)}</View>}
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...rest}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: motion.fade.useNativeDriver,
          listener: follow,
        })}
        contentContainerStyle={styles.page}
      >
        <Animated.View style={[{ height: headerHeight }, lag]}>{header}</Animated.View>
        <View style={[styles.content, contentContainerStyle]}>{children}</View>
      </Animated.ScrollView>
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  fixed: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1, pointerEvents: 'box-none' },
  page: { flexGrow: 1 },
  content: { flexGrow: 1, backgroundColor: background.white },
}));
