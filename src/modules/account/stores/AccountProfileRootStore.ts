/*
 * Builds the stores of the account area once and keeps them under fixed names, through which
 * screens and other stores reach them. Most subjects have a pair: one store that talks to the
 * services or holds data, and a UI store with what the screens show. Each store gets the app's
 * root store, not this object, and finds its neighbours by way of `rootStore.AccountProfileStore`.
 * This object is not observable itself; what screens follow are the fields inside the stores.
 */
import type { RootStore } from '@/app/RootStore';
import { NotificationStore } from '@/modules/notification/stores/NotificationStore';
import { NotificationUIStore } from '@/modules/notification/stores/NotificationUIStore';
import { CouponStore } from '@/modules/promotion/coupon/stores/CouponStore';
import { CouponUIStore } from '@/modules/promotion/coupon/stores/CouponUIStore';
import { ReferralStore } from '@/modules/promotion/referral/ReferralStore';
import { ReferralUIStore } from '@/modules/promotion/referral/ReferralUIStore';
import { EmailAccountStore } from '../contacts/stores/EmailAccountStore';
import { EmailAccountUIStore } from '../contacts/stores/EmailAccountUIStore';
import { MobileAccountStore } from '../contacts/stores/MobileAccountStore';
import { MobileAccountUIStore } from '../contacts/stores/MobileAccountUIStore';
import { FamilyStore } from '../family/stores/FamilyStore';
import { MemberStore } from '../family/stores/MemberStore';
import { PassportFamilyUIStore } from '../family/stores/PassportFamilyUIStore';
import { ProfileFamilyStore } from '../family/stores/ProfileFamilyStore';
import { ProfileFamilyUIStore } from '../family/stores/ProfileFamilyUIStore';
import { HelpCenterStore } from '../help/stores/HelpCenterStore';
import { HelpCenterUIStore } from '../help/stores/HelpCenterUIStore';
import { ReportStore } from '../help/stores/ReportStore';
import { ReportUIStore } from '../help/stores/ReportUIStore';
import { MainPageStore } from '../main/stores/MainPageStore';
import { MainPageUIStore } from '../main/stores/MainPageUIStore';
import { ChangePasswordStore } from '../password/stores/ChangePasswordStore';
import { ChangePasswordUIStore } from '../password/stores/ChangePasswordUIStore';
import { PassportUIStore } from '../profile/stores/PassportUIStore';
import { ProfileEditStore } from '../profile/stores/ProfileEditStore';
import { ProfileUIStore } from '../profile/stores/ProfileUIStore';
import { SecurityMainStore } from '../security/stores/SecurityMainStore';
import { SecurityMainUIStore } from '../security/stores/SecurityMainUIStore';
import { SettingStore } from '../settings/stores/SettingStore';
import { SettingUIStore } from '../settings/stores/SettingUIStore';
import { SocialMediaStore } from '../social/SocialMediaStore';
import { SocialMediaUIStore } from '../social/SocialMediaUIStore';

/**
 * The stores of the account area. Its `ProfileStore` saves what the forms edit; the one of the app's root store holds
 * the member.
 */
