// What the blocks of the home screen hold. `scene` names the picture.

type Words = readonly [title: string, text: string];
/**
 * The base of most lists here. Where an item goes through `banner`, both words are drawn into the
 * picture; flash sales and hotels send them as title and subtitle instead.
 */
export interface Banner {
  readonly scene: string;
  readonly th: Words;
  readonly en: Words;
}

/**
 * `satisfies` checks the shape but keeps the exact names, so a misspelt memberBanners.signedOut
 * fails to compile. A plain Record type would let it through.
 */
export const memberBanners = {
  signedOut: {
    scene: 'beach-members-dusk',
    th: ['เป็นสมาชิก จ่ายน้อยกว่า', 'เข้าสู่ระบบหรือสมัครฟรี'],
    en: ['Members pay less', 'Sign in or join for free'],
  },
  signedIn: {
    scene: 'islands-members-morning',
    th: ['ราคาสมาชิกพร้อมแล้ว', 'ดูเที่ยวบินราคาพิเศษ'],
    en: ['Your member prices are on', 'See flights at special prices'],
  },
} satisfies Record<string, Banner>;

/**
 * `to` is the city or airport code for both the link and the price search. "{price}" is filled in
 * by `priced` in home.ts, which is applied to this list alone: in a coupon or a member banner the
 * placeholder would be drawn as it stands. The hot deals strip draws the English title above the
 * Thai title, so each title has to make sense without its text.
 */
export const promotions: readonly (Banner & { to: string })[] = [
  {
    to: 'KBV',
    scene: 'islands-golden',
    th: ['ทะเลใต้ เริ่ม {price} บาท', 'จองวันนี้ – สิ้นเดือน'],
    en: ['Islands from ฿{price}', 'Book by the end of the month'],
  },
  {
    to: 'TYO',
    scene: 'pagoda-spring',
    th: ['ญี่ปุ่นหน้าซากุระ', 'บินตรงโตเกียว ลดสูงสุด 20%'],
    en: ['Japan in blossom', 'Up to 20% off direct flights to Tokyo'],
  },
  {
    to: 'CNX',
    scene: 'temple-mountains-mist',
    th: ['เชียงใหม่หน้าหนาว', 'สัมผัสทะเลหมอก เริ่ม {price} บาท'],
    en: ['Chiang Mai in the cool season', 'Above the mist from ฿{price}'],
  },
];

/**
 * Heads the whole flash sale block and has no link of its own.
 */
export const flashSaleBanner: Banner = {
  scene: 'sky-flash-sale',
  th: ['แฟลชเซลวันนี้', 'จำนวนจำกัด'],
  en: ['Today only', 'While seats last'],
};

/**
 * Which optional field is set depends on the type: `to` for a flight, hotelId for a hotel, tourId
 * for a tour and price for a car. The compiler doesn't enforce this, so a sale without its field
 * would still be accepted.
 */
interface Sale extends Banner {
  /**
   * Sent to the app, and also used to find the product's switch, which can hide the sale.
   */
  readonly type: 'flight' | 'hotel' | 'car_rental' | 'tour';
  /** The price of a car: a flight costs what its search finds, a hotel or a tour what its page says. */
  readonly price?: number;
  /**
   * Handed to hotelOffer, whose fields are then merged into the sale.
   */
  readonly hotelId?: string;
  /**
   * Handed to tourOffer in the same way.
   */
  readonly tourId?: number;
  /** Where a flight goes. */
  readonly to?: string;
}
/**
 * Fits the link and the price: flash sales open a one-way search, and lowestPrice searches for an
 * outward day only.
 */
const fromBangkok = { th: 'เที่ยวเดียวจากกรุงเทพฯ', en: 'One way from Bangkok' };
/**
 * Leaves out the price on purpose of the type: home.ts asks lowestPrice whenever `to` is set.
 */
const flight = (to: string, scene: string, th: string, en: string): Sale => ({
  type: 'flight',
  to,
  scene,
  th: [th, fromBangkok.th],
  en: [en, fromBangkok.en],
});
/**
 * Shown in this order, less those whose product is switched off. An item without `to` first gets
 * the link to the car page, which a hotel's or tour's offer can replace.
 */
export const flashSales: readonly Sale[] = [
  flight('HKT', 'beach-phuket-noon', 'ภูเก็ต', 'Phuket'),
  flight('SIN', 'city-singapore-night', 'สิงคโปร์', 'Singapore'),
  flight('SEL', 'city-seoul-morning', 'โซล', 'Seoul'),
  flight('SPK', 'snow-sapporo-morning', 'ซัปโปโร', 'Sapporo'),
  {
    type: 'hotel',
    hotelId: 'h100001',
    scene: 'beach-samui-morning',
    th: ['บ้านหาดสมุย', 'ต่อคืน ติดชายหาด'],
    en: ['Baan Haad Samui', 'Per night, on the beach'],
  },
  {
    type: 'hotel',
    hotelId: 'h100002',
    scene: 'city-bangkok-dusk',
    th: ['ริเวอร์ลีฟ กรุงเทพฯ', 'ต่อคืน ริมแม่น้ำ'],
    en: ['Riverleaf Bangkok', 'Per night, by the river'],
  },
  {
    type: 'car_rental',
    price: 790,
    scene: 'mountains-road',
    th: ['รถเล็กคล่องตัว', 'ต่อวัน รับที่เชียงใหม่'],
    en: ['Compact car', 'Per day, from Chiang Mai'],
  },
  {
    type: 'tour',
    tourId: 1009,
    scene: 'fields-bali',
    th: ['บาหลี 4 วัน 3 คืน', 'รวมตั๋วเครื่องบิน'],
    en: ['Bali, 4 days', 'Flights included'],
  },
];

