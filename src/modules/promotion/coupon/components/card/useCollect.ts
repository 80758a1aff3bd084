import { useState } from 'react';

/** Says at once that a coupon is collected, and takes it back when `collect` tells otherwise. */
export function useCollect(collect?: () => Promise<boolean>): readonly [isCollected: boolean, press: () => void] {
  const [isCollected, setCollected] = useState(false);
  const press = async () => {
    setCollected(true);
    if (!(await collect?.())) setCollected(false);
  };
  return [isCollected, press];
}
