// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { outlines } from './outlines';

/**
 * Maps icon names to ready SVG strings that draw in a 20 by 20 box with one fixed blue. The path
 * data sits on a 24-unit grid, so each picture is scaled by 0.8333, about 20/24: x = 24 lands at
 * 19.9992. Left, Right and Up reuse the Down outlines, 16 or 17 for the S set, turned by 90, -90
 * or 180 degrees. The turn applies before the scale, so its centre is 12 12, not 10 10. Outlines
 * are picked by position, so reordering that list would silently swap pictures. Keys are
 * case-sensitive: Send_20px and send_20px are separate entries sharing outline 37.
 */
export const icon20 = {
  Airplane_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[14]}"/></svg>`,
  Bonus_Fill_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[20]}"/></svg>`,
  Bonus_Top_Up_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[41]}"/></svg>`,
  Booking_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[21]}"/></svg>`,
  Business_20px:
    '<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="M9 19H15V21H9C6.24 21 4 18.76 4 16V7H6V16C6 17.66 7.34 19 9 19M10.42 5.41C11.2 4.63 11.2 3.36 10.42 2.58C9.64 1.8 8.37 1.8 7.59 2.58C6.81 3.36 6.81 4.63 7.59 5.41C8.37 6.2 9.63 6.2 10.42 5.41M11.5 9C11.5 7.9 10.6 7 9.5 7H9C7.9 7 7 7.9 7 9V15C7 16.66 8.34 18 10 18H15.07L18.57 21.5L20 20.07L14.93 15H11.5L11.5 9Z"/></svg>',
  Calendar_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[22]}"/></svg>`,
  Check_Fill_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[23]}"/></svg>`,
  Close_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[24]}"/></svg>`,
  Close_contract_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[25]}"/></svg>`,
  Close_Fill_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[25]}"/></svg>`,
  coupon_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[26]}"/></svg>`,
  Delete_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[46]}"/></svg>`,
  Discount_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[47]}"/></svg>`,
  Down_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><g transform="scale(0.8333)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Down_S_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><g transform="scale(0.8333)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  Download_20px:
    '<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="M5 20H19V18H5M19 9H15V3H9V9H5L12 16L19 9Z"/></svg>',
  Edit_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[27]}"/></svg>`,
  eye_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[48]}"/></svg>`,
  eye_off_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[49]}"/></svg>`,
  Favorite_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[28]}"/></svg>`,
  gift_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[107]}"/></svg>`,
  Home_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[51]}"/></svg>`,
  Hotel_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[29]}"/></svg>`,
  inside_check_fill_20px:
    '<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="M23 12L20.56 9.22L20.9 5.54L17.29 4.72L15.4 1.54L12 3L8.6 1.54L6.71 4.72L3.1 5.53L3.44 9.21L1 12L3.44 14.78L3.1 18.47L6.71 19.29L8.6 22.47L12 21L15.4 22.46L17.29 19.28L20.9 18.46L20.56 14.78L23 12M10 17L6 13L7.41 11.59L10 14.17L16.59 7.58L18 9L10 17Z"/></svg>',
  Left_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><g transform="scale(0.8333)rotate(90 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Left_S_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><g transform="scale(0.8333)rotate(90 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  Location_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[30]}"/></svg>`,
  Location_Fill_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[31]}"/></svg>`,
  Mail_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[32]}"/></svg>`,
  Market:
    '<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="M5.06 3C4.63 3 4.22 3.14 3.84 3.42S3.24 4.06 3.14 4.5L2.11 8.91C1.86 10 2.06 10.95 2.72 11.77L3 12.05V19C3 19.5 3.2 20 3.61 20.39S4.5 21 5 21H19C19.5 21 20 20.8 20.39 20.39S21 19.5 21 19V12.05L21.28 11.77C21.94 10.95 22.14 10 21.89 8.91L20.86 4.5C20.73 4.06 20.5 3.7 20.13 3.42C19.77 3.14 19.38 3 18.94 3H5.06M18.89 4.97L19.97 9.38C20.06 9.81 19.97 10.2 19.69 10.55C19.44 10.86 19.13 11 18.75 11C18.44 11 18.17 10.9 17.95 10.66C17.73 10.43 17.61 10.16 17.58 9.84L16.97 5L18.89 4.97M5.06 5H7.03L6.42 9.84C6.3 10.63 5.91 11 5.25 11C4.84 11 4.53 10.86 4.31 10.55C4.03 10.2 3.94 9.81 4.03 9.38L5.06 5M9.05 5H11V9.7C11 10.05 10.89 10.35 10.64 10.62C10.39 10.88 10.08 11 9.7 11C9.36 11 9.07 10.88 8.84 10.59S8.5 10 8.5 9.66V9.5L9.05 5M13 5H14.95L15.5 9.5C15.58 9.92 15.5 10.27 15.21 10.57C14.95 10.87 14.61 11 14.2 11C13.89 11 13.61 10.88 13.36 10.62C13.11 10.35 13 10.05 13 9.7V5M7.45 12.05C8.08 12.67 8.86 13 9.8 13C10.64 13 11.38 12.67 12 12.05C12.69 12.67 13.45 13 14.3 13C15.17 13 15.92 12.67 16.55 12.05C17.11 12.67 17.86 13 18.8 13H19.03V19H5V13H5.25C6.16 13 6.89 12.67 7.45 12.05Z"/></svg>',
  Min_20px:
    '<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="M19 13H5V11H19V13Z"/></svg>',
  Parking_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[33]}"/></svg>`,
  Password_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[127]}"/></svg>`,
  Phone_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[34]}"/></svg>`,
  Plus_20px:
    '<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="M19 13H13V19H11V13H5V11H11V5H13V11H19V13Z"/></svg>',
  Refresh_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[35]}"/></svg>`,
  Review_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[57]}"/></svg>`,
  Right_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><g transform="scale(0.8333)rotate(-90 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Right_S_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><g transform="scale(0.8333)rotate(-90 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  Room_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[18]}"/></svg>`,
  Scan_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[58]}"/></svg>`,
  Search_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[36]}"/></svg>`,
  Send_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[37]}"/></svg>`,
  send_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[37]}"/></svg>`,
  sender_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[37]}"/></svg>`,
  Star_Fill_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[38]}"/></svg>`,
  Tour_illus: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[19]}"/></svg>`,
  Up_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><g transform="scale(0.8333)rotate(180 12 12)"><path d="${outlines[16]}" fill="#2F97FF"/></g></svg>`,
  Up_S_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><g transform="scale(0.8333)rotate(180 12 12)"><path d="${outlines[17]}" fill="#2F97FF"/></g></svg>`,
  User_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[39]}"/></svg>`,
  User_Fill_20px: `<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path transform="scale(0.8333)" fill="#2F97FF" d="${outlines[40]}"/></svg>`,
};
