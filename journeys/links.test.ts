/*
 * Drives the app by its links, once by loading it at the link's path and otherwise by handing the
 * link to the app while it runs. One table of links and signs feeds the first two journeys, and
 * the hostile one spoils the links of the same table. hearLinks has to come before the app is
 * loaded, since its script takes effect only at the next start. The journeys that begin with
 * openMember gather flaws in one set and expect it to stay empty.
 */
import type { Locator, Page, Request } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { button, openAsMember } from './account.ts';
import { watchFlaws } from './acrossWatch.ts';
import { offers, openHome } from './flights.ts';
import { hotelCards } from './hotels.ts';
import { handLink, hearLinks } from './links.ts';
import { loadingList } from './myBookings.ts';
import { openApp, phonePage } from './phone.ts';
import { textbox } from './profile.ts';
import { url } from './sandbox.ts';

/**
 * A function of the page and not a locator, so that the table can be built without a page.
 */
type Sign = (page: Page) => Locator;
const text = (words: string | RegExp) => (page: Page) => page.getByText(words);
const heading = (name: string | RegExp) => (page: Page) => page.getByRole('heading', { name });
const named = (name: string | RegExp) => (page: Page) => page.getByRole('button', { name });

/**
 * The day is that of UTC: at 23:00 UTC on 1 January, inDays(30) gives 31 January as YYYY-MM-DD.
 * Counting from now keeps the dates ahead whenever the journeys run.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
/**
 * Leaves out `to`, which each link adds for itself.
 */
const trip = `from=BKK&departureDate=${inDays(30)}&adultCount=1&cabinClass=ECONOMY&currency=THB`;

/** The sample member, and what the services call his unpaid flight and hotel. */
async function openMember() {
  await hearLinks();
  const flaws = await watchFlaws();
  // An advertisement would lie over the screens that follow its own.
  await (await phonePage()).route('**/ads-popups*', (route) => route.fulfill({ json: { data: [] } }));
  const page = await openAsMember();
  // The list is caught while the tab opens, because the id in the flight's link is known only from
  // the service's reply.
  const listed = await loadingList(page, () => button(page, 'Bookings').click());
  // The cast adds a field that the type of loadingList lacks. If DEMO1 is not listed, find gives
  // undefined and this line throws.
  const { deeplink_url } = listed.find(({ booking_id }) => booking_id === 'DEMO1') as { deeplink_url?: string };
  // The wait begins before the link is handed over, so that a quick reply cannot be missed.
  const [reply] = await Promise.all([
    page.waitForResponse('**/getBookingDetail'),
    handLink(page, 'hotel/retrieve?orderIdRef=HOTEL1&contactLastName=jaidee'),
  ]);
  // Takes what follows the first `id=`: a link ending in `?id=abc` gives `abc`. Without a link or
  // an id it is empty.
  const flight = deeplink_url?.split('id=')[1] ?? '';
  return { page, flaws, rows: table(flight, (await reply.json()).data.bookingHeader.reservationId) };
}

