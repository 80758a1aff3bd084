/*
 * Keeps the switches of the social accounts and runs the linking and unlinking behind them. Google
 * and Facebook answer through a window, Apple through a call, and LINE later through a link into
 * the app; all of them end in `handleSigninSuccess`, which sends the token and tells the outcome.
 * Linking and unlinking share one runner, and the list is rebuilt from the sources after each
 * success.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ErrorReportManager } from '@/core/ErrorReportManager';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberChange } from '@/core/state/onMemberChange';
import { MemberQuestions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { type OAuthChannel, OAuthChannelEnum } from '@/modules/memberAccount/api/OAuthChannelEnum';
import { LineSignin } from '@/modules/memberAccount/managers/LineSignin';
import { SocialSignin } from '@/modules/memberAccount/managers/SocialSignin';
import { isChannelOffered } from '@/modules/memberAccount/stores/isChannelOffered';
import { askFirst, tell } from '../stores/dialogs';

const { GOOGLE, FACEBOOK, APPLE, LINE } = OAuthChannelEnum;

/** `key` is the label of a row, and names its switch too. */
const channels = [
  { key: 'social.media.google', type: GOOGLE, icon: 'iconGoogle' },
  { key: 'social.media.facebook', type: FACEBOOK, icon: 'iconFacebook' },
  { key: 'social.media.apple', type: APPLE, icon: 'iconApple' },
  { key: 'social.media.line', type: LINE, icon: 'iconLine' },
] as const;

/**
 * The literal types of the table are kept, so that after the LINE and Apple branches `toggle` can
 * pass the rest to `signinInWindow`.
 */
type SocialMedia = (typeof channels)[number] & { readonly linked: boolean };

/** The accounts at others that sign in to the member's. */
export class SocialMediaUIStore {
  /**
   * Observed by reference, with `linked` fixed when a row is made: a change shows only once
   * `getSocailMedia` has built a new list.
   */
  socialMedailList: readonly SocialMedia[] = [];
  private readonly sending = new OneAtATime();
  private readonly questions = new MemberQuestions();

  constructor(readonly rootStore: RootStore) {
    // `getLineAccessToken` is left out and so is not bound either: call it on the store, do not
    // pass it around as a bare function.
    makeAutoObservable<this, 'sending' | 'questions'>(
      this,
      {
        rootStore: false,
        sending: false,
        questions: false,
        getLineAccessToken: false,
        socialMedailList: observableRef,
      },
      { autoBind: true },
    );
    // Another member must not see the links of the one before, so the list starts again with
    // nothing linked.
    onMemberChange(rootStore, () => this.getSocailMedia([]));
  }

  /**
   * Looked up on use, because `AccountProfileStore` is still being built when this constructor
   * runs.
   */
  private get store() {
    return this.rootStore.AccountProfileStore.SocialMediaStore;
  }

  getSocailMedia(sources: readonly string[]): void {
    const offered = channels.filter(isChannelOffered);
    this.socialMedailList = offered.map((row) => ({ ...row, linked: sources.includes(row.type) }));
  }
  /** The screen has closed: a window of Google or Facebook that is still open links nothing. */
  close(): void {
    this.questions.drop('window');
  }

  /** Call it straight from the press: browsers block the provider's window otherwise. */
  async toggle({ type, linked }: SocialMedia): Promise<void> {
    if (linked) this.unLinkSocialMedia(type);
    else if (type === LINE) await this.signinWithLine();
    else if (type === APPLE) await this.signinWithApple();
    else await this.signinInWindow(type);
  }

  /**
   * The question is asked before the window opens, so that `close` can drop it in the meantime; a
   * token that arrives after that is ignored. Nothing is awaited ahead of `askToken`, which keeps
   * the window tied to the press. A failed or abandoned sign-in ends silently.
   */
  private async signinInWindow(channel: typeof GOOGLE | typeof FACEBOOK): Promise<void> {
    const counts = this.questions.ask('window');
    const token = await SocialSignin.askToken(channel).catch(() => undefined);
    if (token && counts()) await this.handleSigninSuccess(channel, token);
  }
  /**
   * A failure is reported but not shown. The linking is not awaited, so this resolves before the
   * outcome is told.
   */
  async signinWithApple(): Promise<void> {
    try {
      const { accessToken } = await SocialSignin.askApple();
      if (accessToken) void this.handleSigninSuccess(APPLE, accessToken);
    } catch (error) {
      void ErrorReportManager.capture(error);
    }
  }
  /**
   * Only opens the page; its answer arrives through `getLineAccessToken`.
   */
  signinWithLine(): Promise<void> {
    return LineSignin.open('link').catch(() => {});
  }
  /** The answer comes as a link to the app, at any time and from anybody. */
  async getLineAccessToken(code: string, state?: string): Promise<void> {
    if (await LineSignin.accepts('link', state)) await this.handleSigninSuccess(LINE, code);
  }

  /**
   * For "line", the sources `['google', 'line']` mean success, `['google']` a failure, and an
   * empty list that the account could not be linked because it is in use.
   */
  async handleSigninSuccess(channel: OAuthChannel, token: string): Promise<void> {
    const sources = await this.sending.run(() => whileBusy(() => this.store.linkSocialMedia(channel, token)));
    // No result means that there is nothing to tell, and without a token the member has signed out
    // while the request ran, so neither list nor alert may follow.
    if (!sources || !AuthManager.token) return;
    if (sources.length === 0)
      tell(
        ['alert.social.media.link.has.used.header', 'alert.social.media.link.has.used.title'],
        'member.signup.button.close',
      );
    else if (sources.includes(channel)) {
      this.getSocailMedia(sources);
      tell(['alert.social.media.link.success.header', 'alert.social.media.link.success.title']);
    } else tell(['alert.social.media.link.fail.header', 'alert.social.media.link.fail.title']);
  }

  /**
   * Asks first, and touches the profile and the list only after the service has accepted. Until
   * then, and after a refusal, the switch stays on.
   */
  unLinkSocialMedia(channel: OAuthChannel): void {
    const unlink = async () => {
      if (await whileBusy(() => this.store.unLinkSocialMedia(channel))) {
        this.dropSource(channel);
        tell(['alert.social.media.unlink.success.header', 'alert.social.media.unlink.success.title']);
      } else tell(['alert.social.media.unlink.error.header', 'alert.social.media.unlink.error.title']);
    };
    askFirst(['alert.social.media.unlink.header', 'alert.social.media.unlink.title'], () => this.sending.run(unlink), {
      buttonRow: false,
    });
  }

  /** One entry goes: a channel that also opened the account is listed twice, and still signs in. */
  private dropSource(channel: OAuthChannel): void {
    const profile = this.rootStore.ProfileStore.profileInfo;
    if (!profile) return;
    // Of `['google', 'line', 'google']` only place 0 goes, and Google still shows as linked. A
    // channel that is not listed gives -1, which matches no place, so all entries stay.
    const place = profile.registerSource.indexOf(channel);
    profile.registerSource = profile.registerSource.filter((_source, index) => index !== place);
    this.getSocailMedia(profile.registerSource);
  }
}
