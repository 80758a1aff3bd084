import { Questions } from '@/core/state/Questions';
import type { PlaceList } from '../lookups/PlaceList';
import type { Place } from '../models/Place';
import type { Id } from '../models/readId';
import { SelectList } from './SelectList';

/** The list behind the picker of one level of a Thai address. */
export abstract class SelectPlaceList<Entry extends Place> extends SelectList<Entry> {
  private readonly questions = new Questions();

  /** Shows no rows until those inside the chosen place are there: others would make an address that does not exist. */
  protected async showPlaces(level: PlaceList<Entry>, within?: Id, valueSelected?: Id): Promise<void> {
    const counts = this.questions.ask();
    const held = within ? level.heldIn(within) : [];
    this.show(held ?? [], valueSelected);
    if (held || !within) return;
    const places = await level.load(within);
    if (counts()) this.show(places, valueSelected);
  }
}
