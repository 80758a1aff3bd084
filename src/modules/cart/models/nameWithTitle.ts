/*
 * Hands a person's name and optional title to `titledName`.
 */
import { personName, type SavedPerson, titledName } from '@/modules/activities/booking/models/SavedPerson';

export const nameWithTitle = (person: SavedPerson): string => titledName(person.title?.title, personName(person));
