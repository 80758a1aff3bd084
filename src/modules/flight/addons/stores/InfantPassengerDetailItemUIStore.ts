import { makeAutoObservable, observableRef } from 'mobx';
import type { Country } from '@/core/lookups/Country';
import type { Nationality } from '@/core/lookups/NationalityManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { isReady } from '@/modules/checkout/models/formField';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { type TitleChip, titleChips } from '@/modules/checkout/models/titleChips';
import { Passenger } from '../../models/booking/Passenger';
import { SSRModel } from '../../models/booking/SSRModel';
import { ticketName } from '../../models/booking/ticketName';
import { FlightDatetime } from '../../models/FlightDatetime';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { passengerFields } from '../../stores/booking/passengerFields';
import type { AddonUIStore } from './AddonUIStore';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;

export interface InfantEntries {
  /** The place among the titles; -1 for none. */
  readonly selectedTitleIndex: number;
  readonly firstname: string;
  readonly lastname: string;
  /** "2025-05-12", like the other date. */
  readonly birthDate: string;
  readonly nationality?: Nationality;
  readonly passportNumber: string;
  readonly passportIssuingCountry?: Country;
  readonly passportExpiryDate: string;
}
const blank: InfantEntries = {
  selectedTitleIndex: -1,
  firstname: '',
  lastname: '',
  birthDate: '',
  passportNumber: '',
  passportExpiryDate: '',
};

/** The infant on one adult's lap on one journey. Who it is stays on the phone: only the offer's reference is sent. */
export class InfantPassengerDetailItemUIStore {
  entries = blank;
  /** The infant as it was saved last. */
  passenger?: Passenger = undefined;

  constructor(
    readonly addonUIStore: AddonUIStore,
    readonly adultPassenger: Passenger,
    /** The adult's own offer on this journey. */
    readonly ssr: SSRModel,
    readonly flight: JourneyDirectionEnum,
  ) {
    makeAutoObservable(this, {
      entries: observableRef,
      passenger: observableRef,
      addonUIStore: false,
      adultPassenger: false,
      ssr: false,
    });
  }

  enter(entries: Partial<InfantEntries>): void {
    this.entries = { ...this.entries, ...entries };
  }

  /** Picks the infant for both journeys. It is bought with the screen's Done. */
  submit(): void {
    if (!this.isAllValid) return;
    const { entries, infant } = this;
    this.take(entries, infant);
    this.counterpart?.take(entries, infant);
  }
  /** The other journey keeps its infant, unless one tab stands for both. */
  cancle(): void {
    this.take(blank);
    if (this.addonUIStore.reservation?.isSplitFlight) this.counterpart?.take(blank);
  }
  private take(entries: InfantEntries, passenger?: Passenger): void {
    const picks = passenger ? [new SSRModel({ ...this.ssr.structure, passenger })] : [];
    this.entries = entries;
    this.passenger = passenger;
    this.addonUIStore.passengerDetailClone.get(this.adultPassenger.uuid)?.choose(this.flight, 'INFANT', picks);
  }
  private get counterpart(): InfantPassengerDetailItemUIStore | undefined {
    const direction = this.flight === DEPARTURE ? RETURN : DEPARTURE;
    return this.addonUIStore.addonItemUIStore.INFANT?.infantForm(direction, this.adultPassenger.uuid);
  }
  private get infant(): Passenger {
    const { selectedTitleIndex, firstname, lastname, birthDate, nationality, ...passport } = this.entries;
    return new Passenger({
      type: PassengerTypeEnum.INFANT,
      title: this.titleList[selectedTitleIndex]?.label,
      firstname: firstname.trim().toUpperCase(),
      lastname: lastname.trim().toUpperCase(),
      birthDate,
      nationality,
      passport: {
        number: passport.passportNumber.trim(),
        expiryDate: passport.passportExpiryDate,
        issuingCountry: passport.passportIssuingCountry,
      },
    });
  }

  get titleList(): readonly TitleChip[] {
    return titleChips(PassengerManager.passengerTitles.infant);
  }
  get fields() {
    const { entries } = this;
    const { reservation } = this.addonUIStore;
    return passengerFields({
      ...entries,
      // Blanks alone are no name.
      firstname: entries.firstname.trim(),
      lastname: entries.lastname.trim(),
      type: PassengerTypeEnum.INFANT,
      flightPlan: reservation?.flightPlan,
      passportRequired: reservation?.passportRequired ?? false,
      lastDay: FlightDatetime.day(reservation?.lastFlyDate),
      isNameTaken: !this.validateFullname,
      nationality: entries.nationality?.name ?? '',
      country: entries.passportIssuingCountry?.name ?? '',
      mileage: '',
      mileageProgram: '',
    });
  }
  /** Nobody else on the journey has the name. It only chooses the words of an error. */
  get validateFullname(): boolean {
    const { reservation, addonItemUIStore } = this.addonUIStore;
    const forms = addonItemUIStore.INFANT?.infantFormsOf(this.flight) ?? [];
    const infants = forms.filter((form) => form !== this).map(({ entries }) => entries);
    const name = ticketName(this.entries);
    return !name || [...(reservation?.passengers ?? []), ...infants].every((other) => ticketName(other) !== name);
  }
  get isAllValid(): boolean {
    return Object.values(this.fields).every(isReady);
  }
}
