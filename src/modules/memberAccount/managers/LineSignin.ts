import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { Fields } from '@/core/network/Fields';
import { InTurn } from '@/core/state/InTurn';
import { uuid } from '@/platform/device/uuid';
import { openSigninPage } from '@/platform/signin/authorize';
import { lineSigninPage } from './SocialSignin';

/** What the member wants with the LINE account: to sign in, or to link it to the account that is signed in. */
type Purpose = 'signin' | 'link';

const ATTEMPT = 'lineAttempt';
const TIME_TO_SIGN_IN = 10 * 60_000;
const nonce = process.env.EXPO_PUBLIC_LINE_NONCE || 'p3r8s6vu';
const storage = StorageManager.default;
const turns = new InTurn();

function address(purpose: Purpose, state: string): string {
  const query = [
    ['response_type', 'code'],
    ['client_id', ConfigurationManager.get('line.client.id') ?? ''],
    ['redirect_uri', `${ConfigurationManager.get('line.auth.redirect.url') ?? ''}?type=${purpose}`],
    ['state', state],
    ['scope', 'profile%20openid%20email%20given_name%20family_name%20birthdate%20phone'],
    ['bot_prompt', 'normal'],
    ['nonce', nonce],
  ];
  return `${lineSigninPage}?${query.map((pair) => pair.join('=')).join('&')}`;
}

/** Whether an answer is to the attempt that is open, which it ends. */
async function take(purpose: Purpose, state?: string): Promise<boolean> {
  const attempt = new Fields(JSON.parse((await storage.getData(ATTEMPT)) || '{}'));
  const age = Date.now() - attempt.number('time', Number.NaN);
  const isOpen = attempt.text('purpose') === purpose && age >= 0 && age < TIME_TO_SIGN_IN;
  // The page between LINE and the app need not pass `state` on; another one is of an attempt that is not ours.
  if (!isOpen || (state && state !== attempt.text('state'))) return false;
  await storage.removeData([ATTEMPT]);
  return true;
}

/**
 * LINE answers with a link to the app, and anybody can make such a link: with a code of their own it would sign the
 * member in to a stranger's account, or link a stranger to the member's. So the app takes one answer to each question.
 */
export const LineSignin = {
  /** Call it straight from a press: browsers block the page otherwise. */
  async open(purpose: Purpose): Promise<void> {
    const state = uuid().replaceAll('-', '').slice(0, 10);
    // The attempt is kept on the phone's disk, since the system may end the app while the member is with LINE.
    storage.setData([[ATTEMPT, JSON.stringify({ purpose, state, time: Date.now() })]]).catch(() => {});
    const answer = await openSigninPage(address(purpose, state));
    if (answer) await DeeplinkManager.parse(`auth/line?${answer}`);
  },

  /** Whether the member asked for this answer. True once. */
  accepts(purpose: Purpose, state?: string): Promise<boolean> {
    return turns.run(() => take(purpose, state)).catch(() => false);
  },
};
