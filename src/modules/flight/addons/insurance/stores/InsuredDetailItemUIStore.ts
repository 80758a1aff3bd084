/*
 * Holds the insurance form of one passenger: the entries, the fields judged from them and the
 * request to the insurer. The constructor fills it from the passenger and the reservation's
 * contact and starts the lookup, which brings the lists and, for a bought plan, the saved record.
 * The `enter` methods replace entries, the getters follow from them, and `submit` sends them
 * before it picks the plan in the insurance store. The address lives in a draft of its own, which
 * a later form can take over whole.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { t } from '@/core/locale/Translations';
import { APIManager } from '@/core/network/APIManager';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { birthDateField } from '@/modules/checkout/models/dateFields';
import { type DateFormField, type FormField, formField, isReady, isRight } from '@/modules/checkout/models/formField';
import { type FormPhone, isReadyPhone } from '@/modules/checkout/models/formPhone';
import { isMisspeltEmail } from '@/modules/checkout/models/isMisspeltEmail';
import type { PassengerTitle } from '@/modules/checkout/models/PassengerTitle';
import { type TitleChip, titleChips } from '@/modules/checkout/models/titleChips';
import type { Passenger } from '../../../models/booking/Passenger';
import type { Reservation } from '../../../models/booking/Reservation';
import type { SSRModel } from '../../../models/booking/SSRModel';
import { FlightDatetime } from '../../../models/FlightDatetime';
import { JourneyDirectionEnum } from '../../../models/trip/JourneyDirectionEnum';
import { reportTrouble } from '../../../stores/booking/reportTrouble';
import type { AddonUIStore } from '../../stores/AddonUIStore';
import { Lookup } from '../../stores/Lookup';
import { UpdateInsuredAPIRequest, type UpdateInsuredParams } from '../api/UpdateInsuredAPIRequest';
import { InsuranceManager } from '../managers/InsuranceManager';
import type { Insurance } from '../models/Insurance';
import {
  type BeneficiaryEntries,
  type InsuredEntries,
  noBeneficiary,
  passengerEntries,
  savedBeneficiaryEntries,
  savedInsuredEntries,
} from './insuredEntries';
import { ThaiAddressDraft } from './ThaiAddressDraft';

const { regEx } = RegularExpression;
const CONTACT = 'flight.contact.detail';

/**
 * The trimmed name is judged, so a name of blanks counts as empty, while the entry keeps what was
 * typed.
 */
const nameFields = ({ firstname, lastname }: InsuredEntries | BeneficiaryEntries, disabled: boolean) => ({
  firstname: formField('flight.passenger.detail.first.name', firstname.trim(), regEx.name, {
    maxLength: 100,
    disabled,
  }),
  lastname: formField('flight.passenger.detail.last.name', lastname.trim(), regEx.name, { maxLength: 100, disabled }),
});
/**
 * Index -1 stands for no choice and finds no title, which gives an empty string. Names still have
 * their blanks here.
 */
const names = (entries: InsuredEntries | BeneficiaryEntries, titles: readonly PassengerTitle[]) => ({
  title: titles[entries.selectedTitleIndex]?.title ?? '',
  firstName: entries.firstname,
  lastName: entries.lastname,
});

/** What the insurer has to know of one passenger before a plan can be picked: the person, a beneficiary, an address. */
export class InsuredDetailItemUIStore {
  readonly passengerTitles: readonly PassengerTitle[];
  readonly beneficiaryTitles: readonly PassengerTitle[];
  insured: InsuredEntries;
  beneficiary = noBeneficiary;
  readonly address = new ThaiAddressDraft();
  /** The lists have come and the form is filled. */
  isReady = false;
  /**
   * The screens wait for this lookup. After a failure the next `arrival` runs `init` again.
   */
  readonly lookup = new Lookup(() => this.init());
  /** Being filled, or saved. */
  loading = true;
  /**
   * Tells a save whether its answer still counts; `leave` drops the question.
   */
  private readonly questions = new Questions();

