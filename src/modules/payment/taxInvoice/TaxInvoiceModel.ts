import { Fields } from '@/core/network/Fields';

/** The name and address on a tax invoice, as the tax-invoice service keeps them. */
export class TaxInvoiceModel {
  readonly taxNumber: string;
  readonly name: string;
  /** In Thailand an address comes in parts, elsewhere as one text. */
  readonly isThailand: boolean;
  readonly buildingInfo: string;
  readonly unitNo: string;
  readonly road: string;
  readonly district: string;
  readonly city: string;
  readonly address: string;
  /** What bookings name the record by. */
  readonly refKey: string | null;
  /** The name in English. */
  readonly country: string;
  readonly postalCode: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.taxNumber = fields.text('taxNumber');
    this.name = fields.text('name');
    this.isThailand = fields.flag('isThailand', true);
    this.buildingInfo = fields.text('buildingInfo');
    this.unitNo = fields.text('unitNo');
    this.road = fields.text('road');
    this.district = fields.text('district');
    this.city = fields.text('city');
    this.address = fields.text('address');
    this.refKey = fields.optionalText('refKey') ?? null;
    this.country = fields.text('country');
    this.postalCode = fields.text('postalCode');
  }
}
