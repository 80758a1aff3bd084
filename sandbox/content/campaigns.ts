import { pictureUrl } from '../pictures/pictureUrl.ts';
import { isOn } from './menus.ts';
import { picture, type Table } from './table.ts';

/** What is announced over the screens: campaigns, pop-ups and the promotion for new members. */
export const campaignTables: Record<string, Table> = {
  'app-campaigns': (world, locale) => {
    const thai = locale === 'th';
    const title = thai ? 'เที่ยวให้สุด ลดให้สุด' : 'Go further, pay less';
    const text = thai ? 'ของขวัญต้อนรับจากเวนโดรา' : 'A welcome gift from Wendora';
    return [
      {
        campaign_code: 'WELCOME',
        image: picture(pictureUrl(world, 'banner', 'islands-welcome', { width: 780, height: 1000, title, text })),
        banner: picture(pictureUrl(world, 'banner', 'islands-welcome', { width: 716, height: 260, title, text })),
        url: `${world.origin}/pages/coupons`,
        join_now_url: `${world.origin}/pages/coupons`,
      },
    ];
  },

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
                ...{ width: 600, height: 720 },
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
    const text = thai ? 'ส่วนลดเที่ยวบินแรกของคุณ' : 'Money off your first flight';
    const banner = (width: number, height: number) =>
      picture(pictureUrl(world, 'banner', 'beach-first-trip', { width, height, title, text }));
    return [
      {
        key: 'first.sign.up.promotion',
        code: 'FIRSTTRIP',
        login: true,
        deepLink: '',
        popupDeepLink: 'vovazuzodizov:///flight/search',
        banner: banner(716, 176),
        cover: banner(780, 400),
        popup: banner(780, 844),
        data: { title: 'card.footer.text' }, // the programme's screen has its own texts
      },
    ];
  },
};
