/*
 * Lets a member look up a redeem code, use it once and list the codes used so far. Detail and use
 * both pass through `usable`, which finds the offer and refuses unknown, expired and spent codes.
 * Using a code either writes points to the ledger or puts a coupon in the member's wallet, then
 * marks the code in `usedCodes`, which the history reads back. The mark's key is the member's id
 * and the code, so one member's use leaves the code open to others.
 */
import type { FastifyRequest } from 'fastify';
import { signedIn } from '../member/signedIn.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { say } from './say.ts';

const products = ['Flights | เที่ยวบิน', 'Hotels | โรงแรม', 'Tours | ทัวร์', 'Activities | กิจกรรม', 'Cars | รถเช่า'];

/** `days` is how long a code still runs. One that gives no points is the code of a coupon. */
export const redeemOffers = [
  {
    code: 'KUDORA500',
    discount: 500,
    isPoints: true,
    days: 90,
    scene: 'krabi-islands-golden',
    title: '500 points for your next escape | รับ 500 คะแนนสำหรับทริปถัดไป',
  },
  {
    code: 'TRAVELFAIR',
    discount: 1500,
    isPoints: true,
    days: 30,
    scene: 'bangkok-city-night',
    title: 'A gift from the Wendora travel fair | ของขวัญจากงานเที่ยวกับเวนโดรา',
  },
  {
    code: 'THANKYOU250',
    discount: 250,
    isPoints: false,
    days: 120,
    scene: 'lantern-temple-night',
    title: '฿250 off, with our thanks | ส่วนลด 250 บาท แทนคำขอบคุณ',
  },
  {
    code: 'NEWYEAR300',
    discount: 300,
    isPoints: true,
    days: -20,
    scene: 'sapporo-snow',
    title: 'New Year points | คะแนนปีใหม่',
  },
];
type Offer = (typeof redeemOffers)[number];
type CodeCall = { Body: { code?: string } };

const conditions = ({ isPoints }: Offer) => [
  isPoints
    ? 'The points are added to your balance at once. | คะแนนจะเข้าบัญชีของคุณทันที'
    : 'The coupon waits for you under My coupons. | คูปองจะอยู่ในคูปองของฉัน',
  'Each member can use this code once. | สมาชิกแต่ละท่านใช้รหัสนี้ได้ 1 ครั้ง',
  'It cannot be exchanged for cash. | ไม่สามารถแลกเป็นเงินสดได้',
];

/**
 * Gives 05:00 UTC on the day that many days from today. Hours beyond a day roll over: 30 days is
 * hour 725, and -20 days is hour -475, which is 05:00 twenty days ago. It counts from the moment
 * of the call, so the dates in replies move along with today.
 */
const inDays = (days: number) => new Date(new Date().setUTCHours(days * 24 + 5, 0, 0, 0)).toISOString();

export const redeemCodes: Service = (app, world) => {
  const { ledger, usedCodes } = world.loyalty;

  const record = (request: FastifyRequest, offer: Offer) => ({
    id: redeemOffers.indexOf(offer) + 1,
    cover_url: pictureUrl(world, 'place', offer.scene, { width: 780, height: 320 }),
    discount: offer.discount,
    description: say(request, offer.title),
    products: products.map((name) => ({ default_text: say(request, name) })),
    activeAt: inDays(-60),
    expiredAt: inDays(offer.days),
    condition: `<ul>${conditions(offer)
      .map((line) => `<li>${say(request, line)}</li>`)
      .join('')}</ul>`,
    isKudoraRedeem: offer.isPoints,
  });

  function usable(request: FastifyRequest<CodeCall>) {
    const member = signedIn(world, request);
    // Spaces around the code and its case do not matter: " kudora500 " finds KUDORA500. A missing
    // code turns into the text "UNDEFINED", which matches no offer.
    const offer = redeemOffers.find(({ code }) => code === String(request.body?.code).trim().toUpperCase());
    // An expired offer, such as the one with -20 days, gets the same answer as a code that does
    // not exist.
    if (!offer || offer.days < 0) throw new Refusal('REDEEM', 'There is no such code', 404);
    if (usedCodes.has(`${member.id}:${offer.code}`)) throw new Refusal('REDEEM', 'You have used this code', 409);
    return { member, offer };
  }

  app.post<CodeCall>('/CMS/point/redeem/detail', async (request) => answer(record(request, usable(request).offer)));

  app.post<CodeCall>('/CMS/point/redeem/use', async (request) => {
    const { member, offer } = usable(request);
    // The reward comes before the mark, so if giving it throws, the code stays unused. There is no
    // `await` between the check in `usable` and the mark, so two calls at once cannot both pass.
    if (offer.isPoints) ledger.write(member, { type: 'REDEEM', amount: offer.discount, description: offer.title });
    else world.discounts.wallets.collect(member, offer.code);
    const createdAt = new Date().toISOString();
    usedCodes.set(`${member.id}:${offer.code}`, createdAt);
    return answer({ transactionHash: crypto.randomUUID(), createdAt, amount: offer.discount });
  });

  app.post('/CMS/point/redeem/history', async (request) => {
    const { id } = signedIn(world, request);
    return answer(
      redeemOffers.flatMap((offer) => {
        // An unused offer yields an empty array, which `flatMap` drops. Used ones come in the
        // order of `redeemOffers`, not by time of use, and stay listed after they expire.
        const redeemedAt = usedCodes.get(`${id}:${offer.code}`);
        return redeemedAt ? { ...record(request, offer), code: offer.code, redeemedAt } : [];
      }),
    );
  });
};
