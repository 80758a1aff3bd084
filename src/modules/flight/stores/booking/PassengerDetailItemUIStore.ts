/*
 * Turns a passenger of the cart's reservation into editable values, and these back into an update
 * request. `init` is the way in: it empties the form, picks the titles for the type of passenger
 * and copies the saved data; choosing a family member or a mileage entry later overwrites parts of
 * it. The `fields` getter works out the rules for the fields from the typed values, the
 * reservation and the flight plan, and the checks and the metadata read from it. `submit` sends
 * the travel document only as far as those rules leave it visible, and gives `saveTraveller` a
 * follow-up step for the insurer.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { Datetime } from '@/core/locale/Datetime';
import type { Country } from '@/core/lookups/Country';
import { type Nationality, NationalityManager } from '@/core/lookups/NationalityManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { isIdentityCard } from '@/core/validation/isIdentityCard';
import type { FamilyStore } from '@/modules/account/family/stores/FamilyStore';
import type { PersonalMileage } from '@/modules/account/models/PersonalMileage';
import { FamilyMemberManager, type FamilyTraveller } from '@/modules/checkout/managers/FamilyMemberManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { passengerAsFamily, saveToFamily } from '@/modules/checkout/managers/saveToFamily';
import { type DateFormField, type FormField, isReady, isRight } from '@/modules/checkout/models/formField';
import { MileageProgram } from '@/modules/checkout/models/MileageProgram';
import type { PassengerTitle } from '@/modules/checkout/models/PassengerTitle';
import { passportNames } from '@/modules/checkout/models/passportNames';
import { type TitleChip, titleChips } from '@/modules/checkout/models/titleChips';
import { birthDateRange, type DateRange, passportExpiryRange } from '@/modules/checkout/models/travellerDates';
import { type PassengerUpdate, UpdatePassengerAPIRequest } from '../../api/reservationRequests';
import { ReservationManager } from '../../managers/ReservationManager';
import { Passenger } from '../../models/booking/Passenger';
import type { Reservation } from '../../models/booking/Reservation';
import { ticketName } from '../../models/booking/ticketName';
import { FlightDatetime } from '../../models/FlightDatetime';
import type { BookingInformationStore } from './BookingInformationStore';
import type { CartStore } from './CartStore';
import { passengerFields } from './passengerFields';
import { saveTraveller } from './saveTraveller';

/**
 * Used both for filling the form and for sending, so that dates have one shape in both directions.
 */
const day = (date: string): string => Datetime.formatToYYYYMMDDString(date);

/** A plan, which is bought with the first journey, insures the traveller as saved. Fails if the insurer does not hear. */
async function tellInsurer({ journeys }: Reservation, uuid: string): Promise<void> {
  // The traveller is matched by `uuid`. A reservation without journeys gives undefined here and
  // ends at the next line.
  const info = journeys[0]?.bookingInfo.find(({ passenger }) => passenger.uuid === uuid);
  // Without a plan there is nobody to tell, and the module below is not loaded at all.
  if (!info?.selectedInsuranceSSR?.structure.key) return;
  // Few have one, so a browser starts without this.
  const { insureAnew } = await import('../../addons/insurance/managers/insureAnew');
  // Awaited, so that a failure reaches the caller.
  await insureAnew(info);
}

/** The form for one traveller. It serves them all, one after the other. */
export class PassengerDetailItemUIStore {
  passenger?: Passenger = undefined;
  /** The place in the reservation. */
  passengerIndex?: number = undefined;
  /** The place among the titles; -1 for none. */
  selectedTitleIndex = -1;
  /**
   * Depends on the type of passenger and is set in `init`; `selectedTitleIndex` has a meaning only
   * together with this list.
   */
  passengerTitles: readonly PassengerTitle[] = [];
  /**
   * Decides in `documentNumber` whether an identity card may stand in the passport field, and is
   * passed on to the rules of the fields.
   */
  flightPlan?: 'domestic' | 'inter' = undefined;
  firstname = '';
  middlename = '';
  lastname = '';
  /** "1990-05-12", like every date here. */
  birthDate = '';
  passportNumber = '';
  passportExpiryDate = '';
  nationality?: Nationality = undefined;
  passportIssuingCountry?: Country = undefined;
  citizenNumber = '';
  /** The number in the frequent-flyer programme. */
  mileage = '';
  mileageProgram?: MileageProgram = undefined;
  /** The traveller has tried to save. */
  forceValidated = false;
  /** Save the person in the profile too. */
  addToFamily = false;
  /**
   * Starts as true, so `submit` refuses until `init` has opened the form for somebody.
   */
  loading = true;
  /** "saved" also when the form was filled and lacks nothing. */
  stage: 'initial' | 'saved' = 'initial';
  /** The form is filled. */
  isReady = false;
  visibleMileageList = false;
  /** The numbers that the profile has of the chosen person. */
  mileageList: readonly PersonalMileage[] = [];
  /**
   * The index given with the family member last chosen. It stays -1 when `fill` finds the person
   * in the profile by name.
   */
  selectFamilyIndex = -1;
  /**
   * Stands behind `useMileageProgram`. Writing here directly skips the clearing that the setter
   * does when it is turned off.
   */
  private hasMileage = false;

