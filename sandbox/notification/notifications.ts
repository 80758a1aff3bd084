import { answer } from '../reply.ts';
import type { Service } from '../services.ts';
import { notifications, notificationTypes } from './messages.ts';

type Page = { page?: string; limit?: string };

/** The notification service: the phone's push settings, and the inbox. */
export const notificationService: Service = (app, world) => {
  const base = '/app/notification/v2';
  app.get(`${base}/type-notification/get`, async () => notificationTypes);

  for (const path of ['/notification-token', '/notification-token/update-token', '/notification-token/update-status'])
    app.post(base + path, async () => answer({}));
  app.post(`${base}/token-notifications/updateToken`, async () => answer({ status: 200 }));

  app.get<{ Querystring: Page }>(`${base}/notification-history`, async ({ query, headers }) => {
    const all = notifications(world, headers.lang === 'th' ? 'th' : 'en');
    const page = Number(query.page ?? 1);
    const limit = Number(query.limit ?? 20);
    return {
      data: all.slice((page - 1) * limit, page * limit),
      meta: { page, take: limit, itemCount: all.length, hasNextPage: page * limit < all.length },
    };
  });
};
