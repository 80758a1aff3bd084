import { type ComponentType, createElement, useEffect, useState } from 'react';

/** What `load` gives, fetched at the first call and at hand from then on. After a failure the next call tries again. */
export function once<T extends object>(load: () => Promise<T>): () => T | Promise<T> {
  let found: T | Promise<T> | undefined;
  return () => {
    found ??= load().then(
      (loaded) => {
        found = loaded;
        return loaded;
      },
      (error) => {
        found = undefined;
        throw error;
      },
    );
    return found;
  };
}

/** `again` is there after a load that failed, and repeats it. */
export type Waiting = { again?: () => void };

/** A component whose code a browser may still have to fetch when it is first drawn; `StandIn` is drawn until then. */
export function later<Props extends object>(
  load: () => ComponentType<Props> | Promise<ComponentType<Props>>,
  StandIn: ComponentType<Props & Waiting>,
): ComponentType<Props> {
  return function Later(props) {
    const [found, setFound] = useState(load);
    const [hasFailed, setFailed] = useState(false);
    useEffect(() => {
      if (found instanceof Promise)
        found.then(
          (loaded) => setFound(() => loaded),
          () => setFailed(true),
        );
    }, [found]);
    if (!(found instanceof Promise)) return createElement(found, props);
    const again = () => {
      setFailed(false);
      setFound(load);
    };
    return <StandIn {...props} again={hasFailed ? again : undefined} />;
  };
}
