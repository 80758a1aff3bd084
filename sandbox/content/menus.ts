/*
 * Holds the switches that decide what the app offers, and the sign-in choices with their icons. A
 * compact text is unfolded once, on loading, into a flat list of keys, and each request turns
 * those keys into records. `isOn` is the one test for visibility: the menu records use it, and
 * home.ts asks it before it shows a block or a sale, so the menus and the home screen agree.
 */
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { picture, type Table } from './table.ts';

/** Never shown: what it opens or sends has no service behind it. */
const withoutService = new Set([
  'hotel.tax.invoice',
  'security.2fa',
  'flight.type.MW',
  'my.account.credit.card',
  'tour.main.promotion',
  'carRental.paymentType.partial',
  'kudora.menu.topup',
  'kudora.feature.point.expired.list',
  'help.report.problem',
]);

/** Their tiles open a web page. */
const comingSoon = new Set(['product.insurance', 'product.train', 'product.visa']);

/**
 * Everything is on unless it is listed as being without a service: 'tab.bar.deal' gives true and
 * 'flight.type.MW' false. A key that exists nowhere also gives true, so a misspelt one hides
 * nothing.
 */
export const isOn = (key: string) => !withoutService.has(key);

/** "first: a b.c" gives first.a and first.b.c */
const keys = `
product: flight car.rental hotel tour activities insurance train visa cart
tab.bar: home my_booking deal kudora account
kudora: myqr transaction feature.maintain.tier feature.upgrade.tier feature.point.expired.list
kudora.menu: main.tab earn.tab redeem.tab tier.tab myqr myredeem topup transfer
security: pincode biometric 2fa activity visibility pin.code.change.pin.code pin.code.forgot.pin.code
security.activity: open.app open.web sign.in redeem.points transfer.points buy.products delete.account
security.visibility: credit.card phone email
my.account: header profile passport family.member email mobile.number change.password credit.card my.coupon
my.account: notification referral security social.media.linked
help: header help.center report.problem
setting: header language country currency distance.unit term.policies
app: notification.menu
profile: photo edit.display.name delete.account address.current address.tax.invoice
profile.contacts: email mobile emergency.home emergency.mobile tax.address
profile.personal: title first.name middle.name last.name birthdate nationality id.number issue.country
profile.personal: covid.vaccine mileage.airline mileage.number
profile.personal.passport: title.name first.name middle.name last.name gender birthdate place.birth nationality
profile.personal.passport: height id.number number passport.number issue issue.country expired
family: personal edit.display.name address.current address.tax.invoice contacts mileage vaccine
family.contacts: email mobile emergency.home emergency.mobile
family.personal: title first.name middle.name last.name birthdate nationality id.number issue.country
family.personal: covid.vaccine mileage.airline mileage.number
family.personal.passport: title.name first.name middle.name family.name gender birthdate place.birth nationality
family.personal.passport: country height id.number number passport.number issue expired
flight: type.RT type.OW type.MW tax.invoice
flight.cabin.class: ECONOMY PREMIUM_ECONOMY BUSINESS FIRST
add.on.menu.type: baggage baggage.special meal seat insurance infant flexible priority.boarding refund
hotel: booking.coupon booking.point tax.invoice menus.maps
car: booking.coupon booking.kudora
carRental: paymentType.now paymentType.partial paymentType.counter promotion.main
common: price.perday
tour: main.promotion
activities: popular.destinations packagetype description conditions reviews location suggestions
cart: activities.tab activities.add
mybooking: retrieve status.pending status.completed status.upcoming status.passed status.canceled
top.menu: family.passport
develop: api.version
`
  .trim()
  .split('\n')
  .flatMap((line) => {
    // Splits at a colon and a blank, so the dots in the first part survive: "flight.cabin.class:
    // ECONOMY" gives flight.cabin.class.ECONOMY. The same first part may begin several lines,
    // which keeps long groups readable.
    const [first, rest = ''] = line.split(': ');
    // Single blanks part the names; a double one would produce a key that ends in a dot.
    // 'top.menu' is added afterwards because it is a key by itself, which this pattern can't
    // express.
    return rest.split(' ').map((key) => `${first}.${key}`);
  })
  .concat('top.menu');

/**
 * Names of emoji pictures. A key in neither icon list still gets its record, only with an empty
 * picture.
 */
const productIcons: Record<string, string> = {
  'product.flight': 'airplane',
  'product.car.rental': 'automobile',
  'product.hotel': 'hotel',
  'product.tour': 'world-map',
  'product.activities': 'admission-tickets',
  'product.insurance': 'shield',
  'product.train': 'high-speed-train',
  'product.visa': 'passport-control',
  'product.cart': 'shopping-cart',
};

/**
 * Being listed here also makes an icon smaller, 16 pixels instead of 32.
 */
const settingIcons: Record<string, string> = {
  'setting.country': 'round-pushpin',
  'setting.language': 'globe-with-meridians',
  'setting.currency': 'coin',
  'setting.distance.unit': 'straight-ruler',
  'setting.term.policies': 'scroll',
};

/**
 * `key` serves both as the end of the record's key, as in social.media.google, and as the name of
 * the brand picture. Colours are written without a number sign. Those with `visible: false` are
 * still sent, marked as hidden; leaving the field out means shown.
 */
const signIn = [
  { key: 'google', name: 'Google', color: '4285F4' },
  { key: 'facebook', name: 'Facebook', color: '0866FF' },
  { key: 'apple', name: 'Apple', color: '000000' },
  { key: 'line', name: 'LINE', color: '00C300' },
  { key: 'wechat', name: 'WeChat', color: '07C160', visible: false },
  { key: 'binance', name: 'Binance', color: 'F0B90B', visible: false },
];

/**
 * The menu table is far longer than the 25 rows that answerRows returns by default, so a query has
 * to set pagination[limit] to get them all.
 */
export const menuTables: Record<string, Table> = {
  'app-menus': (world) =>
    keys.map((key) => {
      // The two lists share no key, so the order of the lookup doesn't matter.
      const icon = productIcons[key] ?? settingIcons[key];
      // The test is for the key and not the icon, so keys without an icon get a size too, which
      // then goes unused.
      const size = key in settingIcons ? { width: 16, height: 16 } : { width: 32, height: 32 };
      // A hidden entry is sent with visible false instead of being left out. Coming soon is
      // separate from that: product.visa is visible and marked as coming. The inactive icon is the
      // same picture with `grey` set, and a missing one keeps the `data` wrapper, so both cases
      // have one shape.
      return {
        key,
        name: key,
        visible: isOn(key),
        disable: false,
        coming_soon: comingSoon.has(key),
        icon: icon ? picture(pictureUrl(world, 'emoji', icon, size)) : { data: null },
        icon_in_active: icon ? picture(pictureUrl(world, 'emoji', icon, { ...size, grey: 1 })) : { data: null },
      };
    }),

  'app-authens': (world) =>
    signIn.map(({ key, name, color, visible = true }) => ({
      key: `social.media.${key}`,
      name,
      visible,
      disable: false,
      coming_soon: false,
      icon: picture(pictureUrl(world, 'brand', key, { width: 32, height: 32, color })),
      icon_in_active: picture(pictureUrl(world, 'brand', key, { width: 32, height: 32, color: 'A7B1C2' })),
    })),

  // The points programme's own switches
  'app-kudoras': () =>
    ['kudora.app'].map((key) => ({ key, name: key, visible: true, disable: false, coming_soon: false })),
};
