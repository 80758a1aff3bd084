import type { FastifyInstance, FastifyRequest } from 'fastify';
import { answer, Refusal } from '../reply.ts';
import type { Person } from './person.ts';
import { address, type Form } from './personForms.ts';

interface Owners {
  /** The path before "/address" and "/taxinvoiceaddress". */
  readonly base: string;
  /** The person whose address a call is about. */
  readonly one: (request: FastifyRequest) => Person;
  /** The people whose addresses the caller may delete: a deletion names no person. */
  readonly all: (request: FastifyRequest) => readonly Person[];
  /** Changes name the address by its id. Otherwise a person has but one of each kind. */
  readonly byId: boolean;
  /** Where a reply has the tax-invoice address. */
  readonly taxInvoiceKey: string;
}

/** A person's two addresses, each written in the Thai form or in that of other countries. */
export function addresses(app: FastifyInstance, { base, one, all, byId, taxInvoiceKey }: Owners): void {
  for (const kind of ['address', 'taxinvoiceaddress'] as const) {
    const replyKey = kind === 'address' ? kind : taxInvoiceKey;
    // It answers with ids as numbers, and takes them as texts. No address is an empty one.
    app.post(`${base}/${kind}/get`, async (request) => {
      const held = one(request)[kind];
      return answer({ [replyKey]: held ? { ...held, _id: Number(held._id) } : {} });
    });

    for (const [path, type] of [['thai', 'THAI'] as const, ['etc', 'ETC'] as const]) {
      app.post<{ Body: Form }>(`${base}/${kind}/${path}/add`, async (request) => {
        const person = one(request);
        if (person[kind]) throw new Refusal('ADDRESS', 'There is an address already');
        person[kind] = address(type, request.body);
        return answer({});
      });
      app.post<{ Body: Form }>(`${base}/${kind}/${path}/save`, async (request) => {
        const person = one(request);
        const held = person[kind];
        if (held?.type !== type || (byId && request.body.address_id !== held._id))
          throw new Refusal('ADDRESS', 'There is no such address');
        person[kind] = address(type, request.body, held._id);
        return answer({});
      });
    }

    app.post<{ Body: Form }>(`${base}/${kind}/delete`, async (request) => {
      const person = all(request).find((owner) => owner[kind]?._id === request.body.address_id);
      if (!person) throw new Refusal('ADDRESS', 'There is no such address');
      person[kind] = null;
      return answer({});
    });
  }
}
