/*
 * Renders the summary with real quotation and offer models and reads the amounts back from the
 * page. The builders make raw quotation entries, one per traveller and journey, so head counts and
 * sums follow from the length of the list.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { QuotationResponse } from '../../models/booking/QuotationResponse';
import { SearchResult } from '../../models/results/SearchResult';
import { FlightSelectedSummaryModal } from './FlightSelectedSummaryModal';

const offer = (from: string, to: string) =>
  new SearchResult({
    departureDate: '2027-03-04T07:05:00+07:00',
    journeys: [{ segments: [{ flightDetail: { sourceAirport: from, destinationAirport: to } }] }],
  });
/**
 * Without a third argument both prices are equal, so the amount carries no discount.
 */
const amount = (category: string, fullPrice: number, sellingPrice = fullPrice) => ({
  category,
  fullPrice,
  sellingPrice,
});
/**
 * `fares(0, 3, 1000)` gives three entries for the first journey, which must show as 3 travellers
 * and 3,000.
 */
const fares = (journeyIndex: number, travellers: number, price: number, extra: object[] = []) =>
  Array.from({ length: travellers }, (_, passengerIndex) => ({
    journeyIndex,
    passengerIndex,
    totalSellingPrice: price,
    amounts: [amount('FARE', price), ...extra],
  }));
const quote = (data_list: object[]) => new QuotationResponse({ currency: { code: 'THB' }, data_list });

const [there, back] = [offer('BKK', 'CNX'), offer('CNX', 'BKK')];
const taxes = [amount('TAX', 100), amount('APP_SERVICE_FEE', 20)];
const draw = (data: SearchResult[], quotation?: QuotationResponse, more: object = {}) => {
  const [onClose, onSubmit] = [vi.fn(), vi.fn()];
  render(
    <FlightSelectedSummaryModal
      visible
      loading={false}
      isSplitFlight={false}
      data={data}
      quotation={quotation}
      onClose={onClose}
      onSubmit={onSubmit}
      {...more}
    />,
  );
  return onSubmit;
};
/**
 * The parent's text joins the traveller count and the amount without a space, hence
 * "travelers3,000" in the expected strings.
 */
const banners = () => screen.getAllByText(/modal.summary.travelers/).map((line) => line.parentElement?.textContent);

test.each([
  ['a one-way trip', [there], fares(0, 3, 1000), false, ['3 flight.modal.summary.travelers3,000'], '3,000 THB'],
  [
    'two offers, each with its own price',
    [there, back],
    [...fares(0, 1, 1000), ...fares(1, 1, 1500)],
    false,
    ['1 flight.modal.summary.travelers1,000', '1 flight.modal.summary.travelers1,500'],
    '2,500 THB',
  ],
  [
    'one fare for both ways',
    [there, back],
    [...fares(0, 2, 4000), ...fares(1, 2, 0)],
    true,
    ['2 flight.modal.summary.travelers8,000'],
    '8,000 THB',
  ],
])('sums up %s', (_name, data, list, isSplitFlight, expected, total) => {
  // With one fare for both ways the second journey's entries are 0: a single banner shows 2 x
  // 4,000 = 8,000.
  draw(data, quote(list), { isSplitFlight });
  expect(banners()).toEqual(expected);
  // Each offer shows its two airports, also when both journeys share one banner.
  expect(screen.getAllByText(/^(BKK|CNX)$/)).toHaveLength(2 * data.length);
  // The total may be split over nested elements, so whole text contents are compared, and more
  // than one ancestor may match.
  expect(screen.getAllByText((_text, element) => element?.textContent === total).length).toBeGreaterThan(0);
  expect(screen.queryByText('flight.modal.summary.tax.and.fee')).toBeNull();
  expect(screen.queryByText('flight.modal.summary.discount')).toBeNull();
});

test('names what comes on top, and what is taken off', () => {
  // The extra FARE amount costs 250 instead of 500 and is the sole source of the discount.
  draw([there], quote(fares(0, 1, 1000, [...taxes, amount('FARE', 500, 250)])));
  const beside = (title: string) => screen.getByText(`flight.modal.summary.${title}`).nextElementSibling?.textContent;
  expect(['tax.and.fee', 'processing.fee', 'discount'].map(beside)).toEqual(['100 THB', '20 THB', '-250 THB']);
});

test('goes on only with a price', async () => {
  const submit = draw([there], undefined, { loading: true });
  const button = screen.getByRole('button', { name: 'flight.price.bar.button.continue' });
  // Skips the pointer-events check of user-event, so the click is sent even to a button styled as
  // disabled, and the handler's silence is what gets tested.
  await userEvent.click(button, { pointerEventsCheck: 0 });
  expect(submit).not.toHaveBeenCalled();
  expect(screen.queryByText('flight.modal.summary.title')).toBeNull();
});
