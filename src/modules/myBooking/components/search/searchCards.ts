/*
 * Holds, for each product, the picture, icon and translation keys of its search form.
 * `SearchBookingCard` picks the entry by product type and translates the keys as it draws, so no
 * finished text is stored here. The table is a `Record` over `ProductType`, so a new product
 * without an entry does not compile.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import type { ProductType } from '../../models/productItems';

/**
 * Both texts are translation keys, not words to show.
 */
type FieldLabels = { readonly title: string; readonly placeholder: string };

/**
 * Whatever differs between the products' forms belongs here; the form itself has no branch on the
 * product.
 */
interface SearchCard {
  /**
   * SVG source rather than an address: it is passed to `SVGBase` as `xml` and drawn at 130 by 105.
   */
  readonly picture: string;
  readonly icon: string;
  readonly title: string;
  readonly subtitle: string;
  /**
   * The number has no switch for capitals, since its field uses them for every product.
   * `inCapitals` concerns the surname alone, and leaving it out keeps the surname as typed.
   */
  readonly number: FieldLabels;
  readonly surname: FieldLabels;
  /** The surname is shown and sent in capitals. */
  readonly inCapitals?: boolean;
}

/**
 * Tour and Activities spread these same labels, so an edit here changes both forms. They still
 * differ in the surname: Activities adds `inCapitals`, Tour does not.
 */
const tourFields = {
  number: {
    title: 'retrieve.booking.tour.booking.number.title',
    placeholder: 'retrieve.booking.tour.booking.number.placeholder',
  },
  surname: {
    title: 'retrieve.booking.tour.family.input.title',
    placeholder: 'retrieve.booking.tour.family.input.placholder',
  },
};

/**
 * The icons come from sets of different sizes, but the card draws each of them at 20 by 20.
 */
const { commons, icon20, icon24, icon32 } = ImageManager.v2;

/** The pictures and labels with which each product asks for its booking. */
export const searchCards: Record<ProductType, SearchCard> = {
  Flight: {
    picture: commons.search_flight,
    icon: icon20.Airplane_20px,
    title: 'retrieve.booking.flight.title',
    subtitle: 'retrieve.booking.flight.subtitle',
    number: {
      title: 'retrieve.booking.flight.booking.number.title',
      placeholder: 'retrieve.booking.flight.booking.number.placeholder',
    },
    surname: {
      title: 'retrieve.booking.flight.family.input.title',
      placeholder: 'retrieve.booking.flight.family.input.placholder',
    },
  },
  Hotel: {
    picture: commons.search_hotel,
    icon: icon20.Hotel_20px,
    title: 'retrieve.booking.hotel.title',
    subtitle: 'retrieve.booking.hotel.subtitle',
    number: {
      title: 'retrieve.booking.hotel.booking.number.title',
      placeholder: 'retrieve.booking.hotel.booking.number.placeholder',
    },
    surname: {
      title: 'retrieve.booking.hotel.guest.input.title',
      placeholder: 'retrieve.booking.hotel.guest.input.placholder',
    },
    inCapitals: true,
  },
  Car_Rental: {
    picture: commons.no_results_car,
    icon: icon20.Parking_20px,
    title: 'retrieve.car.rental.flight.title',
    subtitle: 'retrieve.booking.car.rental.subtitle',
    number: {
      title: 'retrieve.booking.car.rental.booking.number.title',
      placeholder: 'retrieve.booking.car.rental.booking.number.placeholder',
    },
    surname: {
      title: 'retrieve.booking.car.rental.family.input.title',
      placeholder: 'retrieve.booking.car.rental.family.input.placholder',
    },
    inCapitals: true,
  },
  Tour: {
    picture: commons.search_tour,
    icon: icon24.bag_24px,
    title: 'retrieve.booking.tour.title',
    subtitle: 'retrieve.booking.tour.subtitle',
    ...tourFields,
  },
  Activities: {
    picture: commons.search_activities,
    icon: icon32.Balloon_S_32px,
    title: 'retrieve.booking.activities.title',
    subtitle: 'retrieve.booking.activities.subtitle',
    ...tourFields,
    inCapitals: true,
  },
};
