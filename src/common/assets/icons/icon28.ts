// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { fluent, svg } from './shapes';

export const icon28 = {
  calendar_stroke_illus_28px: svg(28, 28, `<g transform="scale(0.875)">${fluent.spiralCalendar}</g>`),
};
