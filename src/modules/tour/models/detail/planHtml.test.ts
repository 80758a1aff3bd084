/*
 * Checks the HTML that `planHtml` builds from a day's text.
 */
import { expect, test } from 'vitest';
import { planHtml } from './planHtml';

test('drops pictures, and parts the words around a break', () => {
  const html = planHtml('<p>a<br>b<br/>c<br />d<BR class="x">e<img src="bed.png" />f<img src=x>g<br></p>');
  expect(html.replace(/<\/?(p|body)\b[^>]*>/g, '')).toBe('a b c d efg');
  expect(html).toMatch(/^<body style="padding: 0px; margin: 0px; ">/);
});

// The break before `</p>` is removed first. That leaves exactly the blank paragraph with two
// newlines which `planHtml` swaps for a spacer.
test('draws warnings red and empty paragraphs as room', () => {
  const html = planHtml('<p>Lunch</p><p>&nbsp;<br /></p>\n\n<p>*** Passport</p>');
  expect(html).toMatch(/#2E2E2E[^>]*>Lunch<\/p><p style="padding-bottom: 8px"><p><p [^>]*#FF604A[^>]*>\*\*\* Passport/);
});
