import { makeAutoObservable } from 'mobx';
import { APIManager } from '../network/APIManager';
import { ContentAPIRequest } from '../network/ContentAPIRequest';
import { Fields } from '../network/Fields';
import { requiredList } from '../network/required';
import { ServiceURLs } from '../network/ServiceURLs';
import { session } from '../session';

class NationalityAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-nationalities`;
}

/** A nationality under the id that the member service keeps it by, named in the language of the moment. */
export class AppNationality {
  id: string | number | undefined;
  /** Two letters: "TH". */
  code: string;
  name: string | undefined;
  icon: string;

  constructor(entry?: unknown) {
    const fields = new Fields(entry);
    const attributes = fields.record('attributes');
    this.id = fields.optionalNumber('id');
    this.code = attributes.text('code');
    this.name = attributes.text(`name_${session.locale}`) || attributes.optionalText('name_en');
    this.icon = attributes.text('icon.url');
    makeAutoObservable(this);
  }
}

/** The nationalities that profiles and saved travellers have. */
class AppNationalities {
  nationalities: readonly AppNationality[] = [];
  /** The nationalities by code. Keeps what an earlier answer named. */
  readonly nationalitiesMap = new Map<string, AppNationality>();

  /** Asks every time: names follow the language. */
  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new NationalityAPIRequest());
    this.nationalities = requiredList(reply, 'data').map((entry) => new AppNationality(entry));
    for (const nationality of this.nationalities) this.nationalitiesMap.set(nationality.code, nationality);
    return 'success';
  }

  getNationalityFromCode(code?: string | null): AppNationality | undefined {
    return this.nationalitiesMap.get(code ?? '');
  }
}

export const AppNationalityManager = new AppNationalities();
