/*
 * Builds the account stores once and keeps them under fixed names, through which they find one
 * another by way of the root store. It holds no observable state of its own. The recovery stores
 * work in pairs: a Forgot store obtains the token that the matching CreateNewPassword store
 * spends.
 */
import type { RootStore } from '@/app/RootStore';
import { KudoraAchievementUIStore } from '@/modules/loyalty/points/stores/KudoraAchievementUIStore';
import { KudoraStore } from '@/modules/loyalty/points/stores/KudoraStore';
import { ChangePincodeUIStore } from './ChangePincodeUIStore';
import { ConfirmPincodeUIStore } from './ConfirmPincodeUIStore';
import { CreateNewPasswordEmailUIStore } from './CreateNewPasswordEmailUIStore';
import { CreateNewPasswordMobileUIStore } from './CreateNewPasswordMobileUIStore';
import { CreatePincodeUIStore } from './CreatePincodeUIStore';
import { EnableSecurityUIStore } from './EnableSecurityUIStore';
import { ForgotEmailUIStore } from './ForgotEmailUIStore';
import { ForgotMobileUIStore } from './ForgotMobileUIStore';
import { ForgotPasswordUIStore } from './ForgotPasswordUIStore';
import { SigninEmailUIStore } from './SigninEmailUIStore';
import { SigninMobileUIStore } from './SigninMobileUIStore';
import { SigninUIStore } from './SigninUIStore';
import { SignupEmailUIStore } from './SignupEmailUIStore';
import { SignupMobileUIStore } from './SignupMobileUIStore';
import { SignupUIStore } from './SignupUIStore';
import { ThirdPartyAppSigninStore } from './ThirdPartyAppSigninStore';
import { UpdateAccountUIStore } from './UpdateAccountUIStore';

/** The stores of signing in and up, recovery, account completion and pincodes. Made while most others are not yet there. */
export class MemberAccountRootStore {
  readonly SigninUIStore: SigninUIStore;
  readonly SigninEmailUIStore: SigninEmailUIStore;
  readonly SigninMobileUIStore: SigninMobileUIStore;
  readonly SignupUIStore: SignupUIStore;
  readonly SignupMobileUIStore: SignupMobileUIStore;
  readonly SignupEmailUIStore: SignupEmailUIStore;
  readonly ThirdPartyAppSigninStore: ThirdPartyAppSigninStore;
  readonly ForgotPasswordUIStore: ForgotPasswordUIStore;
  readonly ForgotMobileUIStore: ForgotMobileUIStore;
  readonly ForgotEmailUIStore: ForgotEmailUIStore;
  /**
   * Shared with KudoraUIStore below, which is built on this same instance, so both see the same
   * state.
   */
  readonly KudoraStore: KudoraStore;
  readonly KudoraUIStore: KudoraAchievementUIStore;
  readonly UpdateAccountUIStore: UpdateAccountUIStore;
  readonly CreateNewPasswordEmailUIStore: CreateNewPasswordEmailUIStore;
  readonly CreateNewPasswordMobileUIStore: CreateNewPasswordMobileUIStore;
  readonly EnableSecurityUIStore: EnableSecurityUIStore;
  readonly CreatePincodeUIStore: CreatePincodeUIStore;
  readonly ConfirmPincodeUIStore: ConfirmPincodeUIStore;
  readonly ChangePincodeUIStore: ChangePincodeUIStore;

  /**
   * The root store cannot offer this object until the constructor has returned. A store made here
   * may therefore keep the reference to the root, but must not look up its neighbours in its own
   * constructor. CreateNewPasswordEmailUIStore, for one, reaches the sign-in stores only when a
   * new password is submitted.
   */
  constructor(readonly rootStore: RootStore) {
    this.SigninUIStore = new SigninUIStore(rootStore);
    this.SigninEmailUIStore = new SigninEmailUIStore(rootStore);
    this.SigninMobileUIStore = new SigninMobileUIStore(rootStore);
    this.SignupUIStore = new SignupUIStore(rootStore);
    this.SignupMobileUIStore = new SignupMobileUIStore(rootStore);
    this.SignupEmailUIStore = new SignupEmailUIStore(rootStore);
    this.ThirdPartyAppSigninStore = new ThirdPartyAppSigninStore(rootStore);
    this.ForgotPasswordUIStore = new ForgotPasswordUIStore(rootStore);
    this.ForgotMobileUIStore = new ForgotMobileUIStore(rootStore);
    this.ForgotEmailUIStore = new ForgotEmailUIStore(rootStore);
    this.KudoraStore = new KudoraStore();
    // Has to come after the line above: built earlier, it would be given undefined.
    this.KudoraUIStore = new KudoraAchievementUIStore(this.KudoraStore);
    this.UpdateAccountUIStore = new UpdateAccountUIStore(rootStore);
    // Starts with an empty address and token; both have to be filled in before its form is
    // submitted.
    this.CreateNewPasswordEmailUIStore = new CreateNewPasswordEmailUIStore(rootStore);
    this.CreateNewPasswordMobileUIStore = new CreateNewPasswordMobileUIStore(rootStore);
    this.EnableSecurityUIStore = new EnableSecurityUIStore(rootStore);
    this.CreatePincodeUIStore = new CreatePincodeUIStore(rootStore);
    // Reads the security settings from AccountProfileStore only when a pincode is turned off, so
    // that store need not exist yet.
    this.ConfirmPincodeUIStore = new ConfirmPincodeUIStore(rootStore);
    this.ChangePincodeUIStore = new ChangePincodeUIStore(rootStore);
  }
}
