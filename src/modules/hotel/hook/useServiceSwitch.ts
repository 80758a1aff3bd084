/*
 * Counts consecutive long touches on the element that takes the returned responder handlers, and
 * at the fifth rewrites the hotel addresses in `ServiceURLs`. That object is shared, so the flip
 * reaches whatever reads the addresses afterwards. The current side is read back from the search
 * address instead of being stored here.
 */
import { useRef } from 'react';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { settings } from '@/core/settings';
import { tell } from '@/platform/screen/alert';

const LONG_MS = 1000;
const TOUCHES = 5;

function flipServices(): void {
  const base = (host: string) => `${host}/hotel/search/v2/api`;
  // An address that is not exactly the gateway's counts as not production, so from such a start
  // the first flip goes to production.
  const isProduction = ServiceURLs.hotelSearch === `${base(settings.hosts.gateway)}/searching`;
  const next = base(isProduction ? settings.hotelDevelopmentHost || settings.hosts.gateway : settings.hosts.gateway);
  ServiceURLs.hotelSearch = `${next}/searching`;
  ServiceURLs.hotelBooking = `${next}/booking`;
  tell(isProduction ? 'Dev' : 'Prod');
}

/** Lets testers switch the hotel services between production and development for the run, by five long touches. */
export function useServiceSwitch() {
  // Mutated in place, so the count outlives renders without causing one.
  const { current: touches } = useRef({ start: 0, count: 0 });
  const onToggleConfig = () => {
    // A touch of 1000 ms adds to the run; one of 999 ms starts it over from 0.
    touches.count = Date.now() - touches.start >= LONG_MS ? touches.count + 1 : 0;
    if (touches.count < TOUCHES) return;
    touches.count = 0;
    flipServices();
  };
  return {
    onStartShouldSetResponder: () => true,
    onResponderGrant: () => {
      touches.start = Date.now();
    },
    onResponderRelease: onToggleConfig,
  };
}
