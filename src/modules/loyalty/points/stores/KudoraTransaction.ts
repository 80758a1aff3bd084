import { Paging } from '@/core/state/Paging';
import { TrasactionFactory } from '../managers/TrasactionFactory';
import type { PointTransaction } from '../models/PointTransaction';

/** The member's transactions, ten a page. */
export class KudoraTransaction {
  private readonly pages = new Paging<undefined, PointTransaction>(
    (_query, page) => TrasactionFactory().fetch(page),
    (row) => row.id || row, // a new transaction pushes the last row of a page onto the next
  );

  get transactions(): readonly PointTransaction[] {
    return this.pages.items;
  }
  get prev_page(): number | null {
    return this.pages.page || null;
  }
  /** None once the list is whole. */
  get next_page(): number | null {
    return this.pages.hasMore || !this.pages.page ? this.pages.page + 1 : null;
  }
  get isLoading(): boolean {
    return Boolean(this.pages.loading);
  }

  /** Never fails. */
  async fetch(reset = false): Promise<void> {
    await (reset ? this.pages.first(undefined) : this.pages.next());
  }
  clear(): void {
    this.pages.clear();
  }
}
