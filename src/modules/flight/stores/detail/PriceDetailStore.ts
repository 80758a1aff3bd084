/*
 * Prices the shown offer and holds the result as one price model for each kind of traveller.
 * `fetchQuotation` makes a quotation, reads the reservation that came of it, and hands over to
 * `init`, which builds the models; for a reservation already held, `init` runs alone. The
 * reservation itself lives on the `FlightDetailStore`, where the other detail stores read it. The
 * totals are computed from the models, so they are 0 while there are none.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { Questions } from '@/core/state/Questions';
import { sumOf } from '@/core/sumOf';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { QuotationURLQuery } from '../../api/QuotationURLQuery';
import { QuotationManager } from '../../managers/QuotationManager';
import { ReservationManager } from '../../managers/ReservationManager';
import type { QuotationResponse } from '../../models/booking/QuotationResponse';
import { PassengerPriceDetailModel } from '../../models/detail/PassengerPriceDetailModel';
import type { FlightDetailStore } from './FlightDetailStore';

const { ADULT, CHILD, INFANT } = PassengerTypeEnum;

/** What the offer of the flight detail costs, as a reservation of it says. */
export class PriceDetailStore {
  isLoading = false;
  hasFailed = false;
  quotation?: QuotationResponse = undefined;
  /** Adults, children, infants; none while there is no price. */
  passengerPriceDetailModels: readonly PassengerPriceDetailModel[] = [];
  /**
   * Tells whether an answer still belongs to the latest request.
   */
  private readonly questions = new Questions();

  constructor(readonly detailStore: FlightDetailStore) {
    makeAutoObservable<this, 'questions'>(this, {
      detailStore: false,
      questions: false,
      quotation: observableRef,
      passengerPriceDetailModels: observableRef,
    });
  }

  /** Prices the offer anew, which makes a new reservation. Never fails: the traveller is told, and led back. */
  async fetchQuotation(bookingKeys: readonly string[]): Promise<void> {
    const { adultCount, childCount, infantCount, currency } = this.detailStore.rootStore.FlightSearchUIStore;
    const query = new QuotationURLQuery({ bookingKeys, adultCount, childCount, infantCount, currency });
    // Taken before the first `await`, so that requests are ranked by when they were made and not
    // by when they are answered.
    const counts = this.questions.ask();
    this.isLoading = true;
    this.hasFailed = false;
    // The old price and reservation go at once, so neither can be seen beside the new offer while
    // it loads.
    this.passengerPriceDetailModels = [];
    this.detailStore.reservation = undefined;
    try {
      const quotation = await QuotationManager.fetchQuotation(query);
      const reservation = await ReservationManager.fetch(quotation.reservationId);
      // One check after both calls is enough, because nothing is stored in between.
      if (!counts()) return;
      // After an `await` the action has ended, so the changes need one of their own. `init` comes
      // last, as it reads the reservation set just before it.
      runInAction(() => {
        this.quotation = quotation;
        this.detailStore.reservation = reservation;
        this.init();
      });
    } catch {
      // The failure of an outdated request is dropped too: it must not raise an alert over a newer
      // offer.
      if (counts()) this.fail();
    }
  }

  /** Reads the prices of the shown journey from the reservation held. */
  init(): void {
    const { reservation, rootStore } = this.detailStore;
    // A quotation still on its way must not replace the reservation that is read here.
    this.questions.drop();
    this.isLoading = false;
    this.hasFailed = false;
    if (!reservation) return;
    // An index without a journey gives no infos, and the models are then built from empty lists.
    const infos = reservation.journeys[rootStore.FlightDetailUIStore.journeyIndex]?.bookingInfo ?? [];
    // The order is fixed, as the getters below read positions 0, 1 and 2. A kind without
    // travellers keeps its place with an empty model.
    this.passengerPriceDetailModels = [ADULT, CHILD, INFANT].map(
      (type) =>
        new PassengerPriceDetailModel(
          type,
          infos.filter(({ passenger }) => passenger.type === type),
        ),
    );
  }

  get adultPriceModel(): PassengerPriceDetailModel | undefined {
    return this.passengerPriceDetailModels[0];
  }
  get childPriceModel(): PassengerPriceDetailModel | undefined {
    return this.passengerPriceDetailModels[1];
  }
  get infantPriceModel(): PassengerPriceDetailModel | undefined {
    return this.passengerPriceDetailModels[2];
  }
  get totalDiscount(): number {
    // Added up as it stands, without `numberOfUnit`: the value counts for the whole group of its
    // model.
    return sumOf(this.passengerPriceDetailModels, (model) => model.totalDiscount);
  }
  get totalTaxAndFee(): number {
    return this.sum((model) => model.taxAndFeePerUnit);
  }
  get totalSellingPrice(): number {
    return this.sum((model) => model.totalSellingPrice);
  }
  get totalTax(): number {
    return this.sum((model) => model.taxPerUnit);
  }
  get totalAppServiceFee(): number {
    return this.sum((model) => model.appServiceFee);
  }

  /** Adds up over all travellers a value that stands for one. */
  private sum(each: (model: PassengerPriceDetailModel) => number): number {
    // Two adults at 1,000 and one child at 800 give 2 × 1,000 + 1 × 800 = 2,800.
    return sumOf(this.passengerPriceDetailModels, (model) => each(model) * model.numberOfUnit);
  }
  /** A traveller who has left the detail meanwhile is not told, nor led back from where they are now. */
  private fail(): void {
    const { FlightDetailUIStore, rootStore } = this.detailStore.rootStore;
    this.isLoading = false;
    this.hasFailed = true;
    if (!FlightDetailUIStore.isOpen) return;
    const { AlertStore } = rootStore;
    // Looks at `isOpen` again when pressed, because the detail can close while the alert is up;
    // going back would then leave some other screen.
    const leave = () => {
      AlertStore.close();
      if (FlightDetailUIStore.isOpen) DeeplinkManager.goBack();
    };
    AlertStore.show({
      header: t('alert.flight.reservation.error.message.default.header'),
      title: t('alert.flight.reservation.error.message.expried.title'),
      iconCommon: 'error',
      buttonRow: true,
      actions: [{ text: t('alert.button.back'), onPress: leave }],
    });
  }
}
