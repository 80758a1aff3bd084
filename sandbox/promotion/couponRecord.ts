/*
 * Turns a coupon from the table into the record that the routes send, with its texts in Thai or
 * English. The fixed texts are pairs, from which `say` picks one by position, and the conditions
 * follow from the coupon's own fields. The caller supplies the status, because nothing here looks
 * into a wallet.
 */
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import type { HeldStatus } from './CouponWallets.ts';
import { type Coupon, Product } from './coupons.ts';

/**
 * The order matters: `say` reads index 1 for Thai and 0 for English.
 */
type Words = readonly [en: string, th: string];

const productNames = new Map<number, Words>([
  [Product.flight, ['Flights', 'เที่ยวบิน']],
  [Product.hotel, ['Hotels', 'ที่พัก']],
  [Product.tour, ['Tours', 'ทัวร์']],
  [Product.activities, ['Activities', 'กิจกรรม']],
  [Product.car, ['Cars', 'รถเช่า']],
]);

/**
 * The line about limited coupons depends on `left` being set at all, so a coupon with 0 left still
 * shows it.
 */
const conditionsOf = ({ withPoints, left }: Coupon): readonly Words[] => [
  ['For bookings made in the Wendora app.', 'สำหรับการจองผ่านแอปเวนโดราเท่านั้น'],
  ['Can be used once by each member.', 'ใช้ได้ 1 ครั้งต่อสมาชิก 1 ท่าน'],
  withPoints
    ? [
        'Can be used together with Kudora points, except for rental cars and the cart.',
        'ใช้ร่วมกับคะแนนคูโดราได้ ยกเว้นรถเช่าและการจองผ่านตะกร้า',
      ]
    : ['Cannot be used together with Kudora points.', 'ไม่สามารถใช้ร่วมกับคะแนนคูโดรา'],
  ...(left === undefined ? [] : [['Only while coupons last.', 'จนกว่าสิทธิ์จะหมด'] as const]),
  ['Cannot be exchanged for cash.', 'ไม่สามารถแลกเป็นเงินสดได้'],
];

/** The last minute of its last day in Thailand. */
function expiry({ days }: Coupon): string {
  // Only the date is kept from this sum. With `days` at 7, 1 March gives 8 March, and 16:59 UTC on
  // that day is 23:59 in Thailand.
  const day = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
  return `${day}T16:59:00.000Z`;
}

/** A coupon as the service writes it; without a status it is on offer. */
export function couponRecord(world: World, coupon: Coupon, isThai: boolean, status?: HeldStatus) {
  const { id, code, unit, discount, minimumSpending, maximumDiscount, products, left, emoji, scene } = coupon;
  const say = (words?: Words) => words?.[isThai ? 1 : 0];
  const conditions = conditionsOf(coupon).map((words) => `<li>${say(words)}</li>`);
  // `available` is 0 both for an unlimited coupon and for one that is sold out;
  // `isLimitNumberActivate` tells them apart. `received` is a default that the detail route
  // overwrites.
  return {
    id,
    code,
    status: status ?? 'get',
    unit,
    discount,
    minimumSpending,
    maximumDiscount,
    expiredAt: expiry(coupon),
    type: products.map((product) => ({ id: product, default_text: say(productNames.get(product)) })),
    description: isThai ? coupon.th : coupon.en,
    condition: `<ul>${conditions.join('')}</ul>`,
    coupon_url: pictureUrl(world, 'emoji', emoji, { width: 128, height: 128 }),
    cover_url: scene ? pictureUrl(world, 'place', scene, { width: 780, height: 360 }) : '',
    isLimitNumberActivate: left !== undefined,
    available: left ?? 0,
    received: false,
  };
}
