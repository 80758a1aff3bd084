import { expect, test } from 'vitest';
import { NotificationModel } from './NotificationModel';
import { pageOf } from './pageOf';

const inbox = [
  { title: 'Sale', link: 'https://a.example/sale' },
  { title: 'Gate', content: '<p>B4</p>' },
  { title: 'Gate', content: '<p>A1</p>' },
].map((entry) => new NotificationModel(entry));

test.each([
  ['its link alone', { uri: 'https://a.example/own', title: 'Gate' }, { uri: 'https://a.example/own', content: '' }],
  ['the newest entry of its title', { title: 'Gate' }, { uri: '', content: '<p>B4</p>' }],
  ['its own words where the inbox lacks it', { title: 'Late', message: 'Soon' }, { uri: '', message: 'Soon' }],
  ['the newest entry where it says nothing', {}, { uri: 'https://a.example/sale', title: 'Sale' }],
])('a tapped push shows %s', (_what, params, page) => {
  expect(pageOf({ ...params, showDetail: true }, inbox)).toMatchObject(page);
});
