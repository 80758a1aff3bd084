/*
 * Joins a fixed list of products, which sets the order and the look of the home menu, with
 * switches loaded from the content service. The `type` of a menu entry goes to `getProductConfig`,
 * which turns it into a row key and looks that up in the fetched table. Until a fetch has
 * succeeded every product reads as hidden.
 */
import { MainStack } from '../navigation/MainStack';
import { ContentAPIRequest, WHOLE_TABLE } from '../network/ContentAPIRequest';
import { ServiceURLs } from '../network/ServiceURLs';
import type { MenuConfig } from './MenuConfig';
import { MenuTable } from './MenuTable';
import { ProductNameEnum } from './ProductNameEnum';

class AppMenuConfigAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-menus`;
  override makeQuery() {
    // Both icons have to be named here, because `MenuConfig` reads each url from inside the nested
    // picture data. A row that comes without it gets an empty icon text.
    return { populate: 'icon,icon_in_active', ...WHOLE_TABLE };
  }
}

/**
 * The `Record` type makes the compiler refuse a product without a key. The texts have to match the
 * keys of the content table: one that matches no row hides its product.
 */
const productKey: Record<ProductNameEnum, string> = {
  Flight: 'product.flight',
  CarRental: 'product.car.rental',
  Hotel: 'product.hotel',
  Tour: 'product.tour',
  Activities: 'product.activities',
  Insurance: 'product.insurance',
  Train: 'product.train',
  Visa: 'product.visa',
};

/** The product menu of the home screen. `navigate` is a route, or for the last three the configuration key of a link. */
const menu_list = [
  {
    type: ProductNameEnum.Flight,
    icon: 'Flight_64px',
    iconInactive: 'Flight_64px_Unavailable',
    navigate: MainStack.FlightStack,
    label: 'home.menu.flight',
  },
  {
    type: ProductNameEnum.Tour,
    icon: 'Package_tour_64px',
    iconInactive: 'Package_tour_64px_Unavailable',
    navigate: MainStack.TourStack,
    label: 'home.menu.tour',
  },
  {
    type: ProductNameEnum.Hotel,
    icon: 'Hotel_64px',
    iconInactive: 'Hotel_64px_Unavailable',
    navigate: MainStack.HotelStack,
    label: 'home.menu.hotel',
  },
  {
    type: ProductNameEnum.CarRental,
    icon: 'Car_Rent_64px',
    iconInactive: 'Car_Rent_64px_Unavailable',
    navigate: MainStack.CarStack,
    label: 'home.menu.car_rental',
  },
  {
    type: ProductNameEnum.Activities,
    icon: 'Activities_64px',
    iconInactive: 'Activities_64px_Unavailable',
    navigate: MainStack.ActivitiesStack,
    label: 'home.menu.activities',
  },
  {
    type: ProductNameEnum.Insurance,
    icon: 'Insurance64px',
    iconInactive: 'Insurance64px_Unavailable',
    navigate: 'home.menu.navigate.link.insurance',
    label: 'home.menu.insurance',
  },
  {
    type: ProductNameEnum.Train,
    icon: 'Train_64px',
    iconInactive: 'Train_64px_Unavailable',
    navigate: 'home.menu.navigate.link.train',
    label: 'home.menu.train',
  },
  {
    type: ProductNameEnum.Visa,
    icon: 'Visa_64px',
    iconInactive: 'Visa_64px_Unavailable',
    navigate: 'home.menu.navigate.link.visa',
    label: 'home.menu.visa',
  },
] as const;

/** What the app offers. */
class AppMenuConfig extends MenuTable {
  readonly productKey = productKey;
  readonly menu_list = menu_list;

  /**
   * Goes by way of `productKey`: `CarRental` becomes 'product.car.rental', and the row with that
   * key is the answer. Without such a row the result is a hidden entry, not undefined, so a caller
   * can read its flags at once.
   */
  getProductConfig(type: ProductNameEnum): MenuConfig {
    return this.get(productKey[type]);
  }
}

export const AppMenuConfigManager = new AppMenuConfig(AppMenuConfigAPIRequest);
