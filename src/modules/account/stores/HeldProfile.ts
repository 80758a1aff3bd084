import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { ImageManager } from '@/common/assets/ImageManager';
import { AuthManager } from '@/core/auth/AuthManager';
import { MemberQuestions } from '@/core/state/Questions';
import { ProfileManager } from '../managers/ProfileManager';
import { copyRecord } from '../models/copyRecord';
import { Family } from '../models/Family';
import { Personal } from '../models/Personal';
import { Points } from '../models/Points';
import { ProfileAccount } from '../models/ProfileAccount';
import { ProfileResult } from '../models/ProfileResult';
import type { Id } from '../models/readId';

/** Parts of the personal data that have loads of their own; a reload of the profile leaves them as they are. */
const loadedApart: readonly (keyof Personal)[] = [
  'address',
  'taxinvoiceaddress',
  'passport',
  'image',
  'profileMobiles',
  'profileEmails',
  'mileage',
  'contact',
];

/** What is held of the signed-in member: profile, account, family and points. */
export abstract class HeldProfile {
  /** Shown in place of a photo. */
  readonly imageProfile = ImageManager.google.Profile_Default;
  profileInfo?: ProfileResult = undefined;
  profileAccount?: ProfileAccount = undefined;
  profileFamily: readonly Family[] = [];
  points = new Points();
  /** The family member whose screens are open. */
  selectFamilyId?: Id = undefined;
  /** The sheet for a new photo is open. */
  modalVisible = false;
  ModalDistanceUnit = false;
  private readonly questions = new MemberQuestions();
  /** `memberChanges` at the last full load: what is held is of that member. */
  private loadedFor?: number;
  /** The family could not be loaded after its last change. */
  private isFamilyOld = false;

  constructor(readonly rootStore: RootStore) {
    makeObservable(this, {
      profileInfo: observable,
      profileAccount: observable,
      profileFamily: observableRef,
      points: observable,
      selectFamilyId: observable,
      modalVisible: observable,
      ModalDistanceUnit: observable,
      getNumberFamily: computed,
      getFamilyById: computed,
      updateProfileInfo: action,
      clearProfile: action,
      selectFamily: action,
    });
  }

  get getNumberFamily(): number {
    return this.profileFamily.length;
  }
  /** The selected family member, or an empty one to fill in. */
  get getFamilyById(): Family {
    return (this.selectFamilyId && this.MemberInfo(this.selectFamilyId)) || new Family();
  }
  MemberInfo(id: Id): Family | undefined {
    return this.profileFamily.find((member) => member.id === id);
  }
  selectFamily(id: Id | undefined): void {
    this.selectFamilyId = id;
  }
  /** A copy to edit. */
  get getPersonal(): Personal {
    return copyRecord(this.profileInfo?.personal ?? new Personal());
  }

  /** Never fails. A member whose first load fails is signed out; a later one that fails takes nothing away. */
  setupProfile(): Promise<void> {
    return this.loadAll(() => ProfileManager.setupProfile());
  }
  setupProfileRefresh(): Promise<void> {
    return this.loadAll(() => ProfileManager.setupProfileRefresh());
  }
  setupProfileForKudora(): Promise<void> {
    return this.setupProfile();
  }

  private async loadAll(load: () => ReturnType<typeof ProfileManager.setupProfile>): Promise<void> {
    const { isAuthenticated, memberChanges } = this.rootStore.AuthStore;
    if (!isAuthenticated) return;
    const counts = this.questions.ask('profile', 'account', 'family', 'points');
    const held = this.loadedFor === memberChanges ? this : undefined;
    try {
      const { profileInfo, profileAccount, profileFamily, points } = await load();
      runInAction(() => {
        if (counts('profile')) this.profileInfo = profileInfo;
        if (counts('account')) this.profileAccount = profileAccount ?? held?.profileAccount;
        if (counts('family')) this.profileFamily = profileFamily ?? held?.profileFamily ?? [];
        if (counts('points')) this.points = points ?? held?.points ?? new Points();
      });
      if (counts('account')) this.loadedFor = memberChanges;
    } catch {
      if (!held && counts('account')) AuthManager.turnAway();
    }
  }

