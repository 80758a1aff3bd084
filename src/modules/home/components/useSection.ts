import { useContext, useEffect, useState } from 'react';
import { Loading } from './Together';

/** Asks for a block's content once, when the block is first drawn. Nothing before the answer, and none after a failure. */
export function useSection<Section>(fetch: () => Promise<Section | undefined>): Section | undefined {
  const begin = useContext(Loading);
  const [section, setSection] = useState<Section>();
  useEffect(() => {
    let isDrawn = true;
    const done = begin();
    const show = (found?: Section) => {
      if (isDrawn) setSection(found);
      done();
    };
    fetch().then(show, () => show());
    return () => {
      isDrawn = false;
    };
  }, [fetch, begin]);
  return section;
}
