// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { parts } from './parts';

const { attributes, shapes, svg } = parts;

export const icon90 = {
  Baggage_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${shapes[85]}${shapes[41]}${shapes[62]}${shapes[45]}${shapes[63]}</g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Infant_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${attributes[342]}${attributes[76]}/><path fill="#E1E5E9"${attributes[54]}/>${attributes[319]}${attributes[63]}/>${attributes[321]}${attributes[96]}/><path fill="#D4DBE0"${attributes[21]}/></g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Meal_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${shapes[73]}${shapes[87]}${shapes[25]}</g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Priority_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${attributes[327]}${attributes[139]}/>${attributes[321]}${attributes[125]}/>${attributes[341]}${attributes[110]}/>${attributes[329]}${attributes[93]}/>${attributes[328]}${attributes[28]}/></g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Protection_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${shapes[35]}${shapes[67]}${shapes[69]}</g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Refund_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${attributes[327]}${attributes[159]}/>${attributes[343]}${attributes[51]}/>${attributes[337]}${attributes[348]}/>${attributes[326]}${attributes[349]}/>${attributes[341]}${attributes[22]}/></g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Reschedule_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${attributes[334]}${attributes[143]}/>${attributes[340]}${attributes[144]}/>${attributes[318]}${attributes[7]}/>${attributes[343]}${attributes[98]}/></g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Seat_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${attributes[320]}${attributes[56]}/>${attributes[344]}${attributes[187]}/>${attributes[334]}${attributes[46]}/></g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Special_Equipment_Unavailable_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[99]}</g>${attributes[234]}>${attributes[331]}${attributes[18]}/>${attributes[345]}${attributes[33]}/>${attributes[321]}${attributes[11]}/>${attributes[330]}${attributes[109]}/>${attributes[331]}${attributes[68]}/>${attributes[329]}${attributes[150]}/>${attributes[345]}${attributes[89]}/></g>${attributes[235]}>${shapes[56]}</g>`,
  ),
  Tour_In_Progress_90px: svg(
    90,
    90,
    `${attributes[252]}>${shapes[98]}</g>${attributes[234]}>${shapes[14]}</g>${attributes[235]}>${shapes[52]}</g>`,
  ),
};
