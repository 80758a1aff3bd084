/*
 * Builds the settings that the app reads by key and serves them as a table of key and value pairs.
 * The values are put together for the given world, because many of them contain its origin or a
 * picture address made for it. The object is written by topic for the reader's sake;
 * `Object.entries` then flattens it into rows in the same order. To add a setting, one line in the
 * object is enough.
 */
import { place, thaiAirportCodes } from '../geography/places.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import type { Table } from './table.ts';

/**
 * Every value is a string, as the return type demands, so numbers and switches are written as
 * text: '30', 'true', '0'. Switches come in two styles, '1' or '0' and 'true' or 'false', so keep
 * the style a key already has. Structured values are JSON inside the string, as with the default
 * airports of the flight search, and have to be parsed once more by whoever reads them.
 */
const configurations = (world: World): Record<string, string> => {
  // Taken from the world and not written out, so the links lead back to whichever address this
  // server runs under.
  const site = world.origin;
  // The name is added as it stands, without escaping: 'terms' gives the origin followed by
  // /pages/terms. A name may end in a slash, as 'terms/' does, when the reader is to append a
  // further part.
  const page = (name: string) => `${site}/pages/${name}`;
  // Title and text become part of the picture, and these settings don't depend on a language, so
  // the two sign-in banners carry an English title with a Thai text and suit both kinds of reader.
  // Both use the default size of 716 × 200.
  const banner = (name: string, title: string, text: string, width = 716, height = 200) =>
    pictureUrl(world, 'banner', name, { width, height, title, text });
  return {
    'bu.id': '1',
    'app.id': '1',
    'is.debug.mode.enable': '0',
    'debug.on.shake.enable': '0',
    'deeplink.app.store.ios': page('get-the-app'),
    'deeplink.app.store.android': page('get-the-app'),
    'webview.screen.open.url.whitelist': 'tel:,mailto:,https://line.me/,https://m.me/',

    // Waiting and prompting
    'app.loading.overlay': 'true',
    'app.loading.delay': '50', // every end of the busy overlay waits this twice
    'sticky.seconds': '3',
    'otp.resend.cooldown': '30',
    'app.review.screen.list': 'MyBookingMain',
    'app.review.delay.on.screen.opened': '1000',
    'app.review.delay.onmounted': '700',
    'app.review.avoid.disturb.user': '7',

    // Members
    'bg.image.login': pictureUrl(world, 'place', 'phuket-islands-golden', { width: 780, height: 390 }),
    'is.support.multiple.country.phone.authentication': '1',
    'line.client.id': 'sandbox',
    'line.auth.redirect.url': `${site}/line`,
    'email.domain.misspelling.list': 'gmial.,gmai.,hotmial.,yaho.',
    'campaign.display.mode': 'MODAL',
    'referral.screen.should.show.qr': '1',
    'app.dynamic.link.url': `${site}/invite`,
    'app.prefix.transfer.url': `${site}/points/transfer`,

    // Home
    'home.image.bg': '{"colors":["#2F77FF","#2F97FF"],"locations":[0,0.55]}',
    'image.welcome.url': pictureUrl(world, 'place', 'krabi-beach-morning', { width: 780, height: 360 }),
    'home.menu.navigate.link.insurance': page('insurance'),
    'home.menu.navigate.link.train': page('train'),
    'home.menu.navigate.link.visa': page('visa'),
    'promotion.sigin.banner.image': banner('beach-member', 'Members pay less', 'สมาชิกจ่ายน้อยกว่า'),
    'promotion.sigin.banner.image.hotel': banner('resort-member', 'Members stay for less', 'สมาชิกพักถูกกว่า'),

    // Terms
    'app.term.url': page('terms'),
    'app.condition.url': page('conditions'),
    'app.policy.url': page('privacy'),
    'app.term.url.flight': page('terms'),
    'app.condition.url.flight': page('conditions'),
    'app.policy.url.flight': page('privacy'),
    'app.termcondition.url': page('terms/'), // the language follows

    // Flights
    'flight.search.default.from': JSON.stringify(place(world, 'BKK')),
    'flight.search.default.to': JSON.stringify(place(world, 'CNX')),
    'thailand.airport.code': thaiAirportCodes.join(','),
    'flight.search.result.contact.popup.should.self.animate': '0',
    'member.discount.bar.ui': '1',
    'member.discount.bar.ui.inactive': '1',

    // Hotels, tours, activities, bookings
    'hotel.date.start': '10',
    'hotel.date.end': '11',
    'hotel.disable.barPromotion': 'false',
    'hotel.disable.tag.debug': 'false',
    'activities.deeplink.default.date.from.now': '1',
    'activities.search.default.date.from.now': '0',
    'activities.select.booking.changeable.depart.time': '1',
    'tour.collective.contract.tel': '020000000',
    'tour.collective.contract.line': page('help-contact'),
    'tour.collective.contract.messenger': page('help-contact'),
    'image.tour.booking.offline': pictureUrl(world, 'place', 'chiang-mai-mountains', { width: 780, height: 360 }),
    'image.tour.promotion.sample': pictureUrl(world, 'place', 'snow-alps', { width: 340, height: 260 }),
    'wendora.universal.links': site,
    'wendora.tour.collective.origin': `${site}/th/tour`,
    'days.to.show.up.upcoming': '30',
    'mail.flight': 'flight@wendora.example',
    'mail.hotel': 'hotel@wendora.example',
    'mail.tour': 'tour@wendora.example',
    'mail.activities': 'activities@wendora.example',
    'mail.carRental': 'car@wendora.example',

    // Payment
    'payment.by': pictureUrl(world, 'payment', 'all', { width: 240, height: 32 }),
    'payment.thaiqr.comp.name.th': 'บริษัท เวนโดรา ทราเวล จำกัด',
    'payment.thaiqr.comp.name.en': 'Wendora Travel Co., Ltd.',
  };
};

/** What the app reads by key. Keys that are not here have a default in the app. */
export const configurationTables: Record<string, Table> = {
  'app-configurations': (world) => Object.entries(configurations(world)).map(([key, value]) => ({ key, value })),
};
