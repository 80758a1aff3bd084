import { useEffect, useEffectEvent } from 'react';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { openStream } from '@/platform/sse';

/** The payment service's kinds of messages. Every one means the same here: something has happened. */
export const NotificationType = { PAYMENT: 'PAYMENT_NOTIFICATION', MESSAGE: 'MESSAGE_NOTIFICATION' } as const;

/** Listens, while the calling screen shows, to what happens with a payment reference. */
export function usePaymentEvent(paymentRef: string, onMessage: () => void): void {
  const hear = useEffectEvent(onMessage);
  useEffect(() => {
    if (!paymentRef) return;
    return openStream(`${ServiceURLs.sseSendEvent}/${encodeURIComponent(paymentRef)}`, {
      onEvent: ({ event = 'message' }) => {
        if (event === 'message') hear();
      },
    });
  }, [paymentRef]);
}
