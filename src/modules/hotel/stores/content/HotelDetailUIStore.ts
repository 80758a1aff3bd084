/*
 * Holds which sheets of one hotel's page are open and works out the texts of its price bar. It
 * loads nothing itself: its getters read the content and nearby stores that the constructor
 * receives, so a change there shows here without being copied. Its own state is the open flags and
 * the card of the facilities sheet, which the paired open and close methods write. The bar's text
 * depends on the held price, the state of its load and whether the member is signed in.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { PriceContent } from '@/common/components/UI/priceBars/MainContentPriceBar';
import type { MemberPrice } from '@/common/components/UI/SpecialUnlockBanner';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { t } from '@/core/locale/Translations';
import { MainStack } from '@/core/navigation/MainStack';
import { NavigationManager } from '@/core/navigation/NavigationManager';
import { HotelPriceManager } from '../../managers/HotelPriceManager';
import type { FacilityItem } from '../../models/content/ModelHighlight';
import { priceToPay } from '../../models/priceInfo';
import type { HotelContentStore } from './HotelContentStore';
import type { HotelSuggestStore } from './HotelSuggestStore';

/** A card of the page in full. `imageId2` stands in for its icon. */
export type CardInFull = Readonly<Record<'description' | 'header' | 'id' | 'imageId' | 'imageId2', string>> & {
  readonly items: readonly FacilityItem[];
};

const NO_CARD: CardInFull = { description: '', header: '', id: '', imageId: '', imageId2: '', items: [] };

/** The sheets of a hotel's page, and the texts of its price bar. */
export class HotelDetailUIStore {
  isOpenModalFacilitiesServices = false;
  isOpenModalCleanliness = false;
  isOpenModalSHACertified = false;
  isOpenModalLandmarks = false;
  isOpenModalNearbyPlaces = false;
  isOpenModalPolicies = false;
  isOpenModalLanguages = false;
  isOpenModalFacilitiesItemSeeMore = false;
  /**
   * Empty until a card is first opened. It is replaced as a whole, never edited in place, because
   * it is observed by reference only.
   */
  ModalFacilitiesItemSeeMoreDataProps = NO_CARD;
  readonly isOpenModalDetail = false;
  readonly useTopContent = false;

  constructor(
    readonly rootStore: RootStore,
    readonly content: HotelContentStore,
    readonly nearby: HotelSuggestStore,
  ) {
    // The three stores are left out because their references never change; what is read from them
    // is observed inside those stores. With `autoBind` the open and close methods can be handed
    // over as bare callbacks and keep their `this`.
    makeAutoObservable(
      this,
      {
        rootStore: false,
        content: false,
        nearby: false,
        ModalFacilitiesItemSeeMoreDataProps: observableRef,
        // Their texts follow the language, which a computed value would not notice.
        dataContent: false,
        promotionMetadata: false,
      },
      { autoBind: true },
    );
  }

  /**
   * A status of 'idle' counts as neither loading nor empty, so before the first request both this
   * and `isNotfoundHotelSuggest` are false.
   */
  get isShowSkeletonHotelSuggest(): boolean {
    return this.nearby.status === 'pending';
  }
  /**
   * The list alone cannot tell: the nearby store empties it when a new request starts. Only a load
   * that succeeded with no hotels counts as none found.
   */
  get isNotfoundHotelSuggest(): boolean {
    const { status, hotelSuggest } = this.nearby;
    return status === 'succeeded' && hotelSuggest.hotelList.length === 0;
  }

  /**
   * Turns false again while the price is being reloaded, although the earlier price is still held
   * during that time.
   */
  get isPriceReady(): boolean {
    return this.content.priceStatus === 'succeeded';
  }
  get currency(): string {
    return this.content.HotelPrice.currency;
  }

