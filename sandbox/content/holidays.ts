/*
 * Lists holidays by year from two sources, days with a fixed date and days written down for single
 * years, merged and sorted for each request.
 */
import type { Table } from './table.ts';

/** Those that move with the moon are written down; other years go without them. */
const moving: Record<number, string> = {
  2026: '03-03 05-31 07-29 07-30',
  2027: '02-21 05-20 07-18 07-19',
  2028: '02-10 05-08 07-06 07-07',
};
/**
 * Paired by position with the dates in `moving`: the first date of 2027, 02-21, becomes Makha
 * Bucha Day. Keep both in the same order.
 */
const movingNames = [
  ['วันมาฆบูชา', 'Makha Bucha Day'],
  ['วันวิสาขบูชา', 'Visakha Bucha Day'],
  ['วันอาสาฬหบูชา', 'Asalha Bucha Day'],
  ['วันเข้าพรรษา', 'Buddhist Lent Day'],
];

/**
 * Month and day need two digits each, because the dates are sorted as text.
 */
const fixed = [
  ['01-01', 'วันขึ้นปีใหม่', "New Year's Day"],
  ['04-06', 'วันจักรี', 'Chakri Memorial Day'],
  ['04-13', 'วันสงกรานต์', 'Songkran Festival'],
  ['04-14', 'วันสงกรานต์', 'Songkran Festival'],
  ['04-15', 'วันสงกรานต์', 'Songkran Festival'],
  ['05-01', 'วันแรงงานแห่งชาติ', 'Labour Day'],
  ['05-04', 'วันฉัตรมงคล', 'Coronation Day'],
  ['06-03', 'วันเฉลิมพระชนมพรรษา สมเด็จพระราชินี', "Queen's Birthday"],
  ['07-28', 'วันเฉลิมพระชนมพรรษา พระบาทสมเด็จพระเจ้าอยู่หัว', "King's Birthday"],
  ['08-12', 'วันแม่แห่งชาติ', "Mother's Day"],
  ['10-13', 'วันนวมินทรมหาราช', 'Navamindra Maharaj Day'],
  ['10-23', 'วันปิยมหาราช', 'Chulalongkorn Day'],
  ['12-05', 'วันพ่อแห่งชาติ', "Father's Day"],
  ['12-10', 'วันรัฐธรรมนูญ', 'Constitution Day'],
  ['12-31', 'วันสิ้นปี', "New Year's Eve"],
];

/**
 * A year missing from `moving` yields just the fixed days, so 2029 has 15 entries where 2028 has
 * 19.
 */
const holidays = (year: number, thai: boolean) =>
  [...fixed, ...(moving[year]?.split(' ') ?? []).map((day, n) => [day, ...(movingNames[n] ?? [])])]
    .map(([day, th, en]) => ({ start: { date: `${year}-${day}` }, summary: thai ? th : en }))
    .sort((a, b) => a.start.date.localeCompare(b.start.date));

/** Thailand's holidays, this year and next. The app looks them up by its language, so both lists are the same days. */
export const holidayTables: Record<string, Table> = {
  'calendar-holidays': () => {
    // Read at each request, so a server that runs past New Year moves on by itself.
    const year = new Date().getFullYear();
    return ['TH', 'EN'].map((country) => ({
      country,
      holidays: [year, year + 1].flatMap((each) => holidays(each, country === 'TH')),
    }));
  },
};
