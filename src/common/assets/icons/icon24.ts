// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { outlines } from './outlines';

/**
 * Maps icon names to SVG strings for a 24 by 24 box, filled from the shared outlines list when the
 * module loads or written inline. The box matches the grid of the path data, so no scale is needed
 * and arrows carry only a rotation about the centre, 12 12. An index means the same shape as in
 * the 20-pixel set: outline 36 serves Search in both, so editing it changes both sizes. The root
 * has fill none, so a path must bring its own paint; Cross_24px does so with a 2-unit round stroke
 * instead of a fill. Callers must match key spelling exactly, as in Bonus_Top_Up24px.
 */
export const icon24 = {
  Adult_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[13]}"/></svg>`,
  bag_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[19]}"/></svg>`,
  Bolt_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M11 15H6L13 1V9H18L11 23V15Z"/></svg>',
  Bonus_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M8.58 17.25L9.5 13.36L6.5 10.78L10.45 10.41L12 6.8L13.55 10.45L17.5 10.78L14.5 13.36L15.42 17.25L12 15.19L8.58 17.25M12 2A10 10 0 0 1 22 12A10 10 0 0 1 12 22A10 10 0 0 1 2 12A10 10 0 0 1 12 2M12 4A8 8 0 0 0 4 12A8 8 0 0 0 12 20A8 8 0 0 0 20 12A8 8 0 0 0 12 4Z"/></svg>',
  Bonus_Fill_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[20]}"/></svg>`,
  Bonus_Top_Up24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[41]}"/></svg>`,
  Bonus_Transfer_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[81]}"/></svg>`,
  Booking_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[21]}"/></svg>`,
  Booking_Fill_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[170]}"/></svg>`,
  Bookmark_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M17 3H7A2 2 0 0 0 5 5V21L12 18L19 21V5C19 3.89 18.1 3 17 3Z"/></svg>',
  Calendar_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[22]}"/></svg>`,
  Calendar_Check_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[42]}"/></svg>`,
  Calendar_Close_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M19 3H18V1H16V3H8V1H6V3H5C3.9 3 3 3.9 3 5V19C3 20.11 3.9 21 5 21H19C20.11 21 21 20.11 21 19V5C21 3.9 20.11 3 19 3M19 19H5V9H19V19M5 7V5H19V7H5M8.23 16.41L9.29 17.47L11.73 15.03L14.17 17.47L15.23 16.41L12.79 13.97L15.23 11.53L14.17 10.47L11.73 12.91L9.29 10.47L8.23 11.53L10.67 13.97L8.23 16.41Z"/></svg>',
  camera_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[83]}"/></svg>`,
  Camera_Fill_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[168]}"/></svg>`,
  Cart_s_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[43]}"/></svg>`,
  Chat_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[87]}"/></svg>`,
  Check_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M21 7L9 19L3.5 13.5L4.91 12.09L9 16.17L19.59 5.59L21 7Z"/></svg>',
  Children_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[44]}"/></svg>`,
  Close_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[24]}"/></svg>`,
  coupon_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[26]}"/></svg>`,
  Cross_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path d="M5 5l14 14M19 5L5 19" stroke="#2F97FF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>',
  currency_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[45]}"/></svg>`,
  Delete_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[46]}"/></svg>`,
  Discount_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[47]}"/></svg>`,
  dog_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M18 4C16.29 4 15.25 4.33 14.65 4.61C13.88 4.23 13 4 12 4C11 4 10.12 4.23 9.35 4.61C8.75 4.33 7.71 4 6 4C3 4 1 12 1 14C1 14.83 2.32 15.59 4.14 15.9C4.78 18.14 7.8 19.85 11.5 20V15.72C10.91 15.35 10 14.68 10 14C10 13 12 13 12 13C12 13 14 13 14 14C14 14.68 13.09 15.35 12.5 15.72V20C16.2 19.85 19.22 18.14 19.86 15.9C21.68 15.59 23 14.83 23 14C23 12 21 4 18 4M4.15 13.87C3.65 13.75 3.26 13.61 3 13.5C3.25 10.73 5.2 6.4 6.05 6C6.59 6 7 6.06 7.37 6.11C5.27 8.42 4.44 12.04 4.15 13.87M9 12A1 1 0 0 1 8 11C8 10.46 8.45 10 9 10A1 1 0 0 1 10 11C10 11.56 9.55 12 9 12M15 12A1 1 0 0 1 14 11C14 10.46 14.45 10 15 10A1 1 0 0 1 16 11C16 11.56 15.55 12 15 12M19.85 13.87C19.56 12.04 18.73 8.42 16.63 6.11C17 6.06 17.41 6 17.95 6C18.8 6.4 20.75 10.73 21 13.5C20.75 13.61 20.36 13.75 19.85 13.87Z"/></svg>',
  Down_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path d="${outlines[16]}" fill="#2F97FF"/></svg>`,
  Down_S_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path d="${outlines[17]}" fill="#2F97FF"/></svg>`,
  Download_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M5 20H19V18H5M19 9H15V3H9V9H5L12 16L19 9Z"/></svg>',
  Edit_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[27]}"/></svg>`,
  eye_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[48]}"/></svg>`,
  eye_off_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[49]}"/></svg>`,
  female_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M12 4A6 6 0 0 1 18 10C18 12.97 15.84 15.44 13 15.92V18H15V20H13V22H11V20H9V18H11V15.92C8.16 15.44 6 12.97 6 10A6 6 0 0 1 12 4M12 6A4 4 0 0 0 8 10A4 4 0 0 0 12 14A4 4 0 0 0 16 10A4 4 0 0 0 12 6Z"/></svg>',
  Filter_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[50]}"/></svg>`,
  Home_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[51]}"/></svg>`,
  Home_Fill_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M10 20V14H14V20H19V12H22L12 3L2 12H5V20H10Z"/></svg>',
  image_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M8.5 13.5L11 16.5L14.5 12L19 18H5M21 19V5C21 3.89 20.1 3 19 3H5A2 2 0 0 0 3 5V19A2 2 0 0 0 5 21H19A2 2 0 0 0 21 19Z"/></svg>',
  images_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M21 17H7V3H21M21 1H7A2 2 0 0 0 5 3V17A2 2 0 0 0 7 19H21A2 2 0 0 0 23 17V3A2 2 0 0 0 21 1M3 5H1V21A2 2 0 0 0 3 23H19V21H3M15.96 10.29L13.21 13.83L11.25 11.47L8.5 15H19.5L15.96 10.29Z"/></svg>',
  Infants2_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M14.5 9.25A1.25 1.25 0 0 1 15.75 10.5A1.25 1.25 0 0 1 14.5 11.75A1.25 1.25 0 0 1 13.25 10.5A1.25 1.25 0 0 1 14.5 9.25M9.5 9.25A1.25 1.25 0 0 1 10.75 10.5A1.25 1.25 0 0 1 9.5 11.75A1.25 1.25 0 0 1 8.25 10.5A1.25 1.25 0 0 1 9.5 9.25M7.5 14H16.5C15.74 15.77 14 17 12 17C10 17 8.26 15.77 7.5 14M1 12C1 10.19 2.2 8.66 3.86 8.17C5.29 5.11 8.4 3 12 3C15.6 3 18.71 5.11 20.15 8.17C21.8 8.66 23 10.19 23 12C23 13.81 21.8 15.34 20.15 15.83C18.71 18.89 15.6 21 12 21C8.4 21 5.29 18.89 3.86 15.83C2.2 15.34 1 13.81 1 12M12 5C8.82 5 6.14 7.12 5.28 10H5A2 2 0 0 0 3 12A2 2 0 0 0 5 14H5.28C6.14 16.88 8.82 19 12 19C15.18 19 17.86 16.88 18.72 14H19A2 2 0 0 0 21 12A2 2 0 0 0 19 10H18.72C17.86 7.12 15.18 5 12 5Z"/></svg>',
  Infomation_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[15]}"/></svg>`,
  Infomation_Fill_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[52]}"/></svg>`,
  Left_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><g transform="rotate(90 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Left_S_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><g transform="rotate(90 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  Location_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[30]}"/></svg>`,
  Logout_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[109]}"/></svg>`,
  Mail_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[32]}"/></svg>`,
  male_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M9 9C10.29 9 11.5 9.41 12.47 10.11L17.58 5H13V3H21V11H19V6.41L13.89 11.5C14.59 12.5 15 13.7 15 15A6 6 0 0 1 9 21A6 6 0 0 1 3 15A6 6 0 0 1 9 9M9 11A4 4 0 0 0 5 15A4 4 0 0 0 9 19A4 4 0 0 0 13 15A4 4 0 0 0 9 11Z"/></svg>',
  Min_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M19 13H5V11H19V13Z"/></svg>',
  more_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[53]}"/></svg>`,
  mute_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M12 4L9.91 6.09L12 8.18M4.27 3L3 4.27L7.73 9H3V15H7L12 20V13.27L16.25 17.53C15.58 18.04 14.83 18.46 14 18.7V20.77C15.38 20.45 16.63 19.82 17.68 18.96L19.73 21L21 19.73L12 10.73M19 12C19 12.94 18.8 13.82 18.46 14.64L19.97 16.15C20.62 14.91 21 13.5 21 12C21 7.72 18 4.14 14 3.23V5.29C16.89 6.15 19 8.83 19 12M16.5 12C16.5 10.23 15.5 8.71 14 7.97V10.18L16.45 12.63C16.5 12.43 16.5 12.21 16.5 12Z"/></svg>',
  Notice_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[54]}"/></svg>`,
  Notice_Fill_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[55]}"/></svg>`,
  Percent_Label_Fill_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M17.63 5.84C17.27 5.33 16.67 5 16 5H5C3.9 5 3 5.9 3 7V17C3 18.11 3.9 19 5 19H16C16.67 19 17.27 18.66 17.63 18.15L22 12L17.63 5.84M8.45 8.03C9.23 8.03 9.87 8.67 9.87 9.45S9.23 10.87 8.45 10.87 7.03 10.23 7.03 9.45 7.67 8.03 8.45 8.03M13.55 15.97C12.77 15.97 12.13 15.33 12.13 14.55S12.77 13.13 13.55 13.13 14.97 13.77 14.97 14.55 14.33 15.97 13.55 15.97M8.2 16L7 14.8L13.8 8L15 9.2L8.2 16Z"/></svg>',
  Phone_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[34]}"/></svg>`,
  Plus_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M19 13H13V19H11V13H5V11H11V5H13V11H19V13Z"/></svg>',
  Plus_Fill__24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M17 13H13V17H11V13H7V11H11V7H13V11H17M12 2A10 10 0 0 0 2 12A10 10 0 0 0 12 22A10 10 0 0 0 22 12A10 10 0 0 0 12 2Z"/></svg>',
  Restaurant_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[56]}"/></svg>`,
  retrieve_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M15.5 12C18 12 20 14 20 16.5C20 17.38 19.75 18.21 19.31 18.9L22.39 22L21 23.39L17.88 20.32C17.19 20.75 16.37 21 15.5 21C13 21 11 19 11 16.5C11 14 13 12 15.5 12M15.5 14A2.5 2.5 0 0 0 13 16.5A2.5 2.5 0 0 0 15.5 19A2.5 2.5 0 0 0 18 16.5A2.5 2.5 0 0 0 15.5 14M5 3H19C20.11 3 21 3.89 21 5V13.03C20.5 12.23 19.81 11.54 19 11V5H5V19H9.5C9.81 19.75 10.26 20.42 10.81 21H5C3.89 21 3 20.11 3 19V5C3 3.89 3.89 3 5 3M7 7H17V9H7V7M7 11H12.03C11.23 11.5 10.54 12.19 10 13H7V11M7 15H9.17C9.06 15.5 9 16 9 16.5V17H7V15Z"/></svg>',
  Review_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[57]}"/></svg>`,
  Right_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><g transform="rotate(-90 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Right_S_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><g transform="rotate(-90 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  Scan_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[58]}"/></svg>`,
  Search_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[36]}"/></svg>`,
  Send_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[37]}"/></svg>`,
  Share_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[59]}"/></svg>`,
  sound_24px:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="M14 3.23V5.29C16.89 6.15 19 8.83 19 12C19 15.17 16.89 17.84 14 18.7V20.77C18 19.86 21 16.28 21 12C21 7.72 18 4.14 14 3.23M16.5 12C16.5 10.23 15.5 8.71 14 7.97V16C15.5 15.29 16.5 13.76 16.5 12M3 9V15H7L12 20V4L7 9H3Z"/></svg>',
  Star_Fill_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[38]}"/></svg>`,
  Up_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><g transform="rotate(180 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Up_S_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><g transform="rotate(180 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  User_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[39]}"/></svg>`,
  User_Fill_24px: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#2F97FF" d="${outlines[40]}"/></svg>`,
};