export class AccountProfileRootStore {
  /**
   * The names are part of how the app reads its stores, as in
   * `useStores().AccountProfileStore.SettingUIStore`, so a renamed field has to be renamed at its
   * readers too. The fields are set once and never swapped: an observer would not notice a
   * replaced store.
   */
  readonly MainPageStore: MainPageStore;
  readonly MainPageUIStore: MainPageUIStore;
  /**
   * Here the name and the class differ: this is a `ProfileEditStore`. Code that needs the
   * signed-in member's profile, such as the social stores, reads `rootStore.ProfileStore` instead.
   */
  readonly ProfileStore: ProfileEditStore;
  readonly ProfileUIStore: ProfileUIStore;
  readonly PassportUIStore: PassportUIStore;
  readonly ProfileFamilyStore: ProfileFamilyStore;
  readonly ProfileFamilyUIStore: ProfileFamilyUIStore;
  readonly PassportFamilyUIStore: PassportFamilyUIStore;
  /**
   * Carries only the root store; the lists and choices of the settings are in `SettingUIStore`.
   */
  readonly SettingStore: SettingStore;
  readonly SettingUIStore: SettingUIStore;
  readonly ChangePasswordStore: ChangePasswordStore;
  readonly ChangePasswordUIStore: ChangePasswordUIStore;
  readonly EmailAccountStore: EmailAccountStore;
  readonly EmailAccountUIStore: EmailAccountUIStore;
  readonly MobileAccountStore: MobileAccountStore;
  readonly MobileAccountUIStore: MobileAccountUIStore;
  /**
   * Sends the link and unlink requests, and after a link has the profile loaded again; the UI
   * store beside it holds the switches and the alerts.
   */
  readonly SocialMediaStore: SocialMediaStore;
  readonly SocialMediaUIStore: SocialMediaUIStore;
  readonly SecurityMainStore: SecurityMainStore;
  readonly SecurityMainUIStore: SecurityMainUIStore;
  /**
   * The notification, coupon and referral stores come from modules of their own but are reached
   * through the account area like the rest.
   */
  readonly NotificationStore: NotificationStore;
  readonly NotificationUIStore: NotificationUIStore;
  readonly CouponStore: CouponStore;
  readonly CouponUIStore: CouponUIStore;
  readonly HelpCenterStore: HelpCenterStore;
  readonly HelpCenterUIStore: HelpCenterUIStore;
  readonly ReportStore: ReportStore;
  readonly ReportUIStore: ReportUIStore;
  readonly ReferralStore: ReferralStore;
  readonly ReferralUIStore: ReferralUIStore;
  /**
   * This class comes from the family folder. The `FamilyStore` in the same folder as this root is
   * a different class with the same name, so mind the path when changing the import.
   */
  readonly FamilyStore: FamilyStore;
  readonly MemberStore: MemberStore;

  /**
   * While this runs, the finished object has not been handed to the root store yet. A store made
   * here must therefore not read `rootStore.AccountProfileStore` in its constructor but wait until
   * it is used, as `SocialMediaUIStore` does with a getter. Nothing here replaces the stores when
   * the member changes, so one that holds a member's data has to clear it itself.
   */
  constructor(readonly rootStore: RootStore) {
    this.MainPageStore = new MainPageStore(rootStore);
    this.MainPageUIStore = new MainPageUIStore(rootStore);
    this.ProfileStore = new ProfileEditStore(rootStore);
    this.ProfileUIStore = new ProfileUIStore(rootStore);
    this.PassportUIStore = new PassportUIStore(rootStore);
    this.ProfileFamilyStore = new ProfileFamilyStore(rootStore);
    this.ProfileFamilyUIStore = new ProfileFamilyUIStore(rootStore);
    this.PassportFamilyUIStore = new PassportFamilyUIStore(rootStore);
    this.SettingStore = new SettingStore(rootStore);
    // Starts with empty lists and choices; the settings screens fill them when they open.
    this.SettingUIStore = new SettingUIStore(rootStore);
    this.ChangePasswordStore = new ChangePasswordStore(rootStore);
    this.ChangePasswordUIStore = new ChangePasswordUIStore(rootStore);
    this.EmailAccountStore = new EmailAccountStore(rootStore);
    this.EmailAccountUIStore = new EmailAccountUIStore(rootStore);
    this.MobileAccountStore = new MobileAccountStore(rootStore);
    this.MobileAccountUIStore = new MobileAccountUIStore(rootStore);
    this.SocialMediaStore = new SocialMediaStore(rootStore);
    // Its constructor already passes the root store to `onMemberChange`, so making it does more
    // than set fields: a second instance would ask to be told of member changes as well.
    this.SocialMediaUIStore = new SocialMediaUIStore(rootStore);
    this.SecurityMainStore = new SecurityMainStore(rootStore);
    this.SecurityMainUIStore = new SecurityMainUIStore(rootStore);
    this.NotificationStore = new NotificationStore(rootStore);
    this.NotificationUIStore = new NotificationUIStore(rootStore);
    this.CouponStore = new CouponStore(rootStore);
    this.CouponUIStore = new CouponUIStore(rootStore);
    this.HelpCenterStore = new HelpCenterStore(rootStore);
    this.HelpCenterUIStore = new HelpCenterUIStore(rootStore);
    this.ReportStore = new ReportStore(rootStore);
    this.ReportUIStore = new ReportUIStore(rootStore);
    this.ReferralStore = new ReferralStore(rootStore);
    this.ReferralUIStore = new ReferralUIStore(rootStore);
    this.FamilyStore = new FamilyStore(rootStore);
    this.MemberStore = new MemberStore(rootStore);
  }
}
