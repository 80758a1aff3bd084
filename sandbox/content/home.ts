/*
 * Turns the items of the home screen into the records that the app reads, one table for each kind
 * of block. Tables are functions of the world and the locale, so prices, travel dates and picture
 * addresses are worked out when a request comes in. Most go through `section`, which wraps a
 * single record whose `Content` holds the items. The switches in menus.ts decide which blocks and
 * flash sales appear, and `banner`, `photo` and `emoji` give pictures the shape of related
 * records.
 */
import { hotelOffer } from '../hotel/hotelOffer.ts';
import { hotelPagePromotion } from '../hotel/pageContent.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { tourOffer } from '../tour/tourOffer.ts';
import type { World } from '../world.ts';
import { flightLink, lowestPrice } from './flightOffers.ts';
import * as items from './homeItems.ts';
import { isOn } from './menus.ts';
import { picture, pictures, type Row, type Table } from './table.ts';

/** The home blocks in their order, each with the product that it leads to. */
const blocks: readonly (readonly [key: string, needs?: string])[] = [
  ['member.banner'],
  ['notification'],
  ['promotion'],
  ['flash.sale'],
  ['coupon.special'],
  ['flight.popular', 'product.flight'],
  ['coupon'],
  ['hotel', 'product.hotel'],
  ['car.rental.location', 'product.car.rental'],
  ['blog'],
  ['help'],
];
/**
 * Ties the type of a flash sale to the switch of its product, so that turning a product off in
 * menus.ts also removes its sales. A new sale type needs an entry here.
 */
const switches = {
  flight: 'product.flight',
  hotel: 'product.hotel',
  car_rental: 'product.car.rental',
  tour: 'product.tour',
};

/**
 * The third slash leaves the host empty, so what follows is read as a path: `${app}car` opens
 * /car.
 */
const app = 'vovazuzodizov:///';
/** The app heads a page with the `title` of its link. */
const page = (world: World, name: string, title = '') =>
  `${world.origin}/pages/${name}?${new URLSearchParams({ title })}`;
/** Opens the deals tab, or a page about coupons while there is no such tab. */
const coupon = (world: World, code: string) =>
  isOn('tab.bar.deal') ? `${app}deals/coupon?code=${code}` : page(world, 'coupons');

/**
 * The words are part of the picture, so each language needs an address of its own. Both are sent
 * whatever the locale, and the app can change language without asking again.
 */
const banner = (world: World, { scene, th, en }: items.Banner, width: number, height: number) => {
  // Takes the pair apart in the order of Words, title first. Swapping them would still compile,
  // since both are strings.
  const url = ([title, text]: items.Banner['en']) => pictureUrl(world, 'banner', scene, { width, height, title, text });
  return pictures({ th: url(th), en: url(en) });
};
/** "{price}" stands for the lowest price to the place. */
const priced = <Each extends items.Banner & { to: string }>(each: Each): Each => {
  // The replacement is a function, so the flight search runs only for a text that has the
  // placeholder: the Tokyo promotion never starts one. A lowest price of 1234 turns "Islands from
  // ฿{price}" into "Islands from ฿1,234". Only the first placeholder in a text is filled.
  const write = (text: string) => text.replace('{price}', () => lowestPrice(each.to).toLocaleString('en'));
  const both = ([title, text]: items.Banner['en']) => [write(title), write(text)] as const;
  // Copies the item instead of changing it. The lists in homeItems.ts are shared by all requests,
  // and a price written into them would stay there after the day had changed.
  return { ...each, th: both(each.th), en: both(each.en) };
};
/**
 * Nothing is written on a photo, so both languages share one address. The default size suits the
 * hotel and blog cards; flash sales pass a square.
 */
const photo = (world: World, kind: 'place' | 'hotel', scene: string, size = { width: 350, height: 232 }) => {
  const url = pictureUrl(world, kind, scene, size);
  return pictures({ th: url, en: url });
};
/**
 * One size serves for both sides, and there is a single picture instead of one for each language.
 */
const emoji = (world: World, name: string, size = 32) =>
  picture(pictureUrl(world, 'emoji', name, { width: size, height: size }));

/** A section of the home screen: its one record holds the items. */
const section =
  (make: (world: World, thai: boolean) => Row): Table =>
  (world, locale) => [make(world, locale === 'th')];

/**
 * The key is nested like a related record, so a query reaches it by the path [key][key]. It tells
 * this record from the hotel page's promotion, which shares the table. The locale picks the title
 * and the city name in the link, while the banners carry both languages.
 */
const homePromotion = (world: World, thai: boolean): Row => ({
  key: { data: { attributes: { key: 'home.content.promotion' } } },
  title: thai ? 'โปรโมชันแนะนำ' : 'Picked for you',
  Content: items.promotions.map((each) => ({
    deeplink: flightLink(each.to, thai),
    image: banner(world, priced(each), 640, 240),
  })),
});

/**
 * The names on the left are what a request asks for, so they must stay exactly as they are. In the
 * first table the filter comes before the numbering: if product.flight were off, its block would
 * vanish and 'coupon' would move from id 7 to 6, leaving no gap.
 */
