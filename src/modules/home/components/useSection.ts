import { useEffect, useState } from 'react';

/**
 * Asks for a block's content when the block is first drawn, and again when `language` changes. Nothing before the
 * answer, and none after a failure.
 */
export function useSection<Section>(fetch: () => Promise<Section | undefined>, language?: string): Section | undefined {
  const [section, setSection] = useState<Section>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the content comes in the language of the moment
  useEffect(() => {
    let isDrawn = true;
    const show = (found?: Section) => isDrawn && setSection(found);
    fetch().then(show, () => show());
    return () => {
      isDrawn = false;
    };
  }, [fetch, language]);
  return section;
}
