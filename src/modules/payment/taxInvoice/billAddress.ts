/** What the country picker fills in. */
interface BillCountry {
  readonly nameEn: string | null;
  readonly code: string | null;
  readonly name: string | null;
  readonly icon: string | null;
}
export const countryNamed = (nameEn: string | null): BillCountry => ({ nameEn, code: null, name: null, icon: null });

export interface BillAddress {
  readonly isThailand: boolean;
  readonly buildingInfo: string;
  readonly unitNo: string;
  readonly road: string;
  readonly district: string;
  readonly city: string;
  /** The whole of a foreign address. */
  readonly address: string;
  readonly country: BillCountry;
  readonly postalCode: string;
}

/** Blanks alone say nothing. */
export const lacksAny = (...parts: readonly (string | null)[]): boolean => parts.some((part) => !part?.trim());

/** Whether a required part is missing: the unit and the road are not. */
export const isThaiIncomplete = ({ buildingInfo, district, city, country, postalCode }: BillAddress): boolean =>
  lacksAny(buildingInfo, district, city, country.nameEn, postalCode);
export const isForeignIncomplete = ({ address, country, postalCode }: BillAddress): boolean =>
  lacksAny(address, country.nameEn, postalCode);

/** A foreign address as it was written; a Thai one in two lines, the larger places first. */
export function addressText(bill: BillAddress): string {
  if (!bill.isThailand) return bill.address;
  const { country, city, district, road, unitNo, buildingInfo, postalCode } = bill;
  const line = (...parts: readonly (string | null)[]) => parts.filter(Boolean).join(' ');
  const lines = [line(country.nameEn, city, district), line(road, unitNo, buildingInfo, postalCode)];
  return lines.filter(Boolean).join('\n');
}