/** Each link, and what only its screen shows. `again` is a link to the same screen for something else. */
const table = (flight: string, hotel: string): { link: string; shows: Sign; again?: [string, Sign] }[] => [
  { link: 'flight', shows: named('Search flights') },
  {
    link: `flight/search?${trip}&to=CNX`,
    // Looked for among the offers alone, so that the code standing elsewhere on the page does not
    // count. `again` changes just the destination, and so shows that the new value was taken up.
    shows: (page) => offers(page).getByText('CNX'),
    again: [`flight/search?${trip}&to=HKT`, (page) => offers(page).getByText('HKT')],
  },
  {
    link: 'flight/retrieve?flightBookingKey=DEMO8&passengerLastname=jaidee',
    shows: heading('DEMO8'),
    again: [`flight/retrieve?id=${flight}`, heading('DEMO1')],
  },
  { link: `flight/payment?id=${flight}`, shows: text('Ways to pay') },
  { link: 'hotel', shows: named(/Check-in/) },
  {
    link: 'hotel/search/phuket?numberOfAdults=2',
    shows: (page) => hotelCards(page).getByText('Phuket'),
    again: ['hotel/search/chiang%20mai', (page) => hotelCards(page).getByText('Chiang Mai')],
  },
  {
    link: 'hotel/detail/h100002',
    shows: heading('Riverleaf Bangkok'),
    again: ['hotel/detail?hotelId=h0', text('Nothing found')],
  },
  { link: `hotel/booking/${hotel}`, shows: named(/^Total THB/) },
  {
    link: 'hotel/retrieve?orderIdRef=HOTEL4&contactLastName=jaidee',
    shows: heading('HOTEL4'),
    again: ['hotel/retrieve?orderIdRef=HOTEL6&contactLastName=jaidee', text('Only some of your rooms')],
  },
  { link: `hotel/payment?reservationId=${hotel}`, shows: text('Ways to pay') },
  { link: 'hotel/booking/confirmed/failed?bookingOrderId=HOTEL5', shows: text('From 14.00') },
  { link: 'car', shows: text('Type of car') },
  {
    link: 'car/retrieve?bookingId=CAR5&lastName=jaidee',
    shows: heading('CAR5'),
    again: ['car/retrieve?bookingId=CAR5&lastName=other', text('Nothing found')],
  },
  { link: 'car/comfirm', shows: text('Type of car') }, // no car is chosen
  {
    link: 'deals/coupon?code=fly300',
    shows: text('฿300 off flights within Thailand.'),
    again: ['deals/coupon/TOUR1000', text('฿1,000 off a package tour abroad.')],
  },
  { link: 'deals/redeem/KUDORA500', shows: named('Redeem now') },
  { link: 'tour/search', shows: text('Popular destinations') },
  {
    link: 'tour/list?where=japan',
    shows: text(/^Highlights of Tokyo/),
    again: ['tour/list?where=bali', text(/^Highlights of Bali/)],
  },
  {
    link: 'tour/detail?tourId=1001',
    shows: heading(/^Highlights of Tokyo/),
    again: ['th/tour/detail/1031', heading(/^Rome, Florence/)],
  },
  { link: 'th/tour/bali', shows: text(/^Highlights of Bali/) },
  {
    link: 'tour/retrieve?bookingId=TOUR8&lastName=jaidee',
    shows: heading('TOUR8'),
    again: ['tour/retrieve?bookingId=TOUR4&lastName=jaidee', text('Instalment 1 was not paid in time')],
  },
  {
    link: 'activities/retrieve?bookingId=DEMOA4&holderLastName=jaidee',
    shows: heading('DEMOA4'),
    again: ['activities/retrieve?bookingId=DEMOA5&holderLastName=jaidee', text('Expired')],
  },
  {
    link: `activities/search?keyword=Bangkok&date=${inDays(3)}`,
    shows: text('Old Town temples on foot'),
    again: ['activities/search?keyword=Phuket', (page) => page.getByTestId('activity').getByText('Phuket')],
  },
  {
    link: 'activities/detail?id=skyview-deck',
    shows: text('Fast-track ticket with a drink'),
    again: ['activities/detail?activityId=thai-cooking-class', text('Two-hour session')],
  },
  { link: 'account/email', shows: text('demo@example.com') },
  { link: 'forgot/email?email=pim@example.com&token=t', shows: text('pim@example.com') },
  { link: 'referral?param=R7', shows: text('Did a friend invite you?') },
  { link: 'campaign/miravo?wallet=0x1&hash=signed-0x1&message=hello', shows: heading('Miravo NFT') },
  { link: 'campaign/wallpapers?tag=amazing-asia', shows: named(/Golden hour/) },
  { link: 'points/transfer?transferPoint=100&wendoraId=W0', shows: heading(/Transfer/) },
];

/** A trial press reaches it: nothing lies over it. */
async function expectShown(page: Page, link: string, sign: Sign): Promise<void> {
  // A trial click waits until the element is visible, at rest, enabled and not covered, but does
  // not press. The filter passes over hidden matches, and `first` is needed because a click on
  // several matches throws.
  const press = sign(page).filter({ visible: true }).first().click({ trial: true });
  // A click resolves to undefined, so this passes once the trial does. The second argument names
  // the link in the failure.
  await expect(press, link).resolves.toBeUndefined();
}

test('every link opens its screen from a cold start', async () => {
  const { page, flaws, rows } = await openMember();
  for (const { link, shows } of rows) {
    // The signs are looked up on the page that openMember gave, so this relies on openApp loading
    // into that same page.
    await openApp(`/${link}`);
    await expectShown(page, link, shows);
  }
  expect([...flaws]).toEqual([]);
});

test('every link opens its screen over that of another, and over its own', async () => {
  const { page, flaws, rows } = await openMember();
  const other = `${url}/pages/blog-krabi`;
  // A row with `again` gives two entries in a row, so its second link arrives while the screen of
  // the first is open. A row without it gives one.
  const links = rows.flatMap(({ link, shows, again }) => [[link, shows] as const, ...(again ? [again] : [])]);
  // The last entry is a whole address, which handLink passes on as it is, and its page is expected
  // in a frame.
  for (const [link, shows] of [...links, [other, (page: Page) => page.locator(`iframe[src="${other}"]`)] as const]) {
    await handLink(page, link);
    await expectShown(page, link, shows);
  }
  expect([...flaws]).toEqual([]);
});

test("the sign-in's link brings a guest's address, to a cold start and to the open form", async () => {
  await hearLinks();
  await openHome();
  const page = await openApp('/signin?indexTab=1&email=pim@example.com');
  // Reads the field afresh at each call, so that polling sees the address even if it is filled in
  // after the form appears.
  const address = () => textbox(page, 'E-mail address').inputValue();
  await expect.poll(address).toBe('pim@example.com');
  await handLink(page, 'signin?indexTab=1&email=dao@example.com');
  await expect.poll(address).toBe('dao@example.com');
});