  constructor(readonly BookingInformationStore: BookingInformationStore) {
    // The properties listed with `observableRef` are watched for being replaced, not for changes
    // inside their objects.
    makeAutoObservable(this, {
      BookingInformationStore: false,
      passenger: observableRef,
      passengerTitles: observableRef,
      nationality: observableRef,
      passportIssuingCountry: observableRef,
      mileageProgram: observableRef,
      mileageList: observableRef,
    });
  }

  /** Opens the form. A traveller without a name is filled in from the last reservation that was not booked. */
  init(passenger: Passenger, passengerIndex: number, flightPlan: 'domestic' | 'inter'): void {
    // The stored traveller is taken by place, not by name: the second passenger gets the second
    // one of the last reservation, and nothing if that had only one.
    const copy = passenger.fullname ? undefined : ReservationManager.reservationStorage?.passengers[passengerIndex];
    const { uuid } = passenger;
    // Has to come first: it also unsets `passenger` and `passengerIndex`, which are assigned
    // below.
    this.clearFields();
    // The last source wins, so the copy carries the `uuid` of the present passenger, by which
    // `submit` names the traveller. The copy is a new object, and the stored one stays unchanged.
    this.passenger = copy ? Object.assign(new Passenger(), copy, { uuid }) : passenger;
    this.passengerIndex = passengerIndex;
    this.flightPlan = flightPlan;
    // Has to come before `fill`, which looks up the title in this list. A passenger without a type
    // gets no titles, so the form cannot become valid.
    this.passengerTitles = passenger.type ? PassengerManager.passengerTitles[passenger.type] : [];
    // Set back before `fill`, which may raise it to "saved" at once.
    this.stage = 'initial';
    this.forceValidated = false;
    if (this.passenger.fullname) this.fill(this.passenger);
    this.loading = false;
    this.isReady = true;
  }
  private fill(passenger: Passenger): void {
    const { firstname, middlename, lastname, passport, nationality, mileage, mileageProgram } = passenger;
    // Matched by the text of the title; one that is not in the list gives -1 and has to be chosen
    // again.
    this.selectedTitleIndex = this.passengerTitles.findIndex(({ title }) => title === passenger.title);
    this.firstname = firstname;
    this.middlename = middlename;
    this.lastname = lastname;
    this.birthDate = day(passenger.birthDate);
    // A saved identity card is left out here when the flight is not domestic, so the traveller has
    // to type a passport.
    this.passportNumber = this.documentNumber(passport.number);
    this.passportExpiryDate = day(passport.expiryDate);
    // An object without an id stands for no choice, and so does the country below.
    this.nationality = nationality.id ? nationality : undefined;
    this.passportIssuingCountry = passport.issuingCountry.id ? passport.issuingCountry : undefined;
    this.citizenNumber = passenger.identificationNumber;
    // A number or a programme alone is enough to turn the mileage on.
    this.hasMileage = Boolean(mileage || mileageProgram);
    this.mileage = mileage;
    this.mileageProgram = mileageProgram;
    // The list depends on `this.passenger`, which `init` sets before it calls this method. Names
    // must agree exactly, and the first match counts.
    const member = this.familyMemberList.find((each) => {
      const names = passportNames(each);
      return names.firstname === firstname && names.lastname === lastname;
    });
    if (member) this.mileageList = member.mileage;
    // Comes last, since the check reads all that was filled in above.
    this.updateStage();
  }
  updateStage(): void {
    // Only raises the stage. A form that lacks something keeps the one it had, and `init` sets it
    // back.
    if (this.isAllValid) this.stage = 'saved';
  }
  clearFields(): void {
    this.isReady = false;
    this.passenger = undefined;
    this.passengerIndex = undefined;
    this.selectedTitleIndex = -1;
    this.firstname = '';
    this.middlename = '';
    this.lastname = '';
    this.birthDate = '';
    this.citizenNumber = '';
    this.passportNumber = '';
    this.passportExpiryDate = '';
    this.nationality = undefined;
    this.passportIssuingCountry = undefined;
    // Goes through the setter, which also empties `mileage` and `mileageProgram`; that is why they
    // are not listed here.
    this.useMileageProgram = false;
    this.addToFamily = false;
    this.visibleMileageList = false;
    this.mileageList = [];
    this.selectFamilyIndex = -1;
  }

