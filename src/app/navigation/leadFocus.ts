import type { NavigationContainerRef } from '@react-navigation/native';
import { screenFocus } from '@/platform/screen/screenFocus';

type Container = Pick<NavigationContainerRef<Record<string, object | undefined>>, 'getCurrentRoute' | 'addListener'>;

/** From now on keyboards and screen readers come along to each new screen. Gives the way to stop. */
export function leadFocus(container: Container): () => void {
  const follow = () => screenFocus.follow(container.getCurrentRoute()?.key);
  const stops = [container.addListener('ready', follow), container.addListener('state', follow)];
  return () => {
    for (const stop of stops) stop();
    screenFocus.follow(undefined);
  };
}
