/*
 * Renders search answers in which one airport occurs twice, then a different answer, and checks
 * that exactly the new rows remain, since React can leave rows behind when siblings share a key.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Airport, CityAirport } from '../../models/search/SearchPlace';
import { AirportListItem } from './AirportListItem';

const airport = (code: string) => ({ code, name: { en: 'Airport' } });
/**
 * Reads the rows in screen order and keeps the first three letters, so "HND - Airport" becomes
 * "HND".
 */
const codes = () => screen.getAllByText(/ - Airport$/).map(({ textContent }) => textContent?.slice(0, 3));

test('an airport that is found under its city and by itself leaves no row behind in the next answer', () => {
  const tokyo = new CityAirport({ city: { code: 'TYO' }, data_list: [airport('HND'), airport('NRT')] });
  const { rerender } = render(<AirportListItem data={[tokyo, new Airport(airport('HND'))]} onPress={() => {}} />);
  expect(codes()).toEqual(['HND', 'NRT', 'HND']);
  rerender(<AirportListItem data={[new Airport(airport('KIX'))]} onPress={() => {}} />);
  expect(codes()).toEqual(['KIX']);
});
