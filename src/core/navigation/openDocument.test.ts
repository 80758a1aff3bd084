/*
 * Each row pairs an address with what reaches `openUrl`. `encodeURI` makes %2F into %252F and the
 * replacement restores it; a lone % has no hex digits after it, so its %25 stays.
 */
import { expect, test, vi } from 'vitest';
import { LinkingManager } from '@/core/navigation/LinkingManager';
import { openDocument } from './openDocument';

test.each([
  ['https://a.example/E ticket ตั๋ว.pdf', 'https://a.example/E%20ticket%20%E0%B8%95%E0%B8%B1%E0%B9%8B%E0%B8%A7.pdf'],
  ['https://a.example/t?sig=a%2Fb%3D&x=1', 'https://a.example/t?sig=a%2Fb%3D&x=1'],
  ['https://a.example/100%', 'https://a.example/100%25'],
  ['javascript:alert(1)', undefined],
  ['', undefined],
])('%s', (address, opened) => {
  const open = vi.spyOn(LinkingManager, 'openUrl').mockReturnValue();
  openDocument(address);
  expect(open.mock.lastCall?.[0]).toBe(opened);
});
