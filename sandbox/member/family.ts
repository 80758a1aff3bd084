/*
 * Keeps the travellers of a member's family, with one set of routes for the profile and another
 * for bookings. A call names a person by `family_id`, which is looked up in the caller's own
 * family only. Profile routes overwrite the part they are about, while booking routes pass through
 * `fromBooking` and `filled`, so that empty fields leave known values alone. Both change the
 * objects in the signed-in member's `family` directly, and there is no separate step that saves
 * them.
 */
import type { FastifyRequest } from 'fastify';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { addresses } from './addresses.ts';
import type { FamilyMember, Member } from './members.ts';
import { addMileage, deleteMileage, saveMileage } from './mileages.ts';
import { titles } from './people.ts';
import { newId, newPerson, type Person, personRecord } from './person.ts';
import { contact, type Form, general, health, passport, phone, text } from './personForms.ts';
import { signedIn } from './signedIn.ts';

/**
 * The id may come as a number or a text, since it is turned into text first: 12 finds "12". A
 * missing id becomes "undefined" and is refused unless an entry has that very id.
 */
export function familyMember({ family }: Member, id: unknown): FamilyMember {
  const member = family.find(({ _id }) => _id === String(id));
  if (!member) throw new Refusal('FAMILY', 'Nobody of the family has this id');
  return member;
}

/** The entries of a record that say something: an empty one of a booking says nothing about the person. */
const filled = <T extends object>(record: T): Partial<T> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null && value !== '')) as Partial<T>;

/** The member's family: the travellers that bookings offer. */
export const family: Service = (app, world) => {
  const one = (request: FastifyRequest) =>
    familyMember(signedIn(world, request), (request.body as Form | undefined)?.family_id);
  const base = '/CMS/personal/profile/family';
  // Finds the person before `write` runs, so an unknown id changes nothing. What `write` returns
  // is dropped.
  const change = (path: string, write: (member: FamilyMember, body: Form) => unknown) =>
    app.post<{ Body: Form }>(base + path, async (request) => {
      write(one(request), request.body);
      return answer({});
    });

  app.post(`${base}/get`, async (request) => {
    const { customer_id, family } = signedIn(world, request);
    // Replies carry the title's whole record beside its id, or null if no title has that id.
    const title = ({ title_id }: Person) => titles.find(({ _id }) => _id === title_id) ?? null;
    return answer({ family: family.map((member) => ({ ...personRecord(member), customer_id, title: title(member) })) });
  });
  app.post<{ Body: Form }>(`${base}/add`, async (request) => {
    const { family } = signedIn(world, request);
    const known = { ...general(request.body), covidVaccine: String(request.body.covidVaccine ?? 'No') };
    family.push({ ...newPerson(known), _id: newId(), phone: null });
    return answer({});
  });
  change('/save', (member, body) => Object.assign(member, general(body)));
  app.post(`${base}/delete`, async (request) => {
    const member = signedIn(world, request);
    const gone = one(request);
    // Puts a new array in place of the old one, so a reference to `family` taken before the
    // deletion still has the person.
    member.family = member.family.filter((other) => other !== gone);
    return answer({});
  });

  change('/contact/save', (member, body) => {
    member.contact = contact(body);
    // The phone is held in two places, on the person and in the contact, and both must change
    // together.
    member.phone = member.contact.phone;
  });
  change('/health/save', (member, body) => Object.assign(member, health(body)));
  change('/passport/add', (member, body) => {
    // The new passport replaces the whole old one but takes over its id, if there was one.
    member.passport = passport(body.passport, member.passport?._id);
  });
  change('/passport/delete', (member) => {
    member.passport = null;
    member.image_passport = null;
  });
  change('/mileage/add', addMileage);
  change('/mileage/save', saveMileage);
  change('/mileage/delete', deleteMileage);

  addresses(app, {
    base,
    one,
    // A deletion names only the address, so the whole family of the caller is searched for it.
    all: (request) => signedIn(world, request).family,
    byId: false,
    taxInvoiceKey: 'address',
  });

  // What bookings save of their travellers.
  const fromBooking = (body: Form, held?: FamilyMember) => {
    // The number decides whether a booking knows the passport at all. Without one the result is
    // null, which `filled` drops, so a held passport stays.
    const { no } = (body.passport ?? {}) as Form;
    // `filled` looks only at the top level and the later `Object.assign` replaces nested records
    // whole. Contact and passport are therefore merged with the held ones here: a booking with
    // just an e-mail keeps the phone already known.
    return {
      ...general(body),
      phone: phone(body.phone),
      covidVaccine: text(body.covidVaccine),
      contact: { ...(held ?? newPerson()).contact, ...filled(contact((body.contact ?? {}) as Form)) },
      passport: no ? { ...held?.passport, ...filled(passport(body.passport, held?.passport?._id)) } : null,
    } as Partial<FamilyMember>;
  };
  const travellers = '/CMS/personal/passenger/family';
  for (const path of ['create', 'add'])
    app.post<{ Body: Form }>(`${travellers}/${path}`, async (request) => {
      const { family } = signedIn(world, request);
      // The order matters: defaults first, then what the booking knows, so an empty field leaves
      // the default standing.
      const member = { ...newPerson(), _id: newId(), phone: null, ...filled(fromBooking(request.body)) };
      if (request.body.mileage) addMileage(member, request.body.mileage as Form);
      family.push(member);
      return answer({});
    });
  for (const path of ['update', 'save'])
    app.post<{ Body: Form }>(`${travellers}/${path}`, async (request) => {
      const member = one(request);
      Object.assign(member, filled(fromBooking(request.body, member)));
      // An update adds its mileage through `addMileage` just as a creation does, and a null one is
      // skipped.
      if (request.body.mileage) addMileage(member, request.body.mileage as Form);
      return answer({});
    });
};
