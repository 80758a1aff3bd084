/*
 * Serves what a signed-in member can read and change of the own account: personal data, contacts,
 * mileage, passport, pictures and addresses. Nearly all routes are made by two helpers, `read` and
 * `change`, which find the member by the token and hand it to a small function. Those functions
 * work on the live member object, so a change is there for the next read without a step that saves
 * it. No route takes the id of a member: the token alone decides whose data is meant.
 */
import type { FastifyRequest } from 'fastify';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { addresses } from './addresses.ts';
import { usernameOf } from './memberCalls.ts';
import type { Member } from './members.ts';
import { addMileage, deleteMileage, saveMileage } from './mileages.ts';
import { personRecord } from './person.ts';
import { contact, type Form, general, health, names, passport } from './personForms.ts';
import { signedIn } from './signedIn.ts';

/**
 * Looked up by the `tier` of a member, so these keys must be the very words that members hold.
 */
const tiers = {
  Member: { _id: 1, name: 'เมมเบอร์', name_en: 'Member' },
  Silver: { _id: 2, name: 'ซิลเวอร์', name_en: 'Silver' },
  Gold: { _id: 3, name: 'โกลด์', name_en: 'Gold' },
  Platinum: { _id: 4, name: 'แพลทินัม', name_en: 'Platinum' },
};

const main = <Entry extends { readonly isprimary: boolean }>(list: readonly Entry[]) =>
  list.find(({ isprimary }) => isprimary);
/** The flags of the main address are numbers, those of the lists are not. */
const mainEmail = ({ emails }: Member) => {
  // Undefined without a main address. The profile turns that into null, and the account answer
  // filters it out, which leaves an empty list.
  const email = main(emails);
  return email && { ...email, isverify: Number(email.isverify), isprimary: 1 };
};

/**
 * The personal part starts with the whole person record, and the keys written after the spread win
 * over those of the same name. The password shows here just as the source 'local', and the pincode
 * as true or false.
 */
const profileOf = (member: Member) => ({
  customer_id: member.customer_id,
  memberid: member.id,
  username: usernameOf(member),
  register_source: member.password ? ['local'] : [],
  third_party_link: member.socials.map((source) => ({ source })),
  is_pincode_enabled: Boolean(member.pincode),
  last_password_update_date: member.password_changed_at,
  last_pincpde_update_date: member.pincode_changed_at,
  referral_code: member.referral_code,
  campaign_code: member.campaign_code,
  created_at: member.created_at,
  personal: {
    ...personRecord(member.person),
    rank_id: null,
    tier: tiers[member.tier],
    phone: main(member.phones) ?? null,
    email: mainEmail(member) ?? null,
    profile_mobiles: member.phones,
    profile_emails: member.emails,
    image: member.images,
    image_cover: null,
    lineid: '',
    idcard: '',
    referral_from_id: member.referral_from_id ?? null,
    referrer_code: member.referrer_code,
  },
});

