/*
 * Renders the pages of the sandbox bank as HTML strings and keeps no state. Each label is written
 * in English and Thai side by side, and the `lang` of the html element decides by style which one
 * shows. `askToPay` makes the body with the amount, the details and a form, and `bankPage` wraps a
 * body into a document with the language to begin with. The form posts the visit's id and the
 * value of the pressed button to `/bank/answer`.
 */
import { feeOf, type Payment } from './paymentOrders.ts';

/**
 * The keys of `en` are the type of every label, so a new text needs its twin under `th`. The
 * numbers in brackets repeat the values which the buttons for those reasons send.
 */
const texts = {
  en: {
    title: 'Confirm your payment',
    to: 'Paid to',
    card: 'Card',
    order: 'Reference',
    booking: 'Booking',
    approve: 'Approve',
    refuse: 'Refuse',
    other: 'Refuse for another reason',
    funds: 'Not enough left on the card (51)',
    expired: 'The card has expired (54)',
    note: 'Sandbox bank. No money is moved.',
    moment: 'One moment…',
    unknown: 'There is no such payment.',
  },
  th: {
    title: 'ยืนยันการชำระเงิน',
    to: 'ชำระให้',
    card: 'บัตร',
    order: 'หมายเลขอ้างอิง',
    booking: 'การจอง',
    approve: 'อนุมัติ',
    refuse: 'ปฏิเสธ',
    other: 'ปฏิเสธด้วยเหตุผลอื่น',
    funds: 'วงเงินในบัตรไม่พอ (51)',
    expired: 'บัตรหมดอายุ (54)',
    note: 'ธนาคารจำลอง ไม่มีการตัดเงินจริง',
    moment: 'รอสักครู่…',
    unknown: 'ไม่พบรายการชำระเงินนี้',
  },
};
/** A text in both languages, of which the page shows one. */
export const inBothLanguages = (key: keyof typeof texts.en) =>
  Object.entries(texts)
    .map(([lang, words]) => `<span lang="${lang}">${words[key]}</span>`)
    .join('');

/**
 * The rule on `html[lang] span[lang]` hides the other language; with a page language besides `en`
 * and `th` both texts would show. The green button is found by its value `00`, so the selector has
 * to follow if that value changes.
 */
const style = `
  @font-face { font-family: Words; font-weight: 400; src: url(/pages/fonts/400) }
  @font-face { font-family: Words; font-weight: 700; src: url(/pages/fonts/700) }
  :root { color-scheme: light; color: #1f2a44; background: #f3f6fc; font: 16px/1.5 Words, system-ui, sans-serif }
  html[lang=en] span[lang=th], html[lang=th] span[lang=en] { display: none }
  * { box-sizing: border-box } body { margin: 0 auto; max-width: 26rem; padding: 16px }
  header { display: flex; align-items: center; justify-content: space-between; font-weight: 700; color: #14532d }
  main { margin-top: 12px; padding: 24px 20px; border-radius: 20px; background: #fff; box-shadow: 0 1px 4px #10204018 }
  h1 { margin: 0; font-size: 1.1rem; text-align: center }
  .amount { margin: 4px 0 20px; font-size: 2rem; font-weight: 700; text-align: center; font-variant-numeric: tabular-nums }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 8px 16px; margin: 0 0 24px } dt { color: #5c6880 }
  dd { margin: 0; text-align: right; font-weight: 700; overflow-wrap: anywhere }
  button { width: 100%; min-height: 48px; margin-top: 10px; border: 1px solid #d5dce8; border-radius: 24px;
    background: #fff; color: #1f2a44; font: inherit; font-weight: 700; cursor: pointer }
  button[value="00"] { border-color: #15803d; background: #15803d; color: #fff }
  header button { width: auto; min-height: 36px; margin: 0; padding: 0 16px; font-weight: 400 }
  summary { margin-top: 16px; color: #5c6880; text-align: center; cursor: pointer }
  p { margin: 16px 0 0; color: #5c6880; font-size: .87rem; text-align: center }`;

/**
 * `body` is markup and goes in unchanged. `language` is only the first choice, since the button in
 * the header can switch it later.
 */
export const bankPage = (
  body: string,
  language = 'en',
) => `<!doctype html><html lang="${language}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>Sandbox Bank</title><style>${style}</style>
${body}</html>`;

/**
 * Each entry becomes a pair for the two-column grid of `dl`. The key is translated, while the
 * value is inserted as it is and reads the same in both languages.
 */
const lines = (entries: readonly (readonly [keyof typeof texts.en, string])[]) =>
  entries.map(([key, value]) => `<dt>${inBothLanguages(key)}</dt><dd>${value}</dd>`).join('');

/** Asks whether a card pays for an order. `card` is what may be shown of it. */
export function askToPay(visit: string, { amount, currency, reference, bookingNumber }: Payment, card: string): string {
  // The card fee is added here because `amount` is without it: 1290.5 gives a fee of 25.81 and the
  // text `1,316.31`. The locale is fixed, so the figure doesn't depend on the machine or the
  // chosen language.
  const total = (amount + feeOf('CREDIT_CARD', amount)).toLocaleString('en', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });
  // Switching the language needs no request, as both texts are already in the page. All four
  // submit buttons share the name `answer`, and a browser sends only the value of the one pressed.
  return `<header>Sandbox Bank<button type="button"
  onclick="const page = document.documentElement; page.lang = page.lang === 'th' ? 'en' : 'th'">ไทย / English</button></header>
<main><h1>${inBothLanguages('title')}</h1><div class="amount">${total} ${currency}</div>
<dl>${lines([
    ['to', 'Wendora'],
    ['card', card],
    ['order', reference],
    ['booking', bookingNumber],
  ])}</dl>
<form method="post" action="/bank/answer"><input type="hidden" name="visit" value="${visit}">
<button name="answer" value="00">${inBothLanguages('approve')}</button>
<button name="answer" value="05">${inBothLanguages('refuse')}</button>
<details><summary>${inBothLanguages('other')}</summary><button name="answer" value="51">${inBothLanguages('funds')}</button>
<button name="answer" value="54">${inBothLanguages('expired')}</button></details></form></main>
<p>${inBothLanguages('note')}</p>`;
}
