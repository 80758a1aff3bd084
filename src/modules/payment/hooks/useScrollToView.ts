import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import type { ScrollHandle } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';

/** Scrolls until this view stands at the top. */
export type ScrollToView = (view: ComponentRef<typeof View>) => void;

/** `onRef` goes to the scroll area. */
export function useScrollToView() {
  const area = useRef<ScrollHandle>(null);
  const onRef = (handle: ScrollHandle | null) => {
    area.current = handle;
  };
  const scrollToView: ScrollToView = (view) => {
    const content = area.current?.getInnerViewRef();
    if (content) view.measureLayout(content, (_x, y) => area.current?.scrollTo({ y, animated: true }));
  };
  return { onRef, scrollToView };
}