  constructor(
    readonly addonUIStore: AddonUIStore,
    private readonly reservation: Reservation,
    readonly passenger: Passenger,
    /** The passenger's own plan, which covers the whole trip and is bought with its first journey. */
    readonly ssr: SSRModel,
  ) {
    const titles = PassengerManager.passengerTitles;
    this.passengerTitles = passenger.type ? titles[passenger.type] : [];
    // The title index counts through this joined list: with n adult titles, index n is the first
    // child title. The chips, the saved record and the request all rely on the same order.
    this.beneficiaryTitles = [...titles.adult, ...titles.child];
    this.insured = passengerEntries(passenger, reservation.contactInfo, this.passengerTitles);
    // Entries are compared by reference, so they have to be replaced as whole objects; a change
    // inside one would reach no observer. The reference to `address` is not observed either.
    makeAutoObservable<this, 'questions' | 'reservation'>(this, {
      insured: observableRef,
      beneficiary: observableRef,
      addonUIStore: false,
      reservation: false,
      passenger: false,
      ssr: false,
      passengerTitles: false,
      beneficiaryTitles: false,
      address: false,
      lookup: false,
      questions: false,
    });
    // This comes last, because `init` at once uses the passenger, the plan and the address set
    // above.
    void this.lookup.arrival();
  }

  private async init(): Promise<void> {
    // The lookups run side by side. If one of them throws, nothing below happens: the form stays
    // loading and not ready. Relationships are fetched only while their list is empty.
    const [saved] = await Promise.all([
      this.savedRecord(),
      this.address.loadProvinces(),
      InsuranceManager.relationship.length === 0 && InsuranceManager.fetchRelationship(),
    ]);
    // The provinces are loaded by now. The form is marked ready only afterwards, so it does not
    // appear before its saved address.
    if (saved) await this.address.restore(saved.address);
    // Changes after an `await` need an action of their own. One action for all of them keeps
    // observers from seeing a ready form with the old entries.
    runInAction(() => {
      if (saved) {
        // What cannot be typed here follows the traveller form, which may have been mended since. Trips at home ask for
        // no nationality there.
        const { firstname, lastname, birthDate, nationality } = this.insured;
        const record = savedInsuredEntries(saved.insured, this.passengerTitles);
        // If the record says MALI and the traveller form MALEE, MALEE stays, while the record's
        // e-mail replaces the contact's.
        this.insured = { ...record, firstname, lastname, birthDate, nationality: nationality ?? record.nationality };
        this.beneficiary = savedBeneficiaryEntries(saved.beneficiary, this.beneficiaryTitles);
      }
      this.loading = false;
      this.isReady = true;
    });
  }
  /** The saved record of a plan that is bought. One without names counts as none: they cannot be typed here. */
  private async savedRecord(): Promise<Insurance | undefined> {
    const bought = this.addonUIStore.passengerDetail.get(this.passenger.uuid)?.selectedDepartureSSR.INSURANCE;
    // A plan that is not among the passenger's departure items has no record to read, so no
    // request is sent.
    if (!bought?.some(({ itemKey }) => itemKey === this.ssr.itemKey)) return undefined;
    const saved = await InsuranceManager.getInsuredDetail(this.ssr.structure.key);
    return saved?.insured.firstName && saved.insured.lastName ? saved : undefined;
  }

  /**
   * The type leaves out the names and the birth date, which belong to the traveller form.
   */
  enterInsured(entries: Partial<Pick<InsuredEntries, 'selectedTitleIndex' | 'email'>>): void {
    this.insured = { ...this.insured, ...entries };
  }
  enterPassportOrCitizen(number: string): void {
    // One field on the screen serves two entries, and the nationality decides which. The other
    // entry is kept and is sent as well.
    this.insured = { ...this.insured, [this.isThai ? 'citizenNumber' : 'passportNumber']: number };
  }
  enterPhone(phone: Partial<FormPhone>): void {
    this.insured = { ...this.insured, phoneNumber: { ...this.insured.phoneNumber, ...phone } };
  }
  enterBeneficiary(entries: Partial<BeneficiaryEntries>): void {
    this.beneficiary = { ...this.beneficiary, ...entries };
  }

