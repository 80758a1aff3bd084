// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { mdi, svg } from './shapes';

export const tabbar = {
  home: svg(24, 24, `<path fill="#D9D9D9" d="${mdi.home}"/>`),
  myBooking: svg(24, 24, `<path fill="#D9D9D9" d="${mdi.clipboardText}"/>`),
  scan: svg(24, 24, `<path fill="#D9D9D9" d="${mdi.qrcodeScan}"/>`),
  kudora: svg(24, 24, `<path fill="#D9D9D9" d="${mdi.starCircle}"/>`),
  profile: svg(24, 24, `<path fill="#D9D9D9" d="${mdi.account}"/>`),
};