/**
 * The code stands here three times: in the field that goes into the link, and in both texts that
 * are drawn on the banner. Change them together, or the picture will advertise another code than
 * the link carries.
 */
export const specialCoupon: Banner & { code: string } = {
  code: 'HELLO500',
  scene: 'islands-coupon-dusk',
  th: ['ทริปแรก ลดทันที 500 บาท', 'รหัส HELLO500 ขั้นต่ำ 3,000 บาท'],
  en: ['฿500 off your first trip', 'Code HELLO500, on ฿3,000 or more'],
};

/**
 * Here the code goes only into the link; the banners show the discount and its condition.
 */
export const coupons: readonly (Banner & { code: string })[] = [
  {
    code: 'FLY300',
    scene: 'sky-coupon-noon',
    th: ['ลด 300 บาท', 'เที่ยวบินในประเทศ ขั้นต่ำ 1,500 บาท'],
    en: ['฿300 off', 'Domestic flights of ฿1,500 or more'],
  },
  {
    code: 'ASIA10',
    scene: 'sky-coupon-sunset',
    th: ['ลด 10%', 'เที่ยวบินในเอเชีย'],
    en: ['10% off', 'Flights within Asia'],
  },
  {
    code: 'FAMILY',
    scene: 'sky-family-dawn',
    th: ['ลด 500 บาท', 'เที่ยวบินขั้นต่ำ 6,000 บาท'],
    en: ['฿500 off', 'Flights of ฿6,000 or more'],
  },
];

/**
 * The first two hotels are also in the flash sale under the same ids, with their names written out
 * again there. A new name has to be changed in both lists.
 */
export const hotels: readonly (Banner & { refID: string; rate: number })[] = [
  {
    refID: 'h100001',
    scene: 'resort-pool-noon',
    rate: 4.5,
    th: ['บ้านหาดสมุย', 'เกาะสมุย'],
    en: ['Baan Haad Samui', 'Koh Samui'],
  },
  {
    refID: 'h100002',
    scene: 'city-river-dusk',
    rate: 5,
    th: ['ริเวอร์ลีฟ กรุงเทพฯ', 'กรุงเทพฯ'],
    en: ['Riverleaf Bangkok', 'Bangkok'],
  },
  {
    refID: 'h100003',
    scene: 'mountain-lodge',
    rate: 3.5,
    th: ['สายหมอก ลอดจ์', 'เชียงใหม่'],
    en: ['Sai Mok Lodge', 'Chiang Mai'],
  },
];

/** Stories and help topics open a page of content/pages. */
export const stories = [
  {
    page: 'blog-krabi',
    scene: 'islands-longtail',
    writer: { en: 'Ploy', th: 'พลอย' },
    th: 'กระบี่ 3 วัน 2 คืน เที่ยวยังไงให้คุ้ม',
    en: 'Krabi in three easy days',
  },
  {
    page: 'blog-packing',
    scene: 'beach-packing-noon',
    writer: { en: 'Ton', th: 'ต้น' },
    th: 'จัดกระเป๋าใบเดียวเที่ยวได้ทั้งทริป',
    en: 'One bag for the whole trip',
  },
  {
    page: 'blog-chiang-mai',
    scene: 'temple-chiang-mai-dawn',
    writer: { en: 'Mint', th: 'มิ้นต์' },
    th: 'คาเฟ่และวัดสวยในเมืองเก่าเชียงใหม่',
    en: "Cafés and temples in Chiang Mai's old town",
  },
];

/**
 * `page` names the page that opens and `icon` an emoji picture. The first word of each pair also
 * becomes the heading of that page.
 */
export const helpTopics: readonly { page: string; icon: string; th: Words; en: Words }[] = [
  {
    page: 'help-booking',
    icon: 'airplane',
    th: ['จองและเปลี่ยนเที่ยวบิน', 'เลือก จ่าย แล้วรับตั๋วทางอีเมล'],
    en: ['Booking and changing', 'Choose, pay and get your ticket'],
  },
  {
    page: 'help-payment',
    icon: 'credit-card',
    th: ['การชำระเงิน', 'บัตรหรือ QR หรือที่เคาน์เตอร์รับชำระเงิน'],
    en: ['Paying', 'By card, QR code or at a counter'],
  },
  {
    page: 'help-refund',
    icon: 'money-with-wings',
    th: ['ยกเลิกและขอเงินคืน', 'ใช้เวลากี่วัน และต้องทำอย่างไร'],
    en: ['Cancelling and refunds', 'How it works and how long it takes'],
  },
  {
    page: 'help-contact',
    icon: 'headphone',
    th: ['คุยกับเรา', 'ทีมงานพร้อมช่วยทุกวัน'],
    en: ['Talk to us', 'We are here every day'],
  },
];
