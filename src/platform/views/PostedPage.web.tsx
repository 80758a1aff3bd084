import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { readUrl } from '../links/readUrl';
import { backKey } from '../screen/backKey';
import type { PostedPageProps } from './PostedPage.types';

/** Posts a form into a frame. Its fields stay in the page for that moment only. */
function post(target: string, action: string, body: string): void {
  const form = document.createElement('form');
  Object.assign(form, { target, action, method: 'post', hidden: true });
  for (const [name, value] of new URLSearchParams(body))
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
  document.body.append(form);
  form.submit();
  form.remove();
}

/** A browser keeps the addresses of a frame to itself: the last page tells its own by a message. */
export function PostedPage({ action, body, onLoad, onAddress, callbacks }: PostedPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isPosted = useRef(false);
  const name = useId();

  const send = useEffectEvent(() => post(name, action, body));
  const hear = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isExpected = callbacks.some((address) => address && readUrl(address)?.origin === origin);
    if (source === frame.current?.contentWindow && isExpected && typeof data === 'string') onAddress(data);
  });
  useEffect(() => backKey.afterFrame, []);
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    if (!isPosted.current) send();
    isPosted.current = true;
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      name={name}
      title="payment"
      sandbox="allow-scripts allow-forms allow-popups allow-same-origin"
      onLoad={() => isPosted.current && onLoad()}
      style={{ flex: 1, border: 0 }}
    />
  );
}
