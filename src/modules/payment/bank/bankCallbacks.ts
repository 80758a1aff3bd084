import { readUrl } from '@/platform/links/readUrl';
import type { CardForm } from './cardAtHand';

const place = ({ origin, pathname }: URL) => origin + pathname;

/** An address at which the bank's page has ended. */
export interface BankCallback {
  /** Why the bank refused; it may be absent. */
  readonly resultCode?: string;
  /** The bank says that it paid. Whether it did is for the payment service to say. */
  readonly isApproved: boolean;
}

/**
 * Reads the addresses that a bank's page goes through, and tells which of them end it. Each address is reported
 * several times and counts once.
 */
export function bankCallbacks({ successCallback = '', failCallback = '' }: Partial<CardForm>) {
  const ends = [readUrl(successCallback), readUrl(failCallback)];
  let handled: string | undefined;
  return (address: string): BankCallback | undefined => {
    const url = readUrl(address);
    if (!url) return undefined;
    const [code, key] = [url.searchParams.get('code'), url.searchParams.get('secure_key')];
    const visit = JSON.stringify([place(url), code, key]);
    if (visit === handled) return undefined;
    handled = visit;
    const isEnd = ends.every(Boolean) && ends.some((end) => end && place(end) === place(url));
    if (code !== '00' && code !== '01' && !key && !isEnd) return undefined;
    const resultCode = url.searchParams.get('resultCode') ?? undefined;
    return { resultCode, isApproved: (resultCode ?? code) === '00' };
  };
}
