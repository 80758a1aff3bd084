/*
 * Turns bought extras and free baggage into the texts and icons that lists show. The category or
 * baggage type picks a translation key from a table, and `t` fills in the weight, name or number
 * of pieces. Nothing is kept between calls, so each call translates anew. Extras of the category
 * UNKNOWN have no entry in the text table: they go by their own name and get an empty icon.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { t } from '@/core/locale/Translations';
import type { Reservation } from '../models/booking/Reservation';
import { SSRCategoryEnum } from '../models/booking/SSRCategoryEnum';
import type { SSRStructure } from '../models/booking/SSRModel';
import type { BaggageItem } from '../models/detail/FacilityDetail';
import { BaggageTypeEnum } from '../models/trip/BaggageTypeEnum';
import type { AddonKind } from './models/addonKinds';

const { PERSONAL_BAGGAGE, CARRYON_BAGGAGE } = BaggageTypeEnum;
const { UNKNOWN, BAGGAGE, BAGGAGE_SPECIAL, SEAT } = SSRCategoryEnum;

/** What a bought extra is called in a list, and where it is only counted. */
const purchasedTexts: Record<AddonKind, { readonly list: string; readonly short: string }> = {
  BAGGAGE: { list: 'add.on.purchased.list.type.baggage', short: 'add.on.purchased.short.type.baggage' },
  BAGGAGE_SPECIAL: {
    list: 'add.on.purchased.list.type.baggage.special',
    short: 'add.on.purchased.short.type.baggage.special',
  },
  MEAL: { list: 'add.on.purchased.list.type.meal', short: 'add.on.purchased.short.type.meal' },
  SEAT: { list: 'add.on.purchased.list.type.seat', short: 'add.on.purchased.short.type.seat' },
  INSURANCE: { list: 'add.on.purchased.list.type.insurance', short: 'add.on.purchased.short.type.insurance' },
  PRIORITY_BOARDING: {
    list: 'add.on.purchased.list.type.priority.boarding',
    short: 'add.on.purchased.short.type.priority.boarding',
  },
  FLEXIBLE: { list: 'add.on.purchased.list.type.flexible', short: 'add.on.purchased.short.type.flexible' },
  REFUND: { list: 'add.on.purchased.list.type.refund', short: 'add.on.purchased.short.type.refund' },
  INFANT: { list: 'add.on.purchased.list.type.infant', short: 'add.on.purchased.short.type.infant' },
};

/**
 * A function, so that the pictures are read from `ImageManager` when an icon is asked for and not
 * while modules load. The `Record` type makes the compiler demand an entry for each category.
 */
const icons = (): Record<SSRCategoryEnum, string> => {
  const { Luggage_16px, Restaurant_16px, Econmy_16px, Security_16px, ...others } = ImageManager.v2.icon16;
  return {
    UNKNOWN: '',
    BAGGAGE: Luggage_16px,
    BAGGAGE_SPECIAL: Luggage_16px,
    MEAL: Restaurant_16px,
    SEAT: Econmy_16px,
    INSURANCE: Security_16px,
    PRIORITY_BOARDING: others.check_in_B_16px,
    FLEXIBLE: others.product_16px,
    REFUND: Luggage_16px,
    INFANT: others.with_infant_16px,
  };
};

/** The flight that a bought seat is on: "Outbound (CNX - BKK)". */
function seatPlace({ journeyIndex, segmentIndex }: SSRStructure, reservation: Reservation): string {
  // An index that finds no journey or segment gives undefined instead of throwing, and the text
  // then names the direction alone.
  const flight = reservation.journeys[journeyIndex]?.splittedFlight.legOne.segments[segmentIndex]?.flightDetail;
  // Journey 0 is the outbound one; any other index counts as the return.
  const leg = t(journeyIndex === 0 ? 'add.on.departure.flight.short' : 'add.on.return.flight.short');
  return flight ? `${leg} (${flight.route})` : leg;
}

/** The text with a weight, and the one for baggage that is only counted. */
const baggageTexts = {
  [PERSONAL_BAGGAGE]: [
    'flight.detail.facility.baggage.personal.item',
    'flight.detail.facility.baggage.personal.item.no.weight',
  ],
  [CARRYON_BAGGAGE]: ['flight.detail.facility.baggage.carray.on', 'flight.detail.facility.baggage.carry_on.no.weight'],
  [BaggageTypeEnum.LOAD_BAGGAGE]: [
    'flight.detail.facility.baggage.load',
    'flight.detail.facility.baggage.load.no.weight',
  ],
} as const;

/** How add-ons and free baggage are named and drawn wherever flights are shown. */
export const AddonUtil = {
  renderFreeBaggage({ baggageType, piece, weight }: BaggageItem): { text: string; icon: string } {
    const { Backpack_16px, Luggage_16px } = ImageManager.v2.icon16;
    // Baggage without a type is named as load baggage, and below it gets the luggage icon too.
    const [withWeight, counted] = baggageTexts[baggageType ?? BaggageTypeEnum.LOAD_BAGGAGE];
    // A weight of 0 means that only pieces are known: 2 pieces with weight 0 take the second text
    // and show just the 2, while 1 piece with weight 7 takes the first and shows both numbers.
    return {
      text: weight === 0 ? t(counted, { piece }) : t(withWeight, { piece, weight }),
      icon: baggageType === PERSONAL_BAGGAGE ? Backpack_16px : Luggage_16px,
    };
  },
  renderShortPurchasedSSR({ category, name }: SSRStructure): string {
    // The check comes first because `purchasedTexts` has no UNKNOWN entry to read `short` from.
    return category === UNKNOWN ? name : t(purchasedTexts[category].short);
  },
  /** With the reservation, the text of a seat also names its flight. */
  renderPurchasedSSR(extra: SSRStructure, reservation?: Reservation): string {
    const { category, name, weight } = extra;
    if (category === UNKNOWN) return name;
    // Both kinds of baggage are told by weight, the others by name: baggage with weight 20 passes
    // 20, a seat named "12A" passes "12A".
    const value = category === BAGGAGE || category === BAGGAGE_SPECIAL ? weight : name;
    const text = t(purchasedTexts[category].list, { value });
    // The flight is added for seats only; other extras ignore the reservation.
    return category === SEAT && reservation ? `${text} ${seatPlace(extra, reservation)}` : text;
  },
  /** Empty where there is none. */
  renderIconSSR: ({ category }: SSRStructure): string => icons()[category],
};
