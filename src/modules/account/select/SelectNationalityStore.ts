/*
 * Fills the searchable list from the shared nationality table and exposes it twice, whole and as
 * the search leaves it.
 */
import { type AppNationality, AppNationalityManager } from '@/core/lookups/AppNationalityManager';
import type { Id } from '../models/readId';
import { SelectList } from './SelectList';

export class SelectNationalityStore extends SelectList<AppNationality> {
  get nationalityList(): readonly AppNationality[] {
    return this.list;
  }
  get getNationalityList(): readonly AppNationality[] {
    return this.found;
  }

  async getNationality(valueSelected?: Id): Promise<void> {
    // Fetches only while the table is empty; later openings show what is already held.
    if (!AppNationalityManager.nationalities.length) await AppNationalityManager.fetch();
    this.show(AppNationalityManager.nationalities, valueSelected);
  }
}
