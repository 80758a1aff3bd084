import { ActivitiesQuery } from '../api/ActivitiesQuery';
import { entriesOf } from '../models/entriesOf';
import { ModelAutoComplete } from '../models/ModelAutoComplete';

/** The activities and places that fit what is typed. Where there are none, the text itself is offered. */
export async function suggestInterests(keyword: string): Promise<readonly ModelAutoComplete[]> {
  const found = entriesOf((await ActivitiesQuery().getAutoComplete({ keyword })).data);
  return (found.length ? found : [{ title: keyword }]).map((item) => new ModelAutoComplete(item));
}
