import { NumberFormat } from '@/core/locale/NumberFormat';
import { t } from '@/core/locale/Translations';
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { SSRCategoryEnum } from './SSRCategoryEnum';

/** An extra service as the flight service writes it. It may hold more than is named here. */
export interface SSRStructure {
  readonly category: SSRCategoryEnum;
  readonly name: string;
  readonly price: number;
  readonly currency: string;
  /** The weight of baggage, in kilograms. */
  readonly weight: number;
  /** Names the extra when it is bought. */
  readonly SSRReference: string;
  /** The flight of a bought seat, counted in its journey, and that journey. */
  readonly segmentIndex: number;
  readonly journeyIndex: number;
  /** Lines separated by ";". */
  readonly description: string;
  readonly includeReturn: boolean;
  /** Opens the insured passenger's record at the insurer. */
  readonly key: string;
  /** The addresses of the insurance's picture and of its policy. */
  readonly icon: string;
  readonly urlReference: string;
  /** Each `key` is a label. */
  readonly coverages: readonly { readonly key: string; readonly coverageAmount: number }[];
  readonly seatNumber: string;
  readonly [more: string]: unknown;
}

/** A special service request: an extra that is offered to a passenger, or was bought. */
export class SSRModel {
  readonly structure: SSRStructure;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.structure = {
      ...(typeof reply === 'object' ? reply : {}),
      category: enumMember(SSRCategoryEnum, fields.text('category')) ?? SSRCategoryEnum.UNKNOWN,
      name: fields.text('name'),
      price: fields.number('price'),
      currency: fields.text('currency'),
      weight: fields.number('weight'),
      SSRReference: fields.text('SSRReference'),
      segmentIndex: fields.number('segmentIndex'),
      journeyIndex: fields.number('journeyIndex'),
      description: fields.text('description'),
      includeReturn: fields.flag('includeReturn'),
      key: fields.text('key'),
      icon: fields.text('icon'),
      urlReference: fields.text('urlReference'),
      coverages: fields.list('coverages').map((entry) => {
        const coverage = new Fields(entry);
        return { key: coverage.text('key'), coverageAmount: coverage.number('coverageAmount') };
      }),
      seatNumber: fields.text('seatNumber'),
    };
  }

  /** The text with its price. */
  get displayValue(): string {
    const { category, name, weight, currency } = this.structure;
    const price = `${NumberFormat.numberWithCommas(this.structure.price.toFixed(2), false)} ${currency}`;
    if (this.isBaggage) return `${t('flight.add.on.baggage.select.package', { weight })} | ${price}`;
    return category === SSRCategoryEnum.SEAT ? `${name} | ${price}` : price;
  }
  get displayValueWithoutPrice(): string {
    const { name, weight } = this.structure;
    return this.isBaggage ? t('flight.passenger.form.baggage.ssr.text', { weight }) : name;
  }
  get icon(): string {
    return '';
  }
  get itemKey(): string {
    return this.structure.SSRReference;
  }

  private get isBaggage(): boolean {
    const { category } = this.structure;
    return category === SSRCategoryEnum.BAGGAGE || category === SSRCategoryEnum.BAGGAGE_SPECIAL;
  }
}