export const homeTables: Record<string, Table> = {
  'content-contollers': section(() => ({
    Content: blocks
      .filter(([, needs]) => !needs || isOn(needs))
      .map(([key], n) => ({ id: n + 1, key: `home.content.${key}` })),
  })),

  'content-members': section((world, thai) => ({
    title: thai ? 'สมาชิก' : 'Members',
    Content: [
      {
        deeplink_inactive: null, // opens the sign-in screen
        deeplink_active: flightLink('HKT', thai),
        register_after: null,
        register_before: null,
        image_inactive: banner(world, items.memberBanners.signedOut, 720, 240),
        image_active: banner(world, items.memberBanners.signedIn, 720, 240),
      },
    ],
  })),

  'content-promotions': (world, locale) => [homePromotion(world, locale === 'th'), hotelPagePromotion(world)],

  'content-flash-sales': section((world, thai) => ({
    title: thai ? 'แฟลชเซล' : 'Flash sale',
    icon: emoji(world, 'high-voltage'),
    image_banner: banner(world, items.flashSaleBanner, 720, 180),
    Content: items.flashSales
      .filter(({ type }) => isOn(switches[type]))
      .map(({ type, to, hotelId, tourId, price, scene, th, en }) => {
        // The order of the fields below matters. What hotelOffer or tourOffer returns replaces
        // fields of the same name set before it, such as a price or link, and the image comes last
        // so that it stays the square photo. Without a hotelId or tourId the spread adds nothing.
        const [title, sub_title] = thai ? th : en;
        return {
          title,
          sub_title,
          type,
          start_price: to ? lowestPrice(to) : price,
          currency: 'THB',
          deeplink: to ? flightLink(to, thai, 'one way') : `${app}car`,
          ...(hotelId && hotelOffer(hotelId)),
          ...(tourId && tourOffer(tourId)),
          image: photo(world, 'place', scene, { width: 320, height: 320 }),
        };
      }),
  })),

  'content-coupon-specials': section((world, thai) => ({
    title: thai ? 'คูปองพิเศษ' : 'Special coupon',
    icon: emoji(world, 'wrapped-gift'),
    Content: [
      {
        deeplink: coupon(world, items.specialCoupon.code),
        image: banner(world, items.specialCoupon, 720, 240),
      },
    ],
  })),

  'content-coupons': section((world, thai) => ({
    title: thai ? 'คูปองส่วนลด' : 'Coupons',
    icon: emoji(world, 'admission-tickets'),
    Content: items.coupons.map((each) => ({
      deeplink: coupon(world, each.code),
      image: banner(world, each, 640, 239),
    })),
  })),

  'content-hotels': section((world, thai) => ({
    title: thai ? 'ที่พักน่านอน' : 'Lovely places to stay',
    icon: emoji(world, 'hotel'),
    Content: items.hotels.map(({ refID, rate, scene, th, en }) => {
      // These words are sent as text beside the photo, so only the asked language is needed.
      const [title, sub_title] = thai ? th : en;
      // The offer is looked up by the same refID that the app receives, and its fields win over
      // those listed above it.
      return {
        title,
        sub_title,
        rate,
        currency: 'THB',
        refID,
        ...hotelOffer(refID),
        image: photo(world, 'hotel', scene),
      };
    }),
  })),

  'content-blogs': section((world, thai) => ({
    title: thai ? 'อ่านก่อนออกเดินทาง' : 'Read before you go',
    icon: emoji(world, 'open-book'),
    Content: items.stories.map((story) => ({
      title: thai ? story.th : story.en,
      name_writer: thai ? story.writer.th : story.writer.en,
      image_writer: picture(pictureUrl(world, 'portrait', story.writer.en, { width: 48, height: 48 })),
      deeplink: page(world, story.page, thai ? story.th : story.en),
      image: photo(world, 'place', story.scene),
    })),
  })),

  'content-helps': section((world, thai) => ({
    title: thai ? 'ให้เราช่วยไหม' : 'Can we help?',
    sub_title: thai ? 'คำตอบของเรื่องที่ถามกันบ่อย' : 'Answers to what travellers ask most',
    icon: emoji(world, 'ring-buoy', 48),
    Content: items.helpTopics.map((topic) => {
      // The title is used twice: on the tile, and in the link as the heading of the page that
      // opens.
      const [title, sub_title] = thai ? topic.th : topic.en;
      return { title, sub_title, icon: emoji(world, topic.icon), deeplink: page(world, topic.page, title) };
    }),
  })),

  // The strip of deals on the flight search screen is asked for without a language: its pictures speak both.
  'home-contents': (world) => [
    {
      key: 'home.content.hot_deals',
      title: 'Hot deals',
      type: 'flight',
      Content: items.promotions.map(priced).map(({ to, scene, en, th }, n) => ({
        id: n + 1,
        title: en[0],
        sub_title: '',
        type: 'flight',
        deeplink: flightLink(to, false),
        image: picture(pictureUrl(world, 'banner', scene, { width: 620, height: 300, title: en[0], text: th[0] })),
      })),
    },
  ],
};