test('a link to a booking closes no form that lies above another booking', async () => {
  await hearLinks();
  const page = await openHome();
  const open = async (number: string) => {
    await handLink(page, `flight/retrieve?flightBookingKey=${number}&passengerLastname=jaidee`);
    await page.getByRole('heading', { name: number }).waitFor();
  };
  // Builds a stack of booking, form, booking. Going back to the open DEMO8 screen for the second
  // link would close the form between them and lose what was typed.
  await open('DEMO8');
  await handLink(page, 'signin?indexTab=1');
  await textbox(page, 'E-mail address').fill('pim@example.com');
  await open('DEMO1');
  // Screens beneath may keep their own Back button in the page; the last one belongs to the screen
  // on top.
  await button(page, 'Back').last().click();
  await page.getByRole('heading', { name: 'DEMO1' }).waitFor({ state: 'detached' });
  expect(await textbox(page, 'E-mail address').inputValue()).toBe('pim@example.com');
});

/**
 * The first value climbs up a path, closes an attribute to add an image, and ends in a cut-off
 * percent escape. spoil encodes it, so one decoding gives it back whole, while a second would
 * throw on that escape.
 */
const HOSTILE = ['../../_sandbox/outbox?"><img src=/_sandbox/outbox>%E0%A4%A', ''];

/** The link with `value` for each of its values, and for the names by which a navigator is steered. */
function spoil(link: string, value: string): string {
  const [path = '', query] = link.split('?');
  const names = [...new URLSearchParams(query).keys(), 'screen', 'params', 'state', 'callback', 'doNotFetch'];
  // Replaces a last segment only where it is a value: `hotel/detail/h100002` loses its id, while
  // `hotel/booking/confirmed/failed` stays, as `failed` does not directly follow one of the listed
  // words. Encoding keeps the slashes of the value within one segment.
  const spoilt = path.replace(/(?<=(detail|search|booking|redeem|th\/tour)\/)[^/]+$/, encodeURIComponent(value));
  return `${spoilt}?${new URLSearchParams(names.map((name) => [name, value]))}`;
}

/** Sound but for one value, so that they get further. */
const EXTREME = [
  `flight/search?${trip}&to=CNX&infantCount=50`,
  `flight/search?${trip}&to=constructor`,
  'hotel/search/phuket?checkIn=9999-12-31',
  'hotel/search/phuket?checkIn=%2B010000-01-01&checkOut=%2B010000-01-02',
  'hotel/detail/h100002?checkIn=9999-12-31&checkOut=%2B010000-01-02',
  'hotel',
  'hotel/search/phuket?numberOfChildren=999999999&agesChildren[0][x]=1',
  'hotel/detail/h100002?checkIn=2030-05-05&checkOut=2030-01-01',
  'tour/list?when=2027-99',
  'tour/list?where=__proto__',
  'activities/detail?id=skyview-deck&date=275760-09-13',
  'points/transfer?wendoraId=W0&transferPoint=-100',
];

/** Gives what waits until the page has drawn some frames without a call: one call often leads to the next. */
function watchCalls(page: Page): () => Promise<void> {
  const open = new Set<Request>();
  let calmFrames = 0;
  // Images are left out, so a slow picture does not hold up the wait.
  const begin = (call: Request) => call.resourceType() !== 'image' && open.add(call);
  const end = (call: Request) => {
    // delete is true only for a call that was counted. The reset also catches a call that began
    // and ended between two frames, which the size of the set would not show.
    if (open.delete(call)) calmFrames = 0;
  };
  page.on('request', begin).on('requestfinished', end).on('requestfailed', end);
  onTestFinished(() => void page.off('request', begin).off('requestfinished', end).off('requestfailed', end));
  return async () => {
    // Ends after six frames in a row with no open call. A call still open after a frame sets the
    // count back to 0, so after four calm frames and one busy one it takes six more.
    for (calmFrames = 0; calmFrames < 6; calmFrames = open.size ? 0 : calmFrames + 1)
      await page.evaluate('new Promise(requestAnimationFrame)');
  };
}

test('hostile values lead no call astray, become no markup and break no screen', async () => {
  const { page, flaws, rows } = await openMember();
  // The pattern allows no question mark before `/_sandbox/`, so the value sent as a mere parameter
  // does not match. A match means that it steered the path of a call or became an image.
  await page.route(/^[^?]*\/_sandbox\//, (route) => {
    flaws.add(`Asked: ${route.request().url()}`);
    return route.abort();
  });
  const rest = watchCalls(page);
  for (const link of [...EXTREME, ...HOSTILE.flatMap((value) => rows.map(({ link }) => spoil(link, value)))]) {
    await handLink(page, link);
    await rest();
    // Checked after each link has come to rest, so that a flaw is put down to the link that caused
    // it.
    expect([...flaws], link).toEqual([]);
  }
  // A sound link must still work after all the others, which shows that the app is still running
  // and taking links.
  await handLink(page, 'flight');
  await button(page, 'Search flights').waitFor();
});
