import type { ModelBookingPreferences } from '../rooms/ModelBookingPreferences';
import type { ModelRequestBooking } from './ModelContactInfo';

/** What is chosen or written for each preference of a room, by its key; the empty text for nothing. */
export type RequestDraft = ReadonlyMap<string, string>;

export const isChoice = ({ type }: ModelBookingPreferences): boolean => type === 'choice';

/** Saved requests for which the room has no preference are left out. */
export const draftOf = (
  preferences: readonly ModelBookingPreferences[],
  saved: readonly ModelRequestBooking[],
): RequestDraft =>
  new Map(
    preferences.flatMap(({ key }) => {
      const request = saved.find(({ type, value }) => type === key && value);
      return request ? [[key, request.value] as const] : [];
    }),
  );

/** The choices first, then the texts, each in the order in which they were first set. */
export function requestsOf(
  preferences: readonly ModelBookingPreferences[],
  draft: RequestDraft,
): ModelRequestBooking[] {
  const choices = new Set(preferences.filter(isChoice).map(({ key }) => key));
  const requests = [...draft].filter(([, value]) => value).map(([type, value]) => ({ type, value }));
  return [...requests.filter(({ type }) => choices.has(type)), ...requests.filter(({ type }) => !choices.has(type))];
}
