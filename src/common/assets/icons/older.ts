// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { parts } from './parts';

const { attributes, shapes, svg } = parts;

/** On a grid of 24. */
const drawings = {
  add: `${attributes[323]}${attributes[212]}/>`,
  back_details: `${shapes[76]}`,
  carlendar_details: `${attributes[323]}${attributes[95]}/>`,
  cart: `${attributes[323]}${attributes[25]}/>`,
  chat: `${attributes[323]}${attributes[114]}/>`,
  close: `${attributes[323]}${attributes[128]}/>`,
  copy: `${attributes[323]}${attributes[117]}/>`,
  discount: `${attributes[323]}${attributes[8]}/>`,
  down_details: `${attributes[323]} d="M11 4H13V16L18.5 10.5L19.92 11.92L12 19.84L4.08 11.92L5.5 10.5L11 16V4Z"/>`,
  down_main: `${shapes[61]}`,
  download: `${attributes[323]}${attributes[211]}/>`,
  edit: `${attributes[323]}${attributes[65]}/>`,
  email_socail: `${attributes[323]} d="M20 8L12 13L4 8V6L12 11L20 6M20 4H4C2.89 4 2 4.89 2 6V18A2 2 0 0 0 4 20H20A2 2 0 0 0 22 18V6C22 4.89 21.1 4 20 4Z"/>`,
  email: `${attributes[323]}${attributes[104]}/>`,
  eror: `${attributes[323]}${attributes[88]}/>`,
  facility: `${attributes[323]}${attributes[60]}/>`,
  favorite: `${attributes[323]}${attributes[35]}/>`,
  filter: `${attributes[323]}${attributes[26]}/>`,
  flight_details: `${attributes[323]}${attributes[59]}/>`,
  left_details: `${shapes[76]}`,
  left_main: `${attributes[267]}>${shapes[61]}</g>`,
  love_like: `${attributes[323]}${attributes[87]}/>`,
  media: `${attributes[323]}${attributes[118]}/>`,
  more_details: `${attributes[323]}${attributes[74]}/>`,
  near_by: `${attributes[323]} d="M12 4C14.2 4 16 5.8 16 8C16 10.1 13.9 13.5 12 15.9C10.1 13.4 8 10.1 8 8C8 5.8 9.8 4 12 4M12 2C8.7 2 6 4.7 6 8C6 12.5 12 19 12 19S18 12.4 18 8C18 4.7 15.3 2 12 2M12 6C10.9 6 10 6.9 10 8S10.9 10 12 10 14 9.1 14 8 13.1 6 12 6M20 19C20 21.2 16.4 23 12 23S4 21.2 4 19C4 17.7 5.2 16.6 7.1 15.8L7.7 16.7C6.7 17.2 6 17.8 6 18.5C6 19.9 8.7 21 12 21S18 19.9 18 18.5C18 17.8 17.3 17.2 16.2 16.7L16.8 15.8C18.8 16.6 20 17.7 20 19Z"/>`,
  night: `${attributes[323]} d="M17.75 4.09L15.22 6.03L16.13 9.09L13.5 7.28L10.87 9.09L11.78 6.03L9.25 4.09L12.44 4L13.5 1L14.56 4L17.75 4.09M21.25 11L19.61 12.25L20.2 14.23L18.5 13.06L16.8 14.23L17.39 12.25L15.75 11L17.81 10.95L18.5 9L19.19 10.95L21.25 11M18.97 15.95C19.8 15.87 20.69 17.05 20.16 17.8C19.84 18.25 19.5 18.67 19.08 19.07C15.17 23 8.84 23 4.94 19.07C1.03 15.17 1.03 8.83 4.94 4.93C5.34 4.53 5.76 4.17 6.21 3.85C6.96 3.32 8.14 4.21 8.06 5.04C7.79 7.9 8.75 10.87 10.95 13.06C13.14 15.26 16.1 16.22 18.97 15.95M17.33 17.97C14.5 17.81 11.7 16.64 9.53 14.5C7.36 12.31 6.2 9.5 6.04 6.68C3.23 9.82 3.34 14.64 6.35 17.66C9.37 20.67 14.19 20.78 17.33 17.97Z"/>`,
  non_smoking: `${attributes[323]} d="M2 6L9 13H2V16H12L19 23L20.25 21.75L3.25 4.75L2 6M20.5 13H22V16H20.5V13M18 13H19.5V16H18V13M18.85 4.88C19.47 4.27 19.85 3.43 19.85 2.5H18.35C18.35 3.5 17.5 4.35 16.5 4.35V5.85C18.74 5.85 20.5 7.68 20.5 9.92V12H22V9.92C22 7.69 20.72 5.77 18.85 4.88M14.5 8.7H16.03C17.08 8.7 18 9.44 18 10.75V12H19.5V10.41C19.5 8.61 17.9 7.25 16.03 7.25H14.5C13.5 7.25 12.65 6.27 12.65 5.25C12.65 4.23 13.5 3.5 14.5 3.5V2A3.35 3.35 0 0 0 11.15 5.35A3.35 3.35 0 0 0 14.5 8.7M17 15.93V13H14.07L17 15.93Z"/>`,
  notification: `${attributes[323]}${attributes[80]}/>`,
  open_email: `${attributes[323]} d="M21.03 6.29L12 .64L2.97 6.29C2.39 6.64 2 7.27 2 8V18C2 19.1 2.9 20 4 20H20C21.1 20 22 19.1 22 18V8C22 7.27 21.61 6.64 21.03 6.29M20 18H4V10L12 15L20 10V18M12 13L4 8L12 3L20 8L12 13Z"/>`,
  parking: `${attributes[323]}${attributes[129]}/>`,
  password: `${attributes[323]}${attributes[50]}/>`,
  phone: `${attributes[323]}${attributes[24]}/>`,
  pool: `${attributes[323]} d="M2 15C3.67 14.25 5.33 13.5 7 13.17V5A3 3 0 0 1 10 2C11.31 2 12.42 2.83 12.83 4H10A1 1 0 0 0 9 5V6H14V5A3 3 0 0 1 17 2C18.31 2 19.42 2.83 19.83 4H17A1 1 0 0 0 16 5V14.94C18 14.62 20 13 22 13V15C19.78 15 17.56 17 15.33 17C13.11 17 10.89 15 8.67 15C6.44 15 4.22 16 2 17V15M14 8H9V10H14V8M14 12H9V13C10.67 13.16 12.33 14.31 14 14.79V12M2 19C4.22 18 6.44 17 8.67 17C10.89 17 13.11 19 15.33 19C17.56 19 19.78 17 22 17V19C19.78 19 17.56 21 15.33 21C13.11 21 10.89 19 8.67 19C6.44 19 4.22 20 2 21V19Z"/>`,
  power: `${attributes[323]} d="M16 7V3H14V7H10V3H8V7C7 7 6 8 6 9V14.5L9.5 18V21H14.5V18L18 14.5V9C18 8 17 7 16 7M16 13.67L13.09 16.59L12.67 17H11.33L10.92 16.59L8 13.67V9.09C8 9.06 8.06 9 8.09 9H15.92C15.95 9 16 9.06 16 9.09V13.67Z"/>`,
  recent: `${attributes[323]}${attributes[64]}/>`,
  refresh: `${attributes[323]}${attributes[70]}/>`,
  restaurant: `${attributes[323]}${attributes[100]}/>`,
  review: `${attributes[323]}${attributes[84]}/>`,
  right_details: `${attributes[323]} d="M4 11V13H16L10.5 18.5L11.92 19.92L19.84 12L11.92 4.08L10.5 5.5L16 11H4Z"/>`,
  right_main: `${attributes[263]}>${shapes[61]}</g>`,
  search: `${attributes[323]}${attributes[52]}/>`,
  security: `${attributes[323]}${attributes[81]}/>`,
  share_media: `${attributes[323]}${attributes[9]}/>`,
  share_socail: `${attributes[323]} d="M14 5V9C7 10 4 15 3 20C5.5 16.5 9 14.9 14 14.9V19L21 12L14 5M16 9.83L18.17 12L16 14.17V12.9H14C11.93 12.9 10.07 13.28 8.34 13.85C9.74 12.46 11.54 11.37 14.28 11L16 10.73V9.83Z"/>`,
  share: `${attributes[323]} d="M12 1L8 5H11V14H13V5H16M18 23H6C4.89 23 4 22.1 4 21V9A2 2 0 0 1 6 7H9V9H6V21H18V9H15V7H18A2 2 0 0 1 20 9V21A2 2 0 0 1 18 23Z"/>`,
  sign_out: `${attributes[323]}${attributes[119]}/>`,
  star: `${attributes[323]}${attributes[141]}/>`,
  suit_case: `${attributes[323]} d="M9.5 18V9H8V18M12.75 18V9H11.25V18M16 18V9H14.5V18M17.03 6C18.11 6 19 6.88 19 8V19C19 20.13 18.11 21 17.03 21C17.03 21.58 16.56 22 16 22C15.5 22 15 21.58 15 21H9C9 21.58 8.5 22 8 22C7.44 22 6.97 21.58 6.97 21C5.89 21 5 20.13 5 19V8C5 6.88 5.89 6 6.97 6H9V3C9 2.42 9.46 2 10 2H14C14.54 2 15 2.42 15 3V6M10.5 3.5V6H13.5V3.5M17.03 19V8H6.97V19"/>`,
  swap: `${attributes[323]} d="M21 9L17 5V8H10V10H17V13M7 11L3 15L7 19V16H14V14H7V11Z"/>`,
  time: `${attributes[323]}${attributes[83]}/>`,
  twister: `${attributes[323]} d="M21 5H3A1 1 0 0 1 2 4A1 1 0 0 1 3 3H21A1 1 0 0 1 22 4A1 1 0 0 1 21 5M20 8A1 1 0 0 0 19 7H5A1 1 0 0 0 4 8A1 1 0 0 0 5 9H19A1 1 0 0 0 20 8M21 12A1 1 0 0 0 20 11H10A1 1 0 0 0 9 12A1 1 0 0 0 10 13H20A1 1 0 0 0 21 12M16 16A1 1 0 0 0 15 15H9A1 1 0 0 0 8 16A1 1 0 0 0 9 17H15A1 1 0 0 0 16 16M13 20A1 1 0 0 0 12 19H10A1 1 0 0 0 9 20A1 1 0 0 0 10 21H12A1 1 0 0 0 13 20Z"/>`,
  up_details: `${attributes[323]} d="M13 20H11V8L5.5 13.5L4.08 12.08L12 4.16L19.92 12.08L18.5 13.5L13 8V20Z"/>`,
  up_main: `${attributes[264]}>${shapes[61]}</g>`,
  what_app: `${attributes[323]} d="M12.04 2C6.58 2 2.13 6.45 2.13 11.91C2.13 13.66 2.59 15.36 3.45 16.86L2.05 22L7.3 20.62C8.75 21.41 10.38 21.83 12.04 21.83C17.5 21.83 21.95 17.38 21.95 11.92C21.95 9.27 20.92 6.78 19.05 4.91C17.18 3.03 14.69 2 12.04 2M12.05 3.67C14.25 3.67 16.31 4.53 17.87 6.09C19.42 7.65 20.28 9.72 20.28 11.92C20.28 16.46 16.58 20.15 12.04 20.15C10.56 20.15 9.11 19.76 7.85 19L7.55 18.83L4.43 19.65L5.26 16.61L5.06 16.29C4.24 15 3.8 13.47 3.8 11.91C3.81 7.37 7.5 3.67 12.05 3.67M8.53 7.33C8.37 7.33 8.1 7.39 7.87 7.64C7.65 7.89 7 8.5 7 9.71C7 10.93 7.89 12.1 8 12.27C8.14 12.44 9.76 14.94 12.25 16C12.84 16.27 13.3 16.42 13.66 16.53C14.25 16.72 14.79 16.69 15.22 16.63C15.7 16.56 16.68 16.03 16.89 15.45C17.1 14.87 17.1 14.38 17.04 14.27C16.97 14.17 16.81 14.11 16.56 14C16.31 13.86 15.09 13.26 14.87 13.18C14.64 13.1 14.5 13.06 14.31 13.3C14.15 13.55 13.67 14.11 13.53 14.27C13.38 14.44 13.24 14.46 13 14.34C12.74 14.21 11.94 13.95 11 13.11C10.26 12.45 9.77 11.64 9.62 11.39C9.5 11.15 9.61 11 9.73 10.89C9.84 10.78 10 10.6 10.1 10.45C10.23 10.31 10.27 10.2 10.35 10.04C10.43 9.87 10.39 9.73 10.33 9.61C10.27 9.5 9.77 8.26 9.56 7.77C9.36 7.29 9.16 7.35 9 7.34C8.86 7.34 8.7 7.33 8.53 7.33Z"/>`,
  when: `${attributes[323]} d="M6 1V3H5C3.89 3 3 3.89 3 5V19C3 20.1 3.89 21 5 21H11.1C12.36 22.24 14.09 23 16 23C19.87 23 23 19.87 23 16C23 14.09 22.24 12.36 21 11.1V5C21 3.9 20.11 3 19 3H18V1H16V3H8V1M5 5H19V7H5M5 9H19V9.67C18.09 9.24 17.07 9 16 9C12.13 9 9 12.13 9 16C9 17.07 9.24 18.09 9.67 19H5M16 11.15C18.68 11.15 20.85 13.32 20.85 16C20.85 18.68 18.68 20.85 16 20.85C13.32 20.85 11.15 18.68 11.15 16C11.15 13.32 13.32 11.15 16 11.15M15 13V16.69L18.19 18.53L18.94 17.23L16.5 15.82V13Z"/>`,
  where: `${attributes[323]}${attributes[58]}/>`,
  which: `${attributes[323]} d="M11 18H13V16H11V18M12 2A10 10 0 0 0 2 12A10 10 0 0 0 12 22A10 10 0 0 0 22 12A10 10 0 0 0 12 2M12 20C7.59 20 4 16.41 4 12C4 7.59 7.59 4 12 4C16.41 4 20 7.59 20 12C20 16.41 16.41 20 12 20M12 6A4 4 0 0 0 8 10H10A2 2 0 0 1 12 8A2 2 0 0 1 14 10C14 12 11 11.75 11 15H13C13 12.75 16 12.5 16 10A4 4 0 0 0 12 6Z"/>`,
  who: `${attributes[323]}${attributes[49]}/>`,
  wifi: `${attributes[323]}${attributes[41]}/>`,
};

