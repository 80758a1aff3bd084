/*
 * Builds the inbox of one caller out of fixed stories in Thai and English. The general stories go
 * to everybody, and a member whose e-mail address is in the map gets personal ones as well. The
 * two lists are numbered first, then merged by age, and only then put into the caller's language
 * with a link and a time. Nothing is stored: each call builds the list again.
 */
import type { Member } from '../member/members.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';

type Locale = 'th' | 'en';
/** A title, a message, and markup where there is a page to it. */
type Words = readonly [title: string, message: string, content?: string];
/**
 * Both languages are required, because the inbox picks one by its locale and has no fallback. The
 * age also sets the place in the list, so stories may be written in any order.
 */
interface Story {
  /**
   * Counted back from the moment this module was loaded; parts of an hour are allowed.
   */
  readonly hoursAgo: number;
  /**
   * Taken as it is and in preference to the page. With neither of them the link is an empty
   * string.
   */
  readonly link?: string;
  /** The name of a web page that it leads to. */
  readonly page?: string;
  readonly th: Words;
  /**
   * Where the third text is left out, the content becomes an empty string.
   */
  readonly en: Words;
}

/**
 * A story's id comes from its position here, so the first is notification-1. Putting a new one in
 * front would give the others new ids.
 */
const general: readonly Story[] = [
  {
    hoursAgo: 2,
    page: 'blog-krabi',
    th: ['กระบี่ 3 วัน 2 คืน', 'ไกด์ใหม่ของเรา: เกาะ ถ้ำ และปลาเผา'],
    en: ['Krabi in three easy days', 'Our new guide: islands, caves and grilled fish'],
  },
  {
    hoursAgo: 27,
    page: 'coupons',
    th: ['คูปองใหม่รอคุณอยู่', 'ลด 300 บาท สำหรับเที่ยวบินในประเทศ'],
    en: ['A new coupon for you', '฿300 off domestic flights'],
  },
  {
    hoursAgo: 75,
    page: 'blog-chiang-mai',
    th: ['หน้าหนาวนี้ไปเชียงใหม่กัน', 'คาเฟ่และวัดสวยในเมืองเก่าที่เดินถึงกันหมด'],
    en: ['Chiang Mai in the cool season', 'Cafés and temples, all within a walk'],
  },
  {
    hoursAgo: 200,
    page: 'help-booking',
    th: ['ยินดีต้อนรับสู่เวนโดรา', 'เริ่มวางแผนทริปแรกของคุณได้เลย'],
    en: ['Welcome to Wendora', 'Start planning your first trip'],
  },
];

/**
 * The English name comes first, then the Thai one. The position sets the ages and the discount:
 * Phuket, at 1, gets news 430, 540 and 650 hours old and a fare that is 11% lower.
 */
const places = [
  ['Chiang Rai', 'เชียงราย'],
  ['Phuket', 'ภูเก็ต'],
  ['Udon Thani', 'อุดรธานี'],
  ['Hat Yai', 'หาดใหญ่'],
  ['Samui', 'สมุย'],
  ['Nan', 'น่าน'],
  ['Khon Kaen', 'ขอนแก่น'],
  ['Trang', 'ตรัง'],
  ['Singapore', 'สิงคโปร์'],
  ['Tokyo', 'โตเกียว'],
  ['Seoul', 'โซล'],
  ['Hong Kong', 'ฮ่องกง'],
] as const;
const FLIGHTS = 'vovazuzodizov://flight';

/** Three pieces of news for each place, over the past months. */
const pastNews = (): Story[] =>
  places.flatMap(([en, th], n) => [
    {
      hoursAgo: 100 + n * 330,
      link: FLIGHTS,
      en: [`Fares to ${en} have dropped`, `${10 + n}% less than last week`],
      th: [`ตั๋วไป${th}ราคาลงแล้ว`, `ถูกกว่าสัปดาห์ก่อน ${10 + n}%`],
    },
    {
      hoursAgo: 210 + n * 330,
      // One title for all of them.
      en: ['New places to stay', `See them in ${en}: members have a price of their own`],
      th: ['ที่พักเปิดใหม่', `ดูที่พักใน${th} สมาชิกมีราคาพิเศษ`],
    },
    {
      hoursAgo: 320 + n * 330,
      en: [`A long weekend in ${en}`, 'Go on Friday night and be back on Monday'],
      th: [`หยุดยาวนี้ไป${th}`, 'ไปคืนวันศุกร์ กลับวันจันทร์ก็ยังทัน'],
    },
  ]);

/**
 * Takes the world because the picture and the guide need full addresses. The guide's address ends
 * in the language, so each text links to the page in its own.
 */
