/*
 * Splits the reply for the hotel page into section models. The constructor takes out `data` once
 * and gives the section models their own raw values, not a `Fields` object. The hotel info and the
 * search criteria are the exceptions and receive the whole of `data`. No section takes anything
 * from another, so their order does not matter.
 */
import { Fields } from '@/core/network/Fields';
import { ModelHotelInfo } from '../rooms/ModelHotelInfo';
import { ModelRoomDetailSearch } from '../rooms/ModelRoomDetailSearch';
import { ModelCertificate } from './ModelCertificate';
import { ModelContentPolicies } from './ModelContentPolicies';
import { ModelFacilitiesAndServices } from './ModelFacilitiesAndServices';
import { ModelHighlight } from './ModelHighlight';
import { ModelLanguageSpoken } from './ModelLanguageSpoken';
import { ModelLocalInformation } from './ModelLocalInformation';
import { ModelTimeOfStay } from './ModelTimeOfStay';
import { readList } from './readList';

/**
 * Fixes the parent's second argument to `hotelInformation`, so the caller passes the whole of
 * `data` and not the section.
 */
export class ModelContentHotelInfo extends ModelHotelInfo {
  constructor(data?: unknown) {
    super(data, 'hotelInformation');
  }
}

/**
 * All that the hotel page tells. Unless the service says otherwise, a section is shown when its short list is filled
 * and offers more when its full list is.
 */
export class ModelHotelContent {
  readonly hotelInfo: ModelContentHotelInfo;
  readonly timeOfStay: ModelTimeOfStay;
  readonly searchCriteria: ModelRoomDetailSearch;
  readonly highlight: ModelHighlight;
  readonly facilitiesAndServices: ModelFacilitiesAndServices;
  readonly certificates: readonly ModelCertificate[];
  readonly policies: ModelContentPolicies;
  readonly languageSpoken: ModelLanguageSpoken;
  readonly localInformation: ModelLocalInformation;
  readonly languageCode?: string;
  readonly notes: readonly { readonly text: string; readonly isHtml: boolean }[];

  constructor(body?: unknown) {
    // The raw value is kept beside its `Fields`, because two of the models below take the object
    // itself.
    const data = new Fields(body).value('data');
    const fields = new Fields(data);
    this.hotelInfo = new ModelContentHotelInfo(data);
    this.timeOfStay = new ModelTimeOfStay(fields.value('timeOfStay'));
    this.searchCriteria = new ModelRoomDetailSearch(data);
    this.highlight = new ModelHighlight(fields.value('highlightsInformation'));
    this.facilitiesAndServices = new ModelFacilitiesAndServices(fields.value('facilitiesInformation'));
    this.certificates = fields.list('certificate').map((entry) => new ModelCertificate(entry));
    this.policies = new ModelContentPolicies(fields.value('policiesInformation'));
    this.languageSpoken = new ModelLanguageSpoken(fields.value('languageSpokenInformation'));
    this.localInformation = new ModelLocalInformation(fields.value('localInformation'));
    this.languageCode = fields.optionalText('languageCode');
    // Filtering comes after reading, so a null entry and `{ Text: '' }` both end as empty text and
    // are dropped. The notes that stay are marked as HTML, whatever they hold.
    this.notes = readList(fields, 'notes', (note) => ({ text: note.text('Text'), isHtml: true })).filter(
      ({ text }) => text,
    );
  }
}
