// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { mdi, own, svg } from './shapes';

/** The icons on a grid of 24. */
const drawings = {
  add: `<path fill="#D9D9D9" d="${mdi.plus}"/>`,
  back_details: `<path fill="#D9D9D9" d="${mdi.arrowLeft}"/>`,
  carlendar_details: `<path fill="#D9D9D9" d="${mdi.calendarOutline}"/>`,
  cart: `<path fill="#D9D9D9" d="${mdi.cartOutline}"/>`,
  chat: `<path fill="#D9D9D9" d="${mdi.messageTextOutline}"/>`,
  close: `<path fill="#D9D9D9" d="${mdi.close}"/>`,
  copy: `<path fill="#D9D9D9" d="${mdi.contentCopy}"/>`,
  discount: `<path fill="#D9D9D9" d="${mdi.saleOutline}"/>`,
  down_details: `<path fill="#D9D9D9" d="${mdi.arrowDown}"/>`,
  down_main: `${own.chevronColorD9D9D9}`,
  download: `<path fill="#D9D9D9" d="${mdi.download}"/>`,
  edit: `<path fill="#D9D9D9" d="${mdi.pencilOutline}"/>`,
  email_socail: `<path fill="#D9D9D9" d="${mdi.email}"/>`,
  email: `<path fill="#D9D9D9" d="${mdi.emailOutline}"/>`,
  eror: `<path fill="#D9D9D9" d="${mdi.alertCircleOutline}"/>`,
  facility: `<path fill="#D9D9D9" d="${mdi.roomServiceOutline}"/>`,
  favorite: `<path fill="#D9D9D9" d="${mdi.heartOutline}"/>`,
  filter: `<path fill="#D9D9D9" d="${mdi.tuneVariant}"/>`,
  flight_details: `<path fill="#D9D9D9" d="${mdi.airplane}"/>`,
  left_details: `<path fill="#D9D9D9" d="${mdi.arrowLeft}"/>`,
  left_main: `<g transform="rotate(90 12 12)">${own.chevronColorD9D9D9}</g>`,
  love_like: `<path fill="#D9D9D9" d="${mdi.heart}"/>`,
  media: `<path fill="#D9D9D9" d="${mdi.televisionPlay}"/>`,
  more_details: `<path fill="#D9D9D9" d="${mdi.dotsHorizontal}"/>`,
  near_by: `<path fill="#D9D9D9" d="${mdi.mapMarkerRadiusOutline}"/>`,
  night: `<path fill="#D9D9D9" d="${mdi.weatherNight}"/>`,
  non_smoking: `<path fill="#D9D9D9" d="${mdi.smokingOff}"/>`,
  notification: `<path fill="#D9D9D9" d="${mdi.bellOutline}"/>`,
  open_email: `<path fill="#D9D9D9" d="${mdi.emailOpenOutline}"/>`,
  parking: `<path fill="#D9D9D9" d="${mdi.parking}"/>`,
  password: `<path fill="#D9D9D9" d="${mdi.lockOutline}"/>`,
  phone: `<path fill="#D9D9D9" d="${mdi.phoneOutline}"/>`,
  pool: `<path fill="#D9D9D9" d="${mdi.pool}"/>`,
  power: `<path fill="#D9D9D9" d="${mdi.powerPlugOutline}"/>`,
  recent: `<path fill="#D9D9D9" d="${mdi.history}"/>`,
  refresh: `<path fill="#D9D9D9" d="${mdi.refresh}"/>`,
  restaurant: `<path fill="#D9D9D9" d="${mdi.silverwareForkKnife}"/>`,
  review: `<path fill="#D9D9D9" d="${mdi.messageStarOutline}"/>`,
  right_details: `<path fill="#D9D9D9" d="${mdi.arrowRight}"/>`,
  right_main: `<g transform="rotate(-90 12 12)">${own.chevronColorD9D9D9}</g>`,
  search: `<path fill="#D9D9D9" d="${mdi.magnify}"/>`,
  security: `<path fill="#D9D9D9" d="${mdi.shieldCheckOutline}"/>`,
  share_media: `<path fill="#D9D9D9" d="${mdi.shareVariantOutline}"/>`,
  share_socail: `<path fill="#D9D9D9" d="${mdi.shareOutline}"/>`,
  share: `<path fill="#D9D9D9" d="${mdi.exportVariant}"/>`,
  sign_out: `<path fill="#D9D9D9" d="${mdi.logout}"/>`,
  star: `<path fill="#D9D9D9" d="${mdi.star}"/>`,
  suit_case: `<path fill="#D9D9D9" d="${mdi.bagSuitcaseOutline}"/>`,
  swap: `<path fill="#D9D9D9" d="${mdi.swapHorizontal}"/>`,
  time: `<path fill="#D9D9D9" d="${mdi.clockOutline}"/>`,
  twister: `<path fill="#D9D9D9" d="${mdi.weatherTornado}"/>`,
  up_details: `<path fill="#D9D9D9" d="${mdi.arrowUp}"/>`,
  up_main: `<g transform="rotate(180 12 12)">${own.chevronColorD9D9D9}</g>`,
  what_app: `<path fill="#D9D9D9" d="${mdi.whatsapp}"/>`,
  when: `<path fill="#D9D9D9" d="${mdi.calendarClockOutline}"/>`,
  where: `<path fill="#D9D9D9" d="${mdi.mapMarkerOutline}"/>`,
  which: `<path fill="#D9D9D9" d="${mdi.helpCircleOutline}"/>`,
  who: `<path fill="#D9D9D9" d="${mdi.accountOutline}"/>`,
  wifi: `<path fill="#D9D9D9" d="${mdi.wifi}"/>`,
};