const sized = (size: number) => {
  const draw = (shape: string) =>
    `<svg width="${size}" height="${size}" viewBox="0 0 ${size} ${size}" fill="none"><g transform="scale(${size / 24})">${shape}</g></svg>`;
  return Object.fromEntries(Object.entries(drawings).map(([key, shape]) => [key, draw(shape)])) as typeof drawings;
};

export const icon32 = {
  ...sized(32),
  time: svg(
    32,
    32,
    `<circle cx="16" cy="16" r="12.5" stroke="#D9D9D9"/><path d="M16 8.5V16l5.63 3.75"${attributes[253]}/>`,
  ),
};

export const icon24 = {
  ...sized(24),
  email: svg(
    24,
    24,
    `<rect x="3.5" y="5.5" width="17" height="13" rx="3.5" stroke="#D9D9D9"/><path d="M7 9.5l5 3.5 5-3.5"${attributes[253]}/>`,
  ),
  time: svg(
    24,
    24,
    `<circle cx="12" cy="12" r="9.5" stroke="#D9D9D9"/><path d="M12 6.3V12l4.28 2.85"${attributes[253]}/>`,
  ),
};

export const icon20 = {
  ...sized(20),
  email: svg(
    21,
    20,
    `<rect x="2" y="3.5" width="17" height="13" rx="3.5" stroke="#D9D9D9"/><path d="M5.5 7.5l5 3.5 5-3.5"${attributes[253]}/>`,
  ),
  love_like: svg(20, 18, `<path transform="translate(-1.6 -2.7)scale(0.9667)" fill="#D9D9D9"${attributes[87]}/>`),
  time: svg(
    21,
    20,
    `<circle cx="10.5" cy="10" r="7.5" stroke="#D9D9D9"/><path d="M10.5 5.5V10l3.38 2.25"${attributes[253]}/>`,
  ),
  increase: svg(
    20,
    20,
    `${attributes[213]} d="M12 20C7.59 20 4 16.41 4 12C4 7.59 7.59 4 12 4C16.41 4 20 7.59 20 12C20 16.41 16.41 20 12 20M12 2A10 10 0 0 0 2 12A10 10 0 0 0 12 22A10 10 0 0 0 22 12A10 10 0 0 0 12 2M13 7H11V11H7V13H11V17H13V13H17V11H13V7Z"/>`,
  ),
  decrease: svg(
    20,
    20,
    `${attributes[213]} d="M12 20C7.59 20 4 16.41 4 12C4 7.59 7.59 4 12 4C16.41 4 20 7.59 20 12C20 16.41 16.41 20 12 20M12 2A10 10 0 0 0 2 12A10 10 0 0 0 12 22A10 10 0 0 0 22 12A10 10 0 0 0 12 2M7 13H17V11H7"/>`,
  ),
  room: svg(20, 20, `${attributes[213]}${attributes[152]}/>`),
  adults: svg(20, 20, `${attributes[213]}${attributes[103]}/>`),
  children: svg(20, 20, `${attributes[213]}${attributes[136]}/>`),
};

export const icon16 = {
  ...sized(16),
  right_main: svg(10, 16, '<path d="M1.7.3.4 1.6 6.8 8 .4 14.4l1.3 1.3L9.4 8z" fill="#D9D9D9"/>'),
  time: svg(
    17,
    16,
    `<circle cx="8.5" cy="8" r="6.5" stroke="#D9D9D9"/><path d="M8.5 4.1V8l2.93 1.95"${attributes[253]}/>`,
  ),
  transfer: svg(16, 16, `<path transform="scale(0.6667)" fill="#D9D9D9"${attributes[85]}/>`),
};
