import { inject } from 'vitest';
import { startSandbox } from '../sandbox/server.ts';

// One a worker, kept on the process: what a journey breaks, plans or uses up must not reach another that runs beside it.
const worker = process as typeof process & { sandbox?: ReturnType<typeof startSandbox> };
worker.sandbox ??= startSandbox({ site: inject('site') });

/** The address of the app and of its services. */
export const { url } = await worker.sandbox;
