// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { brands, fluent, mdi, motifs, own, svg } from './shapes';

/**
 * Builds 64 by 64 pictures by passing svg a body that mostly paints a round disc first and the
 * artwork over it; Contract_illus has no separate disc. Artwork is fitted to 44 units with a
 * margin of 10: 32-unit art scales by 1.375, 64-unit art by 0.6875, and 10 + 44 + 10 = 64.
 * Line_icon instead fits 24 units to 38 with a margin of 13. Insurance nests a half-size tick at 8
 * 8, centring it on the 32-unit shield. Most Unavailable entries hold their grey shapes inline, so
 * editing the coloured shape leaves them unchanged and both need updating together.
 */
export const icon64 = {
  Car_Rent_64px_Unavailable: svg(
    64,
    64,
    '<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(1.375)"><path fill="#C4CDD5" d="M24.64 10h-9.66c-1.06.04-2.04.61-2.63 1.49L12 12l-1.43 2.98L7.98 18h-3.1c-1.29 0-2.38.84-2.75 2l.27 1.5L2 23v1l14 1l14-1v-4.49c0-.51-.05-1.02-.14-1.51l-1.31-2.79s-.77-3.11-.79-3.17A3.41 3.41 0 0 0 24.64 10"/><path fill="#CFD6DD" d="M28.61 26H3.39C2.62 26 2 25.38 2 24.61V24h28v.61c0 .77-.62 1.39-1.39 1.39"/><path fill="#DFE4E8" d="m12 12l-4.01 6h7.04c.53 0 .96-.43.96-.96v-4.08a.96.96 0 0 0-.96-.96zm11.01 6h-4.04a.96.96 0 0 1-.96-.96v-4.08c0-.53.43-.96.96-.96h4.04c.53 0 .96.43.96.96v4.08c0 .53-.43.96-.96.96m4.82-5.79l1.64 4.37c.17.46.3.94.38 1.42h-2.91a.96.96 0 0 1-.96-.96v-4c0-.57.47-1.04 1.04-1.04h.72s.07.15.09.21"/><path fill="#F1F3F4" d="M3.99 22v-1c0-.55-.45-1-1-1h-.85c-.1.29-.14.6-.14 1.27V23h.99c.55 0 1-.45 1-1"/><path fill="#9EADBB" d="M12.02 25.5a3.5 3.5 0 1 1-7 0a3.5 3.5 0 0 1 7 0m14.98 0a3.5 3.5 0 1 1-7 0a3.5 3.5 0 0 1 7 0"/><path fill="#F1F3F4" d="M10 25.5a1.5 1.5 0 1 1-3 0a1.5 1.5 0 0 1 3 0m15 0a1.5 1.5 0 1 1-3 0a1.5 1.5 0 0 1 3 0"/><path fill="#B6C2CC" d="M29.99 20h-.5c-.85 0-1.54.71-1.5 1.57c.04.81.74 1.43 1.55 1.43h.45z"/><path fill="#9EADBB" d="M11.13 19h.39c.27 0 .48-.22.48-.48v-2.04a.48.48 0 0 0-.48-.48h-.39c-.62 0-1.13.51-1.13 1.13v.74c0 .62.51 1.13 1.13 1.13"/></g>',
  ),
  Cruise_64px_Unavailable: svg(
    64,
    64,
    '<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(0.6875)"><path d="M40 8h8l2 10H38z" fill="#C4CDD5"/><path d="M39.2 12h9.6l.6 3H38.6z" fill="#FBFBFB"/><rect x="18" y="17" width="36" height="10" rx="3" fill="#FBFBFB"/><rect x="11" y="25" width="46" height="10" rx="3" fill="#F6F7F8"/><path d="M23 22h26" stroke="#CDD5DC" stroke-width="3" stroke-dasharray="3.5 3"/><path d="M16 30h36" stroke="#CDD5DC" stroke-width="3" stroke-dasharray="3.5 3"/><path d="M3 34h58c-1 9-4 16-8 21H14C8 51 4.5 43 3 34z" fill="#B2BEC9"/><path d="M3 34h58c-.2 1.8-.5 3.5-.9 5H4.1C3.6 37.4 3.2 35.7 3 34z" fill="#E5E9EC"/><path d="M2 54c5-3.5 8-3.5 12 0s8 3.5 12 0 8-3.5 12 0 8 3.5 12 0 7-3.5 12 0v6H2z" fill="#DBE1E5"/></g>',
  ),
  Flight_64px_Unavailable: svg(
    64,
    64,
    '<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(1.375)"><path fill="#CFD6DD" d="m15 5.5l1.61-.51l.05-.05a1.14 1.14 0 0 0 .01-1.6a1.13 1.13 0 0 0-1.59-.01L14.02 4.38zm13.66 12.44l-.68.68L27 17.5l.44-1.42c.41-.17.9-.09 1.23.25a1.12 1.12 0 0 1-.01 1.6"/><path fill="#E6EAED" d="m14.12 28.88l-1.35-5.55a26 26 0 0 0 4.83-3.61l3.43-3.25l3.44-1.55l1.94-3.56l2.29-2.18a4.16 4.16 0 0 0 .1-5.93a4.14 4.14 0 0 0-5.92.04L20.36 5.89l-4.1 1.73l-1.04 3.62l-2.96 3.08a26.2 26.2 0 0 0-3.65 4.81l-5.53-1.4a.9.9 0 0 0-.86.23c-.44.44-.2.99.24 1.45l9.95 10.09c.49.52 1.01.69 1.45.25a.9.9 0 0 0 .25-.87"/><path fill="#C0CAD3" d="m27.79 5.77l-1.54-1.55a.73.73 0 0 0-1.03-.01a.71.71 0 0 0-.01 1.02l1.54 1.55a.73.73 0 0 0 1.03.01a.72.72 0 0 0 .01-1.02"/><path fill="#B8C3CD" d="m15.22 11.24l5.17-5.38L8.35 3.05c-.46-.11-.95-.04-1.37.19c-1.3.73-1.3 2.59-.01 3.32zm11.21.08l-5.42 5.15L25.46 24.7c.7 1.31 2.57 1.34 3.32.06c.24-.41.32-.89.22-1.36zM8.16 22.32a1.07 1.07 0 0 1 1.53.01c.43.42.42 1.11-.01 1.53L6.84 26.68a1.07 1.07 0 0 1-1.53-.01a1.08 1.08 0 0 1 .01-1.53z"/></g>',
  ),
  Hotel_64px_Unavailable: svg(
    64,
    64,
    '<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(1.375)"><path fill="#ECEFF1" d="M21 8.02A5 5 0 0 0 16 3c-2.76 0-5 2.25-5 5.02V8H3v22h26V8h-8z"/><path fill="#D9DEE3" d="M11 8v22h-1V8zm11 0h-1v22h1z"/><path fill="#DFE4E8" d="M20 20h-8v8h8z"/><path fill="#DBE1E5" d="M6 21.31v2.38c0 .17-.14.31-.32.31H4.31c-.17 0-.31-.14-.31-.31v-2.38c0-.17.14-.31.31-.31h1.38c.17 0 .31.14.31.31m3 0v2.38c0 .17-.14.31-.32.31H7.31c-.17 0-.31-.14-.31-.31v-2.38c0-.17.14-.31.31-.31h1.38c.17 0 .31.14.31.31m-3-5.01v2.38c0 .17-.14.31-.32.31H4.31c-.17 0-.31-.14-.31-.31v-2.38c0-.17.14-.31.31-.31h1.38c.17 0 .31.14.31.31m3 0v2.38c0 .17-.14.31-.32.31H7.31c-.17 0-.31-.14-.31-.31v-2.38c0-.17.14-.31.31-.31h1.38c.17 0 .31.14.31.31M6 11.31v2.38c0 .17-.14.31-.32.31H4.31c-.17 0-.31-.14-.31-.31V11.31c0-.17.14-.31.31-.31h1.38c.17 0 .31.14.31.31m3 0v2.38c0 .17-.14.31-.32.31H7.31c-.17 0-.31-.14-.31-.31V11.31c0-.17.14-.31.31-.31h1.38c.17 0 .31.14.31.31m15.99 10v2.38c0 .17-.14.31-.31.31H23.31a.31.31 0 0 1-.31-.31v-2.38c0-.17.14-.31.31-.31h1.37c.17 0 .31.14.31.31m3.01 0v2.38c0 .17-.14.31-.31.31h-1.37a.31.31 0 0 1-.31-.31v-2.38c0-.17.14-.31.31-.31h1.37c.17 0 .31.14.31.31m-3.01-5.01v2.38c0 .17-.14.31-.31.31H23.31a.31.31 0 0 1-.31-.31v-2.38c0-.17.14-.31.31-.31h1.37c.17 0 .31.14.31.31m3.01 0v2.38c0 .17-.14.31-.31.31h-1.37a.31.31 0 0 1-.31-.31v-2.38c0-.17.14-.31.31-.31h1.37c.17 0 .31.14.31.31m-3.01-4.99v2.38c0 .17-.14.31-.31.31H23.31a.31.31 0 0 1-.31-.31V11.31c0-.17.14-.31.31-.31h1.37c.17 0 .31.14.31.31m3.01 0v2.38c0 .17-.14.31-.31.31h-1.37a.31.31 0 0 1-.31-.31V11.31c0-.17.14-.31.31-.31h1.37c.17 0 .31.14.31.31m-13 4.38v-2.38c0-.17-.14-.31-.31-.31h-1.38a.31.31 0 0 0-.31.31v2.38c0 .17.14.31.31.31h1.38c.17 0 .31-.14.31-.31m4-2.38v2.38c0 .17-.14.31-.31.31h-1.38a.31.31 0 0 1-.31-.31v-2.38c0-.17.14-.31.31-.31h1.38c.17 0 .31.14.31.31M15.14 27h-1.77a.36.36 0 0 1-.36-.37v-6.26c0-.2.16-.37.36-.37h1.77c.2 0 .36.16.36.37v6.26c0 .21-.17.37-.36.37m1.73 0h1.77c.2 0 .36-.16.36-.37v-6.26c0-.21-.17-.37-.36-.37h-1.77a.36.36 0 0 0-.36.37v6.26c0 .21.17.37.36.37"/><path fill="#C4CDD5" d="M21.15 5.02h6.69c.92 0 1.7.66 2.01 1.59c.14.42.2.83-.15 1.16a.9.9 0 0 1-.61.25h-8.12l-.01-.02q-.01-.03-.01-.06c0-.31-.03-.62-.09-.92c-.14-.74-.46-1.41-.89-2A4.93 4.93 0 0 0 15.99 3c-1.63 0-3.07.8-3.97 2.02c-.43.59-.75 1.26-.89 2c-.06.3-.09.61-.09.92a.1.1 0 0 1-.01.04q-.01.02-.01.04H2.9a.89.89 0 0 1-.68-.32c-.26-.31-.23-.64-.12-1c.28-.97 1.07-1.68 2.02-1.68h6.69A5.95 5.95 0 0 1 15.98 2a5.95 5.95 0 0 1 5.17 3.02M17.51 6h-.02a.49.49 0 0 0-.49.49V8h-2V6.49a.49.49 0 0 0-.49-.49h-.02a.49.49 0 0 0-.49.49v4.02c0 .27.22.49.49.49h.02a.49.49 0 0 0 .49-.49v-1.5h2v1.5c0 .27.22.49.49.49h.02a.49.49 0 0 0 .49-.49V6.49a.49.49 0 0 0-.49-.49m4.48 24H10v-.38c0-.34.28-.62.62-.62H11v-.43c0-.31.25-.57.56-.57h8.88c.31 0 .56.25.56.57V29h.38c.34 0 .62.28.62.62V30zm-1.53-9.64q-.01-.01-.01-.02t-.01-.02a5.16 5.16 0 0 0-4.44-2.53a5.16 5.16 0 0 0-4.44 2.53v.01q0 0-.01.01c-.03.06-.06.13-.06.21c0 .25.2.45.45.45h8.09a.45.45 0 0 0 .45-.45a.4.4 0 0 0-.04-.19"/></g>',
  ),
  Insurance64px_Unavailable: svg(
    64,
    64,
    `<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(1.375)">${fluent.shieldGrey}<g transform="translate(8 8)scale(0.5)"><path d="M7 17l6.5 6.5L26 10" stroke="#FBFBFB" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></g></g>`,
  ),
  Package_tour_64px_Unavailable: svg(
    64,
    64,
    `<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(1.375)">${motifs.tourGrey}</g>`,
  ),
  Train_64px_Unavailable: svg(
    64,
    64,
    '<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(1.375)"><path fill="#9FAEBC" d="M22.59 23.13c-.77.12-1.17.05-1.59.37c-.4.3-.5.5-.86 1.5h.75c.54 0 .73.24.94.55c.17.24.27.41.31.46H9.86c.05-.07.18-.26.34-.51c.19-.31.68-.5.97-.5h.7c0-.74-.44-1.17-.86-1.5c-.39-.3-.81-.37-1.59-.37l-3.02 4.32A2.14 2.14 0 0 0 6 28.68C6 29.41 6.59 30 7.33 30h17.35c.73 0 1.32-.59 1.32-1.32c0-.44-.14-.87-.39-1.23zM24 28H8l.42-.58A1 1 0 0 1 9.23 27h13.54a1 1 0 0 1 .81.42z"/><path fill="#B8C3CD" d="M25 16v1a9 9 0 1 1-18 0v-1z"/><path fill="#CFD6DD" d="M24.83 8.34A8 8 0 0 0 17 2h-2a8 8 0 0 0-7.83 6.36c-.33 1.58.25 2.68.83 4.14c-.47 1.17-1.09 2.23-.94 3.5a9 9 0 0 0 17.89 0c0-1.08-1.23-1.28-1.95-2c.47-1.87 1.95-3.63 1.83-5.66"/><path fill="#C3CCD5" d="M7 14v2h1.5a1.5 1.5 0 0 0 1.5-1.5V14L7.17 8.34A8 8 0 0 0 7 10zm18 0v2h-1.5a1.5 1.5 0 0 1-1.5-1.5V14l2.83-5.66q.17.8.17 1.66z"/><path fill="#D8DEE3" d="M11.5 20a1.5 1.5 0 1 0 0-3a1.5 1.5 0 0 0 0 3m9 0a1.5 1.5 0 1 0 0-3a1.5 1.5 0 0 0 0 3"/><path fill="#9FAEBC" d="M14 18.5a.5.5 0 0 1 .5-.5h3a.5.5 0 0 1 0 1h-3a.5.5 0 0 1-.5-.5"/><path fill="#DFE4E8" d="M10.24 8.97A4 4 0 0 1 14.12 4h3.75a4 4 0 0 1 3.88 4.97l-.79 3.15a5.12 5.12 0 0 1-9.94 0z"/></g>',
  ),
  Visa_64px_Unavailable: svg(
    64,
    64,
    '<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(0.6875)"><rect x="13" y="5" width="38" height="54" rx="6" fill="#ADBAC6"/><path d="M18 5h27a6 6 0 0 1 6 6v42a6 6 0 0 1-6 6H18z" fill="#B8C3CD"/><circle cx="34.5" cy="26" r="10" stroke="#E5E9EC" stroke-width="2.4"/><path d="M24.5 26h20M34.5 16c-6 6-6 14 0 20 6-6 6-14 0-20z" stroke="#E5E9EC" stroke-width="2.4" stroke-linejoin="round"/><path d="M27 45h15M30 50.5h9" stroke="#E5E9EC" stroke-width="2.8" stroke-linecap="round"/></g>',
  ),
  Train_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.train}</g>`),
  Visa_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(0.6875)">${own.passport}</g>`),
  Cruise_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(0.6875)">${own.cruise}</g>`),
  Flight_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.airplane}</g>`),
  Hotel_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.hotel}</g>`),
  Insurance64px: svg(
    64,
    64,
    `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.shield}<g transform="translate(8 8)scale(0.5)">${own.tick}</g></g>`,
  ),
  Package_tour_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.luggage}</g>`),
  Car_Rent_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.automobile}</g>`),
  International_Tour_illus: svg(
    64,
    64,
    `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.globeShowingAsiaAustralia}</g>`,
  ),
  Domestic_Tour_illus: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.desertIsland}</g>`),
  Festival_illus: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(1.375)">${fluent.partyPopper}</g>`),
  Contract_illus: svg(64, 64, `${own.agent}`),
  Line_icon: svg(
    64,
    64,
    `${own.discColor06C755}<path transform="translate(13 13)scale(1.5833)" fill="#FFFFFF" d="${brands.lineColor06C755}"/>`,
  ),
  Messenger_icon: svg(
    64,
    64,
    `${own.discColor0084FF}<path transform="translate(14 14)scale(1.5)" fill="#FFFFFF" d="${brands.messenger}"/>`,
  ),
  Tel_icon: svg(
    64,
    64,
    `${own.discColor47C75C}<path transform="translate(14 14)scale(1.5)" fill="#FFFFFF" d="${mdi.phone}"/>`,
  ),
  Activities_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(0.6875)">${own.balloon}</g>`),
  Activities_64px_Unavailable: svg(
    64,
    64,
    '<circle cx="32" cy="32" r="32" fill="#F3F4F5"/><g transform="translate(10 10)scale(0.6875)"><path d="M32 4C17.5 4 8 14.5 8 27c0 10.5 10 18 15.5 23.5h17C46 45 56 37.5 56 27 56 14.5 46.5 4 32 4z" fill="#C4CDD5"/><path d="M32 4c-9 0-14.5 10.5-14.5 23 0 10 5.5 18 8.5 23.5h12c3-5.5 8.5-13.5 8.5-23.5C46.5 14.5 41 4 32 4z" fill="#E5E9EC"/><path d="M32 4c-3.8 0-5.5 10.5-5.5 23 0 9.5 1.7 17.5 2.8 23.5h5.4c1.1-6 2.8-14 2.8-23.5C37.5 14.5 35.8 4 32 4z" fill="#C4CDD5"/><path d="M26 50.5l1.5 4.5m10.5-4.5L36.5 55" stroke="#B7C3CD" stroke-width="1.6"/><rect x="25.5" y="54" width="13" height="8" rx="2.5" fill="#C8D0D8"/><rect x="25.5" y="54" width="13" height="2.8" rx="1.4" fill="#B3BFC9"/></g>',
  ),
  Cart_illus_64px: svg(64, 64, `${own.disc}<g transform="translate(10 10)scale(0.6875)">${own.cart}</g>`),
};
