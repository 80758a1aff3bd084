/*
 * Turns the loosely typed attributes of the utility service into read-only records for the levels
 * of a Thai address. A district or sub-district carries the ids of the levels above it as text,
 * while a postal code refers to its sub-district by code and not by id. The `id` getters give a
 * place's own id as text, so it can be compared with those references whether it came as a number
 * or a string. Records built from nothing serve as the empty choice.
 */
import { Fields, type Id } from '@/core/network/Fields';

// The utility service calls a district "amphur" and a sub-district "district". Its ids are not those of the profile.

export class Province {
  readonly provinceId: Id;
  readonly provinceCode: string;
  readonly provinceName: string;
  readonly countryId: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    // Only null or undefined is replaced. A missing id thus makes `id` below an empty string and
    // not the text "undefined".
    this.provinceId = fields.id('province_id') ?? '';
    this.provinceCode = fields.text('province_code');
    this.provinceName = fields.text('province_name');
    this.countryId = fields.text('country_id');
  }
  get id(): string {
    return String(this.provinceId);
  }
}

export class ThaiDistrict {
  readonly amphurId: Id;
  readonly amphurCode: string;
  readonly amphurName: string;
  readonly provinceId: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.amphurId = fields.id('amphur_id') ?? '';
    this.amphurCode = fields.text('amphur_code');
    this.amphurName = fields.text('amphur_name');
    this.provinceId = fields.text('province_id');
  }
  get id(): string {
    return String(this.amphurId);
  }
}

export class ThaiSubDistrict {
  readonly districtId: Id;
  readonly districtCode: string;
  readonly districtName: string;
  readonly amphurId: string;
  readonly provinceId: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.districtId = fields.id('district_id') ?? '';
    this.districtCode = fields.text('district_code');
    this.districtName = fields.text('district_name');
    this.amphurId = fields.text('amphur_id');
    this.provinceId = fields.text('province_id');
  }
  get id(): string {
    return String(this.districtId);
  }
}

/**
 * It has no `id` getter and no place id: the way from a sub-district to its postal code is
 * `districtCode`.
 */
export class ZipCode {
  readonly zipcodeId: string;
  /** The postal code itself. */
  readonly zipcodeName: string;
  /** The code of its sub-district. */
  readonly districtCode: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.zipcodeId = fields.text('zipcode_id');
    this.zipcodeName = fields.text('zipcode_name');
    this.districtCode = fields.text('district_code');
  }
}

// None is chosen.
export const defaultProvince = new Province();
export const defaultDistrict = new ThaiDistrict();
export const defaultSubDistrict = new ThaiSubDistrict();
