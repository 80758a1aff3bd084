/*
 * Produces the conditions shown with a tour, in one language. The texts are constants in both
 * languages, parsed when the module loads and shared by all tours. For each call the function adds
 * the flight entry where the tour has an airline, picks the language and wraps every text in a
 * paragraph of HTML.
 */
import { type Language, lines, type Words } from '../language/Words.ts';
import type { Tour } from './catalogue.ts';

/**
 * Kept apart from the common texts because it applies to tours with an airline alone. It is a
 * list, though it has one entry, so that it can be spread into the section.
 */
const flights = lines(`
Return flights from Bangkok in economy class, with taxes and 23 kg of baggage, when you book with flights | ตั๋วเครื่องบินไป-กลับจากกรุงเทพฯ ชั้นประหยัด รวมภาษีและสัมภาระ 23 กก. สำหรับราคาที่รวมตั๋ว`);

/**
 * The keys become the section names of the result, so renaming one changes what the callers
 * receive. A new payment term goes above the last line of its section, because readers take that
 * last entry as the remark. The booking test expects instalments of 30% and 70%, so the deposit
 * named here has to change together with that split.
 */
const common = {
  include: lines(`
Hotels as in the programme, with breakfast | ที่พักตามรายการ พร้อมอาหารเช้า
The meals, coach rides and entrance fees of the programme | อาหาร รถนำเที่ยว และค่าเข้าชมตามรายการ
A guide who speaks Thai and English | มัคคุเทศก์ที่พูดภาษาไทยและอังกฤษ
Accident insurance of up to ฿1,000,000 | ประกันอุบัติเหตุวงเงิน 1,000,000 บาท`),
  exclude: lines(`
Passport and visa fees | ค่าทำหนังสือเดินทางและวีซ่า
Drinks, laundry and other personal expenses | เครื่องดื่ม ค่าซักรีด และค่าใช้จ่ายส่วนตัว
Tips for the guide and the driver | ค่าทิปมัคคุเทศก์และคนขับรถ`),
  payment: lines(`
A deposit of 30% is due within 3 days after your seats are confirmed | ชำระมัดจำ 30% ภายใน 3 วันหลังได้รับการยืนยันที่นั่ง
The rest is due 21 days before departure | ชำระส่วนที่เหลือก่อนเดินทาง 21 วัน
A tour that leaves within 21 days is paid in full at once | ทัวร์ที่ออกเดินทางภายใน 21 วัน ชำระเต็มจำนวนในครั้งเดียว
A booking is cancelled when an instalment is not paid in time. | การจองจะถูกยกเลิกหากไม่ชำระเงินภายในกำหนด`),
  cancel: lines(`
30 days or more before departure: everything is refunded but the costs already paid to others | ยกเลิกก่อนเดินทาง 30 วันขึ้นไป คืนเงินทั้งหมดหลังหักค่าใช้จ่ายที่เกิดขึ้นจริง
15 to 29 days before departure: half of the price is refunded | ยกเลิกก่อนเดินทาง 15-29 วัน คืนเงินครึ่งหนึ่ง
Later than that: no refund | ยกเลิกหลังจากนั้น ไม่คืนเงิน`),
  other: lines(`
The tour leaves with 15 travellers or more | ออกเดินทางเมื่อมีผู้ร่วมคณะตั้งแต่ 15 ท่าน
The order of the days may change with the weather and the traffic | ลำดับรายการอาจเปลี่ยนตามสภาพอากาศและการจราจร`),
  irresponsibility: lines(`
Delays caused by airlines, strikes or natural events | ความล่าช้าจากสายการบิน การนัดหยุดงาน หรือภัยธรรมชาติ
Refusal of entry by the authorities | การถูกปฏิเสธการเข้าเมือง`),
  important: lines(`
Your passport must be valid for 6 months after the last day of the tour | หนังสือเดินทางต้องมีอายุเหลืออย่างน้อย 6 เดือนนับจากวันกลับ
Tell us of dietary or medical needs when you book | กรุณาแจ้งข้อจำกัดด้านอาหารหรือสุขภาพเมื่อทำการจอง`),
  visa: lines(`
Entry rules depend on your passport: check them with the embassy before you pay | เงื่อนไขการเข้าเมืองขึ้นอยู่กับหนังสือเดินทาง กรุณาตรวจสอบกับสถานทูตก่อนชำระเงิน
We supply the booking letters that an application needs | เราจัดเตรียมเอกสารการจองสำหรับยื่นขอวีซ่าให้`),
  recommend: lines(`
Bring comfortable shoes and a light raincoat | เตรียมรองเท้าที่เดินสบายและเสื้อกันฝน
Keep medicines and power banks in your hand luggage | พกยาประจำตัวและแบตเตอรี่สำรองไว้ในกระเป๋าถือ`),
};

/** The conditions of a tour, by section. The last entry of the payment is its remark. */
export function conditions({ airline }: Tour, language: Language) {
  // A new object and a new list are made, so the shared constants stay unchanged between calls.
  // The flight entry comes first: five entries with an airline, four without.
  const sections = { ...common, include: [...(airline ? flights : []), ...common.include] };
  const entry = (text: Words) => ({ detail: `<p>${text[language]}</p>` });
  // Sections keep the order of the constants above.
  return Object.fromEntries(Object.entries(sections).map(([name, texts]) => [name, texts.map(entry)]));
}
