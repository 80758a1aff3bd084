/*
 * Parses what a flight offers on board into one object for each facility, and sorts the baggage
 * allowance by kind of traveller. `FacilityDetail` hands each part of the reply to its own item,
 * and those items read their own fields. Baggage extends the plain availability flag with a list
 * of allowances, and its getters all go through the private `of`, so they share one rule about
 * which entries count.
 */
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { BaggageTypeEnum } from '../trip/BaggageTypeEnum';

export class FacilityItem {
  readonly available: boolean;

  constructor(reply?: unknown) {
    this.available = new Fields(reply).flag('available');
  }
}

export class BaggageItem {
  /** "adult", "child", "infant" */
  readonly passengerType: string;
  readonly piece: number;
  /** The weight in kilograms; 0 when none is stated. */
  readonly weight: number;
  /**
   * Undefined when the reply's text is no known baggage type.
   */
  readonly baggageType: BaggageTypeEnum | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.passengerType = fields.text('passengerType');
    this.piece = fields.number('piece');
    this.weight = fields.number('weight');
    this.baggageType = enumMember(BaggageTypeEnum, fields.text('baggageType'));
  }
}

export class BaggageFacilityItem extends FacilityItem {
  readonly items: readonly BaggageItem[];

  constructor(reply?: unknown) {
    // Both constructors read the same reply: the base takes `available`, this one the `items`
    // beside it.
    super(reply);
    this.items = new Fields(reply).list('items').map((entry) => new BaggageItem(entry));
  }

  /** What each kind of traveller may take along. */
  get byPassenger(): Record<PassengerTypeEnum, readonly BaggageItem[]> {
    const { ADULT, CHILD, INFANT } = PassengerTypeEnum;
    return { adult: this.of(ADULT), child: this.of(CHILD), infant: this.of(INFANT) };
  }
  get adultBaggage(): readonly BaggageItem[] {
    return this.of(PassengerTypeEnum.ADULT);
  }
  /**
   * The first adult allowance that counts, or zeros and null when there is none. Items of 0 pieces
   * and of 1 piece at 20 kg give 1 piece and 20 kg, as the first is filtered out.
   */
  get defaultBaggage(): { piece: number; weight: number; baggageType: BaggageTypeEnum | null } {
    // The defaults replace undefined only, which also turns an unknown baggage type into null.
    const { piece = 0, weight = 0, baggageType = null } = this.adultBaggage[0] ?? {};
    return { piece, weight, baggageType };
  }

  private of(type: PassengerTypeEnum): readonly BaggageItem[] {
    // The kind must match the enum's value exactly, and an entry with 0 pieces is no allowance
    // even if it states a weight.
    return this.items.filter(({ passengerType, piece }) => passengerType === type && piece > 0);
  }
}

/** What one flight offers on board. */
export class FacilityDetail {
  readonly baggage: BaggageFacilityItem;
  readonly entertainment: FacilityItem;
  readonly meal: FacilityItem;
  readonly power: FacilityItem;
  readonly wifi: FacilityItem;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.baggage = new BaggageFacilityItem(fields.value('baggage'));
    this.entertainment = new FacilityItem(fields.value('entertainment'));
    this.meal = new FacilityItem(fields.value('meal'));
    this.power = new FacilityItem(fields.value('power'));
    this.wifi = new FacilityItem(fields.value('wifi'));
  }
}
