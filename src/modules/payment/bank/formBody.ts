/*
 * Writes a card as name=value pairs joined by &, taking the names from a fixed list, so further
 * properties of the object are never sent.
 */
import type { CardForm } from './cardAtHand';

/**
 * encodeURIComponent leaves ! ' ( ) * as they are; the second step writes them as codes too, so '
 * becomes %27.
 */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/** What the bank's page is sent: these fields alone, in this order. */
const fields = [
  'brandIdentifier',
  'cardHolder',
  'cardNo',
  'epMonth',
  'epYear',
  'failCallback',
  'orderRef',
  'productIdentifier',
  'securityCode',
  'successCallback',
  'success_url',
] as const;

export const formBody = (card: CardForm): string =>
  fields
    .flatMap((name) => {
      const value = card[name];
      // An undefined field is left out, but an empty one is sent as its name and =.
      return value === undefined ? [] : `${name}=${encode(String(value))}`;
    })
    .join('&');