  onSelectFamilyMember(member: FamilyTraveller, index: number): void {
    const { no, expire_date, issued_country } = member.passport;
    Object.assign(this, passportNames(member));
    this.birthDate = member.birthdate ?? '';
    // Looked up by code, because the form keeps an entry of the list. An unknown code leaves the
    // field without a choice.
    this.nationality = NationalityManager.nationality.find(({ code }) => code === member.nationality.code);
    // The identity number comes along as a second choice, which counts on domestic flights only.
    this.passportNumber = this.documentNumber(no, member.IDnumber);
    this.passportExpiryDate = expire_date ?? '';
    this.passportIssuingCountry = PhoneCodeCountryManager.countries.find(({ code }) => code === issued_country.id);
    // The number of a person chosen earlier must not stay beside the new names. Whether the
    // mileage is turned on is left as it was; `onSelectMileage` turns it on.
    this.mileage = '';
    this.mileageProgram = undefined;
    this.selectedTitleIndex = FamilyMemberManager.titleIndex(this.passengerTitles, member.title);
    this.selectFamilyIndex = index;
    this.visibleMileageList = false;
    this.mileageList = member.mileage;
  }
  /** What the field for a passport begins with. At home an identity card does, too; `other` may be an old passport's. */
  private documentNumber(passport: string, other?: string): string {
    // On a flight that is not domestic, an identity card in `passport` gives an empty field, and
    // `other` is not looked at.
    if (this.flightPlan !== 'domestic') return isIdentityCard(passport) ? '' : passport;
    // A passport number goes first. With an empty one, `other` is taken if it is an identity card;
    // if it is something else, or missing, the field stays empty.
    return passport || (other && isIdentityCard(other) ? other : '');
  }
  onSelectMileage(entry: PersonalMileage): void {
    const { mileage_airline_id: id, mileage_airline_name: name, mileage_airline_code: code } = entry;
    // Built from the entry, not looked up among the programmes of `PassengerManager`, so it is a
    // separate object from theirs.
    this.mileageProgram = new MileageProgram({ id, name, airline: { code } });
    this.mileage = entry.mileage_number;
    this.hasMileage = true;
    this.visibleMileageList = false;
  }
  onNationalitySelect(nationality?: Nationality): void {
    this.nationality = nationality;
  }
  onCountrySelect(country?: Country): void {
    this.passportIssuingCountry = country;
  }
  get useMileageProgram(): boolean {
    return this.hasMileage;
  }
  /** Turned off, it forgets programme and number. */
  set useMileageProgram(isUsed: boolean) {
    this.hasMileage = isUsed;
    // Turning it on keeps the programme and number that are there.
    if (isUsed) return;
    this.mileage = '';
    this.mileageProgram = undefined;
  }

