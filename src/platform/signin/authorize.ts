import { applicationId } from 'expo-application';
import { AuthRequest, exchangeCodeAsync, ResponseType } from 'expo-auth-session';
import { Platform } from 'react-native';
import { openInApp } from '../links/browser';
import { links } from '../links/links';
import { settle } from '../settle';
import type { Provider } from './authorize.types';

async function ask({
  scopes,
  redirectUri = `${applicationId}:/oauthredirect`,
  clientId,
  extraParams,
  ...pages
}: Provider) {
  const givesCode = Boolean(pages.tokenEndpoint);
  const responseType = givesCode ? ResponseType.Code : ResponseType.Token;
  const setup = { clientId, scopes: [...scopes], redirectUri, responseType, usePKCE: givesCode, extraParams };
  const request = new AuthRequest(setup);
  const answer = await request.promptAsync(pages);
  if (answer.type !== 'success') return undefined;
  if (!givesCode) return answer.authentication?.accessToken;
  const proof = { code_verifier: request.codeVerifier ?? '' };
  const code = answer.params.code ?? '';
  return (await exchangeCodeAsync({ clientId, code, redirectUri, extraParams: proof }, pages)).accessToken;
}

/** Shows the sign-in page of a provider over the app. The access token that it gives, if the member goes through. */
export const askForToken = (provider: Provider): Promise<string | undefined> => settle(() => ask(provider), undefined);

/** Shows a sign-in page whose answer comes as a link to the app; a browser has no such links and gives its query. */
export async function openSigninPage(url: string): Promise<string | undefined> {
  await (Platform.OS === 'ios' ? links.open(url) : openInApp(url));
  return undefined;
}
