import { useEffect, useRef } from 'react';
import type { SweepProps } from './Sweep.types';

/** The browser moves it by itself. `Animated` would draw it anew in every frame, while a list is trying to scroll. */
export function Sweep({ reach, ms, isStill, children }: SweepProps) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (isStill) return;
    const passes = box.current?.animate?.({ translate: `${reach}px` }, { duration: ms, iterations: Infinity });
    return () => passes?.cancel();
  }, [reach, ms, isStill]);
  return (
    <div ref={box} style={{ position: 'absolute', inset: 0, display: 'flex', translate: `${-reach}px` }}>
      {children}
    </div>
  );
}
