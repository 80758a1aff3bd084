/*
 * Holds an insured person's Thai address as a chain of province, district, sub-district and postal
 * code, beside a free line of text. A pick resets its own level and, through the pick method below
 * it, the rest of the chain, then looks up what the next level may offer. Answers that arrive
 * after an await go through `take`, and those of a pick only if its `counts()` still holds.
 * `restore` fills the same state from a saved address, and `fields` turns it into form fields.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { Questions } from '@/core/state/Questions';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { type FormField, formField } from '@/modules/checkout/models/formField';
import { AddressManager } from '../managers/AddressManager';
import type { InsuranceAddress } from '../models/Insurance';
import {
  defaultDistrict,
  defaultProvince,
  defaultSubDistrict,
  type Province,
  type ThaiDistrict,
  type ThaiSubDistrict,
} from '../models/thaiPlaces';

/**
 * `charactersAndNumbers` checks the line that is typed by hand; `any` goes to the values that come
 * from the lists.
 */
const { charactersAndNumbers, any } = RegularExpression.regEx;
/** What comes from a list may hold any sign. */
const chosen = (labels: string, value: string, rest?: Partial<FormField>) => formField(labels, value, any, rest);

/** An insured person's address while it is written. Each pick, also of the same place, empties the levels below it. */
export class ThaiAddressDraft {
  /** The free line. */
  address = '';
  province = defaultProvince;
  district = defaultDistrict;
  subDistrict = defaultSubDistrict;
  postalCode = '';
  provinceList: readonly Province[] = [];
  districtList: readonly ThaiDistrict[] = [];
  subDistrictList: readonly ThaiSubDistrict[] = [];
  /**
   * Each pick asks under the key of the level it loads, before its first await. Picking a province
   * thereby asks under all three keys, through the nested picks.
   */
  private readonly questions = new Questions();

  constructor() {
    // `questions` is private, so it has to be named in the type argument before it can be left out
    // of the observable state.
    makeAutoObservable<this, 'questions'>(this, {
      province: observableRef,
      district: observableRef,
      subDistrict: observableRef,
      provinceList: observableRef,
      districtList: observableRef,
      subDistrictList: observableRef,
      questions: false,
    });
  }

  /** Fails as its lookup does, like `restore`. */
  async loadProvinces(): Promise<void> {
    const { provinces } = AddressManager;
    // A list that the manager holds already is used again; only an empty one is fetched.
    this.take({ provinceList: provinces.length > 0 ? provinces : await AddressManager.fetchProvince() });
  }
  /** A place that the tables do not know has to be chosen again. */
  async restore(saved: InsuranceAddress): Promise<void> {
    // Both lists are awaited before the places are read by id below. If either fetch fails, the
    // method rejects before `take` and the draft stays as it was. The province list is not filled
    // here, that is left to `loadProvinces`.
    const [districtList, subDistrictList] = await Promise.all([
      AddressManager.fetchDistrict(saved.province.id),
      AddressManager.fetchSubDistrict(saved.district.id),
    ]);
    this.take({
      districtList,
      subDistrictList,
      address: saved.address,
      province: AddressManager.getProvinceFromId(saved.province.id) ?? defaultProvince,
      district: AddressManager.getDistrictFromId(saved.district.id) ?? defaultDistrict,
      subDistrict: AddressManager.getSubDistrictFromId(saved.subDistrict.id) ?? defaultSubDistrict,
      postalCode: saved.postalCode,
    });
  }

  setLine(address: string): void {
    this.address = address;
  }
  // A lookup that fails leaves the level below empty; picking again asks again.
  async pickProvince(province = defaultProvince): Promise<void> {
    const counts = this.questions.ask('districts');
    // Needs no await: an async method runs at once up to its first await, so the lower levels are
    // already empty when the new province is set.
    void this.pickDistrict();
    AddressManager.clearDistricts();
    this.province = province;
    this.districtList = [];
    // A province without an id gives a falsy value and no request. A failed lookup becomes null,
    // so the pick itself does not reject.
    const districtList = province.id && (await AddressManager.fetchDistrict(province.id).catch(() => null));
    if (districtList && counts()) this.take({ districtList });
  }
  async pickDistrict(district = defaultDistrict): Promise<void> {
    const counts = this.questions.ask('subDistricts');
    void this.pickSubDistrict();
    AddressManager.clearSubDistricts();
    this.district = district;
    this.subDistrictList = [];
    const subDistrictList = district.id && (await AddressManager.fetchSubDistrict(district.id).catch(() => null));
    if (subDistrictList && counts()) this.take({ subDistrictList });
  }
  async pickSubDistrict(subDistrict = defaultSubDistrict): Promise<void> {
    const counts = this.questions.ask('postalCode');
    AddressManager.clearZipcode();
    this.subDistrict = subDistrict;
    this.postalCode = '';
    // The guard looks at the id, but the lookup takes `districtCode`.
    const zipcode = subDistrict.id && (await AddressManager.fetchZipCode(subDistrict.districtCode).catch(() => null));
    if (zipcode && counts()) this.take({ postalCode: zipcode.zipcodeName });
  }
  /**
   * Code after an await is no longer inside the action that began it. This method is an action of
   * its own, so several values change as one step for observers.
   */
  private take(answers: Partial<ThaiAddressDraft>): void {
    Object.assign(this, answers);
  }

  /**
   * Trims the free line only here, so spaces stay while it is typed. A level is disabled until the
   * one above it has an id, and the postal code always is, since it follows from the sub-district.
   */
  get fields() {
    return {
      address: formField('flight.passenger.detail.address', this.address.trim(), charactersAndNumbers, {
        maxLength: 100,
      }),
      province: chosen('flight.passenger.detail.province', this.province.provinceName),
      district: chosen('flight.passenger.detail.district', this.district.amphurName, { disabled: !this.province.id }),
      subDistrict: chosen('flight.passenger.detail.sub.district', this.subDistrict.districtName, {
        disabled: !this.district.id,
      }),
      postalCode: chosen('flight.passenger.detail.postal.code', this.postalCode, { disabled: true }),
    };
  }
}
