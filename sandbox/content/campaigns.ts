/*
 * Builds the tables of announcements: campaigns, a pop-up and a promotion for new members. Each
 * table is a function of world and locale, so texts and picture addresses are made anew for each
 * call. Titles and texts are handed to the picture's address, so a banner carries its words in the
 * picture and needs one address per language.
 */
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { isOn } from './menus.ts';
import { picture, type Table } from './table.ts';

/**
 * `th` and `en` each hold a title and then a text. The table reads them by position, so a swap
 * would print the small text as the heading.
 */
const campaigns = [
  {
    code: 'WELCOME',
    scene: 'islands-welcome',
    th: ['เที่ยวให้สุด ลดให้สุด', 'ของขวัญต้อนรับจากเวนโดรา'],
    en: ['Go further, pay less', 'A welcome gift from Wendora'],
  },
  // This is the campaign of members who have joined none.
  {
    code: 'DEFAULT',
    scene: 'beach-friends-sunset',
    th: ['ชวนเพื่อนไปเที่ยว', 'คูปองสำหรับทุกทริป'],
    en: ['Bring a friend', 'Coupons for every trip'],
  },
];
/**
 * Derived from the list, so a new campaign is known by its code without a second edit.
 */
export const campaignCodes = campaigns.map(({ code }) => code);

/** What is announced over the screens: campaigns, pop-ups and the promotion for new members. */
export const campaignTables: Record<string, Table> = {
  'app-campaigns': (world, locale) =>
    campaigns.map(({ code, scene, th, en }) => {
      // Only 'th' gives Thai; any other locale falls back to English.
      const [title, text] = locale === 'th' ? th : en;
      // One scene serves two shapes, an upright image of 780 × 1240 and a flat banner of 720 ×
      // 240, both with the same words.
      return {
        campaign_code: code,
        image: picture(pictureUrl(world, 'banner', scene, { width: 780, height: 1240, title, text })),
        banner: picture(pictureUrl(world, 'banner', scene, { width: 720, height: 240, title, text })),
        url: `${world.origin}/pages/coupons`,
        join_now_url: `${world.origin}/pages/coupons`,
      };
    }),

  'ads-popups': (world, locale) =>
    isOn('tab.bar.deal')
      ? [
          {
            name: 'Deals of the week',
            screen_name: 'DealMain',
            deeplink: 'vovazuzodizov:///flight/search',
            animation: null,
            is_every_time: false,
            image: picture(
              pictureUrl(world, 'banner', 'lantern-temple-night', {
                width: 600,
                height: 720,
                title: locale === 'th' ? 'ดีลเด็ดประจำสัปดาห์' : 'Deals of the week',
                text: locale === 'th' ? 'ลดสูงสุด 30%' : 'Up to 30% off',
              }),
            ),
          },
        ]
      : [],

  'customer-promotions': (world, locale) => {
    const thai = locale === 'th';
    const title = thai ? 'เพื่อนใหม่ลดเพิ่ม' : 'New here? Save more';
    const text = thai ? 'ส่วนลดเที่ยวบินแรกของคุณ' : 'On your first flight';
    // Fixes the scene and the words, so that the strip of 690 × 200 and the pop-up of 780 × 760
    // can't drift apart. The cover isn't made with it, because it is a plain picture of the place
    // without words.
    const banner = (width: number, height: number) =>
      picture(pictureUrl(world, 'banner', 'beach-first-trip', { width, height, title, text }));
    // The texts above are used in the pictures alone; `data.title` holds a key and not a text to
    // show.
    return [
      {
        key: 'first.sign.up.promotion',
        code: 'FIRSTTRIP',
        login: true,
        deepLink: '',
        popupDeepLink: 'vovazuzodizov:///flight/search',
        banner: banner(690, 200),
        cover: picture(pictureUrl(world, 'place', 'beach-first-trip', { width: 780, height: 500 })),
        popup: banner(780, 760),
        data: { title: 'card.footer.text' }, // the programme's screen has its own texts
      },
    ];
  },
};
