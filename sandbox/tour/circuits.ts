/*
 * Builds the table of circuits once, when the module loads, from short strings that are easy to
 * edit by hand. Each entry passes a country, a line of facts, its city names and its sights to one
 * parser, which splits them and returns a typed record. Names and sights carry English and Thai
 * side by side, with a bar between them. The compiler checks the shape of the records but not what
 * stands inside the strings, so a slip in a separator or in the order of the facts shows up as a
 * wrong value and not as an error.
 */
import { lines, type Words, words } from '../language/Words.ts';

/**
 * Circuits refer to a country by object, not by code. Those of Japan, South Korea and Vietnam
 * share one object for each country, so a change to a shared object would show in all of its
 * circuits. The readonly fields let the compiler stop such a change, but nothing is frozen at run
 * time.
 */
export interface Country {
  readonly code: string;
  readonly name: Words;
  /**
   * A closed list: a misspelt region in the table does not compile. A country elsewhere needs its
   * region added here first, and any code that handles the regions one by one has to learn it too.
   */
  readonly region: 'east-asia' | 'southeast-asia' | 'middle-east' | 'europe';
}

/** A part of a country that tours go round. */
export interface Circuit {
  /**
   * Taken from the first word of the facts, such as TYO or SEL. The 15 codes in the table all
   * differ, but no code here checks that, so compare a new one with the others before adding it.
   */
  readonly code: string;
  /**
   * The object given to the parser, kept as it is and not copied.
   */
  readonly country: Country;
  /** The first is where the flight lands. */
  readonly cities: readonly Words[];
  /** Words that choose its pictures. */
  readonly scenes: readonly string[];
  /** The price of its shortest tour, for an adult in a twin room with the flight. */
  readonly price: number;
  /**
   * Two or three codes in the order of the table, such as Z5, Z6 and Z1 for Tokyo. They are plain
   * strings, so the compiler accepts any text here.
   */
  readonly airlines: readonly string[];
  /** "Heading: text" for every day between arrival and departure. */
  readonly sights: readonly Words[];
}

/**
 * The region is typed as the union of the interface and not as string. With a plain string the
 * returned object would no longer fit Country, and every call of the parser below would fail to
 * compile. This is a const arrow function, so it must stand above the countries and the table,
 * which call it while the module loads.
 */
const country = (code: string, name: string, region: Country['region']) => ({ code, name: words(name), region });
/**
 * Countries with more than one circuit in the table get a constant: Japan has three, South Korea
 * and Vietnam two each. The others are made inside their single entry. When one of those gains a
 * second circuit, give it a constant too, so that both entries share one object.
 */
const japan = country('JP', 'Japan | ญี่ปุ่น', 'east-asia');
const korea = country('KR', 'South Korea | เกาหลีใต้', 'east-asia');
const vietnam = country('VN', 'Vietnam | เวียดนาม', 'southeast-asia');

/** `facts`: the code, the price, the airlines and the scenes. */
function circuit(where: Country, facts: string, cityNames: string, sights: string): Circuit {
  // The parts are found by position, with exactly one space between them. 'TYO 25900 Z5,Z6,Z1
  // volcano,city,pagoda' gives the code TYO, the price 25900, three airlines and three scenes. No
  // part may contain a space: one after a comma would cut the list short and push the rest into
  // the next part, and a double space would shift everything after it. The price has no default,
  // so facts without one would give NaN further down.
  const [code = '', price, airlines = '', scenes = ''] = facts.split(' ');
  // The bar is split before the commas, so each language holds its own full list of cities at this
  // point: 'Tokyo, Fuji' on the English side and the two Thai names on the other.
  const { en, th } = words(cityNames);
  // English decides how many cities there are, and the Thai names are matched by position. 'Osaka,
  // Kyoto, Nara' with three Thai names gives three pairs. With two Thai names, the third city
  // would show its English name in Thai as well; a surplus Thai name would be dropped. Both lists
  // must therefore keep the same order. The separator is a comma with a space, so a comma alone
  // does not start a new city.
  const cities = en.split(', ').map((name, n) => ({ en: name, th: th.split(', ')[n] ?? name }));
  // These lists are split at a bare comma, unlike the cities, because a space already ends a part
  // of the facts. An omitted list would become an array with one empty string, not an empty array,
  // so code that counts the entries would see one.
  const lists = { airlines: airlines.split(','), scenes: scenes.split(',') };
  // The price arrives as text and becomes a number here. Digits must stand without a thousands
  // separator: '25900' gives 25900, but '25,900' would give NaN, which then spreads through every
  // sum made with it.
  return { code, country: where, cities, price: Number(price), ...lists, sights: lines(sights) };
}

