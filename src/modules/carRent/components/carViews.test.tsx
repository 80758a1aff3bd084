/*
 * Renders pieces of the car module and checks what a user would read or set off: names, prices,
 * opened links, frames and facility chips. One rental fixture is awaited at the top of the module
 * and shared by the tests that need its stores. Where links are pressed, spies take the place of
 * the real opening, and the tests count the calls or read the address passed to them.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { CM } from '@/common/components/Base/theme/CM';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { emptyPhoneNumber } from '@/core/lookups/phoneNumbers';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { links } from '@/platform/links/links';
import { carRental } from '../../../../test/rentCar';
import { CarIconManager } from '../managers/CarIconManager';
import { CarFacility } from '../models/CarFacility';
import { CarBookingRecord } from '../models/retrieve/CarBookingRecord';
import { PromotionResponse } from '../models/search/PromotionResponse';
import type { CarScreenProps } from '../routes';
import { CarPageBlankScreen } from '../screens/detail/CarPageBlankScreen';
import { CarContactCard } from './CarContactCard';
import { CarCounterBlock } from './detail/CarCounterBlock';
import { CarStatusRow } from './detail/CarStatusRow';
import { CarPriceDetail } from './price/CarPriceDetail';
import { CarModelCard } from './results/CarModelCard';
import { CarPromotions } from './search/CarPromotions';

const { cars, search } = await carRental();
/**
 * The mock records the call and resolves to true, so a press leaves no page and the address can be
 * read afterwards.
 */
const watchLinks = () => vi.spyOn(links, 'open').mockResolvedValue(true);

// The checkout store is filled with OTHER MAN on purpose: the card must print the person handed to
// it in userContact. The phone value 07400123456 is expected as 07400-123456 behind its code in
// brackets.
test('a booking shows its own person, whoever the open checkout holds', async () => {
  await CountryPhoneCodeManager.fetch();
  const other = { title: 'MR', selectedTitleIndex: 0, firstName: 'OTHER', familyName: 'MAN', email: '' };
  cars().CarContactUIStore.contactUser = { contactor: null, diver: { ...other, mobileNumber: emptyPhoneNumber() } };
  const driverDetail = { firstName: 'JANE', lastName: 'DOE', phone: { phoneCode: '+44', value: '07400123456' } };
  render(<CarContactCard type="diver" userContact={new CarBookingRecord({ driverDetail }, 'en').diver} />);
  expect(screen.getByText('JANE DOE')).toBeTruthy();
  expect(screen.getByText('(+44) 07400-123456')).toBeTruthy();
});

// The columns are the address, the pages opened by each of the two components, and the total calls
// to the deeplink parser. The https address is opened by the banner and by the voucher, hence 2 *
// 1 = 2. The app's own scheme opens no page and reaches the parser once in total. The script
// address must reach neither.
test.each([
  ['https://cars.example/offer', 1, 0],
  ['vovazuzodizov:///car', 0, 1],
  ['javascript:alert(1)', 0, 0],
])('a banner and a voucher that lead to %s', async (address, pages, screens) => {
  const open = watchLinks();
  vi.spyOn(CM, 'getScreenWidthWithMainPadding').mockReturnValue(358);
  const parse = vi.spyOn(DeeplinkManager, 'parse').mockResolvedValue();
  render(
    <>
      <CarPromotions banners={[new PromotionResponse({ deeplink: address })]} />
      <CarStatusRow carData={new CarBookingRecord({ eVoucherUrl: address }, 'en').carData} />
    </>,
  );
  for (const button of screen.getAllByRole('button')) await userEvent.click(button);
  expect([open.mock.calls.length, parse.mock.calls.length]).toEqual([2 * pages, screens]);
});

// An https address gives one iframe, while a script address must give none at all.
test.each([
  ['https://cars.example/terms', 1],
  ['javascript:alert(1)', 0],
])('terms at %s are drawn in %d frames', (url, frames) => {
  // Only the url parameter is supplied; the cast covers the other navigation props.
  const screenProps = { route: { params: { url } } } as CarScreenProps<'CarPageBlank'>;
  const { container } = render(<CarPageBlankScreen {...screenProps} />);
  expect(container.querySelectorAll('iframe')).toHaveLength(frames);
});

// A button's name is its aria label if it has one, else its joined text. The card is thus matched
// by its text with the price of 880 a day, and the tag by a label that ties 830 to the member
// price and to the model.
test('a car of the list says what it costs, and its tag whose price it tells', async () => {
  await search();
  const car = cars().CarListUIStore.modelList.find(({ model }) => model === 'Tessano Mio');
  render(car && <CarModelCard item={car} onPress={() => {}} />);
  const names = screen.getAllByRole('button').map((button) => button.ariaLabel ?? button.textContent);
  expect(names).toEqual([
    expect.stringMatching(/^Tessano Mio *THB880common.car.day/),
    'THB830 car.price.tag.member, Tessano Mio',
  ]);
});

// Unescaped, the & would start a new parameter and the # a fragment. Parsing the opened address
// again must give exactly one parameter, q, with the name and the coordinates whole.
test("a counter's name cannot change the map's address", async () => {
  const open = watchLinks();
  render(<CarCounterBlock counterData={{ name: 'A&B #1', latlon: { porLatitude: '18.7', porLongitude: '98.9' } }} />);
  await userEvent.click(screen.getByRole('button'));
  expect([...new URL(String(open.mock.calls[0]?.[0])).searchParams]).toEqual([['q', 'A&B #1@18.7,98.9']]);
});

// The amounts arrive as strings with a thousands separator, and the two decimals must survive. The
// reply holds 3,289.50 twice, and exactly two texts must begin with it.
test('a bill writes satang as the payment does', () => {
  const reply = { currency: 'THB', amountWithoutFee: '3,289.50', paymentInfo: { products: [{ amount: '3,289.50' }] } };
  render(<CarPriceDetail pricedCar={new CarBookingRecord(reply, 'en').pricedCar} />);
  expect(screen.getAllByText(/^3,289\.50/)).toHaveLength(2);
});

// The limit is applied before the icon check: the first four are door, sunroof, seat and air, and
// sunroof drops out for want of an icon, which leaves three. Without a limit all five are looked
// at and four remain.
test('chips are made of the first facilities that have an icon', () => {
  const facilities = ['door', 'sunroof', 'seat', 'air', 'usb'].map(
    (name) => new CarFacility({ key: `car.type.${name}`, keyShort: name }),
  );
  expect(CarIconManager.facilityShort(facilities, 4).map(({ text }) => text)).toEqual(['door', 'seat', 'air']);
  expect(CarIconManager.facilityShort(facilities)).toHaveLength(4);
});
