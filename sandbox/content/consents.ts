/*
 * Builds the rows for the app's consent questions and its policies. Each request joins the fixed
 * entries below with the title and body that pageText finds for their page in the asked language.
 */
import { pageText } from './pages.ts';
import type { Table } from './table.ts';

// The answers are stored on the phone under these keys: a new key asks everybody again.
const consents = [
  {
    key: 'consent.necessary',
    type: 'Necessary',
    force_enable: true,
    page: 'consent-necessary',
    th: 'ให้แอปทำงานได้ตามปกติ เช่น การเข้าสู่ระบบและการจอง',
    en: 'Keeps the app working: signing in, searching and booking',
  },
  {
    key: 'consent.analytic',
    type: 'Analytic',
    force_enable: false,
    page: 'consent-analytic',
    th: 'ช่วยให้เรารู้ว่าควรปรับปรุงตรงไหน',
    en: 'Shows us what works well and what to improve',
  },
  {
    key: 'consent.marketing',
    type: 'Marketing',
    force_enable: false,
    page: 'consent-marketing',
    th: 'ดีลและโปรโมชันที่ตรงกับสไตล์การเที่ยวของคุณ',
    en: 'Deals and offers that suit the way you travel',
  },
];

const policies = [
  { key: 'policy.terms', type: 'TermsOfUse', page: 'terms' },
  { key: 'policy.privacy', type: 'Privacy', page: 'privacy' },
];

/**
 * The rows depend on the language alone, so the world goes unused. Any locale but 'th' gets the
 * English subtitle.
 */
export const consentTables: Record<string, Table> = {
  'app-consents': (_world, locale) =>
    consents.map(({ page, th, en, ...consent }) => {
      // The page name serves only this lookup: destructuring keeps it, th and en out of the row,
      // while key, type and force_enable pass through.
      const { title, body } = pageText(page, locale);
      return { ...consent, name: title, sub_title: locale === 'th' ? th : en, detail: body };
    }),
  'app-policies': (_world, locale) =>
    policies.map(({ page, ...policy }) => {
      const { title, body } = pageText(page, locale);
      return { ...policy, name: title, detail: body };
    }),
};
