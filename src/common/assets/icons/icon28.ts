// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { outlines } from './outlines';

export const icon28 = {
  calendar_stroke_illus_28px: `<svg width="28" height="28" viewBox="0 0 28 28" fill="none"><g transform="scale(0.875)"><path fill="#ACBCC8" d="${outlines[60]}"/><path fill="#F2F7FC" d="M3 10.9V24.5A4.5 4.5 0 0 0 7.5 29h16l5.5-5.67V10.9L16 9z"/><path fill="#8FA3B5" d="${outlines[84]}"/><path fill="#DCE7F1" d="M23.01 26.76V30l7-7h-3.24c-2.07 0-3.76 1.69-3.76 3.76"/><path fill="#2F77FF" d="${outlines[85]}"/><path fill="#C9D8E6" d="${outlines[86]}"/></g></svg>`,
};
