/*
 * Answers the calls about push settings and serves the inbox in pages. The settings live in one
 * map by device, which the calls here share and which is lost when the program ends. A change
 * copies the old record, or the defaults, and stores a new one, so what it does not touch is kept.
 * The inbox is built anew for each request.
 */
import { callerOf } from '../member/signedIn.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { inbox } from './inbox.ts';
import { notificationTypes } from './notificationTypes.ts';

interface Settings {
  tokenID?: string;
  /** The keys of the types that are switched off. */
  typeNotifications: readonly string[];
  isMute: boolean;
  isSound: boolean;
}
type Told = { Body: Settings & { deviceID: string } };
type Switched = { Body: { data?: { deviceID?: string; typeNotification?: string; active?: boolean } } };

/** The notification service: each phone's push settings, and the inbox. */
export const notificationService: Service = (app, world) => {
  const base = '/app/notification/v2';
  // A record is replaced and never altered in place, which is why the defaults can be handed out
  // freely.
  const devices = new Map<string, Settings>();
  /** A browser never registers: its first change makes its record. */
  const settingsOf = (id: string) => devices.get(id) ?? { typeNotifications: [], isMute: false, isSound: true };

  app.get(`${base}/type-notification/get`, async () => notificationTypes);
  app.get('/_sandbox/notification-settings', async () => Object.fromEntries(devices));

  // Stores the body as the whole record: registering again drops earlier settings that the phone
  // does not send along.
  app.post<Told>(`${base}/notification-token`, async ({ body: { deviceID, ...settings } }) => {
    devices.set(deviceID, settings);
    return answer({});
  });
  // Only the two switches change; the token and the types switched off stay.
  app.post<Told>(`${base}/notification-token/update-status`, async ({ body: { deviceID, isMute, isSound } }) => {
    devices.set(deviceID, { ...settingsOf(deviceID), isMute, isSound });
    return answer({});
  });
  for (const path of ['/notification-token/update-token', '/token-notifications/updateToken'])
    app.post<Switched>(base + path, async ({ body }) => {
      // Despite its name in the request, a true "active" puts the type on the list of those
      // switched off.
      const { deviceID = '', typeNotification = '', active: isOff } = body.data ?? {};
      if (!notificationTypes.some(({ key }) => key === typeNotification))
        throw new Refusal('NOTIFICATION_TYPE', 'There is no such type of notification');
      const settings = settingsOf(deviceID);
      // The key is taken out first in either case, so switching a type off twice still lists it
      // once.
      const others = settings.typeNotifications.filter((key) => key !== typeNotification);
      devices.set(deviceID, { ...settings, typeNotifications: isOff ? [...others, typeNotification] : others });
      return answer({ status: 200 });
    });

  app.get<{ Querystring: { page?: string; limit?: string } }>(`${base}/notification-history`, async (request) => {
    const { query, headers } = request;
    const caller = callerOf(world, request);
    const member = headers.customer_id ? caller : undefined; // the token alone opens nobody's inbox
    const all = inbox(world, member, headers.lang === 'th' ? 'th' : 'en');
    // Pages count from 1. With 44 entries and a limit of 20, page 3 holds the last 4, and as 60 is
    // not below 44 there is no next page.
    const page = Number(query.page ?? 1);
    const limit = Number(query.limit ?? 20);
    return {
      data: all.slice((page - 1) * limit, page * limit),
      meta: { page, take: limit, itemCount: all.length, hasNextPage: page * limit < all.length },
    };
  });
};