  /** Answers whether the service has it. What was typed stays in any case. */
  async submit(): Promise<boolean> {
    // `profile` is read once: the request and the comparison below use the same values, even if
    // typing goes on during the save.
    const { passenger, profile } = this;
    const { reservation } = this.CartStore;
    // Set before the checks, so that a refused attempt counts as a try as well.
    this.forceValidated = true;
    if (!this.isAllValid || this.loading || !reservation || !passenger) return false;
    const request = new UpdatePassengerAPIRequest(reservation.id, passenger.uuid, profile);
    // Finds the traveller again in the reply. If the reply lacks that `uuid`, the held values are
    // undefined and equal none of the strings sent.
    const echo = ({ passengers }: Reservation) => {
      const held = passengers.find(({ uuid }) => uuid === passenger.uuid);
      // Date and passport number are compared only over the length that was sent. A held
      // "1990-05-12T00:00:00" is cut to 10 characters and equals "1990-05-12". An empty passport
      // number cuts the held one to nothing, so one that was not asked for never counts as a
      // difference.
      return [
        [profile.firstName, held?.firstname],
        [profile.lastName, held?.lastname],
        [profile.birthDate, held?.birthDate.slice(0, profile.birthDate.length)],
        [profile.passport.number, held?.passport.number.slice(0, profile.passport.number.length)],
      ] as const;
    };
    // The last argument passes on the saved reservation, not the one in the form, so the insurer
    // step works with the traveller as the service holds them.
    return saveTraveller(this, request, echo, (saved) => tellInsurer(saved, passenger.uuid));
  }
  private get profile(): PassengerUpdate {
    // Taken from `travelDocument` and not from the properties, which may still hold values of
    // hidden fields.
    const { passportNumber, passportExpiryDate, nationality, country } = this.travelDocument;
    return {
      title: this.passengerTitles[this.selectedTitleIndex]?.id,
      firstName: this.firstname,
      lastName: this.lastname,
      middleName: this.middlename,
      birthDate: day(this.birthDate),
      identificationNumber: this.citizenNumber,
      nationalityId: nationality?.id,
      passport: { number: passportNumber, expiryDate: day(passportExpiryDate), issuingCountryId: country?.id },
      mileage: this.mileage,
      mileageProgramId: this.mileageProgram?.itemKey,
    };
  }
  addToFamilyMember(): Promise<void> {
    const title = this.passengerTitles[this.selectedTitleIndex];
    // The profile, too, gets the document without its hidden fields.
    const { travelDocument, firstname, lastname, birthDate, mileageProgram, mileage } = this;
    const person = { title, firstname, lastname, birthDate, ...travelDocument };
    return saveToFamily(this.FamilyStore, passengerAsFamily({ ...person, mileageProgram, mileage }));
  }
  /** What is not asked for is not sent: it may be of somebody who was chosen before other names were typed. */
  private get travelDocument() {
    // Only the result leaves out hidden values; the properties keep them, so they are there again
    // if the field becomes visible.
    const { passportNumber, passportExpiryDate, nationality, country } = this.fields;
    return {
      passportNumber: passportNumber.visible ? this.passportNumber : '',
      passportExpiryDate: passportExpiryDate.visible ? this.passportExpiryDate : '',
      nationality: nationality.visible ? this.nationality : undefined,
      country: country.visible ? this.passportIssuingCountry : undefined,
    };
  }

  get fields() {
    const { firstname, lastname, birthDate, passportNumber, passportExpiryDate, mileage, flightPlan } = this;
    const { reservation } = this.CartStore;
    // The rules get plain values and the names of the chosen entries, not the entries themselves.
    // Without a reservation no passport is required.
    return passengerFields({
      firstname,
      lastname,
      birthDate,
      passportNumber,
      passportExpiryDate,
      mileage,
      flightPlan,
      type: this.passenger?.type,
      passportRequired: reservation?.passportRequired ?? false,
      lastDay: this.lastDay,
      isNameTaken: !this.validFullname,
      nationality: this.nationality?.name ?? '',
      country: this.passportIssuingCountry?.name ?? '',
      mileageProgram: this.mileageProgram?.name ?? '',
    });
  }

