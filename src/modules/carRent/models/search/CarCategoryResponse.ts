/*
 * Unwraps the `carTypeList` of a reply into plain records in the order received, wrapping each raw
 * entry in a `Fields` of its own to read it.
 */
import { Fields } from '@/core/network/Fields';

export interface CarType {
  readonly key: string;
  readonly title: string;
  readonly imageUrl: string;
}

/** The kinds of car that can be searched for. */
export class CarCategoryResponse {
  readonly carCategory: readonly CarType[];

  constructor(reply?: unknown) {
    this.carCategory = new Fields(reply).list('carTypeList').map((entry) => {
      const fields = new Fields(entry);
      return { key: fields.text('key'), title: fields.text('title'), imageUrl: fields.text('imageUrl') };
    });
  }
}
