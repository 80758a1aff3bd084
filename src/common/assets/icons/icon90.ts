// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { fluent, motifs, own, svg } from './shapes';

/**
 * Each picture is a stack of three layers, and SVG paints later ones over earlier ones, so the
 * order must stay disc, subject, corner mark. The number in a transform that moves is not scaled,
 * because points are scaled first and then shifted: x = 0 of a subject lands on 20, and x = 32 on
 * 20 + 32 × 1.5625 = 70. The mark starts at 58, so a 32 wide one ends at 58 + 26 = 84, inside the
 * 90. The first nine entries share one disc and one mark and differ only in the subject; the last
 * takes a different disc and mark.
 */
export const icon90 = {
  Baggage_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${motifs.tourGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Infant_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${fluent.babyBottleGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Meal_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${fluent.forkAndKnifeWithPlateGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Priority_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${fluent.identificationCardGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Protection_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${fluent.shieldGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Refund_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${fluent.dollarBanknoteGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Reschedule_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${fluent.calendarGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Seat_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${fluent.seatGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Special_Equipment_Unavailable_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.discColorF0F2F5}</g><g transform="translate(20 18)scale(1.5625)">${fluent.guitarGrey}</g><g transform="translate(58 58)scale(0.8125)">${own.failedGrey}</g>`,
  ),
  Tour_In_Progress_90px: svg(
    90,
    90,
    `<g transform="translate(5 5)scale(1.25)">${own.disc}</g><g transform="translate(20 18)scale(1.5625)">${fluent.luggage}</g><g transform="translate(58 58)scale(0.8125)">${own.waiting}</g>`,
  ),
};
