// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { parts } from './parts';

const { attributes, svg } = parts;

export const tabbar = {
  home: svg(24, 24, `${attributes[323]}${attributes[204]}/>`),
  myBooking: svg(24, 24, `${attributes[323]}${attributes[61]}/>`),
  scan: svg(24, 24, `${attributes[323]}${attributes[30]}/>`),
  kudora: svg(24, 24, `${attributes[323]}${attributes[86]}/>`),
  profile: svg(24, 24, `${attributes[323]}${attributes[111]}/>`),
};
