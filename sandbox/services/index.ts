/*
 * Puts the services of this directory into one list, in which each entry is a function that adds
 * its routes when called with the app, the world and the sockets. Modules such as `control` and
 * `member` import the `Service` type back from here; that import is type-only and gone at run
 * time, so it makes no loading cycle.
 */
import type { FastifyInstance } from 'fastify';
import type { Server } from 'socket.io';
import type { World } from '../world.ts';
import { bankPages } from './bankPages.ts';
import { content } from './content.ts';
import { control } from './control.ts';
import { discounts } from './discounts.ts';
import { family } from './family.ts';
import { flightDocuments } from './flightDocuments.ts';
import { flightLookups } from './flightLookups.ts';
import { flightPassengers } from './flightPassengers.ts';
import { flightReservations } from './flightReservations.ts';
import { flightSearch } from './flightSearch.ts';
import { flightStream } from './flightStream.ts';
import { member } from './member.ts';
import { memberLookups } from './memberLookups.ts';
import { notificationService } from './notifications.ts';
import { pages } from './pages.ts';
import { paymentChannels } from './paymentChannels.ts';
import { photos } from './photos.ts';
import { pictures } from './pictures.ts';
import { pincodes } from './pincodes.ts';
import { profile } from './profile.ts';
import { recovery } from './recovery.ts';
import { signin } from './signin.ts';
import { signinPages } from './signinPages.ts';
import { signup } from './signup.ts';
import { taxInvoices } from './taxInvoices.ts';

/**
 * Returns nothing to wait for, so routes have to be added before it returns. A service may leave
 * out trailing parameters: `member` takes only the app and the world.
 */
export type Service = (app: FastifyInstance, world: World, sockets: Server) => void;

/** One file a service; a new one is named here. */
export const services: readonly Service[] = [
  control,
  content,
  pictures,
  pages,
  member,
  signin,
  signinPages,
  signup,
  recovery,
  pincodes,
  memberLookups,
  profile,
  family,
  photos,
  flightLookups,
  flightSearch,
  flightStream,
  flightPassengers,
  flightReservations,
  flightDocuments,
  notificationService,
  paymentChannels,
  bankPages,
  taxInvoices,
  discounts,
];
