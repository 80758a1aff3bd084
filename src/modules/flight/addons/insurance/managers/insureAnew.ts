import { Datetime } from '@/core/locale/Datetime';
import { APIManager } from '@/core/network/APIManager';
import type { BookingInfo } from '../../../models/booking/BookingInfo';
import { UpdateInsuredAPIRequest } from '../api/UpdateInsuredAPIRequest';
import { InsuranceManager } from './InsuranceManager';

const unknown = { number: '', expiryDate: '' };

/**
 * Writes a traveller who was saved anew into the record of their plan. What only the insurance form asks for stays, but
 * for the numbers of somebody else's papers. Fails if the record cannot be read or written.
 */
export async function insureAnew({ passenger, selectedInsuranceSSR: plan }: BookingInfo): Promise<void> {
  const ssrKey = plan?.structure.key ?? '';
  const record = await InsuranceManager.getInsuredDetail(ssrKey);
  if (!record?.insured.firstName) throw new Error('The insurer gave no record');
  const { insured, beneficiary, address } = record;
  const { type, title, firstname: firstName, lastname: lastName, nationality, passport } = passenger;
  const birthDate = Datetime.formatToYYYYMMDDString(passenger.birthDate);
  const isSamePerson =
    insured.firstName === firstName || Datetime.formatToYYYYMMDDString(insured.birthDate) === birthDate;
  const papers = isSamePerson ? insured : { passport: unknown, nationalIDCard: unknown };
  const { province, district, subDistrict } = address;
  await APIManager.fetch(
    new UpdateInsuredAPIRequest({
      ssrKey,
      beneficiary,
      insured: {
        ...insured,
        type,
        title,
        firstName,
        lastName,
        birthDate,
        nationCountry: nationality.id ? { code: nationality.code } : insured.nationCountry,
        // Trips at home ask for no passport.
        passport: passport.number ? { ...unknown, number: passport.number } : papers.passport,
        nationalIDCard: papers.nationalIDCard,
      },
      address: {
        ...address,
        province: { provinceId: province.id, provinceCode: province.code },
        district: { amphurId: district.id, amphurCode: district.code },
        subDistrict: { districtId: subDistrict.id, districtCode: subDistrict.code },
      },
    }),
  );
}
