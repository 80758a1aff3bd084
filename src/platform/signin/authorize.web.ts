import { uuid } from '../device/uuid';
import type { Provider } from './authorize.types';

/**
 * Opens a page in a window of its own and gives the query with which it comes back to public/signed-in.html, or nothing
 * when it is closed. Call it straight from a press, or the browser blocks the window.
 */
export function openSigninPage(url: string): Promise<string | undefined> {
  const page = window.open(url, '_blank', 'popup,width=480,height=720');
  if (!page) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    const finish = (query?: string) => {
      clearInterval(watch);
      window.removeEventListener('message', hear);
      page.close();
      resolve(query);
    };
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source === page && origin === window.location.origin && typeof data === 'string') finish(data);
    };
    const watch = setInterval(() => page.closed && finish(), 500);
    window.addEventListener('message', hear);
  });
}

/** The access token that a provider gives, if the member goes through. */
export async function askForToken(provider: Provider): Promise<string | undefined> {
  const state = uuid();
  const query = new URLSearchParams({
    client_id: provider.clientId,
    redirect_uri: `${window.location.origin}/signed-in.html`,
    response_type: 'token',
    scope: provider.scopes.join(' '),
    state,
    ...provider.extraParams,
  });
  const answer = new URLSearchParams(await openSigninPage(`${provider.authorizationEndpoint}?${query}`));
  return answer.get('state') === state ? (answer.get('access_token') ?? undefined) : undefined;
}
