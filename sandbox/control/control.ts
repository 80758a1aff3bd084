/*
 * Gives a person control over the running sandbox: a page, and calls that show its outbox, members
 * and payments, settle a payment, and manage faults. The handlers work directly on the shared
 * world, so a change counts from the next request on. The faults kept here are acted on by the
 * hook in faults.ts.
 */
import { readFileSync } from 'node:fs';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { Fault } from './faults.ts';

/** The sandbox's own page and the calls behind it. */
export const control: Service = (app, world) => {
  app.get('/_sandbox', async (_request, reply) =>
    reply.type('text/html; charset=utf-8').send(readFileSync(`${import.meta.dirname}/control.html`, 'utf8')),
  );

  // Under `npm start` the app that the page links to has an address of its own.
  const { SANDBOX_APP } = process.env;
  // Registered only when the variable is set. The request's own path and query are appended, so
  // the value should be an origin without a closing slash.
  if (SANDBOX_APP) app.get('/campaign/*', async (request, reply) => reply.redirect(SANDBOX_APP + request.url));

  app.get('/_sandbox/outbox', async () => world.outbox);

  app.get('/_sandbox/members', async () =>
    world.members.list.map(({ id, emails, phones, password, pincode, person }) => ({
      id,
      password,
      pincode,
      name: `${person.firstname_en} ${person.lastname_en}`.trim(),
      signIn: [...emails.map(({ address }) => address), ...phones.map(({ number }) => number)],
    })),
  );

  // The ways are functions, which JSON cannot carry, so only their names are sent.
  app.get('/_sandbox/payments', async () =>
    world.payments.map(({ ways, ...payment }) => ({ ...payment, ways: Object.keys(ways) })),
  );
  app.post<{ Params: { reference: string }; Body: { way?: string } }>(
    '/_sandbox/payments/:reference',
    async ({ params, body }) => {
      const payment = world.payments.find(({ reference }) => reference === params.reference);
      // An unknown payment and an unknown way both end up undefined here and share the refusal
      // below.
      const way = payment && Object.entries(payment.ways).find(([name]) => name === body.way)?.[1];
      if (!way) throw new Refusal('PAYMENT', 'No such payment, or it cannot be settled so', 404);
      way();
      return {};
    },
  );

  app.get('/_sandbox/faults', async () => world.faults);
  app.post<{ Body: Partial<Fault> }>('/_sandbox/faults', async ({ body }) => {
    const { path, kind } = body;
    if (!path || !kind || !['slow', 'refused', 'cut'].includes(kind))
      throw new Refusal('FAULT', 'A fault has a path and is "slow", "refused" or "cut"');
    world.faults.push({ ...body, path, kind });
    return world.faults;
  });
  app.delete<{ Querystring: { at?: string } }>('/_sandbox/faults', async ({ query }) => {
    // Emptied in place, so the array stays the same object. With "at", later faults move down one
    // position.
    if (query.at === undefined) world.faults.length = 0;
    else world.faults.splice(Number(query.at), 1);
    return world.faults;
  });
};
