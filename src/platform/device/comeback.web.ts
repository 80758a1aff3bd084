/** A browser also tells when its connection has returned. */
export function onComeback(listener: () => void): () => void {
  // The event also fires when the page is hidden, so the state is checked first.
  const look = () => document.visibilityState === 'visible' && listener();
  document.addEventListener('visibilitychange', look);
  window.addEventListener('online', listener);
  return () => {
    document.removeEventListener('visibilitychange', look);
    window.removeEventListener('online', listener);
  };
}

export function onKeptPage(listener: () => void): () => void {
  // An ordinary load fires `pageshow` too; `persisted` is true only for a page restored from the
  // browser's back/forward cache.
  const look = ({ persisted }: PageTransitionEvent) => persisted && listener();
  window.addEventListener('pageshow', look);
  return () => window.removeEventListener('pageshow', look);
}
