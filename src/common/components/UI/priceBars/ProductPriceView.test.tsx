/*
 * Checks the text that the price view puts together from its props, then the label and the press
 * of its promotion tag. Whole strings are compared, so order, spaces and the place of the currency
 * sign count as well.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentProps } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { ProductPriceView } from './ProductPriceView';

// Only THB gets a sign here; any other code comes back as it is, which is why `XXX1,290` and
// `USD99` are expected below.
beforeEach(() => {
  vi.spyOn(CurrencyManager, 'getSymbol').mockImplementation((id) => (id === 'THB' ? '฿' : id));
});

/**
 * The fraction shows whether decimals are cut: 1290.5 gives `1,290` by default and `1,290.5` with
 * `useDecimalPoint`.
 */
const price = { sellingPrice: 1290.5, currency: 'THB' };

// The space before the selling price belongs to the view's own text and is there even when no full
// price precedes it.
test.each<[string, ComponentProps<typeof ProductPriceView>, string]>([
  ['the price', { dataPrice: price }, ' ฿1,290'],
  ['decimals', { dataPrice: price, useDecimalPoint: true }, ' ฿1,290.5'],
  ['the full price', { dataPrice: { ...price, fullPrice: 2000 } }, '฿2,000 ฿1,290'],
  ['no full price of 0', { dataPrice: { ...price, fullPrice: 0 } }, ' ฿1,290'],
  ['no full price of "0"', { dataPrice: { ...price, fullPrice: '0' } }, ' ฿1,290'],
  ['the unit', { dataPrice: { ...price, textPerUnit: '/day', isPerUnit: true } }, ' ฿1,290/day'],
  ['no unit unasked', { dataPrice: { ...price, textPerUnit: '/day' } }, ' ฿1,290'],
  ['a code for a sign', { dataPrice: { ...price, currency: 'XXX' } }, ' XXX1,290'],
  ['only that it is gone', { dataPrice: price, type: 'disable', textDisable: 'Sold out' }, 'Sold out'],
  ['nothing', { type: 'disable' }, ''],
])('shows %s', (_what, props, text) => {
  expect(render(<ProductPriceView {...props} />).container.textContent).toBe(text);
});

// Only an absent or empty text gives way to the translated label; a single space is truthy and
// stays as the label.
test.each([
  ['inactive', undefined, 'common.promotion.tag.inactive'],
  ['active', undefined, 'common.promotion.tag.active'],
  ['active', 'Deal', 'Deal'],
  ['inactive', ' ', ' '],
] as const)('the tag of the type %s with the text %s', async (type, text, label) => {
  const onPress = vi.fn();
  const dataPromotion = { price: 99, currency: 'USD', text };
  render(<ProductPriceView dataPrice={price} dataPromotion={dataPromotion} type={type} onPress={onPress} />);
  const tag = screen.getByRole('button');
  expect(tag.textContent).toBe(`USD99${label}`);
  await userEvent.click(tag);
  expect(onPress).toHaveBeenCalledTimes(1);
});
