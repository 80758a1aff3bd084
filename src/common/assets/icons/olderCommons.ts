// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { parts } from './parts';

/**
 * Entries are picked by number, so the order of both lists is part of the contract: inserting or
 * removing one shifts the pictures that use later numbers. Shapes are finished markup and go in as
 * they are. Attributes are unfinished: some begin a tag that the text here must end with ">" or
 * with a path and "/>", such as number 278, and others, such as number 86, only continue a tag
 * already begun. A number that holds nothing would put the word "undefined" into the picture at
 * run time instead of failing.
 */
const { attributes, shapes, svg } = parts;

/**
 * A group begun by an attribute needs its own closing tag, so the menu entries, which open two,
 * end with two. Shared numbers tie pictures together: shape 31 lies under all five 170 by 126
 * pictures. In Subtract the even-odd rule cuts a hole into a sheet reaching far past the 390 by
 * 844 area; the hole runs from 65 to 325 and from 268 to 528, 260 each way like Frame, and its
 * corner strokes must move with it. In coupon_available the dashes close evenly: 2π × 23.8 ≈
 * 149.5, and 149.5 / 7.475 gives 20.
 */
export const commons = {
  selected: svg(12, 10, '<path d="M1.5 5.2l3 3 6-6.4" stroke="white" stroke-width="1.5" stroke-linecap="round"/>'),
  logo_horizontal: svg(120, 32, `${shapes[27]}${shapes[95]}`),
  menu_car_rental: svg(32, 32, `${attributes[278]}>${shapes[98]}${attributes[241]}>${shapes[6]}</g></g>`),
  menu_flight: svg(32, 32, `${attributes[278]}>${shapes[98]}${attributes[241]}>${shapes[10]}</g></g>`),
  menu_hotel: svg(32, 32, `${attributes[278]}>${shapes[98]}${attributes[241]}>${shapes[0]}</g></g>`),
  menu_tour: svg(32, 32, `${attributes[278]}>${shapes[98]}${attributes[241]}>${shapes[14]}</g></g>`),
  noSearching: svg(170, 126, `${shapes[31]}${attributes[238]}>${shapes[10]}</g>${attributes[227]}>${shapes[38]}</g>`),
  location_pin: svg(24, 24, `${attributes[276]}>${shapes[50]}</g>`),
  calandarShadow: svg(24, 28, `${shapes[58]}${attributes[268]}>${shapes[94]}</g>`),
  calandar: svg(24, 24, `${shapes[58]}`),
  flight_aircraft_bg: svg(
    53,
    51,
    `<g transform="translate(1 0)scale(0.7969)">${shapes[98]}${attributes[241]}>${shapes[10]}</g></g>`,
  ),
  logo_horizontal_main: svg(120, 32, `${shapes[28]}${shapes[95]}`),
  new_logo_vertical: svg(
    120,
    104,
    `<g transform="translate(28 4)">${shapes[93]}${attributes[244]}>${shapes[71]}</g>${attributes[244]}>${shapes[97]}</g></g><g transform="translate(10 74.67)scale(0.8333)">${shapes[28]}${shapes[95]}</g>`,
  ),
  backspace_icon: svg(
    24,
    24,
    `${attributes[307]} d="M19 15.59L17.59 17L14 13.41L10.41 17L9 15.59L12.59 12L9 8.41L10.41 7L14 10.59L17.59 7L19 8.41L15.41 12L19 15.59M22 3A2 2 0 0 1 24 5V19A2 2 0 0 1 22 21H7C6.31 21 5.77 20.64 5.41 20.11L0 12L5.41 3.88C5.77 3.35 6.31 3 7 3H22M22 5H7L2.28 12L7 19H22V5Z"/>`,
  ),
  camera_icon: svg(24, 24, `${shapes[44]}`),
  iconTrophy: svg(
    24,
    24,
    `${attributes[277]}>${attributes[312]} d="M10.52 7.52a3.44 3.44 0 0 0-4.21-2.37a2 2 0 0 0-.16.05c-2.49.83-2.69 4.21-.46 5.45l4.97 2.75a.87.87 0 1 0 .84-1.52l-4.97-2.75c-.98-.54-.82-1.96.16-2.29l.01 0l.07-.02c.9-.25 1.83.27 2.09 1.18a.87.87 0 1 0 1.67-.48m11.94.48a1.7 1.7 0 0 1 2.12-1.17l.04.01l.01 0c.98.33 1.14 1.75.16 2.29l-4.97 2.75a.87.87 0 1 0 .84 1.52l4.97-2.75c2.23-1.24 2.04-4.62-.46-5.45a2 2 0 0 0-.16-.05a3.44 3.44 0 0 0-4.21 2.37a.87.87 0 1 0 1.67.48m-5.13 9.51v-4.22h-3.34v4.22c0 .74-.33 1.45-.9 1.92l-1.92 1.6h8.98l-1.92-1.6a2.51 2.51 0 0 1-.9-1.92"/>${attributes[317]} d="M15.66 16.54a6.97 6.97 0 0 1-6.97-6.97V2.71c0-.39.32-.71.71-.71h12.53c.39 0 .71.32.71.71v6.86c0 3.85-3.12 6.97-6.98 6.97"/>${attributes[346]} d="M22.79 21.03H8.2c-.77 0-1.42.51-1.57 1.22l-1.61 7.09c-.07.33.19.64.55.64h19.88c.36 0 .62-.31.55-.64l-1.61-7.09c-.16-.71-.81-1.22-1.58-1.22"/>${attributes[317]} d="M18.38 23.96h-5.77a.63.63 0 0 0-.61.64v1.81c0 .35.27.64.61.64h5.77c.34 0 .61-.28.61-.64V24.6c0-.35-.27-.64-.61-.64"/></g>`,
  ),
  rectangle_icon: svg(4, 14, '<rect y=".5" width="4" height="13" rx="2" fill="#279BF2"/>'),
  setting_icon: svg(
    24,
    24,
    `${attributes[307]} d="M12 8A4 4 0 0 1 16 12A4 4 0 0 1 12 16A4 4 0 0 1 8 12A4 4 0 0 1 12 8M12 10A2 2 0 0 0 10 12A2 2 0 0 0 12 14A2 2 0 0 0 14 12A2 2 0 0 0 12 10M10 22C9.75 22 9.54 21.82 9.5 21.58L9.13 18.93C8.5 18.68 7.96 18.34 7.44 17.94L4.95 18.95C4.73 19.03 4.46 18.95 4.34 18.73L2.34 15.27C2.21 15.05 2.27 14.78 2.46 14.63L4.57 12.97L4.5 12L4.57 11L2.46 9.37C2.27 9.22 2.21 8.95 2.34 8.73L4.34 5.27C4.46 5.05 4.73 4.96 4.95 5.05L7.44 6.05C7.96 5.66 8.5 5.32 9.13 5.07L9.5 2.42C9.54 2.18 9.75 2 10 2H14C14.25 2 14.46 2.18 14.5 2.42L14.87 5.07C15.5 5.32 16.04 5.66 16.56 6.05L19.05 5.05C19.27 4.96 19.54 5.05 19.66 5.27L21.66 8.73C21.79 8.95 21.73 9.22 21.54 9.37L19.43 11L19.5 12L19.43 13L21.54 14.63C21.73 14.78 21.79 15.05 21.66 15.27L19.66 18.73C19.54 18.95 19.27 19.04 19.05 18.95L16.56 17.95C16.04 18.34 15.5 18.68 14.87 18.93L14.5 21.58C14.46 21.82 14.25 22 14 22H10M11.25 4L10.88 6.61C9.68 6.86 8.62 7.5 7.85 8.39L5.44 7.35L4.69 8.65L6.8 10.2C6.4 11.37 6.4 12.64 6.8 13.8L4.68 15.36L5.43 16.66L7.86 15.62C8.63 16.5 9.68 17.14 10.87 17.38L11.24 20H12.76L13.13 17.39C14.32 17.14 15.37 16.5 16.14 15.62L18.57 16.66L19.32 15.36L17.2 13.81C17.6 12.64 17.6 11.37 17.2 10.2L19.31 8.65L18.56 7.35L16.15 8.39C15.38 7.5 14.32 6.86 13.12 6.62L12.75 4H11.25Z"/>`,
  ),
  b_icon: svg(24, 24, `${attributes[317]}${attributes[86]}/>`),
  clipboard_icon: svg(24, 24, `${attributes[277]}>${shapes[17]}</g>`),
  profile_icon: svg(24, 24, `${attributes[276]}>${shapes[37]}</g>`),
  passport_icon: svg(24, 24, `${attributes[276]}>${shapes[32]}</g>`),
  shadow: svg(16, 4, `${shapes[94]}`),
  loveShadow: svg(24, 28, `${attributes[307]}${attributes[35]}/>${attributes[268]}>${shapes[94]}</g>`),
  triple_dot_icon: svg(
    16,
    16,
    '<circle cx="2" cy="8" r="2" fill="#BECADA"/><circle cx="8" cy="8" r="2" fill="#BECADA"/><circle cx="14" cy="8" r="2" fill="#BECADA"/>',
  ),
  card_bonus: svg(
    64,
    44,
    '<rect width="64" height="44" rx="8" fill="#2F77FF"/><path d="M64 14v22a8 8 0 0 1-8 8H22C40 42 56 32 64 14z" fill="#2F97FF"/><path d="M14 8.5l1.9 4 4.4.5-3.3 3 .9 4.3-3.9-2.2-3.9 2.2.9-4.3-3.3-3 4.4-.5z" fill="#FFD84A"/><path d="M8 34h20" stroke="#FFFFFF" stroke-width="3.5" stroke-linecap="round"/>',
  ),
  iconEyeHidden: svg(20, 20, `<path transform="scale(0.8333)" fill="#ACBCC8"${attributes[12]}/>`),
  iconApple: svg(
    24,
    24,
    '<path fill="#000000" d="M12.15 6.9c-.95 0-2.42-1.08-3.96-1.04-2.04.03-3.91 1.18-4.96 3.01-2.12 3.67-.55 9.1 1.52 12.09 1.01 1.45 2.21 3.09 3.79 3.04 1.52-.07 2.09-.99 3.94-.99 1.83 0 2.35.99 3.96.95 1.64-.03 2.68-1.48 3.68-2.95 1.16-1.69 1.64-3.33 1.66-3.42-.04-.01-3.18-1.22-3.22-4.86-.03-3.04 2.48-4.49 2.6-4.56-1.43-2.09-3.62-2.32-4.39-2.38-2-.16-3.67 1.09-4.61 1.09zM15.53 3.83c.84-1.01 1.4-2.43 1.25-3.83-1.21.05-2.66.81-3.53 1.82-.78.9-1.45 2.34-1.27 3.71 1.34.1 2.71-.69 3.56-1.7"/>',
  ),
  iconFacebook: svg(
    24,
    24,
    '<path fill="#1877F2" d="M9.1 23.69v-7.98H6.63v-3.67h2.47v-1.58c0-4.08 1.85-5.98 5.86-5.98.4 0 .95.04 1.47.1a8.68 8.68 0 0 1 1.14.2v3.33a8.62 8.62 0 0 0-.65-.04 26.8 26.8 0 0 0-.73-.01c-.71 0-1.26.1-1.68.31a1.69 1.69 0 0 0-.68.62c-.26.42-.37.99-.37 1.75v1.3h3.92l-.39 2.1-.29 1.56h-3.25v8.24C19.4 23.24 24 18.18 24 12.04c0-6.63-5.37-12-12-12s-12 5.37-12 12c0 5.63 3.87 10.35 9.1 11.65Z"/>',
  ),
  iconGoogle: svg(
    24,
    24,
    `${attributes[278]}><path d="M24 9.5c3.54 0 6.71 1.22 9.21 3.6l6.85-6.85C35.9 2.38 30.47 0 24 0 14.62 0 6.51 5.38 2.56 13.22l7.98 6.19C12.43 13.72 17.74 9.5 24 9.5z" fill="#EA4335"/><path d="M46.98 24.55c0-1.57-.15-3.09-.38-4.55H24v9.02h12.94c-.58 2.96-2.26 5.48-4.78 7.18l7.73 6c4.51-4.18 7.09-10.36 7.09-17.65z" fill="#4285F4"/><path d="M10.53 28.59c-.48-1.45-.76-2.99-.76-4.59s.27-3.14.76-4.59l-7.98-6.19C.92 16.46 0 20.12 0 24c0 3.88.92 7.54 2.56 10.78z" fill="#FBBC05"/><path d="M24 48c6.48 0 11.93-2.13 15.89-5.81l-7.73-6c-2.15 1.45-4.92 2.3-8.16 2.3-6.26 0-11.57-4.22-13.47-9.91l-7.98 6.19C6.51 42.62 14.62 48 24 48z" fill="#34A853"/></g>`,
  ),
  iconLine: svg(24, 24, `<path fill="#06C755"${attributes[6]}/>`),
  nopassword_icon: svg(
    170,
    126,
    `${shapes[31]}<g transform="translate(45 18)scale(2.5)">${shapes[36]}</g>${attributes[217]}>${shapes[55]}</g>`,
  ),
  nopassport_icon: svg(
    170,
    126,
    `${shapes[31]}${attributes[243]}>${shapes[32]}</g>${attributes[217]}>${shapes[57]}</g>`,
  ),
  camera_frame: svg(
    326,
    206,
    `<rect x="2" y="2" width="322" height="202" rx="18" stroke="#FFFFFF" stroke-opacity=".45" stroke-width="2" stroke-dasharray="8 8"/><path d="M2 42V20A18 18 0 0 1 20 2h22M284 2h22a18 18 0 0 1 18 18v22M324 164v22a18 18 0 0 1-18 18h-22M42 204H20a18 18 0 0 1-18-18v-22"${attributes[194]}/>`,
  ),
  mobile_otp_icon: svg(
    170,
    126,
    `${shapes[31]}${attributes[239]}>${shapes[16]}</g>${attributes[206]}>${shapes[40]}</g>`,
  ),
  coupon_available: svg(
    60,
    60,
    `${attributes[261]}><circle cx="30" cy="30" r="27.5" stroke="#47C75C" stroke-width="2.5"/><circle cx="30" cy="30" r="20" stroke="#47C75C" stroke-width="1.5"/><circle cx="30" cy="30" r="23.8" stroke="#47C75C" stroke-width="2.2" stroke-dasharray="2.2 5.275"/></g><path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#47C75C"${attributes[172]}/>`,
  ),
  coupon_used: svg(
    60,
    60,
    `${shapes[39]}${attributes[166]} d="M.41 13.41L6 19L7.41 17.58L1.83 12M22.24 5.58L11.66 16.17L7.5 12L6.07 13.41L11.66 19L23.66 7M18 7L16.59 5.58L10.24 11.93L11.66 13.34L18 7Z"/>`,
  ),
  coupon_expired: svg(
    60,
    60,
    `${attributes[261]}>${shapes[82]}${shapes[86]}${shapes[75]}</g>${attributes[165]} d="M18 22H6V16L10 12L6 8V2H18V8L14 12L18 16M8 7.5L12 11.5L16 7.5V4H8M12 12.5L8 16.5V20H16V16.5M14 18H10V17.2L12 15.2L14 17.2Z"/>`,
  ),
  coupon_acc: svg(170, 126, `${shapes[31]}${attributes[247]}>${shapes[13]}</g>`),
  tag_new: svg(
    36,
    36,
    '<path d="M0 0h24a12 12 0 0 1 12 12v24z" fill="#FF604A"/><g transform="translate(17 4)rotate(45)"><path d="M0 5.5V0l3.6 5.5V0M9.3 0H6.3v5.5h3M6.3 2.7h2.6M11.5 0l1.5 5.5L14.7.6l1.7 4.9L17.9 0" stroke="#FFFFFF" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round"/></g>',
  ),
  wendora_noti_logo: svg(
    40,
    40,
    `${attributes[275]}>${shapes[93]}${attributes[244]}>${shapes[71]}</g>${attributes[244]}>${shapes[97]}</g></g>`,
  ),
  Bonus_Fill_32px: svg(32, 32, `${shapes[48]}`),
  Subtract: svg(
    390,
    844,
    `<path d="M-3000-3000h6400v6844h-6400zM89 268a24 24 0 0 0-24 24v212a24 24 0 0 0 24 24h212a24 24 0 0 0 24-24V292a24 24 0 0 0-24-24z" fill="#0B1B33" fill-opacity=".6" fill-rule="evenodd"/><path d="M65 322v-30a24 24 0 0 1 24-24h30M271 268h30a24 24 0 0 1 24 24v30M325 474v30a24 24 0 0 1-24 24h-30M119 528H89a24 24 0 0 1-24-24v-30"${attributes[195]}/>`,
  ),
  Frame: svg(
    260,
    260,
    '<path d="M3 57V27A24 24 0 0 1 27 3h30M203 3h30a24 24 0 0 1 24 24v30M257 203v30a24 24 0 0 1-24 24h-30M57 257H27a24 24 0 0 1-24-24v-30" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round"/>',
  ),
  Flashlight: svg(
    48,
    48,
    `${shapes[88]}${attributes[202]} d="M9 10L6 5H18L15 10H9M18 4H6V2H18V4M9 22V11H15V22H9M12 13A1 1 0 0 0 11 14A1 1 0 0 0 12 15A1 1 0 0 0 13 14A1 1 0 0 0 12 13Z"/>`,
  ),
  Gallery: svg(
    48,
    48,
    `${shapes[88]}${attributes[202]} d="M22 16V4A2 2 0 0 0 20 2H8A2 2 0 0 0 6 4V16A2 2 0 0 0 8 18H20A2 2 0 0 0 22 16M11 12L13.03 14.71L16 11L20 16H8M2 6V20A2 2 0 0 0 4 22H18V20H4V6"/>`,
  ),
  NFTBonusSuperRare: svg(24, 24, `<path fill="#D8A84C"${attributes[86]}/>`),
  NFTBonusRare: svg(24, 24, `<path fill="#1A34A3"${attributes[86]}/>`),
  NFTBonusNormal: svg(24, 24, `${shapes[51]}`),
  NFTBonusDisabled: svg(24, 24, `${attributes[293]}${attributes[86]}/>`),
};
