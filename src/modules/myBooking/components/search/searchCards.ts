import { ImageManager } from '@/common/assets/ImageManager';
import type { ProductType } from '../../models/productItems';

type FieldLabels = { readonly title: string; readonly placeholder: string };

interface SearchCard {
  readonly picture: string;
  readonly icon: string;
  readonly title: string;
  readonly subtitle: string;
  readonly number: FieldLabels;
  readonly surname: FieldLabels;
  /** The surname is shown and sent in capitals. */
  readonly inCapitals?: boolean;
}

const headings = (product: string) => ({
  title: `retrieve.booking.${product}.title`,
  subtitle: `retrieve.booking.${product}.subtitle`,
});

const fields = (product: string, person = 'family') => ({
  number: {
    title: `retrieve.booking.${product}.booking.number.title`,
    placeholder: `retrieve.booking.${product}.booking.number.placeholder`,
  },
  surname: {
    title: `retrieve.booking.${product}.${person}.input.title`,
    placeholder: `retrieve.booking.${product}.${person}.input.placholder`,
  },
});

const { commons, icon20, icon24, icon32 } = ImageManager.v2;

/** The pictures and labels with which each product asks for its booking. */
export const searchCards: Record<ProductType, SearchCard> = {
  Flight: { picture: commons.search_flight, icon: icon20.Airplane_20px, ...headings('flight'), ...fields('flight') },
  Hotel: {
    picture: commons.search_hotel,
    icon: icon20.Hotel_20px,
    ...headings('hotel'),
    ...fields('hotel', 'guest'),
    inCapitals: true,
  },
  Car_Rental: {
    picture: commons.no_results_car,
    icon: icon20.Parking_20px,
    title: 'retrieve.car.rental.flight.title',
    subtitle: 'retrieve.booking.car.rental.subtitle',
    ...fields('car.rental'),
    inCapitals: true,
  },
  Tour: { picture: commons.search_tour, icon: icon24.bag_24px, ...headings('tour'), ...fields('tour') },
  Activities: {
    picture: commons.search_activities,
    icon: icon32.Balloon_S_32px,
    ...headings('activities'),
    ...fields('tour'),
    inCapitals: true,
  },
};
