/*
 * Describes what activities of one kind share: the packages they sell and the texts about them.
 * The catalogue looks a kind up by its key here and copies its offers into packages for each
 * activity that is not sold out. Prices, opening days and search then read the factors, codes and
 * hours from those offers. The position of an offer in its list therefore matters as much as its
 * content.
 */
import type { WordPair } from '../../language/say.ts';

/** A package as all activities of a kind sell it. */
export interface Offer {
  /**
   * Joined to the activity's id to make the package id, so it must differ within a kind. "short"
   * as the first offer's code also closes the activity on Mondays. A "|" would break rate keys,
   * which are split on that sign.
   */
  readonly code: string;
  readonly name: WordPair;
  /** The activity's list price is multiplied by this. */
  readonly factor: number;
  /**
   * Zero means no set length. The duration filter looks at the first offer alone and takes zero as
   * 24 hours.
   */
  readonly hours: number;
  /** "09:00", "09:00 EN", or "" for the whole day. */
  readonly times: readonly string[];
  /**
   * One line about this package; what the whole kind includes is in Kind.included.
   */
  readonly includes: WordPair;
  /** How long its ticket is good; for its day when absent. */
  readonly validity?: 'season' | 'duration';
}

/** What the activities of one kind have in common. */
export interface Kind {
  /**
   * The literal values in the table below are checked against these two.
   */
  readonly type: 'TICKET' | 'TOUR';
  /**
   * Order carries meaning. The first offer gives the price on the activity's card and the length
   * used in search, so it should have the lowest factor. The second is the one with a minimum of
   * two when an activity is for couples.
   */
  readonly offers: readonly Offer[];
  readonly highlights: readonly WordPair[];
  readonly included: readonly WordPair[];
  readonly excluded: readonly WordPair[];
  /**
   * Some of these texts, like some highlights, carry bold markup inside them, so they are not
   * plain text.
   */
  readonly meeting: WordPair;
}

/**
 * This and the next few pairs are shared by several kinds, so a change of wording here shows in
 * all of them.
 */
const tips: WordPair = ['Tips and personal spending', 'ทิปและค่าใช้จ่ายส่วนตัว'];
const transport: WordPair = ['Getting there and back', 'การเดินทางไปและกลับ'];
const insurance: WordPair = ['Accident insurance', 'ประกันอุบัติเหตุ'];
const guide: WordPair = ['A licensed local guide', 'ไกด์ท้องถิ่นที่มีใบอนุญาต'];
const water: WordPair = ['Drinking water and fruit', 'น้ำดื่มและผลไม้'];
/**
 * Used by the kinds whose guests come for a fixed start, "evening" and "session".
 */
const counter: WordPair = [
  'Show your voucher at the counter <b>15 minutes</b> early',
  'แสดงใบยืนยันที่เคาน์เตอร์ก่อนเวลา <b>15 นาที</b>',
];

/**
 * The keys are the kind names that the lines of the activity list use, and reading a line with an
 * unknown one throws, so renaming a key means changing the list too. A factor scales the
 * activity's list price before discounts: at 1,000 baht the "fast" ticket starts from 1,600 and
 * the "private" trip from 1,800. The times must keep their exact form, language suffix included,
 * because a requested time is matched against them as a whole: "09:00" does not find "09:00 EN".
 */
