type Phones = typeof import('libphonenumber-js/max');
type Sockets = typeof import('socket.io-client');

let phones: Phones;
let sockets: Sockets;

/** Large libraries that stores call at once. The home tab needs none of them: they come with the later screens. */
export async function loadKits(): Promise<void> {
  [phones, sockets] = await Promise.all([import('libphonenumber-js/max'), import('socket.io-client')]);
}

export const isValidPhoneNumber = ((...asked: Parameters<Phones['isValidPhoneNumber']>) =>
  phones.isValidPhoneNumber(...asked)) as Phones['isValidPhoneNumber'];
export const parsePhoneNumberFromString = ((...asked: Parameters<Phones['parsePhoneNumberFromString']>) =>
  phones.parsePhoneNumberFromString(...asked)) as Phones['parsePhoneNumberFromString'];
export const io = ((...asked: Parameters<Sockets['io']>) => sockets.io(...asked)) as Sockets['io'];