  get fieldMetadata(): Readonly<Record<'firstname' | 'lastname' | 'passportNumber' | 'mileage', FormField>> {
    const { firstname, lastname, passportNumber, mileage } = this.fields;
    return { firstname, lastname, passportNumber, mileage };
  }
  get birthDateFieldMetadata(): DateFormField {
    return this.fields.birthDate;
  }
  get passportExpiryDateFieldMetadata(): DateFormField {
    return this.fields.passportExpiryDate;
  }
  get nationalityFieldMetadata() {
    return { ...this.fields.nationality, data: [], selectedItem: this.nationality };
  }
  get passportIssuingCountryFieldMetadata() {
    return { ...this.fields.country, data: [], selectedItem: this.passportIssuingCountry };
  }
  get mileageProgramSelectorFieldMetadata() {
    // The programmes are read at each evaluation, so this getter holds no copy of the list.
    const { mileagePrograms: data } = PassengerManager;
    return { ...this.fields.mileageProgram, data, selectedItem: this.mileageProgram };
  }
  get birthDateRange(): DateRange {
    // Both date ranges are measured from the last flight day, the same day that the rules in
    // `fields` get.
    return birthDateRange(this.passenger?.type, this.lastDay);
  }
  get passportExpiryDateRange(): DateRange {
    return passportExpiryRange(this.lastDay);
  }
  /** The airport's calendar day: when on it the flight leaves is nobody's birthday. */
  private get lastDay(): string {
    return FlightDatetime.day(this.CartStore.reservation?.lastFlyDate);
  }

  /** Airlines refuse two travellers of the same name. */
  get validFullname(): boolean {
    // A name that is not complete yet cannot clash, so it does not count as taken.
    if (!this.firstname || !this.lastname) return true;
    // The traveller's own entry is left out by its place; otherwise a saved person would clash
    // with themselves. Without a reservation there are no others, and the name is free.
    const others = this.CartStore.reservation?.passengers.filter((_, index) => index !== this.passengerIndex) ?? [];
    // The store itself is handed to `ticketName` like a passenger, so its name properties have to
    // keep the names and types that the function reads.
    return others.every((other) => ticketName(other) !== ticketName(this));
  }
  get isAllValid(): boolean {
    // The title is not among `fields`, so it is checked here: -1 keeps the form from being saved.
    return Object.values(this.fields).every(isReady) && this.selectedTitleIndex >= 0 && this.validFullname;
  }
  get validateFirstName(): boolean {
    return isRight(this.fields.firstname);
  }
  get validateLastName(): boolean {
    return isRight(this.fields.lastname);
  }
  get validateNationality(): boolean {
    return isRight(this.fields.nationality);
  }
  get validatePassport(): boolean {
    return isRight(this.fields.passportNumber);
  }
  get validatePassportIssueCountry(): boolean {
    return isRight(this.fields.country);
  }
  get validateMileageProgram(): boolean {
    return isRight(this.fields.mileageProgram);
  }
  get validateMileage(): boolean {
    return isRight(this.fields.mileage);
  }

  /** A label. */
  get headerTitle(): string {
    // For an adult this gives "passenger.form.adult"; without a type it is empty.
    return this.passenger?.type ? `passenger.form.${this.passenger.type}` : '';
  }
  get titleList(): readonly TitleChip[] {
    return titleChips(this.passengerTitles);
  }
  get fullname(): string {
    // The name of the passenger as the form was opened, not what is being typed.
    return this.passenger?.fullname ?? '';
  }
  /** The people whom the profile can fill the form with. */
  get familyMemberList(): readonly FamilyTraveller[] {
    const { type } = this.passenger ?? {};
    const { FamilyMembers } = this.FamilyStore;
    const lastFlyDate = this.CartStore.reservation?.lastFlyDate;
    // With a passenger but no type or no flight date nobody can be sorted out, so the whole family
    // is offered; without a passenger, nobody.
    if (!type || !lastFlyDate) return this.passenger ? FamilyMembers : [];
    // Taken off the manager and called on their own, so these functions must not rely on `this`.
    const { getAdults, getChildren, getInfants } = FamilyMemberManager;
    return { adult: getAdults, child: getChildren, infant: getInfants }[type](lastFlyDate, FamilyMembers);
  }
  /** The entry of `mileageList` that is filled in; -1 for none. */
  get selectedIndexMileage(): number {
    const { mileage, mileageProgram } = this;
    // Programme and number must both agree: with two numbers of one airline in the list, the code
    // alone would mark the first. Typing a different number gives -1 again.
    return this.mileageList.findIndex(
      (entry) => entry.mileage_airline_code === mileageProgram?.airline.code && entry.mileage_number === mileage,
    );
  }

  get CartStore(): CartStore {
    return this.BookingInformationStore.cartStore;
  }
  get FamilyStore(): FamilyStore {
    return this.CartStore.rootStore.AccountProfileStore.FamilyStore;
  }
}
