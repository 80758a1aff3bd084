/*
 * Describes the operator's calls for finding a tour and looking at it: suggestions, lists,
 * categories, a detail and its PDF. None of them passes a method, so all go out as GET, and what
 * the constructor keeps becomes the query.
 */
import type { TourListQuery } from '../models/results/TourListQuery';
import { OperatorAPIRequest } from './OperatorAPIRequest';

export class AutoCompletedAPIRequest extends OperatorAPIRequest {
  constructor(readonly keyword: string) {
    super('AUTOCOMPLETE');
  }
  override makeQuery() {
    return { keyword: this.keyword };
  }
}

export class GetListAPIRequest extends OperatorAPIRequest {
  constructor(readonly obj: TourListQuery & { readonly page: number }) {
    super('LIST');
  }
  override makeQuery() {
    // The filters and `page` lie side by side in the query. The copy keeps the caller's object
    // apart from it.
    return { ...this.obj };
  }
}

export class GetCategoryAPIRequest extends OperatorAPIRequest {
  constructor(readonly obj: Record<string, unknown>) {
    super('CATEGORY');
  }
  override makeQuery() {
    return this.obj;
  }
}

export class GetDetailAPIRequest extends OperatorAPIRequest {
  constructor(readonly id: string | number) {
    super('DETAIL');
  }
  override makeQuery() {
    // Callers may hold the ID as text, so "7" is sent as 7. A text that is no number would become
    // NaN.
    return { id: Number(this.id) };
  }
}

export class GeneratePdfApiRequest extends OperatorAPIRequest {
  constructor(
    readonly tour_id: string | number,
    readonly locale: string,
  ) {
    super('PDF');
  }
  override makeQuery() {
    return { id: this.tour_id, locale: this.locale };
  }
}
