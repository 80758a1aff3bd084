import { ServiceURLs } from '@/core/network/ServiceURLs';
import { readUrl } from '@/platform/links/readUrl';

/** Card numbers travel encrypted. Only a payment service on the builder's own machine does without. */
export function isBankAddress(address: string): boolean {
  const protocol = readUrl(address)?.protocol;
  return protocol === 'https:' || (protocol === 'http:' && ServiceURLs.sabuypayRetrieve.startsWith('http:'));
}
