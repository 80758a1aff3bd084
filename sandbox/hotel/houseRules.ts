/*
 * Words a hotel's check-in times, its house rules and the note on its deposit in English or Thai.
 * The texts are written here in both languages and `inLanguage` picks one, with English for
 * anything but Thai. Little depends on the hotel itself: from four stars up the latest check-in
 * time is blank, and the pets rule follows its facilities.
 */
import type { Hotel } from './catalogue.ts';
import { inLanguage } from './destinations.ts';

// What the hotel's page and a booking both say of a hotel's rules.

export const timeOfStay = ({ stars }: Hotel) => ({
  checkInFrom: '14:00',
  checkInTo: stars >= 4 ? '' : '22:00',
  checkOutFrom: '',
  checkOutTo: '12:00',
});

/**
 * The rules come in a fixed order under fixed keys; just the text about pets varies from hotel to
 * hotel.
 */
export function policiesOf(hotel: Hotel, language: unknown) {
  // Binds the language once, so that the rules below give nothing but their two texts.
  const say = (en: string, th: string) => inLanguage({ en, th }, language);
  const rule = (key: string, headingText: string, description: string) => ({ key, headingText, description });
  return [
    rule(
      'children',
      say('Children', 'เด็ก'),
      say('Children under 6 stay for free in their parents’ bed.', 'เด็กอายุต่ำกว่า 6 ปีเข้าพักฟรีเมื่อใช้เตียงร่วมกับผู้ปกครอง'),
    ),
    rule(
      'pets',
      say('Pets', 'สัตว์เลี้ยง'),
      hotel.facilities.includes('pets')
        ? say('Small pets are welcome, one to a room.', 'นำสัตว์เลี้ยงขนาดเล็กเข้าพักได้ ห้องละ 1 ตัว')
        : say('Pets cannot stay, except for guide dogs.', 'ไม่อนุญาตให้นำสัตว์เลี้ยงเข้าพัก ยกเว้นสุนัขนำทาง'),
    ),
    rule('smoking', say('Smoking', 'การสูบบุหรี่'), say('All rooms are non-smoking.', 'ห้องพักทุกห้องปลอดบุหรี่')),
    rule(
      'identity',
      say('At check-in', 'เมื่อเช็กอิน'),
      say('Every adult shows a passport or an identity card.', 'ผู้ใหญ่ทุกท่านต้องแสดงหนังสือเดินทางหรือบัตรประชาชน'),
    ),
  ];
}

/** Markup. */
export const hotelNote = (language: unknown): string =>
  inLanguage(
    {
      en: 'A <b>deposit of ฿1,000</b> is taken on arrival and returned at check-out.',
      th: 'ที่พักเรียกเก็บ<b>เงินมัดจำ 1,000 บาท</b>เมื่อเช็กอิน และคืนให้เมื่อเช็กเอาต์',
    },
    language,
  );
