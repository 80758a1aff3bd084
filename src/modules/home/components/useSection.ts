import { useEffect, useState } from 'react';

/** Asks for a block's section once, when the block is first drawn. Nothing before the answer, and none after a failure. */
export function useSection<Section>(fetch: () => Promise<Section | undefined>): Section | undefined {
  const [section, setSection] = useState<Section>();
  useEffect(() => {
    let isDrawn = true;
    fetch().then(
      (found) => isDrawn && setSection(found),
      () => {}, // a block without content is not shown
    );
    return () => {
      isDrawn = false;
    };
  }, [fetch]);
  return section;
}
