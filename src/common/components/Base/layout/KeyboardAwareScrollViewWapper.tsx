/*
 * Wraps a `ScrollView` and scrolls the focused text field clear of the keyboard. Once the keyboard
 * is up, its top edge is stored, the covered part of the view is measured and a spacer of that
 * height is added below the children; then the field is measured and scrolled to. A focus that
 * moves while the keyboard is up repeats only that last step. The scroll handle goes both to the
 * surrounding `FormContext` and to the owner.
 */
import { type ComponentRef, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, ScrollView, TextInput, View } from 'react-native';
import { useInsets } from '@/common/functions/hook/useInsets';
import { FormContext } from '../inputs/FormGuide';
import type { ScrollViewWapperProps } from './ScrollViewWapper';

/** `scrollTo` and `scrollToEnd`. */
export type ScrollHandle = ComponentRef<typeof ScrollView>;

type Props = ScrollViewWapperProps & {
  onRef?: (handle: ScrollHandle | null) => void;
  /** Room kept between the focused field and the keyboard: the two together. */
  extraHeight?: number;
  extraScrollHeight?: number;
  onKeyboardWillShow?: (event: KeyboardEvent) => void;
  onKeyboardDidShow?: (event: KeyboardEvent) => void;
  onKeyboardWillHide?: (event: KeyboardEvent) => void;
  onKeyboardDidHide?: (event: KeyboardEvent) => void;
};

/** A scroll area that keeps the focused field above the on-screen keyboard. Browsers do so by themselves. */
export function KeyboardAwareScrollViewWapper({
  onRef,
  extraHeight = 20,
  extraScrollHeight = 0,
  onKeyboardWillShow,
  onKeyboardDidShow,
  onKeyboardWillHide,
  onKeyboardDidHide,
  useInsetBottom,
  contentContainerStyle,
  onScroll,
  children,
  ...rest
}: Props) {
  const view = useRef<ScrollHandle>(null);
  const offset = useRef(0);
  // In window coordinates, like the measurements it is compared with. Infinity stands for a closed
  // keyboard and makes `showField` return early.
  const keyboardTop = useRef(Number.POSITIVE_INFINITY);
  const [covered, setCovered] = useState(0);
  const insets = useInsets();

  const showField = () => {
    if (!Number.isFinite(keyboardTop.current)) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      // A field at 600 that is 40 high, with the default 20 of room and a keyboard top of 500, is
      // hidden by 160.
      const hidden = y + height + extraHeight + extraScrollHeight - keyboardTop.current;
      // `scrollTo` takes a position in the content, not a distance, so the current offset is
      // added: from 100 it goes to 260.
      if (hidden > 0) view.current?.scrollTo({ y: offset.current + hidden, animated: true });
    });
  };
  const opened = useEffectEvent((event: KeyboardEvent) => {
    keyboardTop.current = event.endCoordinates.screenY;
    view.current?.getNativeScrollRef()?.measureInWindow((_x, y, _width, height) => {
      // A view that ends at 800 over a keyboard top of 500 gets a spacer of 300; one that ends
      // above the keyboard gets none.
      setCovered(Math.max(0, y + height - keyboardTop.current));
      setTimeout(showField, 50); // once the content has grown, or it cannot scroll that far
    });
    onKeyboardDidShow?.(event);
  });
  const closed = useEffectEvent((event: KeyboardEvent) => {
    keyboardTop.current = Number.POSITIVE_INFINITY;
    setCovered(0);
    onKeyboardDidHide?.(event);
  });
  const { takeScroller } = use(FormContext);
  const handOver = useEffectEvent((handle: ScrollHandle | null) => {
    takeScroller?.(handle);
    onRef?.(handle);
  });
  // Hands the view over after mounting and null on unmounting, so that neither receiver is left
  // with a handle to a view that is gone.
  useEffect(() => {
    handOver(view.current);
    return () => handOver(null);
  }, []);
  const opening = useEffectEvent((event: KeyboardEvent) => onKeyboardWillShow?.(event));
  const closing = useEffectEvent((event: KeyboardEvent) => onKeyboardWillHide?.(event));
  // Subscribes once per mount. The effect events read the latest props, so changed callbacks need
  // no new listeners.
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardWillShow', (event) => opening(event)),
      Keyboard.addListener('keyboardDidShow', (event) => opened(event)),
      Keyboard.addListener('keyboardWillHide', (event) => closing(event)),
      Keyboard.addListener('keyboardDidHide', (event) => closed(event)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return (
    <ScrollView
      scrollEventThrottle={16}
      {...rest}
      ref={view}
      onScroll={(event) => {
        // Recorded before the caller's handler runs, since `showField` adds to this offset.
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onFocus={showField}
      contentContainerStyle={[useInsetBottom && { paddingBottom: insets.bottom }, contentContainerStyle]}
    >
      {children}
      {covered > 0 && <View style={{ height: covered }} />}
    </ScrollView>
  );
}
