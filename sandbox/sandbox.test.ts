/*
 * Starts one sandbox on a free port and checks it over real HTTP: content queries, labels,
 * pictures, links, faults and payments. The tests share its world, which some of them also read or
 * change directly. Faults are emptied after each test; other changes, such as the payment that is
 * pushed, stay until the sandbox stops. Many expectations are worked out from the content itself,
 * so added content is checked too.
 */
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { readLabels } from './content/labels.ts';
import { tables } from './content/tables.ts';
import { startSandbox } from './server.ts';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.stop());
// A fault left behind by one test could disturb the calls of the next. Setting the length empties
// the same array that the world holds.
afterEach(() => {
  sandbox.world.faults.length = 0;
});

interface Entry {
  readonly id: number;
  readonly attributes: Record<string, unknown>;
}
const ask = (path: string) => fetch(sandbox.url + path);
const table = async (path: string) => ((await (await ask(`/api/${path}`)).json()) as { data: Entry[] }).data;
/**
 * Keeps the order of the reply, which the cases about sorting depend on.
 */
const fields = async (path: string, field: string) => (await table(path)).map(({ attributes }) => attributes[field]);

// Each row holds a name, a query, the field to read and its expected values. The case with two
// fields asks for TH and for Laos at once: no record is both, so the empty result shows that the
// second filter counts too.
it.each([
  ['one field', 'app-menus?filters[key][$eq]=product.flight', 'key', ['product.flight']],
  ['any letter case', 'app-countries?filters[code][$eqi]=th', 'name_en', ['Thailand']],
  [
    'a related record',
    'content-promotions?filters[key][key][$eqi]=Home.Content.Promotion',
    'title',
    ['Picked for you'],
  ],
  ['a related record that is not there', 'content-promotions?filters[key][key][$eqi]=other', 'title', []],
  [
    'two fields at once',
    'app-countries?filters[$and][0][code][$eq]=TH&filters[$and][1][name_en][$eq]=Laos',
    'code',
    [],
  ],
  ['the newest first', 'app-languages?sort=id:DESC&pagination[limit]=2', 'language_code', ['ZH', 'EN']],
  ['an order of its own', 'payment-credit-cards?sort[0]=order:desc&pagination[limit]=1', 'key', ['amex']],
])('finds records by %s', async (_name, path, field, found) => {
  expect(await fields(path, field)).toEqual(found);
});

// The expected names stand in the order of the list that is filtered below, not in that of the
// reply. A star brings one level of relations, a dotted path brings each step on its way, and
// "deep" brings them all.
it.each([
  ['', []],
  ['populate=icon, Content', ['icon', 'Content']],
  ['populate[0]=Content.image', ['Content', 'image']],
  ['populate=*', ['icon', 'Content']],
  ['populate=deep', ['icon', 'Content', 'image', 'image_writer']],
])('sends related records only where a query names them: "%s"', async (query, sent) => {
  const text = await (await ask(`/api/content-blogs?${query}`)).text();
  // Searching the raw JSON text for the quoted name finds a relation at any depth.
  expect(['icon', 'Content', 'image', 'image_writer'].filter((name) => text.includes(`"${name}":`))).toEqual(sent);
});

it('keeps the keys of consents and policies in every language, or the gate would come back', async () => {
  for (const name of ['app-consents', 'app-policies']) {
    const [english, thai] = await Promise.all([table(`${name}?locale=en`), table(`${name}?locale=th`)]);
    // Compares the order too, as both lists of pairs must be equal place by place.
    const keys = (entries: Entry[]) => entries.map(({ attributes: { key, type } }) => [key, type]);
    expect(keys(thai)).toEqual(keys(english));
    // Equal keys would also come from a service that ignores the locale; different details show
    // that it does not.
    expect(thai.map(({ attributes }) => attributes.detail)).not.toEqual(
      english.map(({ attributes }) => attributes.detail),
    );
  }
});

it('has an English and a Thai text for every label, and each label once', () => {
  const labels = readLabels();
  expect(labels.filter(({ key, en, th }) => !key || !en || !th)).toEqual([]);
  // Sorted, because the two languages may put the same placeholders in a different order. A label
  // without any gives an empty list.
  const placeholders = (text: string) => (text.match(/{{\w+}}/g) ?? []).sort();
  expect(labels.filter(({ en, th }) => String(placeholders(en)) !== String(placeholders(th)))).toEqual([]);
  const keys = labels.map(({ key }) => key);
  // `indexOf` finds the first place of a key, so only its repetitions remain.
  expect(keys.filter((key, at) => keys.indexOf(key) !== at)).toEqual([]);
});

