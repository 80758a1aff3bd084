/** A browser also tells when its connection has returned. */
export function onComeback(listener: () => void): () => void {
  const look = () => document.visibilityState === 'visible' && listener();
  document.addEventListener('visibilitychange', look);
  window.addEventListener('online', listener);
  return () => {
    document.removeEventListener('visibilitychange', look);
    window.removeEventListener('online', listener);
  };
}
