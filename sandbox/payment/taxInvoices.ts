/*
 * Checks tax-invoice details and keeps a list of them for each member, in memory. Each request has
 * to carry the service's key. Whatever is sent goes through `readInvoice`, which trims, checks and
 * gives a new key, and the samples take the same path. The handlers change a member's list in
 * place, so `savedOf` has to return the very array that is in the map.
 */
import type { FastifyRequest } from 'fastify';
import type { Member } from '../member/members.ts';
import { newId } from '../member/person.ts';
import { signedIn } from '../member/signedIn.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';

/**
 * Fields that were not sent are empty strings, so a reader need not tell them from missing ones.
 */
interface TaxInvoice {
  readonly refKey: string;
  readonly taxNumber: string;
  readonly name: string;
  readonly isThailand: boolean;
  readonly buildingInfo: string;
  readonly unitNo: string;
  readonly road: string;
  readonly district: string;
  readonly city: string;
  readonly address: string;
  readonly country: string;
  readonly postalCode: string;
}

const KEY = 'sandboxtax';

/**
 * Anything that isn't a string counts as not sent, and so does a text of blanks. The key is new on
 * each call, also when the invoice will replace a saved one.
 */
function readInvoice(body: unknown): TaxInvoice {
  const sent = (body ?? {}) as Readonly<Record<string, unknown>>;
  const text = (name: string) => (typeof sent[name] === 'string' ? sent[name].trim() : '');
  // Only an explicit `false` means abroad; a body without the field is held to the Thai rules.
  const isThailand = sent.isThailand !== false;
  const needed = ['taxNumber', 'name', 'country', 'postalCode'];
  // A Thai address comes in parts and a foreign one as a single text. With `isThailand: false` and
  // no `address`, the refusal reads `An invoice needs: address`.
  needed.push(...(isThailand ? ['buildingInfo', 'district', 'city'] : ['address']));
  const missing = needed.filter((name) => !text(name));
  if (missing.length) throw new Refusal('INCOMPLETE', `An invoice needs: ${missing.join(', ')}`);
  return {
    refKey: newId(),
    taxNumber: text('taxNumber'),
    name: text('name'),
    isThailand,
    buildingInfo: text('buildingInfo'),
    unitNo: text('unitNo'),
    road: text('road'),
    district: text('district'),
    city: text('city'),
    address: text('address'),
    country: text('country'),
    postalCode: text('postalCode'),
  };
}

/** Samples for a member whose profile has a tax-invoice address in Thailand: that, an employer's and one abroad. */
function samples({ person }: Member): TaxInvoice[] {
  const { taxinvoiceaddress: own } = person;
  if (own?.type !== 'THAI') return [];
  // These are shaped like request bodies: `readInvoice` fills the gaps with empty strings, takes
  // the first two as Thai and adds the keys.
  return [
    {
      taxNumber: own.IDnumber,
      name: `${person.firstname_en} ${person.lastname_en}`,
      buildingInfo: own.addressno,
      road: own.road,
      district: own.district?.name_en,
      city: own.state?.name_en,
      country: 'Thailand',
      postalCode: own.zipcode,
    },
    {
      taxNumber: '0105500000001',
      name: 'Mango Lane Trading Co., Ltd.',
      buildingInfo: '88 Sathon Garden Tower',
      unitNo: 'Floor 12',
      road: 'North Sathon',
      district: 'Bang Rak',
      city: 'Bangkok',
      country: 'Thailand',
      postalCode: '10500',
    },
    {
      taxNumber: 'S1234567A',
      name: 'Lantern Bay Design Pte. Ltd.',
      isThailand: false,
      address: '21 Keong Saik Road, #03-02',
      country: 'Singapore',
      postalCode: '089128',
    },
  ].map(readInvoice);
}

/** Keeps whom the invoices of bookings are made out to. */
export const taxInvoices: Service = (app, world) => {
  const path = '/utility/tax-invoice/api/tax-invoice';
  const saved = new Map<Member, TaxInvoice[]>();
  function savedOf(member: Member): TaxInvoice[] {
    // The samples are made on first use and stored at once, or their keys would differ on the next
    // request. A list that was emptied stays empty, as `[]` is not replaced by `??`.
    const list = saved.get(member) ?? samples(member);
    saved.set(member, list);
    return list;
  }
  // Gives -1 for a key that is unknown, null or left out.
  const placeOf = (list: readonly TaxInvoice[], key: unknown) => list.findIndex(({ refKey }) => refKey === key);
  function checkKey({ headers }: FastifyRequest): void {
    if (headers['api-key'] !== KEY) throw new Refusal('API_KEY', 'This service asks for its key', 403);
  }

  app.get(path, async (request) => {
    checkKey(request);
    return answer(savedOf(signedIn(world, request)));
  });
  /** Visitors get invoices too. A saved address that was changed takes the place of the old one. */
  app.post<{ Body: { isSave?: boolean; refKey?: string | null } }>(path, async (request) => {
    checkKey(request);
    // This comes before `isSave` is read: a request without a body is already refused here, for
    // its missing fields.
    const invoice = readInvoice(request.body);
    if (request.body.isSave) {
      // The member is looked up only for saving, so an invoice that isn't kept needs no sign-in.
      const list = savedOf(signedIn(world, request));
      const place = placeOf(list, request.body.refKey);
      // New addresses go to the front, while a changed one keeps its place. It gets a new key,
      // though, so the client has to go on with the one in the reply.
      if (place < 0) list.unshift(invoice);
      else list[place] = invoice;
    }
    return answer(invoice);
  });
  app.delete<{ Params: { key: string } }>(`${path}/:key`, async (request) => {
    checkKey(request);
    const list = savedOf(signedIn(world, request));
    const place = placeOf(list, request.params.key);
    // Deleting the same address twice ends here the second time. Without the check, `splice(-1,
    // 1)` would remove the last address instead.
    if (place < 0) throw new Refusal('TAX_INVOICE', 'There is no such address', 404);
    list.splice(place, 1);
    return answer({});
  });
};
