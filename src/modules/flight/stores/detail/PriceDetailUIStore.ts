/*
 * Turns the numbers of `PriceDetailStore` into the finished texts of the price bar, the fare table
 * and the ticket conditions. Apart from passing on `init` and `fetchQuotation` it holds no state:
 * its getters are computed from the store, the reservation and the journey index, and follow them.
 * The fare table, discount, tax and fee rows are amounts for whole groups, whereas the price bar
 * and the member price speak of one adult.
 */
import { makeAutoObservable } from 'mobx';
import type { MemberPrice } from '@/common/components/UI/SpecialUnlockBanner';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { t } from '@/core/locale/Translations';
import { PassengerUtil } from '../../models/booking/PassengerUtil';
import { memberPriceBar } from '../memberPriceBar';
import { conditionText } from './conditionText';
import type { PriceDetailStore } from './PriceDetailStore';

/**
 * The value is ready to show, with its sign and currency, so it is not meant to be calculated
 * with.
 */
interface AmountRow {
  readonly type: 'normal' | 'discount' | 'normal-bold';
  readonly title: string;
  readonly value: string;
}

/**
 * Takes text as well, because `amount` passes the result of `toFixed`, whose closing zeros a
 * number would lose.
 */
const grouped = (value: number | string) => NumberFormat.numberWithCommas(value);

/** The prices of the flight detail, as its price bar and its fare tab show them. */
export class PriceDetailUIStore {
  constructor(readonly store: PriceDetailStore) {
    makeAutoObservable(this, { store: false });
  }

  init(): void {
    this.store.init();
  }
  fetchQuotation(bookingKeys: readonly string[]): Promise<void> {
    return this.store.fetchQuotation(bookingKeys);
  }

  get isLoading(): boolean {
    return this.store.isLoading;
  }
  /** The journey of the reservation that is shown. */
  get journeyIndex(): number {
    return this.store.detailStore.rootStore.FlightDetailUIStore.journeyIndex;
  }
  get currencyCode(): string {
    return this.store.quotation?.currency.code ?? '';
  }

  /** What is allowed comes first. */
  get ticketsConditionsMetadata(): { isLoading: boolean; conditions: readonly { allow: boolean; text: string }[] } {
    const { reservation } = this.store.detailStore;
    // After a failed price nothing is loading, yet there is no reservation, and the conditions
    // still count as loading.
    if (this.isLoading || !reservation) return { isLoading: true, conditions: [] };
    const { refundable, changable } = reservation.conditions(this.journeyIndex);
    const conditions = [
      { allow: refundable, text: conditionText.refund(refundable) },
      { allow: changable, text: conditionText.change(changable) },
    ];
    // The sort is stable and works on a new array: with refund `false` and change `true` the
    // change comes first, and when both are equal the refund stays first.
    return { isLoading: false, conditions: conditions.sort((a, b) => Number(b.allow) - Number(a.allow)) };
  }

  /** A row for each kind of traveller. */
  get tableMetadata(): readonly { passengerType: string; pricePerUnit: string; unit: number; totalPrice: string }[] {
    // The store holds three models even for a lone adult, so those without travellers are left
    // out. Two adults at 1,000.5 make one row with 1,000.50 each and 2,001.00 in total.
    return this.store.passengerPriceDetailModels
      .filter(({ numberOfUnit }) => numberOfUnit > 0)
      .map(({ passengerType: type, numberOfUnit: unit, totalFullFarePricePerUnit: price }) => ({
        passengerType: t('flight.detail.fare.detail.passenger.fare', {
          passengerType: PassengerUtil.getPassengerTypeText(type).title,
        }),
        pricePerUnit: this.amount(price),
        unit,
        totalPrice: this.amount(price * unit),
      }));
  }
  get totalDiscountMetadata(): readonly AmountRow[] {
    const { totalDiscount } = this.store;
    // No discount means no row at all. Otherwise the store gives a positive number, and the minus
    // sign is put in front here.
    if (totalDiscount <= 0) return [];
    return [
      { type: 'discount', title: t('flight.detail.fare.detai.discount'), value: `-${this.amount(totalDiscount)}` },
    ];
  }
  get totalTaxMetadata(): readonly AmountRow[] {
    const { totalTax, totalAppServiceFee: fee } = this.store;
    // A tax of 0 is shown as "included" and not as an amount, so this row is there in either case.
    // The service fee below gets a row only when there is one.
    const tax = totalTax > 0 ? this.amount(totalTax) : t('flight.detai.fare.detail.included');
    const rows: AmountRow[] = [{ type: 'normal', title: t('flight.detail.fare.detai.tax.and.fee'), value: tax }];
    if (fee > 0)
      rows.push({ type: 'normal', title: t('flight.detail.fare.detai.service.fee'), value: this.amount(fee) });
    return rows;
  }
  get priceSummaryMetadata(): AmountRow {
    const { totalSellingPrice, totalTaxAndFee } = this.store;
    // Covers all travellers and, unlike the rows above, is not brought to two decimals.
    return {
      type: 'normal-bold',
      title: t('flight.detail.fare.detai.total.price'),
      value: `${grouped(totalSellingPrice + totalTaxAndFee)} ${this.currencyCode}`,
    };
  }

  /** The price of one adult; none while there is no price. */
  get priceBarMetadata(): { price: string; currency: string; subTitle: string } | undefined {
    const { adultPriceModel: adult } = this.store;
    if (!adult) return undefined;
    return {
      price: grouped(adult.totalSellingPrice + adult.taxAndFeePerUnit),
      currency: this.currencyCode,
      subTitle: t('flight.price.bar.sub.value'),
    };
  }
  /** The member price above it. The screen puts the sign-in in the place of `onPress`. */
  get kudoraMetadata(): MemberPrice | undefined {
    const { adultPriceModel: adult, detailStore } = this.store;
    // Nothing is offered while the price loads, or for a fare that has no such discount.
    if (!adult || this.isLoading || !detailStore.searchResult?.fareDetail.routeFare.hasKudoraDiscount) return undefined;
    // With a selling price of 900, taxes of 100 and an applied discount of 50, the price told is
    // 1,050. With nothing applied it is 1,000, the same as in the price bar.
    return memberPriceBar({
      discount: adult.totalKudoraDiscountPerUnit,
      // Members pay the lower price already: it is told from which one.
      price: adult.totalSellingPrice + adult.taxAndFeePerUnit + adult.appliedKudoraDiscountPerUnit,
      memberPrice: adult.kudoraPricePerUnit + adult.taxAndFeePerUnit,
      currency: this.currencyCode,
    });
  }

  /** "1,234.50 THB" */
  private amount(value: number): string {
    return `${grouped(value.toFixed(2))} ${this.currencyCode}`;
  }
}
