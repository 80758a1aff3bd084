/*
 * Serves the fixed lists behind a form's choices. The place lists narrow from country to district,
 * and each call names in its path the entry chosen one level above.
 */
import { answer } from '../reply.ts';
import type { Service } from '../services.ts';
import { genders, titles } from './people.ts';
import { districts, type Province, provinces, subDistricts } from './provinces.ts';

/** What the member service tells without asking who calls. */
export const memberLookups: Service = (app) => {
  app.get('/CMS/type/titleName', async () => answer(titles));
  app.get('/CMS/type/Gender', async () => answer(genders));

  // A Thai address is chosen in three steps.
  const places = (level: string, choose: (within: string) => readonly Province[]) =>
    app.get<{ Params: { within: string } }>(`/CMS/type/${level}/:within`, async ({ params }) =>
      answer(choose(params.within).toSorted((a, b) => a.name_en.localeCompare(b.name_en))),
    );
  places('state', (country) => (country === 'TH' ? provinces : []));
  // The path gives a text and the list holds numbers, so the id is compared as text. An unknown
  // one gives an empty list.
  places('district', (province) => districts.filter(({ state_id }) => String(state_id) === province));
  places('subdistrict', (district) => subDistricts.filter(({ district_id }) => String(district_id) === district));
};