function ofDemo(world: World): Story[] {
  const picture = `<img src="${pictureUrl(world, 'place', 'krabi-beach', { width: 600, height: 300 })}" width="600" height="300" alt="Krabi">`;
  const guide = `${world.origin}/pages/blog-krabi`;
  return [
    {
      hoursAgo: 0.5,
      en: [
        'Before you fly to Krabi',
        'Three things to know',
        `<p>The sea is calm and the days are dry.</p>${picture}<h3>At the airport</h3><p>Check-in closes 45 minutes before departure.<br>Bring your ID card or passport.</p><p><a href="${guide}/en">Read our Krabi guide</a></p>`,
      ],
      th: [
        'ก่อนบินไปกระบี่',
        'สามเรื่องที่ควรรู้',
        `<p>ช่วงนี้ทะเลสงบและฝนไม่ตก</p>${picture}<h3>ที่สนามบิน</h3><p>เคาน์เตอร์เช็กอินปิดก่อนเวลาออกเดินทาง 45 นาที<br>อย่าลืมบัตรประชาชนหรือหนังสือเดินทาง</p><p><a href="${guide}/th">อ่านคู่มือเที่ยวกระบี่</a></p>`,
      ],
    },
    {
      hoursAgo: 1,
      link: FLIGHTS,
      en: ['Seats for the holidays are going fast', 'Search flights now'],
      th: ['ที่นั่งช่วงวันหยุดใกล้เต็มแล้ว', 'ค้นหาเที่ยวบินได้เลย'],
    },
    {
      hoursAgo: 30,
      en: [
        'A new sign-in to your account was made from a phone in Bangkok',
        'If this was you, there is nothing to do. If it was not, change your password under Account, and turn on the pincode so that nobody else can book or spend your points.',
      ],
      th: [
        'มีการเข้าสู่ระบบบัญชีของคุณจากโทรศัพท์เครื่องใหม่ในกรุงเทพมหานคร',
        'หากเป็นคุณ ไม่ต้องทำอะไรเพิ่ม หากไม่ใช่ กรุณาเปลี่ยนรหัสผ่านที่เมนูบัญชี และเปิดใช้รหัส PIN เพื่อไม่ให้ผู้อื่นจองหรือใช้คะแนนของคุณได้',
      ],
    },
    {
      hoursAgo: 52,
      en: ['Your points have arrived', 'Spend them on your next booking'],
      th: ['คะแนนของคุณเข้าแล้ว', 'ใช้เป็นส่วนลดในการจองครั้งถัดไปได้เลย'],
    },
    ...pastNews(),
  ];
}

/**
 * Needs nothing of the world; a function that takes fewer arguments still fits beside ofDemo in
 * the map.
 */
const ofMali = (): Story[] => [
  {
    hoursAgo: 5,
    en: ['Your pincode is on', 'We will ask for it when it matters'],
    th: ['เปิดใช้รหัส PIN แล้ว', 'เราจะขอรหัสเมื่อทำรายการสำคัญ'],
  },
  {
    hoursAgo: 90,
    en: ['Mali, the north is in bloom', 'See the cherry trees before February'],
    th: ['คุณมะลิ ดอกไม้เมืองเหนือบานแล้ว', 'ไปชมนางพญาเสือโคร่งก่อนเดือนกุมภาพันธ์'],
  },
];

/**
 * Found by the exact text of an address. The values are functions, so a member's stories are built
 * only when that member's inbox is asked for.
 */
const own = new Map([
  ['demo@example.com', ofDemo],
  ['mali@example.com', ofMali],
]);
/**
 * Fixed once, so a story keeps the same time however often the inbox is read. With the time of
 * each call instead, every story would move along with the clock.
 */
const started = Date.now();

/** What everybody was told, and a member's own among it, newest first. */
export function inbox(world: World, member: Member | undefined, locale: Locale) {
  // Each of a member's addresses is looked up, and their stories are joined. An address without
  // stories adds none, and a guest has no personal ones at all.
  const personal = member?.emails.flatMap(({ address }) => own.get(address)?.(world) ?? []) ?? [];
  // The ids are given before the sorting, so they follow the written order and not the age.
  // Personal ones carry the member's id, which keeps them apart from the general ones.
  return [
    ...general.map((story, n) => ({ ...story, id: `notification-${n + 1}` })),
    ...personal.map((story, n) => ({ ...story, id: `notification-${member?.id}-${n + 1}` })),
  ]
    .sort((a, b) => a.hoursAgo - b.hoursAgo)
    .map(({ id, hoursAgo, page, link = page ? `${world.origin}/pages/${page}/${locale}` : '', ...story }) => {
      const [title, message, content = ''] = story[locale];
      // An hour is 3,600,000 milliseconds, so 0.5 gives a time 30 minutes before the start.
      const at = new Date(started - hoursAgo * 3_600_000).toISOString();
      return { id, title, message, content, link, createdAt: at, publishTime: at };
    });
}
