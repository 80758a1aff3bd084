import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { Platform, View, type ViewProps } from 'react-native';

type Props = ViewProps & { inert: boolean };

/** A view that fingers, keyboards and screen readers pass over while it is drawn but out of sight. */
export function Inert({ inert, pointerEvents, ...rest }: Props) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    if (Platform.OS === 'web' && view.current) (view.current as unknown as HTMLElement).inert = inert;
  }, [inert]);
  return <View {...rest} ref={view} aria-hidden={inert || undefined} pointerEvents={inert ? 'none' : pointerEvents} />;
}
