/*
 * Checks which inbox entry, if any, fills the content page for a tapped push, with pageOf called
 * directly on a small fixed inbox.
 */
import { expect, test } from 'vitest';
import { NotificationModel } from './NotificationModel';
import { pageOf } from './pageOf';

/**
 * Order matters, as pageOf takes the first match: 'Sale' stands for the newest entry, and of the
 * two titled 'Gate' B4 comes before A1.
 */
const inbox = [
  { title: 'Sale', link: 'https://a.example/sale' },
  { title: 'Gate', message: 'It is B4 now', content: '<p>B4</p>' },
  { title: 'Gate', message: 'It is A1', content: '<p>A1</p>' },
].map((entry) => new NotificationModel(entry));

test.each([
  ['its link alone', { uri: 'https://a.example/own', title: 'Gate' }, { uri: 'https://a.example/own', content: '' }],
  ['the newest entry of its title', { title: 'Gate' }, { uri: '', content: '<p>B4</p>' }],
  ['the entry of its title and message', { title: 'Gate', message: 'It is A1' }, { content: '<p>A1</p>' }],
  ['its own words where the inbox lacks it', { title: 'Gate', message: 'Soon' }, { message: 'Soon', content: '' }],
  ['the newest entry where it says nothing', {}, { uri: 'https://a.example/sale', title: 'Sale' }],
])('a tapped push shows %s', (_what, params, page) => {
  // Only the fields named in a row are compared.
  expect(pageOf({ ...params, showDetail: true }, inbox)).toMatchObject(page);
});
