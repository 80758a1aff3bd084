import type { SearchResult } from '../models/results/SearchResult';
import type { JourneyDirectionEnum } from '../models/trip/JourneyDirectionEnum';

/**
 * The list that each leg showed last, for as long as its filter is being changed. It is written while a shown list is
 * worked out, so nothing may observe it.
 */
export class FilterCloneManager {
  static readonly instance = new FilterCloneManager();

  private readonly lists = new Map<JourneyDirectionEnum, readonly SearchResult[]>();

  setClone(leg: JourneyDirectionEnum, list: readonly SearchResult[]): void {
    this.lists.set(leg, list);
  }
  getFilterClone(leg: JourneyDirectionEnum): readonly SearchResult[] {
    return this.lists.get(leg) ?? [];
  }
}