  /**
   * The price is tested before the status. A reload that fails leaves the old price in the content
   * store, so a held 1200 is still shown with a status of 'failed'. With a price of 0, 'failed'
   * gives the failure text, while 'pending' and 'succeeded' both give the no-room text;
   * `isPriceReady` tells those two apart.
   */
  get dataContent(): PriceContent {
    const { criteria, taxAndFeeIncluded } = this.content.HotelPrice;
    // The price model says `numberOfRoom` and `taxAndFeeIncluded` where the formatter takes
    // `numberOfRooms` and `totalTax`, so both are renamed here. The amount passed in depends on
    // whether the member is signed in.
    const { price, numberOfNight, numberOfRooms } = HotelPriceManager.formatDate(
      { ...criteria, numberOfRooms: criteria.numberOfRoom, totalTax: taxAndFeeIncluded },
      { sellingPrice: priceToPay(this.content.HotelPrice, this.rootStore.AuthStore.isAuthenticated) },
    );
    const stay = { night: numberOfNight, rooms: numberOfRooms };
    const visibled = this.isOpenModalDetail;
    if (price.sellingPrice > 0) {
      const value = NumberFormat.numberWithCommas(price.sellingPrice, false);
      return { value, subValue: t('hotel.mainPriceBar.subValue', stay), currency: this.currency, visibled };
    }
    // Without an amount the currency is left empty, so that no currency stands beside a sentence.
    if (this.content.priceStatus === 'failed')
      return {
        value: t('hotel.failed.price'),
        subValue: t('hotel.mainPriceBar.subValue', stay),
        currency: '',
        visibled,
      };
    return {
      value: t('hotel.mainPriceBar.no.room.available'),
      subValue: t('hotel.mainPriceBar.subValue.no.room.available', stay),
      currency: '',
      visibled,
    };
  }

  /** Seen with `useTopContent` only. */
  get promotionMetadata(): MemberPrice & { currency: string } {
    // The amounts are fixed zeros and only the currency varies: with 'THB' the value reads '-0
    // THB'.
    const { currency } = this;
    const both = { currency, value: `-0 ${currency}` };
    if (this.rootStore.AuthStore.isAuthenticated)
      return {
        ...both,
        title: t('Saved!'),
        subTitle: t('You got special price'),
        subValue: 'FROM 0',
        valueSwitch: true,
        type: 'active',
        useBgContent: false,
      };
    return {
      ...both,
      title: t('hotel.price.bar.kudora.title'),
      subTitle: t('hotel.price.bar.kudora.sub.title'),
      subValue: `0 ${currency}`,
      valueSwitch: false,
      type: 'inactive',
      useBgContent: true,
      // Only the guest's version can be pressed; the member's has no `onPress`.
      onPress: () => NavigationManager.setnavigation(MainStack.HotelStack, { openLoading: false }),
    };
  }

  onOpenModalFacilitiesServices(): void {
    this.isOpenModalFacilitiesServices = true;
  }
  onCloseModalFacilitiesServices(): void {
    this.isOpenModalFacilitiesServices = false;
  }

  onOpenModalCleanliness(): void {
    this.isOpenModalCleanliness = true;
  }
  onCloseModalCleanliness(): void {
    this.isOpenModalCleanliness = false;
  }

  onOpenModalSHACertified(): void {
    this.isOpenModalSHACertified = true;
  }
  onCloseModalSHACertified(): void {
    this.isOpenModalSHACertified = false;
  }

  onOpenModalLandmarks(): void {
    this.isOpenModalLandmarks = true;
  }
  onCloseModalLandmarks(): void {
    this.isOpenModalLandmarks = false;
  }

  onOpenModalNearbyPlaces(): void {
    this.isOpenModalNearbyPlaces = true;
  }
  onCloseModalNearbyPlaces(): void {
    this.isOpenModalNearbyPlaces = false;
  }

  onOpenModalPolicies(): void {
    this.isOpenModalPolicies = true;
  }
  onCloseModalPolicies(): void {
    this.isOpenModalPolicies = false;
  }

  onOpenModalLanguages(): void {
    this.isOpenModalLanguages = true;
  }
  onCloseModalLanguages(): void {
    this.isOpenModalLanguages = false;
  }

  /**
   * Both fields change within one action, so an observer never sees the sheet open with the card
   * of an earlier opening.
   */
  onOpenModalFacilitiesItemSeeMore(card: CardInFull): void {
    this.ModalFacilitiesItemSeeMoreDataProps = card;
    this.isOpenModalFacilitiesItemSeeMore = true;
  }
  /**
   * The card is left in place, so the sheet keeps its content while it closes. The next opening
   * overwrites it.
   */
  onCloseModalFacilitiesItemSeeMore(): void {
    this.isOpenModalFacilitiesItemSeeMore = false;
  }
}
