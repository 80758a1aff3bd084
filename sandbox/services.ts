import type { FastifyInstance } from 'fastify';
import type { Server } from 'socket.io';
import { content } from './content/content.ts';
import { pages } from './content/pageService.ts';
import { control } from './control/control.ts';
import { flightDocuments } from './flight/flightDocuments.ts';
import { flightLookups } from './flight/flightLookups.ts';
import { flightPassengers } from './flight/flightPassengers.ts';
import { flightReservations } from './flight/flightReservations.ts';
import { flightSearch } from './flight/flightSearch.ts';
import { flightStream } from './flight/flightStream.ts';
import { family } from './member/family.ts';
import { member } from './member/member.ts';
import { memberLookups } from './member/memberLookups.ts';
import { photos } from './member/photos.ts';
import { pincodes } from './member/pincodes.ts';
import { profile } from './member/profile.ts';
import { recovery } from './member/recovery.ts';
import { signin } from './member/signin.ts';
import { signinPages } from './member/signinPages.ts';
import { signup } from './member/signup.ts';
import { notificationService } from './notification/notifications.ts';
import { bankPages } from './payment/bankPages.ts';
import { paymentChannels } from './payment/paymentChannels.ts';
import { taxInvoices } from './payment/taxInvoices.ts';
import { pictures } from './pictures/pictures.ts';
import { discounts } from './promotion/discounts.ts';
import type { World } from './world.ts';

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
