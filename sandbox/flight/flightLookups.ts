import { countries } from '../geography/countries.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { Service } from '../services.ts';

/** The flight service's lists of countries. Their records lie in "data_list", without an envelope. */
export const flightLookups: Service = (app, world) => {
  app.get('/flight/api/countryPhoneCode', async () => ({
    data_list: countries.map(({ id, code, dialCode, en, th }) => ({
      id,
      code: dialCode,
      country: {
        code,
        name: { en },
        name_locale: { th, en },
        flag_icon_url: pictureUrl(world, 'flag', code, { width: 60, height: 40 }),
      },
    })),
  }));

  // Latin names in every language: the passport forms accept no others.
  app.get('/flight/api/nationalities', async () => ({
    data_list: countries.map(({ id, code, nationality: name }) => ({ id, code, name })),
  }));
};