  /** Takes the place of a form whose traveller may have been corrected. The papers of somebody else stay behind. */
  takeOver({ insured: typed, beneficiary, address }: InsuredDetailItemUIStore): void {
    const { insured } = this;
    // These pass over even when the traveller is now somebody else. The address is the same object
    // and not a copy, with its lists and picks.
    Object.assign(this, { beneficiary, address });
    // Only a change of both counts as somebody else. MALI who becomes MALEE with the same birth
    // date was corrected; DAO with another birth date is a different person.
    if (typed.firstname !== insured.firstname && typed.birthDate !== insured.birthDate) return;
    // A number from the new form's own passenger wins, and a typed one fills only an empty place.
    // The title, phone number and e-mail are not taken over.
    const passportNumber = insured.passportNumber || typed.passportNumber;
    this.insured = { ...insured, passportNumber, citizenNumber: insured.citizenNumber || typed.citizenNumber };
  }

  /** Tells the insurer, and then picks the plan. It is bought with the passenger screen's Done. */
  async submit(): Promise<boolean> {
    if (!this.isAllValid) return false;
    // Asked before the request goes out. If `leave` is called meanwhile, the insurer may have the
    // record, but no plan is picked, no trouble is reported and the result is false.
    const counts = this.questions.ask();
    const request = new UpdateInsuredAPIRequest(this.params);
    this.toggleLoading(true);
    try {
      await whileBusy(() => APIManager.fetch(request));
      if (!counts()) return false;
      const { INSURANCE: insurance } = this.addonUIStore.addonItemUIStore;
      insurance?.onSelectitem(JourneyDirectionEnum.DEPARTURE, this.passenger, this.ssr);
      return true;
    } catch {
      if (counts()) reportTrouble('alert.button.back');
      return false;
    } finally {
      // This runs on every way out, the early return included, so the form does not stay busy.
      this.toggleLoading(false);
    }
  }
  /** The insurance screens have closed: a save that is still out must not pick a plan that nobody sees. */
  leave(): void {
    this.questions.drop();
  }
  /**
   * As a method it is an action, which a change after the `await` in `submit` has to be.
   */
  private toggleLoading(loading: boolean): void {
    this.loading = loading;
  }
  /**
   * Both paper numbers go out whatever the nationality, each with an empty expiry date. The titles
   * are looked up in the same lists that the indexes were chosen from.
   */
  private get params(): UpdateInsuredParams {
    const { insured, beneficiary } = this;
    const { address, province, district, subDistrict, postalCode } = this.address;
    return {
      ssrKey: this.ssr.structure.key,
      insured: {
        type: this.passenger.type,
        ...names(insured, this.passengerTitles),
        birthDate: insured.birthDate,
        nationCountry: { code: insured.nationality?.code },
        passport: { number: insured.passportNumber, expiryDate: '' },
        nationalIDCard: { number: insured.citizenNumber, expiryDate: '' },
        phoneNumber: { countryCode: insured.phoneNumber.phoneCode?.code, number: insured.phoneNumber.value },
        email: insured.email,
      },
      beneficiary: { ...names(beneficiary, this.beneficiaryTitles), relationship: beneficiary.relationship.code },
      address: { address, province, district, subDistrict, postalCode },
    };
  }

