import type { RootStore } from '@/app/RootStore';
import { NotificationStore } from '@/modules/notification/stores/NotificationStore';
import { NotificationUIStore } from '@/modules/notification/stores/NotificationUIStore';
import { CouponStore } from '@/modules/promotion/stores/CouponStore';
import { CouponUIStore } from '@/modules/promotion/stores/CouponUIStore';
import { ReferralStore } from '@/modules/promotion/stores/ReferralStore';
import { ReferralUIStore } from '@/modules/promotion/stores/ReferralUIStore';
import { ChangePasswordStore } from './ChangePasswordStore';
import { ChangePasswordUIStore } from './ChangePasswordUIStore';
import { EmailAccountStore } from './EmailAccountStore';
import { EmailAccountUIStore } from './EmailAccountUIStore';
import { FamilyStore } from './FamilyStore';
import { HelpCenterStore } from './HelpCenterStore';
import { HelpCenterUIStore } from './HelpCenterUIStore';
import { MainPageStore } from './MainPageStore';
import { MainPageUIStore } from './MainPageUIStore';
import { MemberStore } from './MemberStore';
import { MobileAccountStore } from './MobileAccountStore';
import { MobileAccountUIStore } from './MobileAccountUIStore';
import { PassportFamilyUIStore } from './PassportFamilyUIStore';
import { PassportUIStore } from './PassportUIStore';
import { ProfileEditStore } from './ProfileEditStore';
import { ProfileFamilyStore } from './ProfileFamilyStore';
import { ProfileFamilyUIStore } from './ProfileFamilyUIStore';
import { ProfileUIStore } from './ProfileUIStore';
import { ReportStore } from './ReportStore';
import { ReportUIStore } from './ReportUIStore';
import { SecurityMainStore } from './SecurityMainStore';
import { SecurityMainUIStore } from './SecurityMainUIStore';
import { SettingStore } from './SettingStore';
import { SettingUIStore } from './SettingUIStore';
import { SocialMediaStore } from './SocialMediaStore';
import { SocialMediaUIStore } from './SocialMediaUIStore';

/**
 * The stores of the account area. Its `ProfileStore` saves what the forms edit; the one of the app's root store holds
 * the member.
 */
export class AccountProfileRootStore {
  readonly MainPageStore: MainPageStore;
  readonly MainPageUIStore: MainPageUIStore;
  readonly ProfileStore: ProfileEditStore;
  readonly ProfileUIStore: ProfileUIStore;
  readonly PassportUIStore: PassportUIStore;
  readonly ProfileFamilyStore: ProfileFamilyStore;
  readonly ProfileFamilyUIStore: ProfileFamilyUIStore;
  readonly PassportFamilyUIStore: PassportFamilyUIStore;
  readonly SettingStore: SettingStore;
  readonly SettingUIStore: SettingUIStore;
  readonly ChangePasswordStore: ChangePasswordStore;
  readonly ChangePasswordUIStore: ChangePasswordUIStore;
  readonly EmailAccountStore: EmailAccountStore;
  readonly EmailAccountUIStore: EmailAccountUIStore;
  readonly MobileAccountStore: MobileAccountStore;
  readonly MobileAccountUIStore: MobileAccountUIStore;
  readonly SocialMediaStore: SocialMediaStore;
  readonly SocialMediaUIStore: SocialMediaUIStore;
  readonly SecurityMainStore: SecurityMainStore;
  readonly SecurityMainUIStore: SecurityMainUIStore;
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
  readonly FamilyStore: FamilyStore;
  readonly MemberStore: MemberStore;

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
    this.SettingUIStore = new SettingUIStore(rootStore);
    this.ChangePasswordStore = new ChangePasswordStore(rootStore);
    this.ChangePasswordUIStore = new ChangePasswordUIStore(rootStore);
    this.EmailAccountStore = new EmailAccountStore(rootStore);
    this.EmailAccountUIStore = new EmailAccountUIStore(rootStore);
    this.MobileAccountStore = new MobileAccountStore(rootStore);
    this.MobileAccountUIStore = new MobileAccountUIStore(rootStore);
    this.SocialMediaStore = new SocialMediaStore(rootStore);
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
