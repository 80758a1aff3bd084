/*
 * Imports the large libraries directly, so `loadKits` resolves without loading anything here.
 */
import * as locales from './otherDateLocales';

export { isValidPhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js/max';
export { io } from 'socket.io-client';

export const otherDateLocales = (): typeof locales | undefined => locales;

export const loadKits = async (): Promise<void> => {};