/**
 * Turns the whole table of drawings into complete SVG texts for one size. The view box equals the
 * pixel size, so the inner group does the fitting: 32 scales by 32 / 24 = 1.3333, 24 by 1, 20 by
 * 0.8333 and 16 by 0.6667. It runs once for each of the four sets below, when the module loads.
 */
const sized = (size: number) => {
  // The scale wraps the shape from outside, so a drawing's own rotation still turns about (12, 12)
  // in the grid of 24, which ends up at the middle of any size, (16, 16) at 32. The root has no
  // fill and children inherit that, so a path added to the table must name its own colour or it
  // stays invisible.
  const draw = (shape: string) =>
    `<svg width="${size}" height="${size}" viewBox="0 0 ${size} ${size}" fill="none"><g transform="scale(${size / 24})">${shape}</g></svg>`;
  // Object.fromEntries gives back a type with arbitrary string keys. The cast restores the exact
  // names, which holds because each key is passed on unchanged and each value is still a string.
  // Without it a misspelt icon name would pass the type check.
  return Object.fromEntries(Object.entries(drawings).map(([key, shape]) => [key, draw(shape)])) as typeof drawings;
};

/**
 * The spread comes first so that the entries after it win over the scaled ones of the same name.
 * The clock is drawn directly in units of 32 with a stroke of the default width 1, where scaling
 * would thicken the line. Its ring has radius 12.5 about 16, so the line runs from 3 to 4 at the
 * edge, on whole units. The upright hand is 0.6 of the radius, 7.5, and the other goes 0.45 of it
 * across and 0.3 down.
 */
export const icon32 = {
  ...sized(32),
  time: svg(
    32,
    32,
    '<circle cx="16" cy="16" r="12.5" stroke="#D9D9D9"/><path d="M16 8.5V16l5.63 3.75" stroke="#D9D9D9" stroke-linecap="round"/>',
  ),
};

/**
 * Here the scale is 1, so the spread drawings keep their grid size. The envelope's edges sit on
 * half units, 3.5 and 20.5, so a line of width 1 covers whole units from 3 to 21. The clock keeps
 * the proportions of the larger one: 0.6 × 9.5 = 5.7 for the upright hand.
 */
export const icon24 = {
  ...sized(24),
  email: svg(
    24,
    24,
    '<rect x="3.5" y="5.5" width="17" height="13" rx="3.5" stroke="#D9D9D9"/><path d="M7 9.5l5 3.5 5-3.5" stroke="#D9D9D9" stroke-linecap="round"/>',
  ),
  time: svg(
    24,
    24,
    '<circle cx="12" cy="12" r="9.5" stroke="#D9D9D9"/><path d="M12 6.3V12l4.28 2.85" stroke="#D9D9D9" stroke-linecap="round"/>',
  ),
};

/**
 * Not every picture here is square: the envelope and the clock are 21 wide and centred on 10.5,
 * and the filled heart is 20 by 18. The heart's larger scale is balanced by its shift, since x =
 * 12 lands on 12 × 0.9667 - 1.6 = 10, the middle. The last five names exist in this size only,
 * each scaled by 20 / 24.
 */
export const icon20 = {
  ...sized(20),
  email: svg(
    21,
    20,
    '<rect x="2" y="3.5" width="17" height="13" rx="3.5" stroke="#D9D9D9"/><path d="M5.5 7.5l5 3.5 5-3.5" stroke="#D9D9D9" stroke-linecap="round"/>',
  ),
  love_like: svg(20, 18, `<path transform="translate(-1.6 -2.7)scale(0.9667)" fill="#D9D9D9" d="${mdi.heart}"/>`),
  time: svg(
    21,
    20,
    '<circle cx="10.5" cy="10" r="7.5" stroke="#D9D9D9"/><path d="M10.5 5.5V10l3.38 2.25" stroke="#D9D9D9" stroke-linecap="round"/>',
  ),
  increase: svg(20, 20, `<path transform="scale(0.8333)" fill="#D9D9D9" d="${mdi.plusCircleOutline}"/>`),
  decrease: svg(20, 20, `<path transform="scale(0.8333)" fill="#D9D9D9" d="${mdi.minusCircleOutline}"/>`),
  room: svg(20, 20, `<path transform="scale(0.8333)" fill="#D9D9D9" d="${mdi.door}"/>`),
  adults: svg(20, 20, `<path transform="scale(0.8333)" fill="#D9D9D9" d="${mdi.humanMale}"/>`),
  children: svg(20, 20, `<path transform="scale(0.8333)" fill="#D9D9D9" d="${mdi.humanChild}"/>`),
};

/**
 * The right chevron replaces the rotated one with a 10 by 16 outline, so it takes less width than
 * its neighbours, and the clock is 17 wide about 8.5. A layout that assumes squares of 16 would
 * distort or misplace both. The transfer picture is found in this set alone.
 */
export const icon16 = {
  ...sized(16),
  right_main: svg(
    10,
    16,
    '<path d="M2 13.66a1.15 1.15 0 0 1 0-1.63L6.03 8 2 3.97a1.15 1.15 0 0 1 1.63-1.63l4.85 4.85a1.15 1.15 0 0 1 0 1.62l-4.85 4.85a1.15 1.15 0 0 1-1.63 0z" fill="#D9D9D9"/>',
  ),
  time: svg(
    17,
    16,
    '<circle cx="8.5" cy="8" r="6.5" stroke="#D9D9D9"/><path d="M8.5 4.1V8l2.93 1.95" stroke="#D9D9D9" stroke-linecap="round"/>',
  ),
  transfer: svg(16, 16, `<path transform="scale(0.6667)" fill="#D9D9D9" d="${mdi.bankTransfer}"/>`),
};
