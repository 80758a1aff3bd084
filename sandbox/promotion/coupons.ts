export interface Coupon {
  /** Its place in the table; phones remember it. */
  readonly id: number;
  readonly code: string;
  readonly unit: 'BAHT' | '%';
  readonly discount: number;
  /** The most that a percentage takes off, in baht; 0 for no limit. */
  readonly maximumDiscount: number;
  readonly minimumSpending: number;
  readonly products: readonly number[];
  /** What the product must be marked with: "DOMESTIC". */
  readonly tag?: string;
  /** Whether points may be spent as well. */
  readonly withPoints: boolean;
  /** The days from today to its last day; below 0 it has run out. */
  readonly days: number;
  /** How many are left, of one that is limited. With none left it still passes the check, but no booking. */
  readonly left?: number;
  /** The coupon is not on offer: it is typed, or comes with a redeem code. */
  readonly unlisted?: boolean;
  readonly emoji: string;
  /** The scene of its cover; without one the app shows its own. */
  readonly scene?: string;
  readonly en: string;
  readonly th: string;
}

/** The numbers that all services share. */
export const Product = { flight: 1, hotel: 2, tour: 3, activities: 6, car: 7 } as const;
const { flight, hotel, tour, activities, car } = Product;

const baht = (code: string, discount: number, minimumSpending: number, ...products: number[]) =>
  ({
    code,
    unit: 'BAHT',
    discount,
    maximumDiscount: 0,
    minimumSpending,
    products,
    withPoints: true,
    days: 45,
  }) as const;
const percent = (code: string, discount: number, maximumDiscount: number, minimum: number, product: number) =>
  ({ ...baht(code, discount, minimum, product), unit: '%', maximumDiscount, days: 21 }) as const;

