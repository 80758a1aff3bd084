/*
 * Adds, replaces and removes a person's mileage numbers in the person's own list. Adding and
 * saving build the entry through the same checks before anything is stored, so a refused form
 * leaves the list as it was.
 */
import { Refusal } from '../reply.ts';
import { type Mileage, newId, type Person } from './person.ts';
import { type Form, text } from './personForms.ts';

/** An entry as a form wrote it, unless the person has the same one already. */
function entry(person: Person, form: Form, _id: string): Mileage {
  const written = {
    _id,
    mileage_airline_id: form.mileage_airline_id ?? null,
    mileage_airline_code: text(form.mileage_airline_code),
    mileage_airline_name: text(form.mileage_airline_name),
    mileage_number: text(form.mileage_number),
  };
  if (!written.mileage_airline_name || !written.mileage_number)
    throw new Refusal('MILEAGE', 'A programme and a number');
  // The other entry borrows this _id, so only the remaining fields decide, in their written order.
  // The entry being saved is skipped, or saving it unchanged would be refused.
  for (const other of person.mileage)
    if (other._id !== _id && JSON.stringify({ ...other, _id }) === JSON.stringify(written))
      throw new Refusal('MILEAGE', 'This number is there already');
  return written;
}

function place(person: Person, { id }: Form): number {
  const found = person.mileage.findIndex(({ _id }) => _id === String(id));
  if (found < 0) throw new Refusal('MILEAGE', 'There is no such number');
  return found;
}

export function addMileage(person: Person, form: Form): void {
  person.mileage.push(entry(person, form, newId()));
}
export function saveMileage(person: Person, form: Form): void {
  // The place is looked up first, so an unknown id is refused before the fields are checked.
  person.mileage[place(person, form)] = entry(person, form, String(form.id));
}
export function deleteMileage(person: Person, form: Form): void {
  person.mileage.splice(place(person, form), 1);
}
