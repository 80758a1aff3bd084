/*
 * Shows the outbox and lets a caller list, add and clear the faults, all kept in the shared world.
 */
import type { Service } from './index.ts';
import type { Fault } from './faults.ts';

/** The sandbox's own page and the calls behind it. */
export const control: Service = (app, world) => {
  app.get('/_sandbox/outbox', async () => world.outbox);
  app.get('/_sandbox/faults', async () => world.faults);
  app.post('/_sandbox/faults', async (request) => {
    world.faults.push(request.body as Fault);
    return world.faults;
  });
  app.delete('/_sandbox/faults', async () => {
    // Empties the array in place, so `world.faults` stays the same object.
    world.faults.length = 0;
    return world.faults;
  });
};
