import { readUrl } from '@/platform/links/readUrl';
import { PaymentResponseCodeManager } from '../managers/PaymentResponseCodeManager';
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
  const [success, fail] = [successCallback, failCallback].map((end) => {
    const url = readUrl(end);
    return url && place(url);
  });
  let handled: string | undefined;
  return (address: string): BankCallback | undefined => {
    const url = readUrl(address);
    if (!url) return undefined;
    const [code, key] = [url.searchParams.get('code'), url.searchParams.get('secure_key')];
    const visit = JSON.stringify([place(url), code, key]);
    if (visit === handled) return undefined;
    handled = visit;
    const isEnd = !!success && !!fail && [success, fail].includes(place(url));
    if (code !== '00' && code !== '01' && !key && !isEnd) return undefined;
    const resultCode = url.searchParams.get('resultCode') || undefined;
    const reason = resultCode ?? code ?? '';
    // A bank may have a code of its own for success, or none: then the address says it.
    const isSuccess = success !== fail && place(url) === success && !PaymentResponseCodeManager.has(reason);
    return { resultCode, isApproved: reason === '00' || isSuccess };
  };
}
