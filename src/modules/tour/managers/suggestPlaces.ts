import { TourAPIServices } from '../api/TourAPIServices';
import type { TourPlace } from '../models/search/TourPlace';

const SHORTEST = 3;

/** What the operator suggests for a text, which needs three letters; nothing when there was no answer. */
export async function suggestPlaces(text: string): Promise<readonly TourPlace[] | undefined> {
  if (text.length < SHORTEST) return [];
  const { data = [], isUnanswered } = await TourAPIServices().onAutoComplete(text);
  return isUnanswered ? undefined : data;
}
