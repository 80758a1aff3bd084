/*
 * Checks the shared member list through its two users, titles and genders. Each test replaces the
 * network call and then reads the manager. The managers are single objects, so what one test loads
 * is still there in the next.
 */
import { expect, test, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { session } from '@/core/session';
import { GenderManager } from './GenderManager';
import { TitleNameManager } from './TitleNameManager';

/**
 * Makes each later fetch succeed with this data until another answer is set.
 */
const answer = (data: unknown) => vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse(data, true));

// Only Thai shows the Thai name; Japanese gets the English one.
test.each([
  ['th', 'นาย'],
  ['en', 'Mr'],
  ['ja', 'Mr'],
])('titles are named in the language of the start: %s', async (locale, name) => {
  session.locale = locale;
  answer({ data: [{ _id: 1, name: 'นาย', name_en: 'Mr' }, { _id: 2, name: 'นาง' }, {}] });
  await TitleNameManager.fetch();
  // The empty entry stays in the list, with -1 as its id.
  expect(TitleNameManager.titleName.map(({ _id }) => _id)).toEqual([1, 2, -1]);
  expect(TitleNameManager.getTitleNameFromId(1)).toEqual({ _id: 1, name, name_en: 'Mr' });
});

test('an unknown id gives the empty record, and a failed call keeps the list', async () => {
  session.locale = 'en';
  answer({ data: [{ _id: 2, name_en: 'Female' }] });
  await GenderManager.fetch();
  const none = { id: -1, name: undefined, name_en: '' };
  // No id and 0 are both looked up as -1, and 99 isn't in the map; all three end in a new empty
  // record.
  for (const id of [undefined, 0, 99]) expect(GenderManager.getGenderFromId(id)).toEqual(none);

  // The call rejects before the list is touched, so Female is still found.
  vi.spyOn(APIManager, 'fetch').mockRejectedValue(new APIResponse('down'));
  await expect(GenderManager.fetch()).rejects.toMatchObject({ data: 'down' });
  expect(GenderManager.getGenderFromId(2).name).toBe('Female');
});

test.each([{}, { data: [] }, '<html>'])('an answer without titles (%j) leaves those that are held', async (data) => {
  answer({ data: [{ _id: 1, name_en: 'Mr' }] });
  await TitleNameManager.fetch();
  // None of these replies yields an entry, so the single title loaded first has to remain.
  answer(data);
  expect(await TitleNameManager.fetch()).toBe('success');
  expect(TitleNameManager.titleName).toHaveLength(1);
});
