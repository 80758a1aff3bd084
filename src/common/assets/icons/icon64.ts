// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { parts } from './parts';

const { attributes, shapes, svg } = parts;

export const icon64 = {
  Car_Rent_64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[241]}>${attributes[309]}${attributes[75]}/>${attributes[330]}${attributes[167]}/>${attributes[327]}${attributes[44]}/>${attributes[319]}${attributes[163]}/>${attributes[328]}${attributes[145]}/>${attributes[319]}${attributes[154]}/>${attributes[345]}${attributes[173]}/>${attributes[328]}${attributes[121]}/></g>`,
  ),
  Cruise_64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[232]}><path${attributes[283]} fill="#C4CDD5"/><path${attributes[274]} fill="#FBFBFB"/><rect x="18" y="17" width="36" height="10" rx="3" fill="#FBFBFB"/><rect x="11" y="25" width="46" height="10" rx="3" fill="#F6F7F8"/><path d="M23 22h26"${attributes[191]}/><path d="M16 30h36"${attributes[191]}/><path${attributes[201]} fill="#B2BEC9"/><path${attributes[188]} fill="#E5E9EC"/><path${attributes[169]} fill="#DBE1E5"/></g>`,
  ),
  Flight_64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[241]}>${attributes[330]}${attributes[91]}/>${attributes[322]}${attributes[42]}/>${attributes[320]}${attributes[122]}/>${attributes[343]}${attributes[45]}/></g>`,
  ),
  Hotel_64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[241]}>${shapes[78]}${shapes[92]}${shapes[104]}${shapes[4]}${shapes[11]}</g>`,
  ),
  Insurance64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[241]}>${shapes[35]}${shapes[67]}${shapes[69]}${attributes[255]}><path${attributes[281]} stroke="#FBFBFB" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></g></g>`,
  ),
  Package_tour_64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[241]}>${shapes[85]}${shapes[41]}${shapes[62]}${shapes[45]}${shapes[63]}</g>`,
  ),
  Train_64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[241]}>${attributes[344]}${attributes[34]}/>${attributes[343]}${attributes[266]}/>${attributes[330]}${attributes[90]}/><path fill="#C3CCD5"${attributes[113]}/>${attributes[334]}${attributes[155]}/>${attributes[344]}${attributes[179]}/>${attributes[327]}${attributes[149]}/></g>`,
  ),
  Visa_64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[232]}>${shapes[89]}${shapes[83]}${shapes[84]}${shapes[70]}${shapes[77]}</g>`,
  ),
  Train_64px: svg(
    64,
    64,
    `${shapes[98]}${attributes[241]}>${attributes[315]}${attributes[34]}/>${attributes[297]}${attributes[266]}/>${attributes[291]}${attributes[90]}/><path fill="#5092FF"${attributes[113]}/>${attributes[317]}${attributes[155]}/>${attributes[315]}${attributes[179]}/>${attributes[302]}${attributes[149]}/></g>`,
  ),
  Visa_64px: svg(64, 64, `${shapes[98]}${attributes[232]}>${shapes[32]}</g>`),
  Cruise_64px: svg(
    64,
    64,
    `${shapes[98]}${attributes[232]}><path${attributes[283]} fill="#FF604A"/><path${attributes[274]} fill="#FFFFFF"/><rect x="18" y="17" width="36" height="10" rx="3" fill="#FFFFFF"/><rect x="11" y="25" width="46" height="10" rx="3" fill="#F2F7FC"/><path d="M23 22h26"${attributes[192]}/><path d="M16 30h36"${attributes[192]}/><path${attributes[201]} fill="#1F6FE0"/><path${attributes[188]} fill="#FFD84A"/><path${attributes[169]} fill="#8FCBFF"/></g>`,
  ),
  Flight_64px: svg(64, 64, `${shapes[98]}${attributes[241]}>${shapes[10]}</g>`),
  Hotel_64px: svg(64, 64, `${shapes[98]}${attributes[241]}>${shapes[0]}</g>`),
  Insurance64px: svg(
    64,
    64,
    `${shapes[98]}${attributes[241]}>${shapes[21]}${attributes[255]}><path${attributes[281]}${attributes[195]} stroke-linejoin="round"/></g></g>`,
  ),
  Package_tour_64px: svg(64, 64, `${shapes[98]}${attributes[241]}>${shapes[14]}</g>`),
  Car_Rent_64px: svg(64, 64, `${shapes[98]}${attributes[241]}>${shapes[6]}</g>`),
  International_Tour_illus: svg(64, 64, `${shapes[98]}${attributes[241]}>${shapes[3]}</g>`),
  Domestic_Tour_illus: svg(
    64,
    64,
    `${shapes[98]}${attributes[241]}><path fill="#593B39" d="M18.5 8.35h-3.95c-.29 0-.52.23-.52.52v17.08c0 .29.23.52.52.52h3.95c.29 0 .52-.23.52-.52V8.88c0-.29-.23-.53-.52-.53"/><path fill="#FF944C" d="M28.79 28H4.39a14.58 14.58 0 0 1 12.2-6.59c5.11 0 9.6 2.62 12.2 6.59"/><path fill="#96C34A" d="M15.92 8.49H6.05c-.54 0-.98-.49-.87-1.01c.48-2.54 2.73-4.49 5.4-4.49c2.7 0 4.97 1.99 5.42 4.57c.45-2.58 2.72-4.57 5.42-4.57c2.67 0 4.92 1.95 5.4 4.49c.1.53-.33 1.01-.87 1.01z"/><path fill="#608842" d="m15.75 9.1l-3.07 3.07l-3.07 3.07c-.37.36-.99.33-1.28-.1c-1.4-2.04-1.19-4.89.62-6.7s4.65-2.02 6.7-.62c.21.14.33.37.34.6a.77.77 0 0 1 .33-.54c1.99-1.36 4.75-1.15 6.51.6c1.76 1.76 1.96 4.52.6 6.51c-.28.41-.89.45-1.24.09l-2.98-2.98l-2.98-2.98a.83.83 0 0 1-.24-.52a.85.85 0 0 1-.24.5"/><path fill="#8B5C56" d="M16.5 10.99a1.99 1.99 0 1 1-3.98 0a1.99 1.99 0 0 1 3.98 0M20.49 13a2 2 0 1 1-4 0a2 2 0 0 1 4 0"/>${attributes[307]} d="M30.02 27.63c-.01-.51-.51-1.06-1.02-1.07c-1.02-.01-1.45-.56-2.63-.56c-1.72 0-1.72 1-3.44 1s-1.72-1-3.45-1c-1.72 0-1.72 1-3.45 1c-1.72 0-1.72-1-3.45-1c-1.72 0-1.72 1-3.44 1s-1.72-1-3.45-1c-1.38 0-1.94.63-2.89.88c-.47.13-.8.56-.8 1.04c0 .6.48 1.08 1.08 1.08H29.1c.5 0 .91-.4.92-.9c.01-.16.01-.32 0-.47"/></g>`,
  ),
  Festival_illus: svg(
    64,
    64,
    `${shapes[98]}${attributes[241]}>${attributes[311]} d="m5.05 29.9l1.47-.39l.39-.85l2.55.07l2.65-.71l.6-.93l2.48.1l2.59-.69c1.8-.48 2.41-2.74 1.09-4.06L9.56 13.1c-1.32-1.32-3.58-.72-4.06 1.09l-.77 2.89l.11 2.34l-.88.54l-.79 2.95l.13 2.25l-.86.48l-.34 1.28c-.49 1.8 1.16 3.45 2.96 2.97"/>${attributes[297]} d="M7.8 25.05c-1.48-1.38-2.74-3.05-3.85-5.06l.78-2.9c1.28 2.8 2.72 4.89 4.44 6.5c1.66 1.55 3.63 2.7 6.07 3.58l-3.13.84c-1.6-.8-3.03-1.76-4.31-2.96m-3.51 2.83a12 12 0 0 1-1.85-2.23l.74-2.78c.7 1.49 1.49 2.63 2.48 3.56c.98.92 2.21 1.66 3.84 2.29l-2.99.8a12 12 0 0 1-2.21-1.63"/>${attributes[346]} d="M19.11 25.69c1.4-1.4-.34-5.4-3.88-8.94S7.7 11.47 6.3 12.87s.34 5.4 3.88 8.94s7.54 5.27 8.93 3.88"/>${attributes[332]} d="M11.61 7.27a9.73 9.73 0 0 1 .72 7.49a9.7 9.7 0 0 1-3.81 5.2c-.52-.65-.97-1.3-1.35-1.93a7.4 7.4 0 0 0 2.91-3.96c.59-1.91.4-3.93-.54-5.69c-.31-.58-.09-1.29.48-1.59c.58-.31 1.29-.09 1.59.48m10.54 9.44a6.65 6.65 0 0 1 6.45-1.01a1.05 1.05 0 0 0 .73-1.97a8.74 8.74 0 0 0-8.49 1.33a1.05 1.05 0 1 0 1.3 1.65M6.01 9.69a1.16 1.16 0 1 0 0-2.32a1.16 1.16 0 0 0 0 2.32m20.12-1.16a1.16 1.16 0 1 1-2.32 0a1.16 1.16 0 0 1 2.32 0"/>${attributes[311]} d="M12.49 3.96a.96.96 0 1 1-1.92 0a.96.96 0 0 1 1.92 0m12.99 20.45a.97.97 0 1 1-1.94 0a.97.97 0 0 1 1.94 0"/>${attributes[307]} d="M21.63 4.02a.95.95 0 0 0-.58-.24a.99.99 0 0 0-1.04.92c-.07 1.1-.83 3.09-1.12 3.76q0 .01-.01.01q-.01.01-.01.01q-.08.2-.17.39a2.8 2.8 0 0 0-1.36-.92l-.03-.01c-1.35-.45-2.82.28-3.27 1.64c-.22.66-.17 1.36.14 1.98s.84 1.08 1.5 1.3q.11.04.21.04q.76.21 1.47.01a6 6 0 0 1-.1.41c-.14.52.17 1.06.69 1.2a.98.98 0 0 0 1.2-.69a8.2 8.2 0 0 0 .29-2.48q.78-.98 1.25-2.15l.01-.04c.18-.45 1.16-2.8 1.25-4.37c.01-.31-.12-.6-.34-.79m-4.88 5.79c.28.09.56.25.68.88c-.49.46-.81.41-1.09.31a1 1 0 0 0-.1-.03a.6.6 0 0 1-.29-.29a.58.58 0 0 1-.03-.48c.11-.33.47-.51.8-.4zm1.52 8.35c3.41-.95 6.98-.52 10.06 1.22c.57.33.77 1.04.46 1.6c-.32.57-1.04.77-1.61.45a10.85 10.85 0 0 0-8.27-1c-2.31.64-4.29 2-5.72 3.88c-.61-.42-1.24-.9-1.86-1.44c1.73-2.27 4.14-3.93 6.94-4.71m-1.65-1.18a1.15 1.15 0 1 1-2.3 0a1.15 1.15 0 0 1 2.3 0"/></g>`,
  ),
  Contract_illus: svg(
    64,
    64,
    '<g transform="translate(8 8) scale(.75)"><circle cx="32" cy="32" r="21.3" fill="#E3F1FF"/><path d="M16 46.1C19.5 40 25 37.5 32 37.5s12.5 2.5 16 8.6a21.3 21.3 0 0 1-32 0z" fill="#2F97FF"/><path d="M28 38c.8 2.3 2.1 3.4 4 3.4s3.2-1.1 4-3.4v-4h-8z" fill="#F2B48A"/><circle cx="32" cy="27.5" r="8.5" fill="#FFCFA8"/><path d="M23 27.5c-1-7 3-11.5 9-11.5s10 4.5 9 11.5c-1.2-1-2.8-2.7-3.4-4.3-3.6 1.7-8 1.9-11.2 1.3-1.7.5-2.8 1.7-3.4 3z" fill="#24408F"/><path d="M22.5 27v-1.5a9.5 9.5 0 0 1 19 0V27" stroke="#1A34A3" stroke-width="1.8"/><rect x="20.3" y="25.5" width="4.2" height="7" rx="2.1" fill="#FF604A"/><rect x="39.5" y="25.5" width="4.2" height="7" rx="2.1" fill="#FF604A"/><path d="M41.6 32c0 3-2.6 4.3-6.6 4.3" stroke="#1A34A3" stroke-width="1.6" stroke-linecap="round"/><circle cx="32" cy="32" r="21.3" stroke="#fff" stroke-width="2.4"/><circle cx="32" cy="32" r="22.6" stroke="#B9DBFF" stroke-width=".7"/></g>',
  ),
  Line_icon: svg(
    64,
    64,
    `<circle cx="32" cy="32" r="32" fill="#06C755"/><path transform="translate(13 13)scale(1.5833)" fill="#FFFFFF"${attributes[6]}/>`,
  ),
  Messenger_icon: svg(
    64,
    64,
    `<circle cx="32" cy="32" r="32" fill="#0084FF"/>${attributes[193]} d="M12 0C5.24 0 0 4.95 0 11.64c0 3.5 1.43 6.52 3.77 8.61a.96.96 0 0 1 .32.68l.07 2.13a.96.96 0 0 0 1.35.85l2.38-1.05a.96.96 0 0 1 .64-.05A13 13 0 0 0 12 23.28c6.76 0 12-4.95 12-11.64S18.76 0 12 0m6.81 7.44c.52-.03.97.57.63 1.09l-4.18 6.46a.71.71 0 0 1-.98.21l-3.87-2.5a.44.44 0 0 0-.49.01l-4.36 3.01c-.64.44-1.42-.32-.99-.97l4.18-6.46a.71.71 0 0 1 .98-.21l3.87 2.5c.15.1.34.09.49-.01l4.36-3.01a.7.7 0 0 1 .36-.13"/>`,
  ),
  Tel_icon: svg(
    64,
    64,
    `<circle cx="32" cy="32" r="32" fill="#47C75C"/>${attributes[193]} d="M6.62 10.79C8.06 13.62 10.38 15.94 13.21 17.38L15.41 15.18C15.69 14.9 16.08 14.82 16.43 14.93C17.55 15.3 18.75 15.5 20 15.5A1 1 0 0 1 21 16.5V20A1 1 0 0 1 20 21A17 17 0 0 1 3 4A1 1 0 0 1 4 3H7.5A1 1 0 0 1 8.5 4C8.5 5.25 8.7 6.45 9.07 7.57C9.18 7.92 9.1 8.31 8.82 8.59L6.62 10.79Z"/>`,
  ),
  Activities_64px: svg(64, 64, `${shapes[98]}${attributes[232]}>${shapes[23]}</g>`),
  Activities_64px_Unavailable: svg(
    64,
    64,
    `${shapes[103]}${attributes[232]}><path${attributes[146]} fill="#C4CDD5"/><path${attributes[142]} fill="#E5E9EC"/><path${attributes[140]} fill="#C4CDD5"/><path${attributes[256]} stroke="#B7C3CD" stroke-width="1.6"/><rect x="25.5" y="54" width="13" height="8" rx="2.5" fill="#C8D0D8"/><rect x="25.5" y="54" width="13" height="2.8" rx="1.4" fill="#B3BFC9"/></g>`,
  ),
  Cart_illus_64px: svg(64, 64, `${shapes[98]}${attributes[232]}>${shapes[30]}</g>`),
};