// New ones go at the end.
const table: readonly Omit<Coupon, 'id'>[] = [
  {
    ...baht('HELLO500', 500, 3000, flight, hotel, tour, activities, car),
    days: 90,
    emoji: 'wrapped-gift',
    scene: 'islands-welcome',
    en: '฿500 off your first trip, whichever way you travel.',
    th: 'ลด 500 บาท สำหรับทริปแรก ใช้ได้กับทุกบริการ',
  },
  {
    ...baht('FLY300', 300, 1500, flight),
    tag: 'DOMESTIC',
    emoji: 'airplane',
    scene: 'sky-coupon-noon',
    en: '฿300 off flights within Thailand.',
    th: 'ลด 300 บาท สำหรับเที่ยวบินในประเทศ',
  },
  {
    ...percent('ASIA10', 10, 1500, 500, flight),
    tag: 'ASIA',
    emoji: 'globe-showing-asia-australia',
    scene: 'sky-coupon-sunset',
    en: '10% off flights from Thailand to the rest of Asia.',
    th: 'ลด 10% สำหรับเที่ยวบินจากไทยสู่เอเชีย',
  },
  {
    ...baht('FAMILY', 500, 6000, flight),
    withPoints: false,
    days: 60,
    emoji: 'luggage',
    scene: 'sky-family-dawn',
    en: '฿500 off when the whole family flies.',
    th: 'ลด 500 บาท เมื่อบินกันทั้งครอบครัว',
  },
  {
    ...baht('STAY400', 400, 2000, hotel),
    emoji: 'hotel',
    scene: 'resort-coupon',
    en: '฿400 off a stay at any hotel.',
    th: 'ลด 400 บาท สำหรับโรงแรมทุกแห่ง',
  },
  {
    ...percent('STAY12', 12, 1200, 1000, hotel),
    withPoints: false,
    emoji: 'bellhop-bell',
    scene: 'beach-coupon-sunset',
    en: '12% off your next hotel stay.',
    th: 'ลด 12% สำหรับการเข้าพักครั้งถัดไป',
  },
  {
    ...baht('TOUR1000', 1000, 15_000, tour),
    days: 75,
    emoji: 'mount-fuji',
    scene: 'fuji-blossom',
    en: '฿1,000 off a package tour abroad.',
    th: 'ลด 1,000 บาท สำหรับแพ็กเกจทัวร์ต่างประเทศ',
  },
  {
    ...percent('TOUR5', 5, 3000, 20_000, tour),
    withPoints: false,
    emoji: 'world-map',
    scene: 'alps-mountain',
    en: '5% off package tours.',
    th: 'ลด 5% สำหรับแพ็กเกจทัวร์',
  },
  {
    ...baht('FUN100', 100, 500, activities),
    days: 30,
    emoji: 'admission-tickets',
    scene: 'temple-coupon',
    en: '฿100 off tickets, day trips and things to do.',
    th: 'ลด 100 บาท สำหรับบัตรเข้าชม เดย์ทริป และกิจกรรม',
  },
  {
    ...percent('FUN15', 15, 600, 1000, activities),
    withPoints: false,
    emoji: 'ferris-wheel',
    scene: 'islands-coupon',
    en: '15% off things to do.',
    th: 'ลด 15% สำหรับกิจกรรมท่องเที่ยว',
  },
  {
    ...baht('DRIVE200', 200, 1000, car),
    withPoints: false,
    emoji: 'automobile',
    scene: 'highlands-coupon',
    en: '฿200 off a rental car.',
    th: 'ลด 200 บาท สำหรับรถเช่า',
  },
  {
    ...percent('DRIVE10', 10, 800, 2500, car),
    withPoints: false,
    emoji: 'sport-utility-vehicle',
    en: '10% off a rental car and its extras.',
    th: 'ลด 10% สำหรับรถเช่าและบริการเสริม',
  },
  {
    ...baht('WEEKEND150', 150, 500, flight, hotel),
    days: 7,
    left: 240,
    emoji: 'beach-with-umbrella',
    scene: 'beach-weekend',
    en: '฿150 off a flight or a hotel, while coupons last.',
    th: 'ลด 150 บาท สำหรับเที่ยวบินหรือโรงแรม จำนวนจำกัด',
  },
  {
    ...baht('THANKYOU250', 250, 500, flight, hotel, tour, activities, car),
    days: 120,
    unlisted: true,
    emoji: 'party-popper',
    scene: 'lantern-temple-night',
    en: '฿250 off, with our thanks for travelling with Wendora.',
    th: 'ลด 250 บาท แทนคำขอบคุณที่เดินทางกับเวนโดรา',
  },
  {
    ...baht('LASTROOM', 200, 0, hotel),
    left: 0,
    unlisted: true,
    emoji: 'key',
    en: '฿200 off the last rooms of the night.',
    th: 'ลด 200 บาท สำหรับห้องพักนาทีสุดท้าย',
  },
  {
    ...baht('SONGKRAN', 600, 4000, flight, hotel),
    days: -40,
    emoji: 'water-pistol',
    en: '฿600 off over the Songkran holidays.',
    th: 'ลด 600 บาท ช่วงเทศกาลสงกรานต์',
  },
  {
    ...percent('ROADTRIP', 8, 500, 1500, car),
    withPoints: false,
    days: -9,
    emoji: 'motorway',
    en: '8% off a road trip.',
    th: 'ลด 8% สำหรับโรดทริป',
  },
  {
    ...baht('SILVER350', 350, 2500, hotel),
    days: 28,
    unlisted: true,
    emoji: '2nd-place-medal',
    scene: 'resort-member',
    en: '฿350 off a hotel for Silver members.',
    th: 'ลด 350 บาท สำหรับโรงแรม เฉพาะสมาชิกระดับซิลเวอร์',
  },
];

export const coupons: readonly Coupon[] = table.map((coupon, n) => ({ ...coupon, id: n + 1 }));

/** People type codes in any case, and with blanks around them. */
export const findCoupon = (code: unknown): Coupon | undefined =>
  coupons.find((coupon) => coupon.code === String(code).trim().toUpperCase());
