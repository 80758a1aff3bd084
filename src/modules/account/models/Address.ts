import { makeAutoObservable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { City } from './City';
import { District } from './District';
import { PassportIssuedCountry } from './PassportIssuedCountry';
import { type Id, readId } from './readId';
import { SubDistrict } from './SubDistrict';

/**
 * A postal address in one of two forms. A Thai one (`type` "THAI") has a house number, a road and the parts of the
 * country chosen from lists; any other has free lines (`name`, `address1`, `address2`) and a city.
 */
export class Address {
  id: Id | undefined;
  addressno: string | undefined;
  road: string | undefined;
  district: District;
  subDistrict: SubDistrict;
  state: City;
  country: PassportIssuedCountry;
  zipcode: string | undefined;
  name: string | undefined;
  address1: string | undefined;
  address2: string | undefined;
  city: string | undefined;
  type: string | undefined;
  /** The tax number of whom an invoice is for. */
  IDnumber: string | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = readId(fields, '_id', 'id');
    this.addressno = fields.optionalText('addressno');
    this.road = fields.optionalText('road');
    this.district = new District(fields.value('district'));
    this.subDistrict = new SubDistrict(fields.value('subdistrict') ?? fields.value('subDistrict'));
    this.state = new City(fields.value('state'));
    this.country = new PassportIssuedCountry(fields.value('country'));
    this.zipcode = fields.optionalText('zipcode');
    this.name = fields.optionalText('name');
    this.address1 = fields.optionalText('address1');
    this.address2 = fields.optionalText('address2');
    this.city = fields.optionalText('city');
    this.type = fields.optionalText('type');
    this.IDnumber = fields.optionalText('IDnumber');
    makeAutoObservable(this);
  }
}
