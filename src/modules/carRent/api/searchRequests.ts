/*
 * Describes the read-only lookups of car rental: categories, companies, places and the paged car
 * search. The inherited class supplies the key header, so a class here adds just its address and,
 * where needed, its query.
 */
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { CarListQuery } from '../models/search/CarSearchCriteria';
import { CarRentalsAPI } from './CarRentalsAPI';

export class CarCategoryAPIRequest extends CarRentalsAPI {
  readonly url = `${ServiceURLs.carRentals}/amdapi/car/type`;
}

export class CarCompanyList extends CarRentalsAPI {
  readonly url = `${ServiceURLs.carRentals}/amdapi/company`;
}

export class CarAutoComplete extends CarRentalsAPI {
  readonly url = `${ServiceURLs.carRentals}/amdapi/place`;

  constructor(private readonly q: string) {
    super();
  }

  override makeQuery() {
    return { q: this.q };
  }
}

export class CarSearchAPI extends CarRentalsAPI {
  readonly url = `${ServiceURLs.carRentals}/amdapi/car/search`;

  constructor(
    private readonly query: CarListQuery,
    private readonly pageNumber: number,
  ) {
    super();
  }

  override makeQuery() {
    // The filters lie beside the criteria in the query object, but the service takes one flat
    // list. Without a price range both price bounds are undefined. Pages hold 10 cars, so 25
    // matches would need three calls.
    const { criteria, currency, price, companyCode, carTypes } = this.query;
    const { pickupLocation, dropoffLocation, pickupDate, dropoffDate } = criteria;
    return {
      pickupLocation,
      dropoffLocation,
      pickupDate,
      dropoffDate,
      carCurrency: currency,
      recordPerPage: '10',
      pageNumber: this.pageNumber,
      minPrice: price?.minPrice,
      maxPrice: price?.maxPrice,
      companyCode,
      carTypes,
    };
  }
}
