import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { Fragment, useCallback, useImperativeHandle, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { END, type LongListProps, START } from './LongList.types';

// A header follows the list beside the app's own code, which only an animated list can tell it.
const List = Animated.createAnimatedComponent(FlashList) as typeof FlashList;

/** Rows that are drawn ahead of the finger, and the least room (points) that is. */
const AHEAD = 3;
const DRAWN_AHEAD = 250;
/** Whoever gives the rows sees to it that nothing moves. */
const STILL = { disabled: true };

/** Makes a change of the rows. This list cannot be left half drawn. */
export const changeRows = (change: () => void): void => change();

/** A list of thousands of rows, of which only those near the screen are drawn. */
export function LongList<Row>(props: LongListProps<Row>) {
  const { ref, rows, keyOf, renderRow, rowHeight, header, footer, onEndReached, ...rest } = props;
  const list = useRef<FlashListRef<Row>>(null);
  const { height } = useWindowDimensions();
  useImperativeHandle(ref, () => ({
    offset: () => list.current?.getAbsoluteLastScrollOffset() ?? 0,
    lastDrawn: () => (list.current?.computeVisibleIndices().endIndex ?? 0) + AHEAD,
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));
  const renderItem: ListRenderItem<Row> = useCallback(
    // Never the views of another row: a finger may lie on them.
    ({ item }) => <Fragment key={keyOf(item)}>{renderRow(item)}</Fragment>,
    [keyOf, renderRow],
  );
  /** The list itself tells of its end only to those who come from further away. */
  const watchDrag = () => {
    if (!list.current || rows.length === 0) return;
    const view = list.current.getWindowSize().height;
    const left = list.current.getChildContainerDimensions().height - list.current.getAbsoluteLastScrollOffset() - view;
    if (left <= END * view) onEndReached?.();
  };
  return (
    <List
      {...rest}
      ref={list}
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      onStartReachedThreshold={START / height}
      onEndReached={rows.length > 0 ? onEndReached : undefined}
      onScrollBeginDrag={onEndReached && watchDrag}
      onEndReachedThreshold={END}
      maintainVisibleContentPosition={STILL}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      drawDistance={Math.max(rowHeight, DRAWN_AHEAD)}
    />
  );
}