/**
 * Each entry gives the country, the facts, the cities and the sights, in that order. A sight takes
 * one line of the template string, English before the bar and Thai after it, with a heading and a
 * colon in both. The number of lines matters, since each stands for one full day: Rome has seven,
 * Hong Kong and Singapore two. Keep continuation lines at the left margin like the others, as
 * indentation inside a template string becomes part of the text.
 */
export const circuits: readonly Circuit[] = [
  circuit(
    japan,
    'TYO 25900 Z5,Z6,Z1 volcano,city,pagoda',
    'Tokyo, Fuji | โตเกียว, ฟูจิ',
    `Asakusa and Shibuya: Walk under the great lantern of Senso-ji, taste your way along Nakamise street and watch the Shibuya crossing light up at dusk. | อาซากุสะและชิบูย่า: ลอดโคมแดงยักษ์วัดเซ็นโซจิ ชิมขนมบนถนนนากามิเสะ และชมห้าแยกชิบูย่ายามเย็น
Mount Fuji and Lake Kawaguchi: See the mountain from the Chureito pagoda, stroll by the springs of Oshino Hakkai and end the day in a hot bath. | ภูเขาไฟฟูจิและทะเลสาบคาวากูจิ: ชมฟูจิจากเจดีย์ชูเรโตะ เดินเล่นหมู่บ้านน้ำใสโอชิโนะฮักไก และปิดท้ายด้วยการแช่ออนเซ็น
Kamakura and Yokohama: Visit the Great Buddha, ride the little tram along the coast and dine by the harbour. | คามาคุระและโยโกฮามา: สักการะพระใหญ่ไดบุตสึ นั่งรถรางเลียบทะเล และรับประทานอาหารค่ำริมอ่าว`,
  ),
  circuit(
    korea,
    'SEL 16900 Y1,Z4,Z7 city,pagoda,snow',
    'Seoul, Nami Island | โซล, เกาะนามิ',
    `Gyeongbokgung and Bukchon: Watch the changing of the guard in a hanbok, then wander through the lanes of the old village. | พระราชวังเคียงบกและบุกชอน: สวมฮันบกชมพิธีเปลี่ยนเวรยาม แล้วเดินเล่นในหมู่บ้านโบราณ
Nami Island: Take the ferry to the avenues of tall trees, with spicy grilled chicken for lunch. | เกาะนามิ: นั่งเรือข้ามฟากไปชมทิวสน พร้อมมื้อกลางวันทัคคาลบี
Namsan and Myeongdong: Ride the cable car for the view and spend the evening among the food stalls. | นัมซานและเมียงดง: ขึ้นกระเช้าชมวิวเมือง และตะลุยร้านอาหารริมทางยามค่ำ`,
  ),
  circuit(
    country('ID', 'Indonesia | อินโดนีเซีย', 'southeast-asia'),
    'DPS 15900 Z3,Z1,Z9 fields,beach,temple',
    'Bali, Ubud | บาหลี, อูบุด',
    `Ubud and the rice terraces: Walk the terraces of Tegallalang in the cool of the morning and visit the holy spring of Tirta Empul. | อูบุดและนาขั้นบันได: เดินชมนาขั้นบันไดเตกัลลาลังยามเช้า และเยือนวัดน้ำพุศักดิ์สิทธิ์
Lake Bratan and Tanah Lot: See the temple on the lake, then the sunset behind the temple in the sea. | ทะเลสาบบราตันและทานาห์ลอต: ชมวัดกลางทะเลสาบ แล้วชมพระอาทิตย์ตกที่วิหารกลางทะเล
Nusa Penida: Cross by speedboat to the cliffs of Kelingking and swim in Crystal Bay. | นูซาเปอนีดา: นั่งเรือเร็วไปชมหน้าผาเคลิงคิง และเล่นน้ำที่อ่าวคริสตัล`,
  ),
  circuit(
    country('CH', 'Switzerland | สวิตเซอร์แลนด์', 'europe'),
    'ZRH 69900 Y3,Y2 snow,oldtown,lake',
    'Zurich, Lucerne, Zermatt | ซูริก, ลูเซิร์น, เซอร์แมท',
    `Lucerne: Cross the Chapel Bridge, see the Lion Monument and sail on the lake. | ลูเซิร์น: เดินข้ามสะพานไม้ชาเปล ชมอนุสาวรีย์สิงโต และล่องเรือในทะเลสาบ
Jungfraujoch: Take the cog railway to the highest station in Europe and walk through the ice palace. | ยอดเขาจุงเฟรา: นั่งรถไฟสู่สถานีที่สูงที่สุดในยุโรป และเดินชมถ้ำน้ำแข็ง
Zermatt: Meet the Matterhorn from the Gornergrat, with a cheese fondue in the evening. | เซอร์แมท: ชมยอดเขาแมทเทอร์ฮอร์นจากกอร์เนอร์กรัต พร้อมมื้อค่ำฟองดูชีส
Montreux: Visit Chillon Castle and the vineyards above Lake Geneva. | มงเทรอซ์: เข้าชมปราสาทชิลยอง และไร่องุ่นริมทะเลสาบเจนีวา
Bern: Stroll under the arcades to the clock tower and the rose garden. | เบิร์น: เดินเล่นย่านเมืองเก่า ชมหอนาฬิกาและสวนกุหลาบ`,
  ),
  circuit(
    japan,
    'OSA 27900 Z6,Z4,Z5 pagoda,city,village',
    'Osaka, Kyoto, Nara | โอซาก้า, เกียวโต, นารา',
    `Kyoto: Climb through the red gates of Fushimi Inari and look over the city from Kiyomizu-dera. | เกียวโต: ลอดอุโมงค์เสาแดงฟูชิมิอินาริ และชมเมืองจากวัดน้ำใสคิโยมิซุ
Nara and Dotonbori: Feed the deer at Todai-ji and return to Osaka for an evening of street food. | นาราและโดทงโบริ: ให้อาหารกวางที่วัดโทไดจิ แล้วกลับมาชิมของอร่อยที่โอซาก้า
Arashiyama: Walk in the bamboo grove, see the Golden Pavilion and join a tea ceremony. | อาราชิยามะ: เดินชมป่าไผ่ เยือนวัดทอง และร่วมพิธีชงชา`,
  ),
  circuit(
    vietnam,
    'DAD 9900 Z2,Z1,Z3 beach,oldtown,hills',
    'Da Nang, Hoi An | ดานัง, ฮอยอัน',
    `Ba Na Hills: Ride the cable car into the clouds and cross the Golden Bridge. | บานาฮิลล์: นั่งกระเช้าขึ้นสู่ยอดเขา และเดินข้ามสะพานมือสีทอง
Hoi An: Paddle a basket boat through the palms and see the old town by lantern light. | ฮอยอัน: นั่งเรือกระด้งชมป่ามะพร้าว และเที่ยวเมืองเก่าใต้แสงโคมไฟ
Hue: Visit the imperial city and take a dragon boat on the Perfume River. | เว้: ชมพระราชวังโบราณ และล่องเรือมังกรในแม่น้ำหอม`,
  ),
  circuit(
    country('TW', 'Taiwan | ไต้หวัน', 'east-asia'),
    'TPE 17900 Z8,Z4,Z5 tower,lake,village',
    'Taipei, Sun Moon Lake | ไทเป, ทะเลสาบสุริยันจันทรา',
    `Sun Moon Lake: Cruise the lake, visit Wenwu Temple and taste mountain tea. | ทะเลสาบสุริยันจันทรา: ล่องเรือชมทะเลสาบ ไหว้พระวัดเหวินหวู่ และชิมชาภูเขา
Jiufen and Shifen: Send up a sky lantern from the railway and climb the steps of the old mining town. | จิ่วเฟิ่นและสือเฟิ่น: ปล่อยโคมลอยบนรางรถไฟ และเดินเล่นหมู่บ้านเหมืองเก่า
Taipei: See Longshan Temple and the memorial hall, then eat your way through a night market. | ไทเป: ขอพรวัดหลงซาน ชมอนุสรณ์สถาน และตะลุยตลาดกลางคืน`,
  ),
  circuit(
    country('IT', 'Italy | อิตาลี', 'europe'),
    'ROM 74900 Y2,Y3 oldtown,village,hills',
    'Rome, Florence, Venice | โรม, ฟลอเรนซ์, เวนิส',
    `Ancient Rome: Enter the Colosseum, cross the Forum and throw a coin into the Trevi Fountain. | กรุงโรม: เข้าชมโคลอสเซียม เดินผ่านโรมันฟอรัม และโยนเหรียญที่น้ำพุเทรวี
The Vatican: Tour the museums, the Sistine Chapel and the basilica. | นครวาติกัน: ชมพิพิธภัณฑ์ โบสถ์ซิสทีน และมหาวิหารเซนต์ปีเตอร์
Siena and Tuscany: Drive between the cypresses to lunch on a farm. | เซียนาและทัสคานี: ชมทิวสนไซเปรส พร้อมมื้อกลางวันในไร่
Florence and Pisa: See the cathedral, the Ponte Vecchio and the leaning tower. | ฟลอเรนซ์และปิซา: ชมมหาวิหาร สะพานเวคคิโอ และหอเอน
Venice: Arrive by boat at the great square and glide through the canals in a gondola. | เวนิส: นั่งเรือสู่จัตุรัสซานมาร์โก และล่องเรือกอนโดลา
Cinque Terre: Go by train from one painted village to the next. | ชิงเกว แตร์เร: นั่งรถไฟเที่ยวหมู่บ้านหลากสีริมผา
Milan and Lake Como: Climb to the cathedral roof and spend the afternoon by the lake. | มิลานและทะเลสาบโคโม: ขึ้นชมหลังคาดูโอโม และพักผ่อนริมทะเลสาบยามบ่าย`,
  ),
  circuit(
    japan,
    'CTS 32900 Z7,Z6,Z5 snow,lake,farm',
    'Sapporo, Otaru, Furano | ซัปโปโร, โอตารุ, ฟุราโนะ',
    `Otaru: Walk along the canal, visit the music box hall and have sushi by the harbour. | โอตารุ: เดินเลียบคลอง ชมพิพิธภัณฑ์กล่องดนตรี และชิมซูชิริมท่าเรือ
Furano and Biei: See the Blue Pond and the patchwork hills, with a stop at a dairy farm. | ฟุราโนะและบิเอะ: ชมบ่อน้ำสีฟ้าและเนินเขาหลากสี พร้อมแวะฟาร์มนม
Noboribetsu: Follow the boardwalk through the steaming valley and bathe in its springs. | โนโบริเบทสึ: เดินชมหุบเขานรก และแช่น้ำพุร้อนธรรมชาติ
Sapporo: Start at the fish market and finish with a crab feast. | ซัปโปโร: เริ่มวันที่ตลาดปลา และปิดท้ายด้วยบุฟเฟต์ขาปู`,
  ),
  circuit(
    country('HK', 'Hong Kong | ฮ่องกง', 'east-asia'),
    'HKG 13900 Z8,Z9,Z1 harbour,pagoda,island',
    'Hong Kong, Lantau | ฮ่องกง, ลันเตา',
    `Temples and the Peak: Make a wish at Wong Tai Sin, have dim sum and ride the tram to the Peak. | ไหว้พระและเดอะพีค: ขอพรวัดหวังต้าเซียน ชิมติ่มซำ และนั่งรถรางขึ้นเดอะพีค
Lantau: Take the cable car to the Big Buddha and see the stilt houses of Tai O. | ลันเตา: นั่งกระเช้านองปิงไปสักการะพระใหญ่ และชมหมู่บ้านชาวประมงไท่โอ`,
  ),
  circuit(
    country('TR', 'Türkiye | ตุรกี', 'middle-east'),
    'IST 39900 Y2,Z7 hills,oldtown,village',
    'Istanbul, Cappadocia | อิสตันบูล, คัปปาโดเกีย',
    `Old Istanbul: Visit the Blue Mosque and Hagia Sophia, and bargain in the Grand Bazaar. | อิสตันบูล: ชมสุเหร่าสีน้ำเงินและฮาเกียโซเฟีย แล้วเลือกซื้อของที่แกรนด์บาซาร์
Ephesus: Walk the marble street to the library of Celsus. | เอฟิซัส: เดินบนถนนหินอ่อนสู่หอสมุดเซลซุส
Pamukkale: Wade barefoot through the white terraces. | ปามุคคาเล: เดินเท้าเปล่าบนปราสาทปุยฝ้าย
Cappadocia: Watch the balloons rise at dawn and explore an underground city. | คัปปาโดเกีย: ชมบอลลูนยามรุ่งสาง และสำรวจนครใต้ดิน
The Bosphorus: Sail between two continents and visit the spice market. | ช่องแคบบอสฟอรัส: ล่องเรือระหว่างสองทวีป และแวะตลาดเครื่องเทศ`,
  ),
  circuit(
    vietnam,
    'HAN 11900 Z2,Z8,Z4 islands,terraces,oldtown',
    'Hanoi, Ha Long, Sapa | ฮานอย, ฮาลอง, ซาปา',
    `Ha Long Bay: Cruise between the limestone islands with a seafood lunch on board. | อ่าวฮาลอง: ล่องเรือชมเกาะหินปูน พร้อมอาหารทะเลบนเรือ
Sapa: Walk down to Cat Cat village through the rice terraces. | ซาปา: เดินชมนาขั้นบันไดสู่หมู่บ้านกั๊ตกั๊ต
Fansipan: Ride to the roof of Indochina, then return to Hanoi for the water puppets. | ฟานซิปัน: ขึ้นกระเช้าสู่หลังคาอินโดจีน แล้วกลับฮานอยไปชมหุ่นกระบอกน้ำ`,
  ),
  circuit(
    country('SG', 'Singapore | สิงคโปร์', 'southeast-asia'),
    'SIN 12900 Z9,Z3,Z1 city,resort,harbour',
    'Singapore, Sentosa | สิงคโปร์, เซ็นโตซา',
    `Marina Bay: Meet the Merlion, have lunch in Chinatown and stay for the lights in the gardens. | มารีน่าเบย์: ถ่ายรูปกับเมอร์ไลออน ชิมอาหารย่านไชน่าทาวน์ และชมแสงสีในสวนริมอ่าว
Sentosa: Cross by cable car for the aquarium and an afternoon on the beach. | เซ็นโตซา: นั่งกระเช้าข้ามเกาะ ชมอควาเรียม และพักผ่อนริมหาด`,
  ),
  circuit(
    korea,
    'PUS 18900 Y1,Z7,Z6 bay,village,pagoda',
    'Busan, Gyeongju | ปูซาน, คยองจู',
    `Gamcheon and Haeundae: Climb through the painted village and ride the little train above the sea. | คัมชอนและแฮอุนแด: เดินชมหมู่บ้านหลากสี และนั่งรถไฟเลียบทะเล
Gyeongju: Visit Bulguksa and the royal tombs of the old capital. | คยองจู: เยือนวัดพุลกุกซา และสุสานหลวงแห่งเมืองหลวงเก่า
Yonggungsa and Jagalchi: See the temple on the rocks and choose your dinner at the fish market. | วัดยงกุงซาและจากัลชี: ชมวัดริมผา และเลือกอาหารทะเลสดที่ตลาดปลา`,
  ),
  circuit(
    country('AE', 'United Arab Emirates | สหรัฐอาหรับเอมิเรตส์', 'middle-east'),
    'DXB 29900 Y2,Z5 tower,resort,harbour',
    'Dubai, Abu Dhabi | ดูไบ, อาบูดาบี',
    `Old and new Dubai: Cross the creek to the gold market and go up the tallest tower at sunset. | ดูไบเก่าและใหม่: นั่งเรือข้ามคลองไปตลาดทอง และขึ้นตึกที่สูงที่สุดยามพระอาทิตย์ตก
The desert: Ride over the dunes to a dinner under the stars. | ทะเลทราย: นั่งรถตะลุยเนินทราย และรับประทานอาหารค่ำใต้แสงดาว
Abu Dhabi: Visit the Grand Mosque and drive along the Corniche. | อาบูดาบี: ชมแกรนด์มอสก์ และนั่งรถเลียบชายฝั่งคอร์นิช`,
  ),
];
