/*
 * Checks which banner a visitor or a member gets, using one shared list whose order matters.
 */
import { expect, test } from 'vitest';
import { Member } from './ContentMember';
import { chooseBanner } from './chooseBanner';

const banner = (name: string, register_after?: string, register_before?: string) =>
  new Member({ deeplink_active: name, register_after, register_before });
/**
 * "everybody" has no limits and fits any member with a profile, so it has to stand last.
 * "unreadable" has a limit that is no date; members pass over it.
 */
const banners = [
  banner('new', '2025-01-01T00:00:00.000Z'),
  banner('old', undefined, '2020-01-01T00:00:00.000Z'),
  banner('unreadable', 'soon'),
  banner('everybody'),
];

// 07:00:00.000+07:00 is midnight UTC, exactly the limit of "new". The limits are exclusive, so
// that member falls through to "everybody", while one millisecond later gives "new".
test.each([
  ['a visitor', false, undefined, 'new'],
  ['a new member', true, { createdAt: '2025-01-01T07:00:00.001+07:00' }, 'new'],
  ['a member of that very moment', true, { createdAt: '2025-01-01T07:00:00.000+07:00' }, 'everybody'],
  ['an old member', true, { createdAt: '2019-12-31T23:59:59.999Z' }, 'old'],
  ['a member of unknown age', true, {}, 'everybody'],
  ['a member without a profile', true, undefined, undefined],
])('%s', (_who, isAuthen, profile, expected) => {
  expect(chooseBanner(banners, isAuthen, profile)?.deeplinkActive).toBe(expected);
});
