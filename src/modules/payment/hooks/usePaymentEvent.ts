import { useEffect, useEffectEvent } from 'react';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { openStream } from '@/platform/network/sse';

/**
 * Listens, while the calling screen shows, to what happens with a payment reference. Messages are of several kinds, and
 * all mean the same here: something has happened. So it may have while the stream was down.
 */
export function usePaymentEvent(paymentRef: string, onMessage: () => void): void {
  const hear = useEffectEvent(onMessage);
  useEffect(() => {
    if (!paymentRef) return;
    return openStream(`${ServiceURLs.sseSendEvent}/${encodeURIComponent(paymentRef)}`, {
      onEvent: ({ event = 'message' }) => {
        if (event === 'message') hear();
      },
      onReturn: () => hear(),
    });
  }, [paymentRef]);
}
