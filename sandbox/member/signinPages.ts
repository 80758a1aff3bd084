/*
 * Plays the part of the providers' sign-in pages. A first visit shows the sample people as links;
 * each link leads back to the same path with the choice added as `account`, and that second visit
 * redirects to the app with a token, a code or an error. LINE takes one more step through `/line`,
 * which passes the result to the web app or opens the phone app. Which web app it was is
 * remembered by `state` between those visits.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { socialPeople } from './socialAccounts.ts';

/**
 * The keys are the channel names in the path of the page, and a channel that is not among them
 * gets a 404.
 */
const providers: Record<string, { readonly name: string; readonly color: string }> = {
  google: { name: 'Google', color: '#4285f4' },
  facebook: { name: 'Facebook', color: '#0866ff' },
  apple: { name: 'Apple', color: '#111' },
  line: { name: 'LINE', color: '#06c755' },
};

const words = {
  en: { choose: 'Choose an account to continue to Wendora', cancel: 'Cancel', back: 'Back to Wendora' },
  th: { choose: 'เลือกบัญชีเพื่อเข้าใช้งาน Wendora', cancel: 'ยกเลิก', back: 'กลับไปที่ Wendora' },
};
/**
 * Only the start of the header counts: 'th-TH,en' gives Thai, and 'en,th' gives English, as does a
 * missing header.
 */
const wordsFor = ({ headers }: FastifyRequest) => words[/^th/.test(headers['accept-language'] ?? '') ? 'th' : 'en'];

/**
 * Replaces the signs that have a meaning in HTML by their numbers, so & becomes &#38;. It makes
 * text fit for an attribute in quotes as well.
 */
const asMarkup = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * The body goes in as it is, so whoever calls this has to escape what came with the request.
 */
const page = ({ name = '', color = '' } = {}, body = '') => `<!doctype html>
<html><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${name}</title>
<style>
  @font-face { font-family: Words; src: url(/pages/fonts/400) }
  body { margin: 0 auto; max-width: 24rem; padding: 40px 24px; color: #26334d;
    font: 16px/1.5 Words, system-ui, sans-serif }
  h1 { margin: 0; font-size: 1.75rem; color: ${color} } p { margin: 4px 0 24px }
  a { display: block; padding: 14px 16px; border: 1px solid #dbe2ee; border-radius: 14px; margin: 10px 0;
    color: inherit; text-decoration: none } a:hover, a:focus { border-color: ${color} }
  a:last-child { border-color: transparent; text-align: center } small { display: block; color: #66728a }
</style><h1>${name}</h1>${body}</html>`;

type Query = Record<string, string>;
type Visit = FastifyRequest<{ Querystring: Query }>;

/** The pages on which people sign in with an account at another, and the one that leads from LINE back to the app. */
export const signinPages: Service = (app, world) => {
  /** The web apps that sent people to LINE, by `state`. Apps on phones have no address. */
  const webApps = new Map<string, string>();
  /** Who chose an account of Google's last: unless it is told to ask, its page signs them in again. */
  let signedIn: string | undefined;
  const show = (reply: FastifyReply, text: string) => reply.type('text/html; charset=utf-8').send(text);

  function choose(request: Visit, reply: FastifyReply, channel: string) {
    const { query, headers } = request;
    // `URL.parse` gives null for a missing or broken address instead of throwing, and then no
    // origin is remembered.
    const { origin } = URL.parse(headers.referer ?? '') ?? {};
    if (origin && query.state) webApps.set(query.state, origin);
    const { choose, cancel } = wordsFor(request);
    // Carries the whole query along, since the second visit needs `redirect_uri` and `state`
    // again. The link for cancelling is the same with an empty account.
    const link = (account: string, text: string) =>
      `<a href="?${asMarkup(String(new URLSearchParams({ ...query, account })))}">${text}</a>`;
    const people = socialPeople.map(({ name, email }) => link(email, `${name}<small>${email}</small>`));
    return show(reply, page(providers[channel], `<p>${choose}</p>${people.join('')}${link('', cancel)}`));
  }

  /** What a provider tells the app of the choice: a token or code of the account, unless it was cancelled. */
  function result(channel: string, name: string, { account = '', state = '' }: Query): URLSearchParams {
    // An empty or unknown account counts as cancelled and gives `error=access_denied`. The `state`
    // goes back in both cases, so that the app can match the answer to its request.
    const isKnown = socialPeople.some(({ email }) => email === account);
    const given = isKnown ? [name, world.socialAccounts.give(channel, account)] : ['error', 'access_denied'];
    return new URLSearchParams([given, ['state', state]]);
  }

  app.get<{ Params: { channel: string }; Querystring: Query }>('/signin-pages/:channel', async (request, reply) => {
    const { query, params } = request;
    if (!providers[params.channel]) throw new Refusal(404, 'No such page', 404);
    const isGoogle = params.channel === 'google';
    // Undefined means that nothing was chosen yet, and an empty string that the visitor cancelled,
    // hence `??` and not `||`. Google's page skips the choice when somebody has chosen before,
    // unless the query asks for `select_account`.
    const account = query.account ?? (isGoogle && query.prompt !== 'select_account' ? signedIn : undefined);
    if (account === undefined) return choose(request as Visit, reply, params.channel);
    // Cancelling gives an empty string, which leaves the earlier choice in place.
    if (isGoogle) signedIn = account || signedIn;
    // The token travels behind a #, the part of an address that browsers do not send to a server.
    return reply.redirect(`${query.redirect_uri}#${result(params.channel, 'access_token', { ...query, account })}`);
  });

  app.get('/oauth2/v2.1/authorize', async (request: Visit, reply) => {
    const { query } = request;
    if (query.account === undefined) return choose(request, reply, 'line');
    // The code is joined on with &, so `redirect_uri` must already have a query of its own, for
    // example a `type`.
    return reply.redirect(`${query.redirect_uri}&${result('line', 'code', query)}`);
  });

  app.get('/line', async (request: Visit, reply) => {
    const { type, ...rest } = request.query;
    // Everything but `type` is passed on as it came; `link` becomes `socialMediaLink`, and any
    // other value or none becomes `signin`.
    const answer = new URLSearchParams({ ...rest, type: type === 'link' ? 'socialMediaLink' : 'signin' });
    const webApp = webApps.get(rest.state ?? '');
    if (webApp) return reply.redirect(`${webApp}/signed-in.html?${answer}`);
    const link = asMarkup(`vovazuzodizov://auth/line?${answer}`);
    const refresh = `<meta http-equiv="refresh" content="0; url=${link}">`;
    // The page opens the app by itself at once, and the link stays for a browser that does not
    // follow.
    return show(reply, page(providers.line, `${refresh}<p></p><a href="${link}">${wordsFor(request).back}</a>`));
  });
};
