/*
 * Keeps the insured person's details for travellers who already have an insurance key from a
 * flight reservation. An update finds the traveller by key, checks the record and stores it on
 * that traveller in the sandbox's world; a read finds the same traveller and returns it. A failed
 * step throws a `Refusal`.
 */
import type { Traveller } from '../flight/reservations.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { isAddress } from './thaiAddresses.ts';

const base = '/insurance/ruz/api';

const relationships = [
  { code: 'SPOUSE', en: 'Spouse', th: 'คู่สมรส' },
  { code: 'PARENT', en: 'Father/Mother', th: 'บิดา/มารดา' },
  { code: 'CHILD', en: 'Child', th: 'บุตร' },
  { code: 'SIBLING', en: 'Brother or sister', th: 'พี่น้อง' },
  { code: 'RELATIVE', en: 'Relative', th: 'ญาติ' },
  { code: 'OTHER', en: 'Other', th: 'บุคคลอื่น' },
];

type Names = { firstName?: unknown; lastName?: unknown };
type Place = { id?: unknown };
/** The parts of a record that are checked. */
interface InsuredRecord {
  ssrKey?: unknown;
  insured?: Names & { birthDate?: unknown };
  beneficiary?: Names & { relationship?: unknown };
  address?: { province?: Place; district?: Place; subDistrict?: Place };
}

/**
 * Both names must be text with more than spaces in it; a missing person gives two undefined names
 * and so fails too.
 */
const isNamed = (person?: Names) =>
  [person?.firstName, person?.lastName].every((name) => typeof name === 'string' && name.trim());

/** The key alone opens a traveller's record: guests have no token. */
function holderOf(world: World, ssrKey: unknown): Traveller {
  const travellers = [...world.flights.reservations.values()].flatMap((reservation) => reservation.travellers);
  const holder = travellers.find(({ insuranceKey }) => insuranceKey === ssrKey);
  if (!holder) throw new Refusal('KEY', 'No plan has this key', 404);
  return holder;
}

/**
 * Stops at the first problem, in the order names, relationship, address, so a record with several
 * faults reports one of them.
 */
function check({ insured, beneficiary, address }: InsuredRecord): void {
  if (!isNamed(insured) || !isNamed(beneficiary))
    throw new Refusal('NAME', 'The insured person and the beneficiary have a first and a last name');
  if (!relationships.some(({ code }) => code === beneficiary?.relationship))
    throw new Refusal('RELATIONSHIP', 'No such relationship');
  if (!isAddress(address?.province?.id, address?.district?.id, address?.subDistrict?.id))
    throw new Refusal('ADDRESS', 'Province, district and sub-district do not belong together');
}

/** Keeps who is insured. The plans themselves are sold by the flight service. */
export const insurer: Service = (app, world) => {
  // The ids follow the position in the list, from SPOUSE as 1 to OTHER as 6, so a new entry in the
  // middle would renumber those after it.
  app.get<{ Querystring: { locale?: string } }>(`${base}/masterdata/relationship`, async ({ query }) =>
    answer(
      relationships.map(({ code, en, th }, n) => ({
        id: n + 1,
        key: `insurance.relationship.${code.toLowerCase()}`,
        name: query.locale === 'th' ? th : en,
        code,
      })),
    ),
  );

  app.post(`${base}/insured/update`, async ({ body }) => {
    const record: InsuredRecord | undefined = Array.isArray(body) && body.length === 1 ? body[0] : undefined;
    if (!record) throw new Refusal('BODY', 'The body is a list of one record');
    // The key comes before the check, so an unknown key answers 404 even with a bad record. Saving
    // comes last, so a refused update leaves the earlier record as it was.
    const holder = holderOf(world, record.ssrKey);
    check(record);
    // Replaces the whole record rather than merging: a field left out of this update is gone.
    holder.insured = record;
    return answer(null);
  });

  app.get<{ Querystring: { ssrKey?: string } }>(`${base}/insured`, async ({ query }) => {
    const record: InsuredRecord | undefined = holderOf(world, query.ssrKey).insured;
    if (!record) throw new Refusal('RECORD', 'Nothing is saved under this key', 404);
    // The time goes onto a copy. "1990-05-01" is returned as "1990-05-01T00:00:00", and the stored
    // date stays as sent, so a second read does not add the time twice.
    const { insured } = record;
    // Here every date has a time.
    return answer({ ...record, insured: { ...insured, birthDate: `${insured?.birthDate}T00:00:00` } });
  });
};
