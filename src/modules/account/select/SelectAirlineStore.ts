/*
 * Loads the frequent-flyer programmes and offers them in full or narrowed by the search, both of
 * which come from `SelectList`.
 */
import { MileageManager } from '@/modules/checkout/managers/MileageManager';
import type { MileageProgram } from '@/modules/checkout/models/MileageProgram';
import { SelectList } from './SelectList';

/** Frequent-flyer programmes, found by their airline too. */
export class SelectAirlineStore extends SelectList<MileageProgram> {
  get airlineList(): readonly MileageProgram[] {
    return this.list;
  }
  get getAirlineList(): readonly MileageProgram[] {
    // What the picker draws; `airlineList` ignores the search.
    return this.found;
  }

  async getAirline(): Promise<void> {
    this.show(await MileageManager.getMileage());
  }

  /**
   * A search matches the programme or the airline, whichever contains the text.
   */
  protected override namesOf({ name, airline }: MileageProgram) {
    return [name, airline.name];
  }
}
