/*
 * Keeps the searches in a `RecentList` under one storage key, and takes the title as what tells
 * them apart.
 */
import { HISTORY_SERACH_ACTIVITIES } from '@/core/constants';
import { RecentList } from '@/core/device/RecentList';
import { ModelAutoComplete } from '../models/ModelAutoComplete';

/**
 * What was stored comes back untyped, so it is rebuilt as a model; without a title it counts as no
 * entry.
 */
function readEntry(stored: unknown): ModelAutoComplete | undefined {
  const interest = new ModelAutoComplete(stored);
  return interest.title ? interest : undefined;
}

/** The last five searches, each title once. */
export class HistoryActivitiesManager {
  static readonly default = new HistoryActivitiesManager();

  private readonly recent = new RecentList(HISTORY_SERACH_ACTIVITIES, readEntry, 5);

  getHistory() {
    return this.recent.get();
  }
  setHistory(interest: ModelAutoComplete) {
    // Entries with the same title count as one, even if their country or type differs.
    return this.recent.add(interest, (known) => known.title === interest.title);
  }
  removeByTitle(title: string) {
    return this.recent.remove((known) => known.title === title);
  }
  removeHistory() {
    return this.recent.clear();
  }
}
