// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { outlines } from './outlines';

export const tabbar = {
  home: '<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="M10 20V14H14V20H19V12H22L12 3L2 12H5V20H10Z"/></svg>',
  myBooking: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="${outlines[170]}"/></svg>`,
  scan: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="${outlines[58]}"/></svg>`,
  kudora: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="${outlines[20]}"/></svg>`,
  profile: `<svg width="24" height="24" viewBox="0 0 24 24" fill="none"><path fill="#D9D9D9" d="${outlines[40]}"/></svg>`,
};
