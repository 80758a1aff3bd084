/*
 * Checks how replies become content models, passing small literal objects through the real
 * constructors. The first tests cover the fallbacks of the flags and the dropping of empty notes;
 * the later ones cover distances and the wording of stay times. The last test registers the
 * English labels before it asks for a text, so it can compare whole phrases.
 */
import { expect, test } from 'vitest';
import { Translations } from '@/core/locale/Translations';
import { readLabels } from '../../../../../sandbox/content/labels.ts';
import { ModelHotelContent } from './ModelHotelContent';
import { ModelTimeOfStay } from './ModelTimeOfStay';
import { stayTimes } from './stayTimes';

const contentOf = (data: object) => new ModelHotelContent({ data });

// An entry counts even when it is an empty record, since only the length of a list matters; null
// or a string in place of a list reads as empty.
test.each([
  [{}, false, false],
  [{ policiesHighlights: [{}] }, true, false],
  [{ policiesHighlights: [{}], policies: [{}] }, true, true],
  [{ policiesHighlights: [{}], isVisible: false, isSeeDetail: true }, false, true],
  [{ policiesHighlights: null, policies: 'none' }, false, false],
])('a section of %j is shown: %s, offers more: %s', (policiesInformation, isVisible, isSeeDetail) => {
  expect(contentOf({ policiesInformation }).policies).toMatchObject({ isVisible, isSeeDetail });
});

test('chips alone do not show the highlights, and an empty note is dropped', () => {
  const { highlight, notes } = contentOf({
    highlightsInformation: { atfPropertyHighlights: [{ id: 7 }] },
    notes: [{ Text: '' }, null, { Text: 'Deposit' }],
  });
  expect(highlight.isVisible).toBe(false);
  expect(highlight.atfPropertyInfo.atfPropertyHighlights[0]?.imageId).toBe('hotel.facilities.images.id.7');
  expect(notes).toEqual([{ text: 'Deposit', isHtml: true }]);
});

// Two kilometers are 2000 metres, and 2000 / 1609 is shown as 1.24 mi. For `yards`, which has no
// known length, the given number comes back with its unit in lower case.
test.each([
  [2, 'kilometers', 'M', '2,000 m'],
  [2, 'kilometers', 'Mi', '1.24 mi'],
  [500, 'metre', 'Km', '0.5 km'],
  [2, 'Kilometers', 'yards', '2 kilometers'],
])('%i %s in %s', (distance, unit, wanted, text) => {
  const { localInformation } = contentOf({
    localInformation: { landmarksInfo: { landmarksHighlights: [{ distance, unit }] } },
  });
  const shown = localInformation.landmarksInfo.landmarksHighlights[0]?.getUnitApp(wanted);
  expect(`${shown?.distance} ${shown?.unit}`).toBe(text);
});

// Equal times collapse to one: the check-in keeps the first, the check-out the last.
test.each([
  ['14:00', '14:00', 'From 14:00', 'By 14:00'],
  ['06:00', '12:00', '06:00 - 12:00', '06:00 - 12:00'],
  ['', '22:00', 'Until 22:00', 'By 22:00'],
  ['06:00', '', 'From 06:00', 'From 06:00'],
  ['', '', '', ''],
])('from "%s" to "%s" as a check-in and as a check-out', (from, to, checkIn, checkOut) => {
  const resources = Object.fromEntries(readLabels().map(({ key, en }) => [key, en]));
  Translations.addResource({ lng: 'en', ns: 'translation', resources });
  const times = new ModelTimeOfStay({ checkInFrom: from, checkInTo: to, checkOutFrom: from, checkOutTo: to });
  expect(stayTimes(times)).toEqual({ checkIn, checkOut });
});
