/*
 * Builds the whole tree of stores and hands each one what it depends on, mostly the root itself,
 * so that any store can reach its siblings through it. The constructor registers the new object as
 * the root store, makes the members from top to bottom and only then makes the locale observable.
 * The members are set once and are not observed here: a view redraws for what changes inside a
 * store, or for a new locale object. Screens and managers without a reference at hand get the
 * registered root through the static getter.
 */
import { makeObservable, observableRef } from 'mobx';
import { SelectCountryPhoneCodeStore } from '@/common/components/UI/pickers/SelectCountryPhoneCodeStore';
import { AuthStore } from '@/core/auth/AuthStore';
import type { Translations } from '@/core/locale/Translations';
import { rootStore, setRootStore } from '@/core/rootStore';
import { SelectAirlineStore } from '@/modules/account/select/SelectAirlineStore';
import { SelectCityStore } from '@/modules/account/select/SelectCityStore';
import { SelectCountryStore } from '@/modules/account/select/SelectCountryStore';
import { SelectDistrictStore } from '@/modules/account/select/SelectDistrictStore';
import { SelectNationalityStore } from '@/modules/account/select/SelectNationalityStore';
import { SelectSubDistrictStore } from '@/modules/account/select/SelectSubDistrictStore';
import { AccountProfileRootStore } from '@/modules/account/stores/AccountProfileRootStore';
import { ProfileStore } from '@/modules/account/stores/ProfileStore';
import { ActivitiesRootStore } from '@/modules/activities/stores/ActivitiesRootStore';
import { CarRootStore } from '@/modules/carRent/stores/CarRootStore';
import { CartGlobalStore } from '@/modules/cart/stores/CartGlobalStore';
import { FlightRootStore } from '@/modules/flight/stores/FlightRootStore';
import { HomeRootStore } from '@/modules/home/stores/HomeRootStore';
import { HotelRootStore } from '@/modules/hotel/stores/HotelRootStore';
import { NFTRootStore } from '@/modules/loyalty/nft/stores/NFTRootStore';
import { KudoraRootStore } from '@/modules/loyalty/points/stores/KudoraRootStore';
import { WallpaperRootStore } from '@/modules/loyalty/wallpaper/stores/WallpaperRootStore';
import { MemberAccountRootStore } from '@/modules/memberAccount/stores/MemberAccountRootStore';
import { MyBookingRootStore } from '@/modules/myBooking/stores/MyBookingRootStore';
import { NotificationMainStore } from '@/modules/notification/stores/NotificationMainStore';
import { PaymentUIStore } from '@/modules/payment/stores/PaymentUIStore';
import { TaxInvoiceGlobalStore } from '@/modules/payment/taxInvoice/TaxInvoiceGlobalStore';
import { TourRootStore } from '@/modules/tour/stores/TourRootStore';
import { ConsentStore } from './consent/stores/ConsentStore';
import { ConsentUIStore } from './consent/stores/ConsentUIStore';
import { AlertStore } from './stores/AlertStore';
import { AppStore } from './stores/AppStore';
import { HotelModelStore } from './stores/HotelModelStore';
import { LoadingStore } from './stores/LoadingStore';
import { StickyStore } from './stores/StickyStore';

/** Every store of the app, by the name under which screens, stores and managers reach it. Made once, for the whole run. */
export class RootStore {
  /** Replaced whole when the language changes, so that every view that reads it draws again. */
  locale: { locale: string; i18n?: typeof Translations } = { locale: 'en' };