export const kinds = {
  ticket: {
    type: 'TICKET',
    offers: [
      {
        code: 'entry',
        name: ['Day ticket', 'บัตรเข้าชมรายวัน'],
        factor: 1,
        hours: 0,
        times: [''],
        includes: ['Entry for the whole day', 'เข้าชมได้ตลอดวัน'],
      },
      {
        code: 'fast',
        name: ['Fast-track ticket with a drink', 'บัตรช่องทางด่วนพร้อมเครื่องดื่ม'],
        factor: 1.6,
        hours: 0,
        times: [''],
        validity: 'season',
        includes: ['Entry without the queue, and one drink', 'เข้าได้โดยไม่ต้องรอคิว พร้อมเครื่องดื่ม 1 แก้ว'],
      },
    ],
    highlights: [
      ['Walk straight in with the voucher on your phone', 'ใช้ใบยืนยันในมือถือเข้าได้ทันที'],
      ['Stay as long as you like, <b>until closing time</b>', 'อยู่ได้นานเท่าที่ต้องการ <b>จนถึงเวลาปิด</b>'],
    ],
    included: [
      ['Entry to all open areas', 'เข้าชมได้ทุกโซนที่เปิดให้บริการ'],
      ['A map and an audio guide', 'แผนที่และเครื่องบรรยายเสียง'],
    ],
    excluded: [['Food and drinks', 'อาหารและเครื่องดื่ม'], transport],
    meeting: ['Scan your voucher at the <b>main gate</b>', 'สแกนใบยืนยันที่<b>ประตูทางเข้าหลัก</b>'],
  },
  trip: {
    type: 'TOUR',
    offers: [
      {
        code: 'group',
        name: ['Small group, with lunch', 'กลุ่มเล็ก พร้อมอาหารกลางวัน'],
        factor: 1,
        hours: 8,
        times: ['07:30', '08:30'],
        includes: ['A seat in a group of at most twelve', 'ที่นั่งในกลุ่มไม่เกิน 12 คน'],
      },
      {
        code: 'private',
        name: ['Private trip from your hotel', 'ทริปส่วนตัว รับส่งที่โรงแรม'],
        factor: 1.8,
        hours: 9,
        times: ['08:00'],
        includes: ['Your own guide and driver', 'ไกด์และคนขับส่วนตัว'],
      },
    ],
    highlights: [
      ['Arrive early, <b>before the crowds</b>', 'ไปถึงแต่เช้า <b>ก่อนคนจะเยอะ</b>'],
      ['Lunch at a family kitchen on the way', 'มื้อกลางวันฝีมือครอบครัวท้องถิ่นระหว่างทาง'],
    ],
    included: [guide, ['Lunch and all entrance fees', 'อาหารกลางวันและค่าเข้าชมทั้งหมด'], insurance],
    excluded: [tips],
    meeting: ['Be ready <b>10 minutes</b> early', 'เตรียมตัวให้พร้อมก่อนเวลา <b>10 นาที</b>'],
  },
  walk: {
    type: 'TOUR',
    offers: [
      {
        code: 'guided',
        name: ['Guided group', 'กลุ่มพร้อมไกด์'],
        factor: 1,
        hours: 3,
        times: ['09:00 EN', '09:00 TH', '13:00 EN'],
        includes: ['A guide who speaks your language', 'ไกด์บรรยายตามภาษาที่เลือก'],
      },
    ],
    highlights: [
      ['Lanes and stories that guidebooks miss', 'ตรอกซอกซอยและเรื่องเล่าที่ไม่มีในคู่มือ'],
      ['An easy pace, with time for photographs', 'เที่ยวสบาย ๆ มีเวลาถ่ายรูป'],
    ],
    included: [guide, water, insurance],
    excluded: [transport, tips],
    meeting: ['Look for the guide with the <b>blue umbrella</b>', 'มองหาไกด์ที่ถือ<b>ร่มสีฟ้า</b>'],
  },
  evening: {
    type: 'TICKET',
    offers: [
      {
        code: 'standard',
        name: ['Standard seat', 'ที่นั่งมาตรฐาน'],
        factor: 1,
        hours: 1.5,
        times: ['17:30', '19:45'],
        includes: ['A reserved seat', 'ที่นั่งที่สำรองไว้'],
      },
      {
        code: 'front',
        name: ['Best seat with a welcome drink', 'ที่นั่งพิเศษพร้อมเครื่องดื่มต้อนรับ'],
        factor: 1.5,
        hours: 2,
        times: ['17:30', '19:45'],
        validity: 'duration',
        includes: ['A seat with the best view, and one drink', 'ที่นั่งวิวดีที่สุด พร้อมเครื่องดื่ม 1 แก้ว'],
      },
    ],
    highlights: [
      ['Live music from start to finish', 'ดนตรีสดตั้งแต่ต้นจนจบ'],
      ['Your party always sits together', 'มาด้วยกันได้นั่งด้วยกันเสมอ'],
    ],
    included: [
      ['A reserved seat', 'ที่นั่งที่สำรองไว้'],
      ['A souvenir photograph', 'ภาพถ่ายที่ระลึก'],
    ],
    excluded: [['Alcoholic drinks', 'เครื่องดื่มแอลกอฮอล์'], transport],
    meeting: counter,
  },
  session: {
    type: 'TICKET',
    offers: [
      {
        code: 'short',
        name: ['Two-hour session', 'รอบ 2 ชั่วโมง'],
        factor: 1,
        hours: 2,
        times: ['10:00', '14:00', '17:00'],
        includes: ['Two hours, with all you need', '2 ชั่วโมง พร้อมอุปกรณ์ครบ'],
      },
      {
        code: 'long',
        name: ['Half day', 'ครึ่งวัน'],
        factor: 1.7,
        hours: 4,
        times: ['09:00', '13:30'],
        includes: ['Four hours and a light meal', '4 ชั่วโมง พร้อมอาหารว่าง'],
      },
    ],
    highlights: [
      ['In the hands of people with <b>years of practice</b>', 'ดูแลโดยผู้มี<b>ประสบการณ์หลายปี</b>'],
      ['Never more than eight guests at a time', 'รับไม่เกินรอบละ 8 คน'],
    ],
    included: [
      ['All materials and equipment', 'วัสดุและอุปกรณ์ทั้งหมด'],
      ['Herbal tea and a snack', 'ชาสมุนไพรและของว่าง'],
    ],
    excluded: [transport, tips],
    meeting: counter,
  },
} satisfies Record<string, Kind>;

/**
 * These are not tied to a kind or an offer.
 */
export const terms: readonly WordPair[] = [
  ['The voucher is good only for the day and time that you booked.', 'ใบยืนยันใช้ได้เฉพาะวันและเวลาที่จองเท่านั้น'],
  [
    'Bring a passport or identity card with the name on the booking.',
    'กรุณานำหนังสือเดินทางหรือบัตรประชาชนที่ชื่อตรงกับการจองมาด้วย',
  ],
  ['Children under 12 must come with an adult.', 'เด็กอายุต่ำกว่า 12 ปีต้องมากับผู้ใหญ่'],
  ['If the organiser cancels, you get all your money back.', 'หากผู้จัดยกเลิก คุณจะได้รับเงินคืนเต็มจำนวน'],
];
