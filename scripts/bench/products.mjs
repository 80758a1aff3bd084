import { byId } from './phone.mjs';

/**
 * The way through each product, by its tile on the home tab: `fill` completes its search form, which keeps that for the
 * run; `search` leads to the list of `card`s; `open` leads from there to the page that shows `detail`.
 */
export const products = {
  Flights: {
    folder: 'flight',
    search: 'Search flights',
    // Cards change places until all have come, and are then counted.
    card: /^\(\d+\)$/,
    open: ['Details'],
    detail: 'Flight details',
  },
  Hotels: {
    folder: 'hotel',
    async fill(phone) {
      await phone.tap(/^Type a place/);
      await phone.type('Bangkok');
      await phone.see(/ Airport$/);
      await phone.tap(/^Bangkok$/);
    },
    search: 'Search',
    card: byId('hotel'),
    open: [byId('hotel-name')],
    detail: 'Select room',
  },
  Cars: {
    folder: 'carRent',
    async fill(phone) {
      await phone.tap('City, airport or place');
      await phone.type('cnx');
      await phone.tap(/^Chiang Mai Airport/);
    },
    search: 'Search',
    card: byId('car'),
    open: [byId('car'), byId('company')],
    detail: 'Car features',
  },
  Tours: {
    folder: 'tour',
    async fill(phone) {
      await phone.tap('Country, city or tour');
      await phone.type('jap');
      await phone.tap('Japan');
    },
    search: 'Search',
    card: /^Tour code :/,
    open: [/^Tour code :/],
    detail: '[role=tablist]:not([inert] *)',
  },
  Activities: {
    folder: 'activities',
    async fill(phone) {
      await phone.tap('A place or an activity');
      await phone.type('bang');
      await phone.tap('Bangkok');
    },
    search: 'Search',
    card: byId('activity'),
    open: [byId('activity')],
    detail: byId('package'),
  },
};

/** Goes from the home tab to the list of a product. */
export async function openList(phone, name, isFilled = false) {
  const { fill, search, card } = products[name];
  await phone.tap(name);
  if (!isFilled) await fill?.(phone);
  await phone.tap(search);
  await phone.see(card);
}
