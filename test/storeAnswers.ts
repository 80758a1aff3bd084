import { StorageManager } from '@/core/device/StorageManager';
import { ServiceURLs } from '@/core/network/ServiceURLs';

/** The phone of a traveller who has agreed to everything that the consent gate asks. */
export async function storeAnswers(): Promise<void> {
  for (const table of ['app-consents', 'app-policies']) {
    const { data } = await (await fetch(`${ServiceURLs.cmsContent}/${table}`)).json();
    for (const { attributes } of data) await StorageManager.default.setData([[attributes.key, 'true']]);
  }
}
