/*
 * Lists what lies around a hotel, from a table of places written as text for each destination.
 * `surroundingsOf` parses the hotel's entry, measures each place from the hotel and sorts once;
 * the lists it returns are all cut from that one sorted array. Transport and sights go into
 * separate parts of the reply, each with a short list of highlights and a full list.
 */
import { sayIn } from './amenities.ts';
import { type Hotel, kilometresBetween } from './catalogue.ts';

/** The sights around, by destination: "kind/English/ไทย/latitude/longitude". */
const spots: Record<string, string> = {
  bangkok: `rail/Siam station/สถานีสยาม/13.746/100.534, rail/Saphan Taksin station/สถานีสะพานตากสิน/13.719/100.514,
    rail/Asok station/สถานีอโศก/13.737/100.56, rail/Mo Chit station/สถานีหมอชิต/13.803/100.554,
    pier/Sathorn Pier/ท่าเรือสาทร/13.719/100.513, pier/Tha Chang Pier/ท่าช้าง/13.752/100.488,
    air/Don Mueang Airport/สนามบินดอนเมือง/13.913/100.607, air/Suvarnabhumi Airport/สนามบินสุวรรณภูมิ/13.69/100.75,
    sight/Grand Palace/พระบรมมหาราชวัง/13.75/100.491, sight/Wat Arun/วัดอรุณ/13.744/100.489,
    sight/Lumphini Park/สวนลุมพินี/13.731/100.542, market/Chatuchak Market/ตลาดนัดจตุจักร/13.8/100.55,
    market/Pak Khlong flower market/ปากคลองตลาด/13.742/100.496`,
  'chiang-mai': `rail/Chiang Mai station/สถานีรถไฟเชียงใหม่/18.784/99.017, air/Chiang Mai Airport/สนามบินเชียงใหม่/18.767/98.963,
    sight/Doi Suthep/ดอยสุเทพ/18.805/98.922, sight/Tha Phae Gate/ประตูท่าแพ/18.788/98.993,
    market/Warorot Market/กาดหลวง/18.79/99.001`,
  phuket: `pier/Rassada Pier/ท่าเรือรัษฎา/7.872/98.415, air/Phuket Airport/สนามบินภูเก็ต/8.111/98.306,
    sight/Big Buddha/พระใหญ่/7.828/98.313, sight/Promthep Cape/แหลมพรหมเทพ/7.762/98.305,
    market/Thalang Road market/หลาดใหญ่/7.885/98.39`,
  'koh-samui': `pier/Bangrak Pier/ท่าเรือบางรักษ์/9.561/100.052, air/Samui Airport/สนามบินสมุย/9.548/100.062,
    sight/Big Buddha/พระใหญ่/9.571/100.06, sight/Hin Ta and Hin Yai/หินตาหินยาย/9.452/100.04,
    market/Fisherman’s Village/หมู่บ้านชาวประมง/9.559/100.031`,
  krabi: `pier/Nopparat Thara Pier/ท่าเรือนพรัตน์ธารา/8.047/98.798, air/Krabi Airport/สนามบินกระบี่/8.099/98.986,
    sight/Railay Beach/หาดไร่เลย์/8.011/98.838, sight/Tiger Cave Temple/วัดถ้ำเสือ/8.127/98.925`,
  pattaya: `pier/Bali Hai Pier/ท่าเรือแหลมบาลีฮาย/12.926/100.867, air/U-Tapao Airport/สนามบินอู่ตะเภา/12.68/101.005,
    sight/Pratumnak viewpoint/จุดชมวิวเขาพระตำหนัก/12.922/100.866, market/Naklua Market/ตลาดนาเกลือ/12.974/100.906`,
  'hua-hin': `rail/Hua Hin station/สถานีรถไฟหัวหิน/12.567/99.955, air/Hua Hin Airport/สนามบินหัวหิน/12.636/99.951,
    sight/Khao Takiab/เขาตะเกียบ/12.515/99.982, market/Night market/ตลาดโต้รุ่ง/12.571/99.955`,
  tokyo: `rail/Tokyo station/สถานีโตเกียว/35.681/139.767, rail/Shinjuku station/สถานีชินจูกุ/35.69/139.7,
    air/Haneda Airport/สนามบินฮาเนดะ/35.549/139.78, sight/Senso-ji/วัดเซ็นโซจิ/35.715/139.797,
    sight/Meiji Shrine/ศาลเจ้าเมจิ/35.676/139.699, market/Tsukiji Market/ตลาดสึกิจิ/35.665/139.771`,
  singapore: `rail/City Hall station/สถานีซิตี้ฮอลล์/1.293/103.852, air/Changi Airport/สนามบินชางงี/1.364/103.992,
    sight/Botanic Gardens/สวนพฤกษศาสตร์/1.314/103.816, market/Tekka Market/ตลาดเต็กก้า/1.306/103.851`,
};

/** The stations and the sights of a hotel's town, the nearest first. */
export function surroundingsOf(hotel: Hotel, language: unknown) {
  // A destination without an entry gives no places, and so empty lists throughout. Commas separate
  // the spots and slashes their fields, so a name in the table can hold neither.
  const places = (spots[hotel.destination.id]?.split(',') ?? [])
    .map((spot) => {
      // `trim` removes the line breaks and indentation that the table has between spots; without
      // it the first spot of each new line would have a kind that matches no group.
      const [type = '', en, th, lat, long] = spot.trim().split('/');
      const away = kilometresBetween(hotel, { lat: Number(lat), long: Number(long) });
      // Rounds to a tenth of a kilometre and never shows zero: 1.26 becomes 1.3, while 0.03 would
      // round to 0 and is raised to 0.1. The sort below uses these rounded values, so places with
      // equal distances keep the order of the table.
      const distance = Math.max(Math.round(away * 10) / 10, 0.1);
      return { locationName: sayIn(language)(`${en}/${th}`), distance, unit: 'kilometers', type };
    })
    .sort((a, b) => a.distance - b.distance);
  // Groups come in the order of `kinds`, and filtering keeps the nearest first within each.
  // Without `most` the slice keeps everything. Bangkok has four rail stations, so its highlights
  // show the nearest three and its full list all four; Chiang Mai has no pier, so that group is
  // left out.
  const groups = (kinds: readonly string[], most?: number) =>
    kinds
      .map((typeId) => ({ typeId, itemsPlace: places.filter(({ type }) => type === typeId).slice(0, most) }))
      .filter(({ itemsPlace }) => itemsPlace.length > 0);
  const transport = ['rail', 'pier', 'air'];
  // The highlights of the landmarks are one flat list, the nearest three of both kinds together,
  // whereas those of transport allow three for each kind.
  const sights = ['sight', 'market'];
  return {
    nearbyPlacesInfo: { nearbyPlacesHighlights: groups(transport, 3), nearbyPlaces: groups(transport) },
    landmarksInfo: {
      landmarksHighlights: places.filter(({ type }) => sights.includes(type)).slice(0, 3),
      landmarks: groups(sights),
    },
  };
}