/** What the member service keeps of a signed-in member. */
export const profile: Service = (app, world) => {
  const caller = (request: FastifyRequest) => signedIn(world, request);
  const base = '/CMS/personal/profile';

  // What the function returns becomes the answer. Some of these reads are registered as POST.
  const read = (method: 'GET' | 'POST', url: string, write: (member: Member) => unknown) =>
    app.route({ method, url, handler: async (request) => answer(write(caller(request))) });
  const change = (method: 'POST' | 'PUT' | 'DELETE', url: string, write: (member: Member, body: Form) => unknown) =>
    app.route<{ Body: Form }>({
      method,
      url,
      // The member is found before the function runs, so a call without a valid token changes
      // nothing. The function's result is dropped: `Object.assign` returns the whole person, which
      // would otherwise go out with the answer.
      handler: async (request) => {
        write(caller(request), request.body);
        return answer({});
      },
    });

  read('POST', `${base}/get`, profileOf);
  read('POST', `${base}/account/get`, (member) => ({
    customer_id: member.customer_id,
    memberid: member.id,
    username: usernameOf(member),
    codename: '',
    register_type: member.emails.length ? 'email' : 'mobile',
    isactivate: true,
    activate_date: member.created_at,
    create_date: member.created_at,
    phone: member.phones,
    email: [mainEmail(member)].filter(Boolean),
    tier: tiers[member.tier],
  }));
  read('POST', '/CMS/point/balance', ({ points }) => points);

  read('GET', `${base}/info`, ({ person }) => personRecord(person));
  change('PUT', `${base}/info`, ({ person }, body) => Object.assign(person, general(body)));
  change('POST', `${base}/general/save`, ({ person }, body) => Object.assign(person, names(body)));

  read('GET', `${base}/emails`, ({ emails }) => ({ emails }));
  read('GET', `${base}/phones`, ({ phones }) => ({ phones }));
  read('GET', `${base}/contact`, ({ person }) => ({ contract: person.contact }));
  change('PUT', `${base}/contact`, ({ person }, body) => {
    person.contact = contact(body);
  });

  read('GET', `${base}/health`, ({ person }) => ({ covidVaccine: person.covidVaccine }));
  change('PUT', `${base}/health`, ({ person }, body) => Object.assign(person, health(body)));

  read('GET', `${base}/mileage`, ({ person }) => ({ mileage: person.mileage }));
  change('POST', `${base}/mileage`, ({ person }, body) => addMileage(person, body));
  change('PUT', `${base}/mileage`, ({ person }, body) => saveMileage(person, body));
  change('DELETE', `${base}/mileage`, ({ person }, body) => deleteMileage(person, body));

  // The picture is kept beside the passport in the person but goes out inside it. Without a
  // passport the answer holds no such object.
  read('GET', `${base}/passport`, ({ person }) => {
    const { passport, image_passport } = personRecord(person);
    return passport && { passport: { ...passport, image_passport } };
  });
  // Adding and changing are kept apart: this refuses when there is a passport, and PUT refuses
  // when there is none.
  change('POST', `${base}/passport`, ({ person }, body) => {
    if (person.passport) throw new Refusal('PASSPORT', 'There is a passport already');
    person.passport = passport(body.passport);
  });
  change('PUT', `${base}/passport`, ({ person }, body) => {
    if (!person.passport) throw new Refusal('PASSPORT', 'There is no passport to change');
    // The old `_id` is handed on, so the passport keeps its identity through a change.
    person.passport = passport(body.passport, person.passport._id);
  });
  change('POST', `${base}/passport/delete`, ({ person }) => {
    person.passport = null;
    // The picture is a field of its own. Left behind, it would show up with the next passport that
    // is added.
    person.image_passport = null;
  });

  // Finds a picture among the member's own, so the id of somebody else's is refused. `String` lets
  // an id sent as a number match too. The entry itself is returned, not a copy, and the removal
  // below depends on that.
  const picture = ({ images }: Member, { image_id }: Form) => {
    const found = images.find(({ _id }) => _id === String(image_id));
    if (!found) throw new Refusal('PHOTO', 'There is no such picture');
    return found;
  };
  change('POST', `${base}/image/profile/save`, (member, body) => {
    member.person.image_profile = picture(member, body);
  });
  change('POST', `${base}/image/passport/save`, (member, body) => {
    member.person.image_passport = picture(member, body);
  });
  // Despite its path this removes a picture and leaves the passport's data alone.
  change('DELETE', `${base}/passport`, (member, body) => {
    const gone = picture(member, body);
    member.images = member.images.filter((other) => other !== gone);
    // Compared by identity: saving a passport picture stored the same object that stands in the
    // list.
    if (member.person.image_passport === gone) member.person.image_passport = null;
  });

  const own = (request: FastifyRequest) => caller(request).person;
  // The shared address routes get the caller's own person as the only one they may look through.
  addresses(app, { base, one: own, all: (request) => [own(request)], byId: true, taxInvoiceKey: 'taxinvoiceaddress' });
  read('GET', `${base}/address`, ({ person: { address, taxinvoiceaddress } }) => ({ address, taxinvoiceaddress }));
};
