// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

export const tabbar = {
  home: '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="M10 20V14H14V20H19V12H22L12 3L2 12H5V20H10Z"/></svg>',
  myBooking:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="M17 9H7V7H17M17 13H7V11H17M14 17H7V15H14M12 3A1 1 0 0 1 13 4A1 1 0 0 1 12 5A1 1 0 0 1 11 4A1 1 0 0 1 12 3M19 3H14.82C14.4 1.84 13.3 1 12 1C10.7 1 9.6 1.84 9.18 3H5A2 2 0 0 0 3 5V19A2 2 0 0 0 5 21H19A2 2 0 0 0 21 19V5A2 2 0 0 0 19 3Z"/></svg>',
  scan: '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="M4 4H10V10H4V4M20 4V10H14V4H20M14 15H16V13H14V11H16V13H18V11H20V13H18V15H20V18H18V20H16V18H13V20H11V16H14V15M16 15V18H18V15H16M4 20V14H10V20H4M6 6V8H8V6H6M16 6V8H18V6H16M6 16V18H8V16H6M4 11H6V13H4V11M9 11H13V15H11V13H9V11M11 6H13V10H11V6M2 2V6H0V2A2 2 0 0 1 2 0H6V2H2M22 0A2 2 0 0 1 24 2V6H22V2H18V0H22M2 18V22H6V24H2A2 2 0 0 1 0 22V18H2M22 22V18H24V22A2 2 0 0 1 22 24H18V22H22Z"/></svg>',
  kudora:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="M16.23 18L12 15.45L7.77 18L8.89 13.19L5.16 9.96L10.08 9.54L12 5L13.92 9.53L18.84 9.95L15.11 13.18L16.23 18M12 2C6.47 2 2 6.5 2 12A10 10 0 0 0 12 22A10 10 0 0 0 22 12A10 10 0 0 0 12 2Z"/></svg>',
  profile:
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="M12 4A4 4 0 0 1 16 8A4 4 0 0 1 12 12A4 4 0 0 1 8 8A4 4 0 0 1 12 4M12 14C16.42 14 20 15.79 20 18V20H4V18C4 15.79 7.58 14 12 14Z"/></svg>',
};
