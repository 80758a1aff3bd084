// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { outlines } from './outlines';

/**
 * Maps icon names to complete SVG markup strings, ready for whatever code puts them into a page.
 * Each string is built once, when the module loads, either from path data written in place or from
 * an entry of the shared outlines table picked by number. Apart from Shadow_16px, the shapes are
 * drawn on a 24-unit grid and shrunk to a 16 by 16 box by the scale of 0.6667, since 24 * 0.6667
 * is about 16. Nothing here is a function, so size and colour are fixed in the text and a caller
 * that needs others must alter the string or the element made from it.
 */
export const icon16 = {
  Adult_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[13]}"/></svg>`,
  Airplane_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[14]}"/></svg>`,
  Backpack_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M16 5V4A2 2 0 0 0 14 2H10A2 2 0 0 0 8 4V5A4 4 0 0 0 4 9V20A2 2 0 0 0 6 22H18A2 2 0 0 0 20 20V9A4 4 0 0 0 16 5M10 4H14V5H10V4M12 9L14 11L12 13L10 11L12 9M18 16H9V18H8V16H6V15H18V16Z"/></svg>',
  bed_double_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M18 10V7A2 2 0 0 0 16 5H8A2 2 0 0 0 6 7V10A2 2 0 0 0 4 12V17H5.33L6 19H7L7.67 17H16.33L17 19H18L18.67 17H20V12A2 2 0 0 0 18 10M11 10H8V7H11M16 10H13V7H16Z"/></svg>',
  bed_king_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M6 5C5.47 5 5 5.21 4.59 5.6S4 6.45 4 7V10C3.45 10 3 10.19 2.6 10.59S2 11.47 2 12V17H3.33L4 19H5L5.67 17H18.33L19 19H20L20.67 17H22V12C22 11.47 21.79 11 21.4 10.59C21 10.19 20.55 10 20 10V7C20 6.45 19.81 6 19.41 5.6S18.53 5 18 5M6 7H11V10H6M13 7H18V10H13Z"/></svg>',
  bed_queen_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M19 10V7A2 2 0 0 0 17 5H7A2 2 0 0 0 5 7V10A2 2 0 0 0 3 12V17H4.33L5 19H6L6.67 17H17.33L18 19H19L19.67 17H21V12A2 2 0 0 0 19 10M17 10H7V7H17Z"/></svg>',
  bed_single_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M17 10V7C17 5.9 16.11 5 15 5H9C7.9 5 7 5.9 7 7V10C5.9 10 4.89 10.9 5 12V17H6.33L7 19H8L8.67 17H15.33L16 19H17L17.67 17H19V12C19 10.9 18.11 10 17 10M15 10H9V7H15Z"/></svg>',
  bell_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[174]}"/></svg>`,
  bell_Fill_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M21 19V20H3V19L5 17V11C5 7.9 7.03 5.17 10 4.29C10 4.19 10 4.1 10 4A2 2 0 0 1 12 2A2 2 0 0 1 14 4C14 4.1 14 4.19 14 4.29C16.97 5.17 19 7.9 19 11V17L21 19M14 21A2 2 0 0 1 12 23A2 2 0 0 1 10 21"/></svg>',
  bill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[80]}"/></svg>`,
  Bolt_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M11 15H6L13 1V9H18L11 23V15Z"/></svg>',
  Bonus_Fill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[20]}"/></svg>`,
  Booking_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[21]}"/></svg>`,
  Bookmark_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M17 3H7A2 2 0 0 0 5 5V21L12 18L19 21V5C19 3.89 18.1 3 17 3Z"/></svg>',
  Calendar_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[22]}"/></svg>`,
  Calendar_blue_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M19 19H5V8H19M16 1V3H8V1H6V3H5C3.89 3 3 3.89 3 5V19A2 2 0 0 0 5 21H19A2 2 0 0 0 21 19V5C21 3.89 20.1 3 19 3H18V1M17 12H12V17H17V12Z"/></svg>',
  Calendar_Check_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[42]}"/></svg>`,
  car_door_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M19 14H16V16H19V14M22 21H3V11L11 3H21A1 1 0 0 1 22 4V21M11.83 5L5.83 11H20V5H11.83Z"/></svg>',
  Cart_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[43]}"/></svg>`,
  Check_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M21 7L9 19L3.5 13.5L4.91 12.09L9 16.17L19.59 5.59L21 7Z"/></svg>',
  Check_Fill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[23]}"/></svg>`,
  check_in_B_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M20 12A8 8 0 0 1 12 20A8 8 0 0 1 4 12A8 8 0 0 1 12 4C12.76 4 13.5 4.11 14.2 4.31L15.77 2.74C14.61 2.26 13.34 2 12 2A10 10 0 0 0 2 12A10 10 0 0 0 12 22A10 10 0 0 0 22 12M7.91 10.08L6.5 11.5L11 16L21 6L19.59 4.58L11 13.17L7.91 10.08Z"/></svg>',
  check_small_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#47C75C" d="M21 7L9 19L3.5 13.5L4.91 12.09L9 16.17L19.59 5.59L21 7Z"/></svg>',
  Clock_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[88]}"/></svg>`,
  Close_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[24]}"/></svg>`,
  Close_Fill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[25]}"/></svg>`,
  Copy_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[171]}"/></svg>`,
  coupon_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[26]}"/></svg>`,
  currency_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[45]}"/></svg>`,
  Down_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><g transform="scale(0.6667)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Down_S_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><g transform="scale(0.6667)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  Download_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M5 20H19V18H5M19 9H15V3H9V9H5L12 16L19 9Z"/></svg>',
  Econmy_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M7.59 5.41C6.81 4.63 6.81 3.36 7.59 2.58C8.37 1.8 9.64 1.8 10.42 2.58C11.2 3.36 11.2 4.63 10.42 5.41C9.63 6.2 8.37 6.2 7.59 5.41M6 16V7H4V16A5 5 0 0 0 9 21H15V19H9A3 3 0 0 1 6 16M20 20.07L14.93 15H11.5V11.32C12.9 12.47 15.1 13.5 17 13.5V11.32C15.34 11.34 13.39 10.45 12.33 9.28L10.93 7.73C10.74 7.5 10.5 7.35 10.24 7.23C9.95 7.09 9.62 7 9.28 7H9.25C8 7 7 8 7 9.25V15A3 3 0 0 0 10 18H15.07L18.57 21.5"/></svg>',
  Edit_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[27]}"/></svg>`,
  Facility_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[172]}"/></svg>`,
  Favorite_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[28]}"/></svg>`,
  Filter_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[50]}"/></svg>`,
  flake_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M20.79 13.95L18.46 14.57L16.46 13.44V10.56L18.46 9.43L20.79 10.05L21.31 8.12L19.54 7.65L20 5.88L18.07 5.36L17.45 7.69L15.45 8.82L13 7.38V5.12L14.71 3.41L13.29 2L12 3.29L10.71 2L9.29 3.41L11 5.12V7.38L8.5 8.82L6.5 7.69L5.92 5.36L4 5.88L4.47 7.65L2.7 8.12L3.22 10.05L5.55 9.43L7.55 10.56V13.45L5.55 14.58L3.22 13.96L2.7 15.89L4.47 16.36L4 18.12L5.93 18.64L6.55 16.31L8.55 15.18L11 16.62V18.88L9.29 20.59L10.71 22L12 20.71L13.29 22L14.7 20.59L13 18.88V16.62L15.5 15.17L17.5 16.3L18.12 18.63L20 18.12L19.53 16.35L21.3 15.88L20.79 13.95M9.5 10.56L12 9.11L14.5 10.56V13.44L12 14.89L9.5 13.44V10.56Z"/></svg>',
  gearbox_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M8 5H4V2H8V5M4 22H8V19H4V22M14 2H10V5H14V2M10 22H14V19H10V22M16 2V5H20V2H16M17 11H13V7H11V11H7V7H5V17H7V13H11V17H13V13H19V7H17V11Z"/></svg>',
  Hotel_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[29]}"/></svg>`,
  Infomation_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[15]}"/></svg>`,
  Infomation_Fill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[52]}"/></svg>`,
  Information_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[15]}"/></svg>`,
  Left_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><g transform="scale(0.6667)rotate(90 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Left_S_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><g transform="scale(0.6667)rotate(90 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  Line_icon_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[167]}"/></svg>`,
  Location_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[30]}"/></svg>`,
  Location_Fill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[31]}"/></svg>`,
  Luggage_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M22 19H2V21H22V19M4 15C4 15.5 4.2 16 4.6 16.4C5 16.8 5.5 17 6 17V6C5.5 6 5 6.2 4.6 6.6C4.2 7 4 7.5 4 8V15M13.5 6H10.5C10.5 5.6 10.6 5.2 10.9 4.9C11.2 4.6 11.5 4.5 12 4.5C12.4 4.5 12.8 4.6 13.1 4.9C13.3 5.2 13.5 5.6 13.5 6M7 6V17H17V6H15C15 5.2 14.7 4.5 14.1 3.9S12.8 3 12 3C11.2 3 10.5 3.3 9.9 3.9C9.3 4.5 9 5.2 9 6H7M18 17C18.5 17 19 16.8 19.4 16.4C19.8 16 20 15.5 20 15V8C20 7.5 19.8 7 19.4 6.6C19 6.2 18.5 6 18 6V17Z"/></svg>',
  Mail_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[32]}"/></svg>`,
  Media_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[173]}"/></svg>`,
  more_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[53]}"/></svg>`,
  no_food_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M1 21H16V22C16 22.54 15.56 23 15 23H2C1.45 23 1 22.54 1 22V21M20.5 23.31L16 18.83V19H1V17H14.17L12.17 15H1C1 11.76 3.46 9.83 6.38 9.21L.68 3.5L2.1 2.1L13 13L15 15L21.9 21.9L20.5 23.31M10.17 13L8.17 11C6.75 11.06 4.65 11.56 3.62 13H10.17M23 5H18V1H16V5H11L11.23 7H20.79L19.79 16.97L21.62 18.8L23 5Z"/></svg>',
  Notice_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[54]}"/></svg>`,
  Notice_Fill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[55]}"/></svg>`,
  Parking_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[33]}"/></svg>`,
  passport_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M6 2A2 2 0 0 0 4 4V20A2 2 0 0 0 6 22H18A2 2 0 0 0 20 20V4A2 2 0 0 0 18 2H6M12 5A5 5 0 0 1 17 10A5 5 0 0 1 12 15A5 5 0 0 1 7 10A5 5 0 0 1 12 5M12 6C11.59 6.62 11.25 7.29 11.04 8H12.96C12.75 7.29 12.42 6.62 12 6M10.7 6.22C9.78 6.53 9 7.17 8.54 8H10C10.18 7.38 10.4 6.78 10.7 6.22M13.29 6.22C13.59 6.78 13.82 7.38 14 8H15.46C15 7.17 14.21 6.54 13.29 6.22M8.13 9C8.05 9.32 8 9.65 8 10C8 10.35 8.05 10.68 8.13 11H9.82C9.78 10.67 9.75 10.34 9.75 10C9.75 9.66 9.78 9.33 9.82 9H8.13M10.83 9C10.78 9.32 10.75 9.66 10.75 10C10.75 10.34 10.78 10.67 10.83 11H13.17C13.21 10.67 13.25 10.34 13.25 10C13.25 9.66 13.21 9.32 13.17 9H10.83M14.18 9C14.22 9.33 14.25 9.66 14.25 10C14.25 10.34 14.22 10.67 14.18 11H15.87C15.95 10.68 16 10.35 16 10C16 9.65 15.95 9.32 15.87 9H14.18M8.54 12C9 12.83 9.78 13.46 10.7 13.78C10.4 13.22 10.18 12.63 10 12H8.54M11.04 12C11.25 12.72 11.59 13.38 12 14C12.42 13.38 12.75 12.72 12.96 12H11.04M14 12C13.82 12.63 13.59 13.22 13.29 13.78C14.21 13.46 15 12.83 15.46 12H14M7 17H17V19H7V17Z"/></svg>',
  Phone_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[34]}"/></svg>`,
  Pin_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M16 12V4H17V2H7V4H8V12L6 14V16H11.2V22H12.8V16H18V14L16 12M8.8 14L10 12.8V4H14V12.8L15.2 14H8.8Z"/></svg>',
  Plus_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M19 13H13V19H11V13H5V11H11V5H13V11H19V13Z"/></svg>',
  product_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[132]}"/></svg>`,
  profile_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M19 19H5V5H19M19 3H5A2 2 0 0 0 3 5V19A2 2 0 0 0 5 21H19A2 2 0 0 0 21 19V5C21 3.89 20.1 3 19 3M16.5 16.25C16.5 14.75 13.5 14 12 14C10.5 14 7.5 14.75 7.5 16.25V17H16.5M12 12.25A2.25 2.25 0 0 0 14.25 10A2.25 2.25 0 0 0 12 7.75A2.25 2.25 0 0 0 9.75 10A2.25 2.25 0 0 0 12 12.25Z"/></svg>',
  Recent_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[175]}"/></svg>`,
  Recommend_fill_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M23 10C23 8.89 22.1 8 21 8H14.68L15.64 3.43C15.66 3.33 15.67 3.22 15.67 3.11C15.67 2.7 15.5 2.32 15.23 2.05L14.17 1L7.59 7.58C7.22 7.95 7 8.45 7 9V19A2 2 0 0 0 9 21H18C18.83 21 19.54 20.5 19.84 19.78L22.86 12.73C22.95 12.5 23 12.26 23 12V10M1 21H5V9H1V21Z"/></svg>',
  Refresh_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[35]}"/></svg>`,
  Restaurant_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[56]}"/></svg>`,
  Right_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><g transform="scale(0.6667)rotate(-90 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Right_S_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><g transform="scale(0.6667)rotate(-90 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  Room_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[18]}"/></svg>`,
  Search_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[36]}"/></svg>`,
  search_category_tour: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[19]}"/></svg>`,
  Security_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[176]}"/></svg>`,
  send_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[37]}"/></svg>`,
  sha_plus_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M19 20V22.97H17V20H14V18H17V15H19V18H22V20H19M21 11C21 11.9 20.9 12.78 20.71 13.65C20.13 13.35 19.5 13.15 18.81 13.05C18.93 12.45 19 11.83 19 11.22V6.3L12 3.18L5 6.3V11.22C5 15.54 8.25 20 12 21L12.31 20.91C12.5 21.53 12.83 22.11 13.22 22.62L12 23C6.84 21.74 3 16.55 3 11V5L12 1L21 5V11Z"/></svg>',
  Shadow_16px:
    '<svg width="16" height="4" viewBox="0 0 16 4" fill="none"><ellipse cx="8" cy="2" rx="8" ry="2" fill="#FA7361"/></svg>',
  Share_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[59]}"/></svg>`,
  sort_by_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M3 13H15V11H3M3 6V8H21V6M3 18H9V16H3V18Z"/></svg>',
  Star_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M12 15.39L8.24 17.66L9.23 13.38L5.91 10.5L10.29 10.13L12 6.09L13.71 10.13L18.09 10.5L14.77 13.38L15.76 17.66M22 9.24L14.81 8.63L12 2L9.19 8.63L2 9.24L7.45 13.97L5.82 21L12 17.27L18.18 21L16.54 13.97L22 9.24Z"/></svg>',
  Star_Fill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[38]}"/></svg>`,
  Swap_Fill_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M22 12C22 6.5 17.5 2 12 2S2 6.5 2 12 6.5 22 12 22 22 17.5 22 12M15 6.5L18.5 10L15 13.5V11H11V9H15V6.5M9 17.5L5.5 14L9 10.5V13H13V15H9V17.5Z"/></svg>',
  ticket_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M4 4A2 2 0 0 0 2 6V10A2 2 0 0 1 4 12A2 2 0 0 1 2 14V18A2 2 0 0 0 4 20H20A2 2 0 0 0 22 18V14A2 2 0 0 1 20 12A2 2 0 0 1 22 10V6A2 2 0 0 0 20 4H4M4 6H20V8.54C18.76 9.25 18 10.57 18 12C18 13.43 18.76 14.75 20 15.46V18H4V15.46C5.24 14.75 6 13.43 6 12C6 10.57 5.24 9.25 4 8.54V6Z"/></svg>',
  Up_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><g transform="scale(0.6667)rotate(180 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Up_S_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><g transform="scale(0.6667)rotate(180 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  usb_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M15 7V11H16V13H13V5H15L12 1L9 5H11V13H8V10.93C8.7 10.56 9.2 9.85 9.2 9C9.2 7.78 8.21 6.8 7 6.8C5.78 6.8 4.8 7.78 4.8 9C4.8 9.85 5.3 10.56 6 10.93V13A2 2 0 0 0 8 15H11V18.05C10.29 18.41 9.8 19.15 9.8 20A2.2 2.2 0 0 0 12 22.2A2.2 2.2 0 0 0 14.2 20C14.2 19.15 13.71 18.41 13 18.05V15H16A2 2 0 0 0 18 13V11H19V7H15Z"/></svg>',
  User_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[39]}"/></svg>`,
  User_Fill_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[40]}"/></svg>`,
  Wifi_16px: `<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="${outlines[177]}"/></svg>`,
  with_infant_16px:
    '<svg width="16" height="16" viewBox="0 0 16 16" fill="none"><path transform="scale(0.6667)" fill="#2F97FF" d="M6.5 6.08C5.72 6.12 5 6.62 4.72 7.4L3 12.13V22H7V12.84L8.42 8.94L10.7 10H14V8H11.15L7.29 6.2C7.03 6.11 6.76 6.07 6.5 6.08M9 17H21V19H9M10 3.5A2 2 0 0 1 8 5.5A2 2 0 0 1 6 3.5A2 2 0 0 1 8 1.5A2 2 0 0 1 10 3.5M21 14.5A1.5 1.5 0 0 1 19.5 16A1.5 1.5 0 0 1 18 14.5A1.5 1.5 0 0 1 19.5 13A1.5 1.5 0 0 1 21 14.5M9 11V13H11V14C11 15.11 11.89 16 13 16H15C16.11 16 17 15.11 17 14V11H15V13H13V12A1 1 0 0 0 12 11Z"/></svg>',
};
