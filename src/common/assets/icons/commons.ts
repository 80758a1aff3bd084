// Written by scripts/icons.mjs: change scripts/icons.json and run `npm run icons`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).

import { fluent, mdi, own, svg } from './shapes';

/**
 * Each entry gives width, height and the drawing inside. Parts are painted in order, so a backdrop
 * such as `own.sky` comes first and a badge last. A transform scales a part and then moves it: in
 * `Theft_protection` the lock shrinks from 32 to 15 units and starts at 17, so it ends at the
 * right edge, 32. Paths of `mdi` are 24 units wide, hence the scale of 1.3333 for 32. Keys are
 * looked up as texts, so spellings such as `Tour_Paymemt_Credit_Fail` have to stay. Some pictures
 * are drawn alike under several keys, and each key is needed.
 */
export const commons = {
  Personal_accident_insurance: svg(
    32,
    32,
    `<g transform="scale(0.5)">${own.person}</g><g transform="translate(17 17)scale(0.4688)">${fluent.adhesiveBandage}</g>`,
  ),
  Collision_damage_waiver: svg(
    32,
    32,
    `${fluent.automobile}<g transform="translate(18 0)scale(0.4375)">${fluent.collision}</g>`,
  ),
  Theft_protection: svg(32, 32, `${fluent.automobile}<g transform="translate(17 0)scale(0.4688)">${fluent.locked}</g>`),
  ABG_additional_driver: svg(
    32,
    32,
    `<g transform="scale(0.5)">${own.person}</g><g transform="translate(18 17)scale(0.4375)">${own.plus}</g>`,
  ),
  Default_addons: svg(32, 32, `${fluent.automobile}<g transform="translate(18 0)scale(0.4375)">${own.plus}</g>`),
  Adult_32px: svg(32, 32, `<path transform="scale(1.3333)" fill="#2F97FF" d="${mdi.humanMale}"/>`),
  Child_32px: svg(32, 32, `<path transform="scale(1.3333)" fill="#2F97FF" d="${mdi.humanChild}"/>`),
  Infant_32px: svg(32, 32, `<path transform="scale(1.3333)" fill="#2F97FF" d="${mdi.babyCarriage}"/>`),
  Product_Bag_Protection: svg(
    48,
    48,
    `<g transform="scale(1.5)">${fluent.luggage}</g><g transform="translate(26 24)scale(0.6875)">${fluent.shield}</g>`,
  ),
  Product_Baggage: svg(48, 48, `<g transform="scale(1.5)">${fluent.luggage}</g>`),
  Product_Hospitel: svg(48, 48, `<g transform="scale(1.5)">${fluent.hospital}</g>`),
  Product_Meal_Product: svg(48, 48, `<g transform="scale(1.5)">${fluent.forkAndKnifeWithPlate}</g>`),
  Product_Protection: svg(48, 48, `<g transform="scale(1.5)">${fluent.umbrellaWithRainDrops}</g>`),
  Product_Seat_Product: svg(48, 48, `<g transform="scale(1.5)">${fluent.seat}</g>`),
  Product_Sim_and_WiFi: svg(48, 48, `<g transform="scale(1.5)">${fluent.wireless}</g>`),
  Product_Transport_Product: svg(48, 48, `<g transform="scale(1.5)">${fluent.minibus}</g>`),
  Product_Wheelchair: svg(48, 48, `<g transform="scale(1.5)">${fluent.manualWheelchair}</g>`),
  Room_32px: svg(32, 32, `<path transform="scale(1.3333)" fill="#2F97FF" d="${mdi.door}"/>`),
  Google_p: svg(114, 20, `${own.poweredByGoogle}`),
  logo_horizontal: svg(120, 32, `${own.wordmarkColorFFFFFF}${own.wordmarkDot}`),
  Product_Change_flight: svg(
    48,
    48,
    `<g transform="scale(1.5)">${fluent.calendar}</g><g transform="translate(22 22)scale(0.8125)">${fluent.airplane}</g>`,
  ),
  Product_Special_Belonging: svg(48, 48, `<g transform="scale(1.5)">${fluent.guitar}</g>`),
  Product_Infant: svg(48, 48, `<g transform="scale(1.5)">${fluent.babyBottle}</g>`),
  Product_Refunable: svg(
    48,
    48,
    `<g transform="scale(1.5)">${fluent.dollarBanknote}</g><g transform="translate(26 24)scale(0.6875)">${own.refund}</g>`,
  ),
  Product_First_priority: svg(
    48,
    48,
    `<g transform="scale(1.5)">${fluent.identificationCard}</g><path transform="translate(27 22)scale(0.6563)" fill="#FFD84A" d="m18.7 4.63l2.25 4.31a2.27 2.27 0 0 0 1.69 1.19l4.75.65c2.54.35 3.52 3.48 1.65 5.22l-3.25 3a2.23 2.23 0 0 0-.68 2.04l.79 4.4c.44 2.45-2.11 4.36-4.34 3.24l-4.54-2.25a2.28 2.28 0 0 0-2.01 0l-4.54 2.25c-2.24 1.11-4.79-.79-4.34-3.24l.79-4.4c.14-.75-.12-1.52-.68-2.04l-3.25-3c-1.88-1.73-.89-4.87 1.65-5.22l4.75-.65a2.23 2.23 0 0 0 1.69-1.19l2.25-4.31c1.14-2.17 4.26-2.17 5.4 0"/>`,
  ),
  passport_guide: svg(104, 76, `${own.passportPage}`),
  hotel_payment_success: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(2.5)">${fluent.hotel}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  hotel_payment_unsuccess: svg(
    170,
    126,
    `${own.sky}<g transform="translate(45 22)scale(2.5)">${fluent.hotel}</g><g transform="translate(104 76)scale(1.1875)">${own.failed}</g>`,
  ),
  product_flight_payment_success: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(2.5)">${fluent.airplane}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  product_flight_payment_unsuccess: svg(
    170,
    126,
    `${own.sky}<g transform="translate(45 22)scale(2.5)">${fluent.airplane}</g><g transform="translate(104 76)scale(1.1875)">${own.failed}</g>`,
  ),
  car_payment_success_booking: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(1.25)">${own.cart}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  booking_not_found: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(2.375)">${fluent.clipboard}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  search_flight: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(2.375)">${fluent.airplane}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  search_hotel: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(2.375)">${fluent.hotel}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  search_tour: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(2.375)">${fluent.luggage}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  logo_horizontal_main: svg(120, 32, `${own.wordmark}${own.wordmarkDot}`),
  consent_image: svg(
    170,
    126,
    `${own.sky}<g transform="translate(42 20)scale(1.125)">${own.document}</g><g transform="translate(92 58)scale(1.5625)">${fluent.shield}</g>`,
  ),
  Stamp_Canceled: svg(
    60,
    60,
    `<g transform="rotate(-12 30 30)"><circle cx="30" cy="30" r="27.5" stroke="#FF604A" stroke-width="2.5"/><circle cx="30" cy="30" r="20" stroke="#FF604A" stroke-width="1.5"/><circle cx="30" cy="30" r="23.8" stroke="#FF604A" stroke-width="2.2" stroke-dasharray="2.2 5.275"/></g><path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#FF604A" d="${mdi.closeThickColor95A8B8}"/>`,
  ),
  Stamp_Passed_Car: svg(
    60,
    60,
    `${own.stamp}<path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#95A8B8" d="${mdi.carColor95A8B8}"/>`,
  ),
  Stamp_Passed_Default: svg(
    60,
    60,
    `${own.stamp}<path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#95A8B8" d="${mdi.checkBoldColor95A8B8}"/>`,
  ),
  Stamp_Passed_Flight: svg(
    60,
    60,
    `${own.stamp}<path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#95A8B8" d="${mdi.airplane}"/>`,
  ),
  Stamp_Passed_Hotel: svg(
    60,
    60,
    `${own.stamp}<path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#95A8B8" d="${mdi.bedColor95A8B8}"/>`,
  ),
  Booking_stamp_passed: svg(
    60,
    60,
    `${own.stamp}<path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#95A8B8" d="${mdi.checkBoldColor95A8B8}"/>`,
  ),
  Booking_stamp_canceled: svg(
    60,
    60,
    `<g transform="rotate(-12 30 30)"><circle cx="30" cy="30" r="27.5" stroke="#FF604A" stroke-width="2.5"/><circle cx="30" cy="30" r="20" stroke="#FF604A" stroke-width="1.5"/><circle cx="30" cy="30" r="23.8" stroke="#FF604A" stroke-width="2.2" stroke-dasharray="2.2 5.275"/></g><path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#FF604A" d="${mdi.closeThickColor95A8B8}"/>`,
  ),
  singin_header_icon: svg(
    64,
    44,
    `<g transform="translate(0 8)scale(1.0625)">${fluent.luggage}</g><g transform="translate(26 0)scale(1.1875)">${fluent.airplane}</g>`,
  ),
  Email_OTP: svg(
    170,
    126,
    `${own.sky}<g transform="translate(42 20)scale(2.5625)">${fluent.envelope}</g><g transform="translate(98 69.81)scale(0.7813)">${own.code}</g>`,
  ),
  Mobile_OTP: svg(
    170,
    126,
    `${own.sky}<g transform="translate(42 20)scale(2.625)">${fluent.mobilePhone}</g><g transform="translate(94 42.13)scale(0.8125)">${own.code}</g>`,
  ),
  no_results_car: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(2.375)">${fluent.automobile}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  no_results_tour: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(2.375)">${fluent.luggage}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  No_available_rooms: svg(
    50,
    50,
    `<g transform="scale(1.5625)">${fluent.spiralCalendarGrey}</g><g transform="translate(28 28)scale(0.6875)">${own.failed}</g>`,
  ),
  no_searching: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(2.375)">${fluent.airplane}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  Redeemed_Illus: svg(
    68,
    68,
    `<g transform="scale(2.125)">${fluent.wrappedGift}</g><g transform="translate(42 42)scale(0.8125)">${own.done}</g>`,
  ),
  Transfer_Illus: svg(
    32,
    32,
    `<g transform="scale(0.75)">${own.coin}</g><g transform="translate(15 15)scale(0.5313)">${own.send}</g>`,
  ),
  Top_Up_Illus: svg(
    32,
    32,
    `<g transform="scale(0.75)">${own.coin}</g><g transform="translate(15 15)scale(0.5313)">${own.plus}</g>`,
  ),
  Hotel_Location: svg(32, 32, `<g transform="scale(0.5)">${own.pin}</g>`),
  food_illus_disable: svg(32, 32, `${fluent.forkAndKnifeWithPlateGrey}`),
  food_illus: svg(32, 32, `${fluent.forkAndKnifeWithPlate}`),
  FoodAndDrink_illus: svg(32, 32, `${fluent.bentoBox}`),
  FoodAndDrink_illus_disable: svg(
    32,
    32,
    '<path fill="#9EADBB" d="M28.68 17.5v.37l-12.33-7.07c-.2-.1-.44-1.1-.64 0l-12.33 7.07v-.37h-1.37v5.47c0 .26.13.51.4.65l12.41 6.1c.76.37 1.66.37 2.42 0l12.41-6.1c.27-.13.4-.39.4-.65V17.5z"/><path fill="#B2BEC9" d="m2.4 16.89l12.57-6.17c.66-.33 1.44-.33 2.1 0l12.57 6.17c.54.26.54 1.03 0 1.29l-12.41 6.1c-.76.37-1.66.37-2.42 0l-12.41-6.1a.72.72 0 0 1 0-1.29m8.52-2.77c-.2.1-.2.38 0 .48l4.61 2.27c.28.14.62.14.9 0l4.61-2.27c.2-.1.2-.38 0-.48l-4.67-2.29a.86.86 0 0 0-.78-.01zm11.1 1.05l-10.96 5.36c-.2.1-.2.38 0 .48l4.61 2.27c.28.14.62.14.9 0l10.9-5.33c.2-.1.2-.38 0-.48l-4.67-2.3a.89.89 0 0 0-.78 0m-17.45 2.21c-.2.1-.2.38 0 .48l4.61 2.27c.28.14.62.14.9 0l4.61-2.27c.2-.1.2-.38 0-.48l-4.67-2.3a.91.91 0 0 0-.79 0z"/><path fill="#B6C1CC" d="M21.34 12.76c0-.04 0-.09-.01-.13a2.12 2.12 0 0 0-1.96-1.96h-.04c-.65-.03-1.25-.36-1.65-.87c-.39-.49-.98-.8-1.65-.8s-1.27.31-1.65.8c-.41.51-1 .84-1.65.87h-.04c-1.05.06-1.89.91-1.97 1.95q0 .03-.01.07l-.01.07c0 .48.11.93.31 1.32l.01.02a2.9 2.9 0 0 0 .72.91l1.3.64q.3.07.62.07h4.7q.26 0 .51-.04l1.52-.75a3 3 0 0 0 .61-.81c.21-.4.32-.86.32-1.34"/><path fill="#D2D9DF" d="M17.32 12.32a2.5 2.5 0 0 0-.6.25c-.42.25-.95.25-1.37 0l-.08-.04a2.3 2.3 0 0 0-1.3-.28a2.38 2.38 0 0 0-2.17 2.78l3.74 1.84c.28.14.62.14.9 0l3.84-1.89a2.4 2.4 0 0 0-.18-1.32a2.38 2.38 0 0 0-2.78-1.33"/><path fill="#CFD6DD" d="M8.54 16.11c.03.64.31 1.22.74 1.64a2.47 2.47 0 0 0 1.74.71c.5 0 .94.24 1.22.61l-2.15 1.06c-.28.14-.62.14-.9 0l-3.06-1.51a5.5 5.5 0 0 1-.67-2.64c0-.11.01-.21.03-.31a2.98 2.98 0 0 1-1.46-2.55v-.91c0-.67.54-1.23 1.22-1.23s1.23.55 1.23 1.23v.91c0 .28.23.51.51.51s.51-.23.51-.51v-.91c0-.67.56-1.23 1.24-1.23s1.23.55 1.23 1.23v.91a2.95 2.95 0 0 1-.9 2.12q-.26.25-.56.43l.01.04c.01.09.02.18.02.27z"/><path fill="#F8F8F9" d="m27.48 17.47l-2.41-1.18c-5.31-1.43-10.1 1.02-12.86 5.29l3.47 1.71c.28.14.62.14.9 0l10.9-5.33c.2-.11.2-.39 0-.49"/><path fill="#E9ECEF" d="m20.73 16.63l-.36.46c-.08.1-.06.25.04.33s.25.06.33-.04l.36-.46c.08-.1.06-.25-.04-.33a.24.24 0 0 0-.33.04m2.62.93l-.57-.13a.25.25 0 0 1-.18-.28c.03-.13.15-.21.28-.18l.57.13c.13.03.21.15.18.28s-.15.21-.28.18m-3.54.89l.58.09a.24.24 0 1 1-.07.47l-.58-.09a.24.24 0 1 1 .07-.47m-.3 1.67l-.24.53a.23.23 0 1 0 .43.19l.24-.53c.05-.12 0-.26-.12-.31s-.25 0-.31.12m-2.03 1.6l-.57-.13a.24.24 0 0 1-.18-.28c.03-.13.15-.21.28-.18l.57.13c.13.03.21.15.18.28s-.15.21-.28.18m5.7-2.66l-.41.41c-.09.09-.24.09-.33 0a.23.23 0 0 1 0-.33l.41-.41c.09-.09.24-.09.33 0s.09.24 0 .33m-5.09-.96l.41-.41c.09-.09.09-.24 0-.33a.23.23 0 0 0-.33 0l-.41.41c-.09.09-.09.24 0 .33s.24.09.33 0m7.52-.59l.47.35c.1.08.12.23.03.34c-.08.1-.23.12-.33.04l-.46-.36a.24.24 0 0 1-.04-.33c.08-.1.23-.12.33-.04m-9.19 2.23l.44-.38c.1-.08.11-.23.03-.33a.24.24 0 0 0-.33-.03l-.44.38c-.1.08-.11.23-.03.33s.23.11.33.03m-2.05 1.72l-.22-.54c-.05-.11 0-.25.13-.31c.12-.05.26.01.31.13l.22.54a.24.24 0 0 1-.13.31a.24.24 0 0 1-.31-.13"/>',
  ),
  Tour_Success_illus: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(2.5)">${fluent.luggage}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  wendora_noti_logo_v2: svg(
    40,
    40,
    `<g transform="scale(0.625)">${own.tile}<g transform="translate(6 6)scale(0.8125)">${own.markColorFFFFFF}</g><g transform="translate(6 6)scale(0.8125)">${own.markDot}</g></g>`,
  ),
  Tour_Booking_stamp_passed: svg(
    60,
    60,
    `${own.stamp}<path transform="translate(19 19)scale(0.9167)rotate(-12 12 12)" fill="#95A8B8" d="${mdi.bagSuitcase}"/>`,
  ),
  Tour_Payment_successful: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(2.5)">${fluent.luggage}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  Tour_Payment_completed: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(2.5)">${fluent.dollarBanknote}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  Car_Payment_success: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(2.5)">${fluent.automobile}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  Car_Payment_fail: svg(
    170,
    126,
    `${own.sky}<g transform="translate(45 22)scale(2.5)">${fluent.automobile}</g><g transform="translate(104 76)scale(1.1875)">${own.failed}</g>`,
  ),
  Tour_Paymemt_Credit_Fail: svg(
    170,
    126,
    `${own.sky}<g transform="translate(45 22)scale(2.5)">${fluent.creditCard}</g><g transform="translate(104 76)scale(1.1875)">${own.failed}</g>`,
  ),
  Activity_No_result_found: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(1.1875)">${own.balloon}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  Activity_Payment_success: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(1.25)">${own.balloon}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  Transport_illus: svg(48, 48, `<g transform="scale(1.5)">${fluent.minibus}</g>`),
  Hotel_refund_booking: svg(
    170,
    126,
    `${own.sky}<g transform="translate(45 22)scale(2.5)">${fluent.hotel}</g><g transform="translate(104 76)scale(1.1875)">${own.refund}</g>`,
  ),
  search_activities: svg(
    170,
    126,
    `${own.sky}<g transform="translate(40 18)scale(1.1875)">${own.balloon}</g><g transform="translate(88 58)scale(0.8125)">${own.magnifier}</g>`,
  ),
  cart_empty_illus: svg(170, 126, `${own.sky}<g transform="translate(42 20)scale(1.3438)">${own.cart}</g>`),
  cart_illus_Payment_success: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(1.25)">${own.cart}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  Arrow_full_left: svg(24, 24, `<path fill="#2F97FF" d="${mdi.arrowLeftCircle}"/>`),
  Arrow_full_right: svg(24, 24, `<path fill="#2F97FF" d="${mdi.arrowRightCircle}"/>`),
  Toilet: svg(24, 24, `<path fill="#2F97FF" d="${mdi.humanMaleFemale}"/>`),
  Product_Flight_Payment_Success: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(2.5)">${fluent.airplane}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  Product_Flight_Payment_Unsuccess: svg(
    170,
    126,
    `${own.sky}<g transform="translate(45 22)scale(2.5)">${fluent.airplane}</g><g transform="translate(104 76)scale(1.1875)">${own.failed}</g>`,
  ),
  Product_Hotel_Payment_Success: svg(
    170,
    126,
    `${own.party}<g transform="translate(45 22)scale(2.5)">${fluent.hotel}</g><g transform="translate(104 76)scale(1.1875)">${own.done}</g>`,
  ),
  Product_Hotel_Payment_Unsuccess: svg(
    170,
    126,
    `${own.sky}<g transform="translate(45 22)scale(2.5)">${fluent.hotel}</g><g transform="translate(104 76)scale(1.1875)">${own.failed}</g>`,
  ),
};
