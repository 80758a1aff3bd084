/*
 * Holds the state behind the consent screens and carries it to and from the two managers. Loading
 * goes through ConsentStore into the observable lists, and a switch moves a value in valueAccept
 * alone. Accepting turns lists and switches into answers that the managers write to the phone. The
 * lists have to be loaded before that, as what is not in them is not stored.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { ImageManager } from '@/common/assets/ImageManager';
import { type Language, LanguageManager } from '@/core/locale/LanguageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { Questions } from '@/core/state/Questions';
import { type Consent, ConsentManager } from '../managers/ConsentManager';
import { type Policy, TermPolicyManager } from '../managers/TermPolicyManager';
import type { ConsentStore } from './ConsentStore';
import { ConsentTypeEnum } from './ConsentTypeEnum';

type Icon = keyof typeof ImageManager.v2.icon32;

export interface ConsentSetting {
  readonly key: string;
  readonly type: string;
  readonly icon: Icon;
  readonly title: string;
  readonly subTitle: string;
  readonly details: string;
  readonly value: boolean;
  /** Moves the switch; a consent that is always on has none. */
  readonly onPress?: (value: boolean) => void;
}

/**
 * Necessary and any unknown type get the security picture.
 */
function iconOf(type: string): Icon {
  if (type === ConsentTypeEnum.Analytic) return 'Analytic';
  return type === ConsentTypeEnum.Marketing ? 'megaphone_illus' : 'security_illus';
}

/**
 * Language ids such as TH and locales such as th differ in case.
 */
const isSameCode = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** What the consent screens show, and the switch positions until they are accepted. */
export class ConsentUIStore {
  /** The current language first. */
  settingLanguage: readonly Language[] = [];
  languageVisible = false;
  isLoading = false;
  isLoadingPolicy = false;
  consent: readonly Consent[] = [];
  /**
   * By type, not by key. Moves made here are lost when getConsent builds the map anew.
   */
  valueAccept = new Map<string, boolean>();
  policy: readonly Policy[] = [];
  /**
   * The language of the policies shown; empty when the next getPolicy must ask.
   */
  localePolicy = '';
  private readonly questions = new Questions();

  constructor(readonly store: ConsentStore) {
    // The lists are replaced whole and not changed in place, so watching the reference is enough.
    // The map stays fully observable, since switches change it in place.
    makeAutoObservable<this, 'questions'>(this, {
      store: false,
      questions: false,
      settingLanguage: observableRef,
      consent: observableRef,
      policy: observableRef,
    });
  }

  get currentLanguage(): { icon: string; text: string } | undefined {
    const { locale } = this.store.rootStore.locale;
    const language = this.settingLanguage.find(({ id }) => isSameCode(id, locale));
    return language && { icon: language.image, text: language.id };
  }

  get consentSettingList(): readonly ConsentSetting[] {
    return this.consent.map(({ key, type, name, subTitle, detail, forceEnable }) => ({
      key,
      type,
      icon: iconOf(type),
      title: name,
      subTitle,
      details: detail,
      value: this.valueAccept.get(type) ?? false,
      onPress: forceEnable ? undefined : (value) => this.valueAccept.set(type, value),
    }));
  }

  /** Loads the consents, each switch as it was last accepted; on, where nothing was answered yet. */
  async getConsent(): Promise<void> {
    this.isLoading = true;
    const consent = await this.store.getConsentList();
    // With 'false' stored, the type has an answer but not a yes, and the switch is off; with
    // nothing stored it is on. A stored '1' also gives off.
    this.valueAccept = new Map(
      consent.map(({ type }) => [
        type,
        !ConsentManager.acceptConsentByType(type) || ConsentManager.consentByType(type),
      ]),
    );
    this.consent = consent;
    this.isLoading = false;
  }

  async getPolicy(locale: string = LocaleManager.locale): Promise<void> {
    // Asked before the language is compared, so that going back to the one already shown also
    // outdates a load still under way.
    const counts = this.questions.ask();
    if (this.localePolicy !== locale) {
      this.isLoadingPolicy = true;
      const policy = await this.store.getPolicyList(locale);
      // A newer call has taken over and clears isLoadingPolicy itself, so the flag is left alone.
      if (!counts()) return;
      this.policy = policy;
      // After a failure it is that of another language, or empty: the next call asks again.
      this.localePolicy = policy.length ? TermPolicyManager.locale : '';
    }
    this.isLoadingPolicy = false;
  }

  getLanguage(locale: string): void {
    const isCurrent = ({ id }: Language) => isSameCode(id, locale);
    const { language } = LanguageManager;
    this.settingLanguage = [...language.filter(isCurrent), ...language.filter((other) => !isCurrent(other))];
  }

  getConsentByType(type: string): Consent | undefined {
    return this.consent.find((consent) => consent.type === type);
  }
  getPolicyByType(type: string): Policy | undefined {
    return this.policy.find((policy) => policy.type === type);
  }

  /**
   * Moves the switches without storing them; acceptConsent does that.
   */
  checkAllConsent(): void {
    for (const { type } of this.consent) this.valueAccept.set(type, true);
  }

  acceptConsent(): Promise<void> {
    return ConsentManager.setConsent(
      this.consent.map(({ type, key }) => ({ type, key, value: this.valueAccept.get(type) ?? false })),
    );
  }
  acceptPolicy(): Promise<void> {
    return TermPolicyManager.setPolicy(this.policy.map(({ type, key }) => ({ type, key, value: true })));
  }
  /**
   * One after the other: when a policy cannot be stored, no consent is written and the error
   * reaches the caller. Policies already written are not taken back.
   */
  async onAcceptApp(): Promise<void> {
    await this.acceptPolicy();
    await this.acceptConsent();
  }
}
