import { useEffect } from 'react';
import type { LoyaltyNavigation } from '../routes';

/** Puts a title of the screen's own in the place of its route's. */
export function useScreenTitle(navigation: LoyaltyNavigation, title = ''): void {
  useEffect(() => navigation.setOptions({ headerTitle: title }), [navigation, title]);
}
