export { isValidPhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js/max';
export { io } from 'socket.io-client';

export const loadKits = async (): Promise<void> => {};