/** Every text anywhere in a value; texts that hold JSON are looked into. One that begins with "{{" is a label's. */
function texts(value: unknown): string[] {
  // A text that opens like JSON but cannot be parsed throws here, which fails the test that asked.
  if (typeof value === 'string') return /^(\[|{(?!{))/.test(value) ? texts(JSON.parse(value)) : [value];
  // Covers arrays and objects alike; numbers, booleans and null yield nothing.
  return value && typeof value === 'object' ? Object.values(value).flatMap(texts) : [];
}

/** Whether a browser can read the markup: every tag closed, nothing left unescaped. */
function wellFormed(markup: string): boolean {
  // The names of the tags still open, innermost last. A closing tag must match the last one: g,
  // then a, then the end of g takes "a" off the stack and fails.
  const open: string[] = [];
  // Matches a tag only if its attributes are in double quotes and hold no bare "<" or "&". Any
  // other tag is left in the text, where the last check finds its "<".
  const tag = /<(\/?)([\w:]+)(?:\s+[\w:-]+="(?:[^"<&]|&\w+;)*")*\s*(\/?)>/g;
  let closed = true;
  const rest = markup.replace(tag, (_tag, end: string, name: string, empty: string) => {
    // A tag that closes itself is neither pushed nor popped. Once `closed` is false, popping
    // stops, as the result is settled.
    if (end) closed &&= open.pop() === name;
    else if (!empty) open.push(name);
    return '';
  });
  // What remains is the text between the tags. Only entities made of word characters pass, so a
  // numeric one with "#" counts as unescaped.
  return closed && !open.length && !/<|&(?!\w+;)/.test(rest);
}

it('answers every picture and page that the content names', async () => {
  const { world } = sandbox;
  // Each table is a function of the world and the locale, so both languages are gathered: a
  // picture may be named in one of them alone.
  const named = Object.values(tables).flatMap((rows) => ['en', 'th'].flatMap((locale) => texts(rows(world, locale))));
  const addresses = new Set(named.filter((text) => /^http.*\/(pictures|pages)\//.test(text)));
  // These two lie outside the pictures and pages paths, so the pattern above would not pick them
  // up.
  addresses.add(`${sandbox.url}/production/application/v4/consent_image.png`);
  addresses.add(`${sandbox.url}/tiles/12/3166/1957.png`);
  const faulty: string[] = [];
  for (const address of addresses) {
    const reply = await fetch(address);
    const text = await reply.text();
    // Pages have to be HTML. Everything else has to be SVG, even where the address ends in .png.
    const right = address.includes('/pages/')
      ? reply.headers.get('content-type')?.startsWith('text/html')
      : reply.headers.get('content-type') === 'image/svg+xml' && wellFormed(text);
    // "NaN" or "undefined" in the text shows that a value was missing when it was put together.
    if (!reply.ok || !right || /NaN|undefined/.test(text)) faulty.push(`${reply.status} ${address}`);
  }
  expect(faulty).toEqual([]);
  // Guards the loop itself: with few or no addresses gathered, the list of faulty ones would be
  // empty as well.
  expect(addresses.size).toBeGreaterThan(250);
}, 30_000);

it('leads from home only into products that are switched on', async () => {
  const switches = new Map(
    (await table('app-menus?pagination[limit]=1000')).map(({ attributes }) => [attributes.key, attributes.visible]),
  );
  // From the first part of an app link to the menu key that switches the product on.
  const products = {
    flight: 'product.flight',
    hotel: 'product.hotel',
    car: 'product.car.rental',
    tour: 'product.tour',
    deals: 'tab.bar.deal',
  };
  const [{ attributes: blocks } = { attributes: {} }] = await table('content-contollers?populate=Content');
  const keys = texts(blocks);
  const shown = [
    'content-members',
    'content-promotions',
    'content-flash-sales',
    'content-coupons',
    'content-coupon-specials',
  ];
  // Hotels count only if the home page has a block for them.
  if (keys.includes('home.content.hotel')) shown.push('content-hotels');
  const links = (await Promise.all(shown.map((name) => table(`${name}?populate=Content`))))
    .flatMap(texts)
    .filter((text) => text.startsWith('vovazuzodizov:///'));
  const opened = new Set(links.map((link) => link.split(/[/?]/)[3] as keyof typeof products));
  // Shows that links were found at all, without which the next check would pass on nothing.
  expect(opened).toContain('flight');
  // A product that is not in the map above has no switch and is reported too.
  expect([...opened].filter((product) => !switches.get(products[product]))).toEqual([]);
});

it('draws a name alike each time, and other names differently', async () => {
  const draw = async (name: string) => (await ask(`/pictures/place/600x400/${name}.jpg`)).text();
  const [first, again, other] = await Promise.all(['krabi-islands', 'krabi-islands', 'phi-phi-islands'].map(draw));
  expect(again).toBe(first);
  expect(other).not.toBe(first);
});

it('makes calls slow, refused or cut off', async () => {
  const fault = (body: object) =>
    fetch(`${sandbox.url}/_sandbox/faults`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  // One time only, so the second call must get through again.
  await fault({ path: '/api/app-menus', kind: 'refused', times: 1 });
  expect((await ask('/api/app-menus')).status).toBe(503);
  expect((await ask('/api/app-menus')).status).toBe(200);

  await fault({ path: '/api/app-menus', kind: 'cut', times: 1 });
  // A cut connection has no status; `fetch` itself rejects.
  await expect(ask('/api/app-menus')).rejects.toThrow();

  await fault({ path: '/api/app-menus', kind: 'slow', ms: 120 });
  const start = performance.now();
  expect((await ask('/api/app-menus')).status).toBe(200);
  // Ten milliseconds less than the delay asked for, to leave room for inexact timers.
  expect(performance.now() - start).toBeGreaterThan(110);

  expect((await fault({ path: '', kind: 'slow' })).status).toBe(400);
});

it('settles an open payment from the control page', async () => {
  const settled: string[] = [];
  const payment = { reference: 'P-1', title: 'A flight', amount: 990, currency: 'THB', expires: new Date() };
  sandbox.world.payments.push({ ...payment, ways: { 'Paid by QR': () => settled.push('P-1') } });
  const settle = (reference: string, way: string) =>
    fetch(`${sandbox.url}/_sandbox/payments/${reference}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ way }),
    });
  // Every object inherits `toString`, so the 404 shows that only the ways listed in the payment
  // count.
  expect((await settle('P-1', 'toString')).status).toBe(404);
  expect((await settle('P-1', 'Paid by QR')).status).toBe(200);
  expect(settled).toEqual(['P-1']);
});
