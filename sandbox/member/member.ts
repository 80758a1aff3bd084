import { answer } from '../reply.ts';
import type { Service } from '../services.ts';

/** What else the member-authentication service answers. */
export const member: Service = (app) => {
  app.get('/CMS/api/version', async () => answer({ version: '4.12.0', deploy_date: '2026-01-15T03:00:00.000Z' }));
};