  /** Reloads the profile alone. */
  async setupPersonal(): Promise<void> {
    const counts = this.questions.ask('profile');
    const loaded = await ProfileManager.setupPersonal();
    if (!loaded) throw new Error('Not Login');
    runInAction(() => {
      if (counts('profile')) this.profileInfo = loaded.profileInfo;
    });
  }
  /** Renews the held profile in place after a change, which is saved even if this fails: it shows later then. */
  async setupProfileInfo(): Promise<void> {
    if (!this.rootStore.AuthStore.isAuthenticated) return;
    const counts = this.questions.ask('profile');
    const loaded = await ProfileManager.getProfile().catch(() => undefined);
    if (loaded && this.profileInfo && counts()) this.updateProfileInfo(loaded);
  }
  updateProfileInfo({ personal, ...profile }: ProfileResult): void {
    const held = this.profileInfo;
    if (!held) throw new Error('There is no profile to renew');
    const { phone, email } = held.personal;
    const kept = Object.fromEntries(loadedApart.map((name) => [name, held.personal[name]]));
    Object.assign(held, profile);
    Object.assign(held.personal, personal, kept, { phone: personal.phone ?? phone, email: personal.email ?? email });
  }

  /** A failure leaves the family as it is held: an empty list would invite the member to add everybody again. */
  async setUpFamilyList(): Promise<void> {
    if (!this.rootStore.AuthStore.isAuthenticated) return;
    const counts = this.questions.ask('family');
    const family = await ProfileManager.getFamily();
    runInAction(() => {
      if (family && counts()) this.profileFamily = family;
    });
    if (counts()) this.isFamilyOld = !family;
  }
  /**
   * Whether the family is known with its last change. Ask before somebody is added: an earlier try may have added them,
   * and its answer was lost.
   */
  async isFamilyKnown(): Promise<boolean> {
    if (this.isFamilyOld) await this.setUpFamilyList();
    return !this.isFamilyOld;
  }

  async setupProfileInfoPersonal(): Promise<void> {
    if (this.rootStore.AuthStore.isAuthenticated) await this.loadPart('personal', ProfileManager.getProfilePersonal());
  }
  setupMileage(): Promise<void> {
    return this.loadPart('mileage', ProfileManager.setupMileage());
  }
  setupContract(): Promise<void> {
    return this.loadPart('contact', ProfileManager.setupContract());
  }
  setupAddress(): Promise<void> {
    return this.loadPart('addresses', ProfileManager.setupAddress());
  }
  setupPassport(): Promise<void> {
    return this.loadPart('passport', ProfileManager.setupPassport());
  }
  setupHealth(): Promise<void> {
    return this.loadPart('health', ProfileManager.setupHealth());
  }
  setupEmails(): Promise<void> {
    return this.loadPart('emails', ProfileManager.setupEmails());
  }
  setupPhones(): Promise<void> {
    return this.loadPart('phones', ProfileManager.setupPhones());
  }

  /** Lays a part over the personal data; a load that failed leaves them as they are. */
  private async loadPart(topic: string, load: Promise<Partial<Personal> | undefined>): Promise<void> {
    const counts = this.questions.ask(topic);
    const part = await load;
    const personal = this.profileInfo?.personal;
    if (part && personal && counts(topic)) runInAction(() => Object.assign(personal, part));
  }

  /** Forgets the member. */
  clearProfile(): void {
    this.profileInfo = new ProfileResult();
    this.profileAccount = new ProfileAccount();
    this.profileFamily = [];
    this.isFamilyOld = false;
    this.points = new Points();
    this.selectFamilyId = undefined;
  }
}
