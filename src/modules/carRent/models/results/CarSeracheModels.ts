import { Fields } from '@/core/network/Fields';
import { CarFacility } from '../CarFacility';
import { readAmount } from '../readAmount';
import { CarCompanyOffer } from './CarCompanyOffer';
import { CarPrice } from './CarPrice';

/** A car model that a search has found, with the companies that offer it. */
export class CarSeracheModels {
  readonly model: string;
  readonly modelPictureUrl: string;
  readonly modelLowestPrice: number;
  readonly modelCurrencyCode: string;
  /** The days that its prices cover. */
  readonly rentalAmountDay: number;
  readonly modelLowestPricePerDay: number;
  readonly modelLowestPricePayNow: CarPrice;
  readonly modelCategory: string;
  readonly facilities: readonly CarFacility[];
  readonly companyList: readonly CarCompanyOffer[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.model = fields.text('model');
    this.modelPictureUrl = fields.text('modelPictureUrl');
    this.modelLowestPrice = readAmount(fields, 'modelLowestPrice');
    this.modelCurrencyCode = fields.text('modelCurrencyCode');
    this.rentalAmountDay = fields.number('rentalAmountDay');
    this.modelLowestPricePerDay = readAmount(fields, 'modelLowestPricePerDay');
    this.modelLowestPricePayNow = new CarPrice(fields.record('modelLowestPricePayNow'));
    this.modelCategory = fields.text('modelCategory');
    this.facilities = fields.list('facilities').map((entry) => new CarFacility(entry));
    this.companyList = fields.list('companyList').map((entry) => new CarCompanyOffer(entry));
  }

  /** The service gives a model no id, and two may share a name. */
  get listKey(): string {
    return `${this.model} ${this.companyList[0]?.counterPickupList[0]?.requestKey}`;
  }
}