  /**
   * The members have no initialisers: each is undefined until its line in the constructor has run.
   * The order of the assignments there counts, not the order of these declarations.
   */
  readonly AppStore: AppStore;
  readonly AuthStore: AuthStore;
  readonly KudoraRootStore: KudoraRootStore;
  readonly ConsentStore: ConsentStore;
  readonly ConsentUIStore: ConsentUIStore;
  readonly CarRootStore: CarRootStore;
  readonly MemberAccountRootStore: MemberAccountRootStore;
  readonly AlertStore: AlertStore;
  readonly StickyStore: StickyStore;
  readonly ProfileStore: ProfileStore;
  /**
   * The member is named AccountProfileStore while its class is AccountProfileRootStore, so a
   * search for one of the names does not find every use.
   */
  readonly AccountProfileStore: AccountProfileRootStore;
  readonly HomeRootStore: HomeRootStore;
  readonly HotelRootStore: HotelRootStore;
  readonly FlightRootStore: FlightRootStore;
  readonly SelectCountryPhoneCodeStore: SelectCountryPhoneCodeStore;
  /**
   * The member's name differs from its class here too: readers ask for ModalStore and get a
   * HotelModelStore.
   */
  readonly ModalStore: HotelModelStore;
  readonly SelectCountryStore: SelectCountryStore;
  readonly SelectCityStore: SelectCityStore;
  readonly SelectDistrictStore: SelectDistrictStore;
  readonly SelectSubDistrictStore: SelectSubDistrictStore;
  readonly SelectAirlineStore: SelectAirlineStore;
  readonly SelectNationalityStore: SelectNationalityStore;
  readonly PaymentUIStore: PaymentUIStore;
  readonly LoadingStore: LoadingStore;
  readonly MyBookingRootStore: MyBookingRootStore;
  readonly TourRootStore: TourRootStore;
  readonly NotificationMainStore: NotificationMainStore;
  readonly ActivitiesRootStore: ActivitiesRootStore;
  readonly WallpaperRootStore: WallpaperRootStore;
  readonly CartGlobalStore: CartGlobalStore;
  readonly NFTRootStore: NFTRootStore;
  readonly TaxInvoiceGlobalStore: TaxInvoiceGlobalStore;

  /**
   * The field initialiser of locale runs before this body, so a store that reads the locale while
   * it is made finds 'en'.
   */
  constructor() {
    // First, so that a member that reads the root store while it is made finds the members above it.
    setRootStore(this);
    // A constructor may read only siblings assigned above its own line. AuthStore, for example,
    // would find AppStore but get undefined for ConsentStore. Check what a store reads while it is
    // made before moving its line.
    this.AppStore = new AppStore(this);
    this.AuthStore = new AuthStore(this);
    this.KudoraRootStore = new KudoraRootStore(this);
    this.ConsentStore = new ConsentStore(this);
    // Takes the consent store directly instead of the root, so the line above has to run first.
    this.ConsentUIStore = new ConsentUIStore(this.ConsentStore);
    this.CarRootStore = new CarRootStore(this);
    this.MemberAccountRootStore = new MemberAccountRootStore(this);
    this.AlertStore = new AlertStore(this);
    this.StickyStore = new StickyStore(this);
    this.ProfileStore = new ProfileStore(this);
    this.AccountProfileStore = new AccountProfileRootStore(this);
    this.HomeRootStore = new HomeRootStore(this);
    this.HotelRootStore = new HotelRootStore(this);
    this.FlightRootStore = new FlightRootStore(this);
    // This picker store and the six select stores further down get no root. Whatever they need
    // from elsewhere has to come by another way than a constructor argument.
    this.SelectCountryPhoneCodeStore = new SelectCountryPhoneCodeStore();
    this.ModalStore = new HotelModelStore(this);
    this.SelectCountryStore = new SelectCountryStore();
    this.SelectCityStore = new SelectCityStore();
    this.SelectDistrictStore = new SelectDistrictStore();
    this.SelectSubDistrictStore = new SelectSubDistrictStore();
    this.SelectAirlineStore = new SelectAirlineStore();
    this.SelectNationalityStore = new SelectNationalityStore();
    this.PaymentUIStore = new PaymentUIStore(this);
    this.LoadingStore = new LoadingStore(this);
    this.MyBookingRootStore = new MyBookingRootStore(this);
    this.TourRootStore = new TourRootStore(this);
    this.NotificationMainStore = new NotificationMainStore(this);
    this.ActivitiesRootStore = new ActivitiesRootStore(this);
    this.WallpaperRootStore = new WallpaperRootStore(this);
    this.CartGlobalStore = new CartGlobalStore(this);
    this.NFTRootStore = new NFTRootStore(this);
    this.TaxInvoiceGlobalStore = new TaxInvoiceGlobalStore(this);
    // By reference means that only assigning a new object to locale notifies observers. Writing to
    // locale.locale in place would change the value and redraw nothing. Until this line locale is
    // a plain property, so a reaction that ran earlier in the constructor would not have tracked
    // it.
    makeObservable(this, { locale: observableRef });
  }

  /**
   * Keeps no instance of its own and makes none: it asks the core module that setRootStore wrote
   * to, so it follows the latest registration.
   */
  static get default(): RootStore {
    return rootStore();
  }
  /**
   * Every call builds a full new set of stores, and the constructor registers it in place of the
   * one before. State held in the earlier stores is not carried over.
   */
  static create(): RootStore {
    return new RootStore();
  }
}
