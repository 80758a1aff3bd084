type Phones = typeof import('libphonenumber-js/max');
type Sockets = typeof import('socket.io-client');
type Locales = typeof import('./otherDateLocales');

let phones: Phones;
let sockets: Sockets;
let locales: Locales | undefined;

/** Large libraries that stores call at once. The home tab needs none of them: they come with the later screens. */
export async function loadKits(): Promise<void> {
  [phones, sockets, locales] = await Promise.all([
    import('libphonenumber-js/max'),
    import('socket.io-client'),
    import('./otherDateLocales'),
  ]);
}

export const otherDateLocales = () => locales;
export const isValidPhoneNumber = ((...asked: Parameters<Phones['isValidPhoneNumber']>) =>
  phones.isValidPhoneNumber(...asked)) as Phones['isValidPhoneNumber'];
export const parsePhoneNumberFromString = ((...asked: Parameters<Phones['parsePhoneNumberFromString']>) =>
  phones.parsePhoneNumberFromString(...asked)) as Phones['parsePhoneNumberFromString'];
export const io = ((...asked: Parameters<Sockets['io']>) => sockets.io(...asked)) as Sockets['io'];
