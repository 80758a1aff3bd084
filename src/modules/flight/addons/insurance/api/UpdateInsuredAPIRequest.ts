/*
 * Posts an insured person, a beneficiary and an address to the insurance service. The constructor
 * only keeps the params; `makeBody` shapes them into a list with a single record, in which typed
 * text is trimmed and places are cut down to an id and a code. The helpers return new objects, so
 * the caller's params stay as they were.
 */
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { FlightAPIRequest } from '../../../api/FlightAPIRequest';
import type { Beneficiary, Insured } from '../models/Insurance';
import type { Province, ThaiDistrict, ThaiSubDistrict } from '../models/thaiPlaces';

export interface UpdateInsuredParams {
  readonly ssrKey: string;
  /**
   * The type is added by the caller beside the fields of `Insured`, and is passed on even when
   * undefined.
   */
  readonly insured: Insured & { readonly type: PassengerTypeEnum | undefined };
  readonly beneficiary: Beneficiary;
  readonly address: {
    readonly address: string;
    readonly province: Pick<Province, 'provinceId' | 'provinceCode'>;
    /**
     * Mind the names: a district carries `amphurId` and `amphurCode`, while `districtId` and
     * `districtCode` belong to the sub-district.
     */
    readonly district: Pick<ThaiDistrict, 'amphurId' | 'amphurCode'>;
    readonly subDistrict: Pick<ThaiSubDistrict, 'districtId' | 'districtCode'>;
    readonly postalCode: string;
  };
}

/**
 * Picks out these three fields alone, so that nothing else of either record gets into the body
 * through the spread.
 */
const names = ({ title, firstName, lastName }: Insured | Beneficiary) => ({
  title,
  firstName: firstName.trim(),
  lastName: lastName.trim(),
});
/**
 * Shared by the passport, the identity card and the phone number, whose other fields are kept. The
 * spread has to come first, or the untrimmed number would overwrite the trimmed one.
 */
const trimmed = <Numbered extends { readonly number: string }>(entry: Numbered): Numbered => ({
  ...entry,
  number: entry.number.trim(),
});
/** A place's code begins with that of the place around it; the insurer wants only its own two digits. */
const ownCode = (code: string): string => code.slice(-2);

/** Stores one passenger's record at the insurer, in place of an earlier one. It buys nothing. */
export class UpdateInsuredAPIRequest extends FlightAPIRequest {
  override readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.insurance}/insured/update`;
  constructor(private readonly params: UpdateInsuredParams) {
    super();
  }
  override makeBody() {
    const { ssrKey, insured, beneficiary, address } = this.params;
    // With a district code of "1001" and a sub-district code of "100102", the body gets "01" and
    // "02". The province's code is sent whole.
    const { province, district, subDistrict } = address;
    return [
      {
        ssrKey,
        insured: {
          type: insured.type,
          ...names(insured),
          birthDate: insured.birthDate,
          nationCountry: insured.nationCountry,
          passport: trimmed(insured.passport),
          nationalIDCard: trimmed(insured.nationalIDCard),
          phoneNumber: trimmed(insured.phoneNumber),
          email: insured.email.trim(),
        },
        beneficiary: { ...names(beneficiary), relationship: beneficiary.relationship },
        address: {
          address: address.address.trim(),
          province: { id: province.provinceId, code: province.provinceCode },
          district: { id: district.amphurId, code: ownCode(district.amphurCode) },
          subDistrict: { id: subDistrict.districtId, code: ownCode(subDistrict.districtCode) },
          postalCode: address.postalCode,
        },
      },
    ];
  }
}
