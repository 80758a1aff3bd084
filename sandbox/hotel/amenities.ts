/*
 * Turns a hotel's facility ids and some fixed texts into the amenities part of its content, in the
 * language asked for. Texts are written as "English/ไทย" pairs and pass through sayIn, while the
 * names of the filterable facilities come from the catalogue. The same facility list feeds the
 * highlights, the cards and the categories, so its order decides what is shown first.
 */
import { type Facility, facilities, type Hotel } from './catalogue.ts';
import { inLanguage } from './destinations.ts';

/** "English/ไทย" */
export const sayIn = (language: unknown) => (both: string) => {
  // The slash is the separator, so neither text may contain one: a third part would be dropped. A
  // text without a slash serves both languages.
  const [en = '', th = en] = both.split('/');
  return inLanguage({ en, th }, language);
};

/** What every hotel has besides stands beside the facilities that it is filtered by. */
const categories: readonly (readonly [id: string, name: string, own: readonly Facility[], usual: readonly string[]])[] =
  [
    ['general', 'In the hotel/ภายในที่พัก', ['wifi', 'pets'], ['Lift/ลิฟต์', 'Luggage storage/บริการรับฝากกระเป๋า']],
    ['food', 'Food and drink/อาหารและเครื่องดื่ม', ['restaurant'], ['Breakfast room/ห้องอาหารเช้า', 'Coffee bar/มุมกาแฟ']],
    ['leisure', 'Leisure/การพักผ่อน', ['pool', 'fitness', 'spa'], ['Garden terrace/ลานสวน']],
    ['transport', 'Getting around/การเดินทาง', ['parking', 'shuttle'], ['Taxi service/บริการเรียกแท็กซี่']],
  ];

type Group = readonly [id: string, header: string, description: string, items: readonly string[]];

/**
 * Facilities without an entry here, such as parking, simply get no card.
 */
const highlights: Partial<Record<Facility, Group>> = {
  restaurant: [
    ...(['food', 'Dining/ร้านอาหาร', 'Local dishes all day/อาหารท้องถิ่นตลอดวัน'] as const),
    ['Breakfast buffet/บุฟเฟต์อาหารเช้า', 'Room service/รูมเซอร์วิส', 'Vegetarian menu/เมนูมังสวิรัติ', 'Evening bar/บาร์ยามเย็น'],
  ],
  pool: [
    ...(['pool', 'By the pool/ริมสระ', 'Open from 7 until 21/เปิด 07:00 - 21:00 น.'] as const),
    ['Sun loungers/เก้าอี้อาบแดด', 'Children’s pool/สระเด็ก', 'Towels provided/มีผ้าเช็ดตัวให้'],
  ],
  spa: [
    ...(['spa', 'Wellness/สุขภาพและสปา', 'Treatments by appointment/ทรีตเมนต์ตามนัดหมาย'] as const),
    ['Thai massage/นวดแผนไทย', 'Steam room/ห้องอบไอน้ำ'],
  ],
};

/**
 * The same cards for every hotel; only their visibility depends on the hotel, by its stars.
 */
const cleanliness: readonly Group[] = [
  [
    ...(['rooms', 'Rooms/ห้องพัก', 'Cleaned every day/ทำความสะอาดทุกวัน'] as const),
    [
      'Disinfected between stays/ฆ่าเชื้อก่อนเข้าพักทุกครั้ง',
      'Linen washed at 60 °C/ซักผ้าปูที่ 60 °C',
      'Air filters changed monthly/เปลี่ยนแผ่นกรองอากาศทุกเดือน',
    ],
  ],
  [
    ...(['safety', 'Safety/ความปลอดภัย', 'Staff on hand day and night/มีพนักงานดูแลตลอด 24 ชั่วโมง'] as const),
    ['First-aid kit/ชุดปฐมพยาบาล', 'Smoke alarms/เครื่องตรวจจับควัน'],
  ],
];

/**
 * The number of items a card shows before the rest needs the detail view.
 */
const ON_A_CARD = 2;

/** The highlights and the facilities of a hotel's content. */
export function amenitiesOf(hotel: Hotel, language: unknown) {
  const say = sayIn(language);
  const facility = (id: Facility) => ({ id, name: inLanguage(facilities[id], language), isHighlight: true });
  // Facility and cleanliness cards have one shape but different names for their lists, so the
  // caller passes the keys for the full and the short one. By the pool has three items: the short
  // list takes two and isSeeDetail is true. Wellness has just two, so isSeeDetail is false.
  const card = ([id, header, description, names]: Group, all: string, few: string) => {
    // Item ids count from 1 within a card, so they repeat from one card to the next.
    const items = names.map((name, n) => ({ id: String(n + 1), bulletPointsKey: '', name: say(name), category: '' }));
    return {
      id,
      header: say(header),
      description: say(description),
      isSeeDetail: items.length > ON_A_CARD,
      [all]: items,
      [few]: items.slice(0, ON_A_CARD),
    };
  };
  const own = hotel.facilities.map(facility);
  // The flatMap both looks up the group and drops facilities without one, keeping the hotel's
  // order.
  const proud = hotel.facilities
    .flatMap((id) => (highlights[id] ? [highlights[id]] : []))
    .map((group) => card(group, 'itemsFacility', 'itemsFacilityHighlights'));
  const clean = cleanliness.map((group) => card(group, 'itemsCleanliness', 'itemsCleanlinessHighHighlights'));
  // A category lists the hotel's own facilities first, then the usual ones, whose ids are made
  // from the category and position, such as "general0". A facility that no category names would be
  // missing from that list, though still among the highlights.
  return {
    highlightsInformation: {
      isVisible: true,
      atfPropertyHighlights: own.slice(0, 5),
      atfPropertyInfo: { atfProperties: own },
      staycationFacilityInfo: { staycationFacilities: proud, staycationFacilitiesHighlights: proud },
      cleanlinessInfo: {
        isVisible: hotel.stars >= 3,
        isSeeDetail: true,
        cleanlinessHighlights: clean,
        cleanliness: clean,
      },
    },
    facilitiesInformation: {
      facilityHighlights: own.slice(0, 6),
      facilities: categories.map(([categoryId, name, ids, usual]) => ({
        categoryId,
        name: say(name),
        itemFacilities: [
          ...own.filter(({ id }) => ids.includes(id)),
          ...usual.map((each, n) => ({ id: `${categoryId}${n}`, name: say(each) })),
        ],
      })),
    },
  };
}