  get titleList(): readonly TitleChip[] {
    return titleChips(this.passengerTitles);
  }
  get beneficiaryTitlesList(): readonly TitleChip[] {
    return titleChips(this.beneficiaryTitles);
  }
  /**
   * The insured person's names are shown but disabled. Values are trimmed only for judging; the
   * entries keep their blanks.
   */
  get fieldMetadata() {
    const { citizenNumber, passportNumber, email } = this.insured;
    const warningMessage = this.shouldWarningEmail ? t(`${CONTACT}.email.warning.message`) : '';
    return {
      ...nameFields(this.insured, true),
      passportOrCitizen: this.isThai
        ? formField('flight.passenger.detail.insured.citizen', citizenNumber.trim(), regEx.citizenNumber, {
            maxLength: 20,
          })
        : formField('flight.passenger.detail.insured.passport', passportNumber.trim(), regEx.passportNumber, {
            maxLength: 20,
          }),
      email: formField(`${CONTACT}.email`, email.trim(), regEx.email, { maxLength: 50, warningMessage }),
    };
  }
  get birthDateFieldMetadata(): DateFormField {
    // The birth date is judged against the passenger type and the day of the last flight. It is
    // disabled here, but a wrong one still blocks saving.
    const lastDay = FlightDatetime.day(this.reservation.lastFlyDate);
    return { ...birthDateField(this.insured.birthDate, this.passenger.type, lastDay), disabled: true };
  }
  get nationalityFieldMetadata(): FormField {
    const { passportRequired } = this.reservation;
    // Where the reservation needs no passport, the nationality is neither shown nor required.
    const rest = { visible: passportRequired, required: passportRequired, disabled: true };
    return formField(
      'flight.passenger.detail.nationality',
      this.insured.nationality?.name ?? '',
      regEx.nationality,
      rest,
    );
  }
  get phoneNumberMetadata(): FormField {
    const { value, phoneCode } = this.insured.phoneNumber;
    // The message speaks of the calling code as long as none is chosen, and of the number after
    // that.
    const errorMessage = t(`${CONTACT}.phone.${phoneCode ? 'number' : 'code'}.error.message`);
    return formField(`${CONTACT}.phone`, value.trim(), regEx.phoneNumber, { errorMessage });
  }
  get beneficiaryFieldMetadata() {
    const { name } = this.beneficiary.relationship;
    return {
      ...nameFields(this.beneficiary, false),
      relationship: formField('flight.passenger.detail.relationship', name, regEx.any),
    };
  }
  get addressFieldMetadata() {
    return this.address.fields;
  }

  /**
   * An unknown nationality counts as not Thai, so the form then asks for a passport number.
   */
  private get isThai(): boolean {
    return this.insured.nationality?.code === 'TH';
  }
  get shouldWarningEmail(): boolean {
    return isMisspeltEmail(this.insured.email);
  }
  /** A citizen number has a check digit. An empty field is not wrong. */
  get validatePassportOrCitizen(): boolean {
    // This judges what is typed and lets an empty field pass; `isAllValid` refuses that one
    // through `isReady`.
    const field = this.fieldMetadata.passportOrCitizen;
    return this.isThai ? RegularExpression.ValidateThaiCitizen(field.value) : isRight(field);
  }
  get isAllValid(): boolean {
    // The phone is not in these groups, as `isReadyPhone` judges it below from its own entry. The
    // titles are no form fields either: index 0 is a valid choice, and only a negative one means
    // that none was made.
    const { insured, beneficiary, fieldMetadata, beneficiaryFieldMetadata, addressFieldMetadata } = this;
    const groups = [fieldMetadata, beneficiaryFieldMetadata, addressFieldMetadata];
    const fields = groups.flatMap((group) => Object.values<FormField>(group));
    return (
      [...fields, this.birthDateFieldMetadata, this.nationalityFieldMetadata].every(isReady) &&
      insured.selectedTitleIndex >= 0 &&
      beneficiary.selectedTitleIndex >= 0 &&
      isReadyPhone(insured.phoneNumber) &&
      this.validatePassportOrCitizen
    );
  }
}
