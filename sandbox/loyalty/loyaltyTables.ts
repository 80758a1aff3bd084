/*
 * Serves the conditions of the points programme as a content table. Each entry is written once,
 * with English and Thai in one text, and unfolded into an English row that carries its Thai
 * version under `localizations`.
 */
import type { Table } from '../content/table.ts';
import { type Language, words } from '../language/Words.ts';

/**
 * Titles and details are split at " | ", and `words` keeps the first two parts, so a text that
 * used this separator a second time would lose its end. The last field may be left out and then
 * counts as true; "partners" sets it to false.
 */
const conditions: readonly [key: string, order: number, title: string, detail: string, serve?: boolean][] = [
  [
    'earning',
    1,
    'Earning points | การสะสมคะแนน',
    'You earn points with every flight, hotel, tour, activity and car that you book while signed in. They arrive once your trip is over. | รับคะแนนจากทุกการจองเที่ยวบิน โรงแรม ทัวร์ กิจกรรม และรถเช่าเมื่อเข้าสู่ระบบ คะแนนจะเข้าบัญชีหลังสิ้นสุดการเดินทาง',
  ],
  [
    'spending',
    2,
    'Paying with points | การใช้คะแนน',
    'Choose how many points to use when you check out. If a booking is cancelled or left unpaid, they come back to you. | เลือกจำนวนคะแนนที่ต้องการใช้ในขั้นตอนชำระเงิน หากการจองถูกยกเลิกหรือไม่ได้ชำระ คะแนนจะคืนเข้าบัญชี',
  ],
  [
    'transfer',
    3,
    'Sending points | การโอนคะแนน',
    'Send points to another member by mobile number or member ID. A transfer cannot be undone. | โอนคะแนนให้สมาชิกท่านอื่นด้วยเบอร์มือถือหรือหมายเลขสมาชิก เมื่อโอนแล้วไม่สามารถยกเลิกได้',
  ],
  [
    'tiers',
    4,
    'Your tier | ระดับสมาชิก',
    'Your tier follows the points that you collect in a calendar year, and is reviewed on its last day. | ระดับสมาชิกคำนวณจากคะแนนที่สะสมในปีปฏิทิน และปรับปรุงในวันสุดท้ายของปี',
  ],
  ['partners', 5, 'Partner programmes | โปรแกรมพันธมิตร', 'In preparation. | อยู่ระหว่างจัดเตรียม', false],
  [
    'exchange.rate',
    0,
    'Exchange rate | อัตราแลกคะแนน',
    'The rate at the time of booking applies. Points cannot be exchanged for cash. | ใช้อัตรา ณ เวลาที่ทำการจอง คะแนนไม่สามารถแลกเป็นเงินสดได้',
  ],
  [
    'expired.point',
    0,
    'Expiry | การหมดอายุ',
    'Points last for two years from the day you earn them. The oldest are used first. | คะแนนมีอายุ 2 ปีนับจากวันที่ได้รับ โดยจะใช้คะแนนที่ได้รับก่อนเป็นลำดับแรก',
  ],
];

export const loyaltyTables: Record<string, Table> = {
  'kudora-conditions': () =>
    conditions.map(([key, order, title, detail, serve = true], n) => {
      // Builds the row for one language, so both versions share the same key, order and `serve`
      // and differ in locale and texts.
      const inLanguage = (locale: Language) => ({
        key,
        order,
        serve,
        locale,
        url: '',
        title: words(title)[locale],
        detail: words(detail)[locale],
      });
      // Ids follow the position in the list: "earning" has 101 and "expired.point" 107. Inserting
      // an entry shifts the ids after it.
      return { ...inLanguage('en'), localizations: { data: [{ id: 101 + n, attributes: inLanguage('th') }] } };
    }),
};
