/** Gives the browser the answers that a phone keeps after its first start: the gate would stand before the home tab. */
export async function passConsent(page, url) {
  const tables = await Promise.all(
    ['app-consents', 'app-policies'].map(async (table) => (await fetch(`${url}/api/${table}`)).json()),
  );
  const answers = tables.flatMap(({ data }) => data.map(({ attributes }) => attributes.key));
  await page.prepare((keys) => {
    for (const key of keys) localStorage.setItem(key, 'true');
  }, answers);
}
