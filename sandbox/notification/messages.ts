/*
 * Holds a table of notification types and builds an inbox of four fixed stories in Thai or
 * English. The inbox is the same for every caller, and only the language and the origin of the
 * links vary. It does no sorting, so the stories have to be written from the newest to the oldest.
 */
import type { World } from '../world.ts';

export const notificationTypes = [
  { key: 'activity.flash.sale', type: 'Flash sales' },
  { key: 'activity.products.deal', type: 'Deals' },
  { key: 'activity.wendora.blog', type: 'Travel stories' },
  { key: 'activity.wendora.news', type: 'News' },
  { key: 'activity.wendora.coupon', type: 'Coupons' },
  { key: 'activity.departure.time', type: 'Departure reminders' },
  { key: 'activity.booking', type: 'Bookings' },
  { key: 'activity.payment', type: 'Payments' },
  { key: 'activity.add.on.service', type: 'Extras' },
  { key: 'activity.kudora.campaign', type: 'Points campaigns' },
  { key: 'activity.kudora.transfer', type: 'Points transfers' },
  { key: 'activity.kudora.redeem', type: 'Rewards' },
  { key: 'activity.kudora.top.up', type: 'Points top-ups' },
  { key: 'activity.report.problem', type: 'Reported problems' },
  { key: 'activity.detection.sign.in.device', type: 'New sign-ins' },
];

/**
 * The const assertion keeps each pair as a tuple, so the title and the message below are known to
 * be strings.
 */
const stories = [
  {
    hoursAgo: 2,
    page: 'blog-krabi',
    th: ['แฟลชเซลเริ่มแล้ว ⚡', 'บินภูเก็ตไป-กลับ เริ่ม 990 บาท ถึงเที่ยงคืนนี้'],
    en: ['The flash sale is on ⚡', 'Phuket and back from ฿990, until midnight'],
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
] as const;

/** The inbox, newest first. */
export const notifications = (world: World, locale: 'th' | 'en') =>
  stories.map((story, n) => {
    const [title, message] = story[locale];
    // Counted back from each call, so a story of 2 hours stays 2 hours old however long the
    // program runs.
    const at = new Date(Date.now() - story.hoursAgo * 3_600_000).toISOString();
    // Ids count down to the last story: of four, the first is notification-4 and the last
    // notification-1. A new story put in front leaves the ids of the others as they were.
    return {
      ...{ id: `notification-${stories.length - n}`, title, message, createdAt: at, publishTime: at },
      content: `<h2>${title}</h2><p>${message}</p>`,
      link: `${world.origin}/pages/${story.page}`,
    };
  });
