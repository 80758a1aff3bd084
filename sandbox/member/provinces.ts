/** Provinces, a sample of their districts, and the sub-districts with their post codes. */
const visited = `
Bangkok กรุงเทพมหานคร
  Pathum Wan ปทุมวัน
    Lumphini ลุมพินี 10330
    Pathum Wan ปทุมวัน 10330
    Rong Mueang รองเมือง 10330
  Bang Rak บางรัก
    Si Lom สีลม 10500
    Suriyawong (Surawong) สุริยวงศ์ 10500
    Bang Rak บางรัก 10500
  Watthana วัฒนา
    Khlong Toei Nuea คลองเตยเหนือ 10110
    Khlong Tan Nuea คลองตันเหนือ 10110
    Phra Khanong Nuea พระโขนงเหนือ 10110
  Chatuchak จตุจักร
    Lat Yao ลาดยาว 10900
    Chom Phon จอมพล 10900
    Chatuchak จตุจักร 10900
Nonthaburi นนทบุรี
  Mueang Nonthaburi เมืองนนทบุรี
    Suan Yai สวนใหญ่ 11000
    Talat Khwan ตลาดขวัญ 11000
  Pak Kret ปากเกร็ด
    Pak Kret ปากเกร็ด 11120
    Bang Phut บางพูด 11120
Chiang Mai เชียงใหม่
  Mueang Chiang Mai เมืองเชียงใหม่
    Si Phum ศรีภูมิ 50200
    Suthep สุเทพ 50200
    Chang Khlan ช้างคลาน 50100
  Mae Rim แม่ริม
    Rim Tai ริมใต้ 50180
    Mae Raem แม่แรม 50180
Chiang Rai เชียงราย
  Mueang Chiang Rai เมืองเชียงราย
    Wiang เวียง 57000
    Rop Wiang รอบเวียง 57000
  Mae Sai แม่สาย
    Mae Sai แม่สาย 57130
    Wiang Phang Kham เวียงพางคำ 57130
Khon Kaen ขอนแก่น
  Mueang Khon Kaen เมืองขอนแก่น
    Nai Mueang ในเมือง 40000
    Sila ศิลา 40000
  Chum Phae ชุมแพ
    Chum Phae ชุมแพ 40130
    Non Han โนนหัน 40290
Chon Buri ชลบุรี
  Bang Lamung บางละมุง
    Nong Prue หนองปรือ 20150
    Na Kluea นาเกลือ 20150
  Si Racha ศรีราชา
    Si Racha ศรีราชา 20110
    Surasak สุรศักดิ์ 20110
Phuket ภูเก็ต
  Mueang Phuket เมืองภูเก็ต
    Talat Yai ตลาดใหญ่ 83000
    Wichit วิชิต 83000
  Kathu กะทู้
    Kathu กะทู้ 83120
    Patong ป่าตอง 83150
  Thalang ถลาง
    Thep Krasattri เทพกระษัตรี 83110
    Choeng Thale เชิงทะเล 83110
Krabi กระบี่
  Mueang Krabi เมืองกระบี่
    Pak Nam ปากน้ำ 81000
    Krabi Yai กระบี่ใหญ่ 81000
  Ko Lanta เกาะลันตา
    Sala Dan ศาลาด่าน 81150
    Ko Lanta Yai เกาะลันตาใหญ่ 81150
Surat Thani สุราษฎร์ธานี
  Mueang Surat Thani เมืองสุราษฎร์ธานี
    Talat ตลาด 84000
    Makham Tia มะขามเตี้ย 84000
  Ko Samui เกาะสมุย
    Ang Thong อ่างทอง 84140
    Bo Phut บ่อผุด 84320
Songkhla สงขลา
  Mueang Songkhla เมืองสงขลา
    Bo Yang บ่อยาง 90000
    Khao Rup Chang เขารูปช้าง 90000
  Hat Yai หาดใหญ่
    Hat Yai หาดใหญ่ 90110
    Kho Hong คอหงส์ 90110
Phra Nakhon Si Ayutthaya พระนครศรีอยุธยา
  Phra Nakhon Si Ayutthaya พระนครศรีอยุธยา
    Pratu Chai ประตูชัย 13000
    Ho Rattanachai หอรัตนไชย 13000
  Bang Pa In บางปะอิน
    Ban Len บ้านเลน 13160
Prachuap Khiri Khan ประจวบคีรีขันธ์
  Mueang Prachuap Khiri Khan เมืองประจวบคีรีขันธ์
    Prachuap Khiri Khan ประจวบคีรีขันธ์ 77000
  Hua Hin หัวหิน
    Hua Hin หัวหิน 77110
    Nong Kae หนองแก 77110
`;

/** The other provinces, each with one place in its capital. */
const others = `
Amnat Charoen อำนาจเจริญ: Bung บุ่ง 37000
Ang Thong อ่างทอง: Bang Kaeo บางแก้ว 14000
Bueng Kan บึงกาฬ: Bueng Kan บึงกาฬ 38000
Buri Ram บุรีรัมย์: Nai Mueang ในเมือง 31000
Chachoengsao ฉะเชิงเทรา: Na Mueang หน้าเมือง 24000
Chai Nat ชัยนาท: Nai Mueang ในเมือง 17000
Chaiyaphum ชัยภูมิ: Nai Mueang ในเมือง 36000
Chanthaburi จันทบุรี: Wat Mai วัดใหม่ 22000
Chumphon ชุมพร: Tha Taphao ท่าตะเภา 86000
Kalasin กาฬสินธุ์: Kalasin กาฬสินธุ์ 46000
Kamphaeng Phet กำแพงเพชร: Nai Mueang ในเมือง 62000
Kanchanaburi กาญจนบุรี: Ban Nuea บ้านเหนือ 71000
Lampang ลำปาง: Hua Wiang หัวเวียง 52000
Lamphun ลำพูน: Nai Mueang ในเมือง 51000
Loei เลย: Kut Pong กุดป่อง 42000
Lop Buri ลพบุรี: Tha Hin ท่าหิน 15000
Mae Hong Son แม่ฮ่องสอน: Chong Kham จองคำ 58000
Maha Sarakham มหาสารคาม: Talat ตลาด 44000
Mukdahan มุกดาหาร: Mukdahan มุกดาหาร 49000
Nakhon Nayok นครนายก: Nakhon Nayok นครนายก 26000
Nakhon Pathom นครปฐม: Phra Pathom Chedi พระปฐมเจดีย์ 73000
Nakhon Phanom นครพนม: Nai Mueang ในเมือง 48000
Nakhon Ratchasima นครราชสีมา: Nai Mueang ในเมือง 30000
Nakhon Sawan นครสวรรค์: Pak Nam Pho ปากน้ำโพ 60000
Nakhon Si Thammarat นครศรีธรรมราช: Nai Mueang ในเมือง 80000
Nan น่าน: Nai Wiang ในเวียง 55000
Narathiwat นราธิวาส: Bang Nak บางนาค 96000
Nong Bua Lam Phu หนองบัวลำภู: Nong Bua หนองบัว 39000
Nong Khai หนองคาย: Nai Mueang ในเมือง 43000
Pathum Thani ปทุมธานี: Bang Parok บางปรอก 12000
Pattani ปัตตานี: Sabarang สะบารัง 94000
Phang Nga พังงา: Thai Chang ท้ายช้าง 82000
Phatthalung พัทลุง: Khuha Sawan คูหาสวรรค์ 93000
Phayao พะเยา: Wiang เวียง 56000
Phetchabun เพชรบูรณ์: Nai Mueang ในเมือง 67000
Phetchaburi เพชรบุรี: Tha Rap ท่าราบ 76000
Phichit พิจิตร: Nai Mueang ในเมือง 66000
Phitsanulok พิษณุโลก: Nai Mueang ในเมือง 65000
Phrae แพร่: Nai Wiang ในเวียง 54000
Prachin Buri ปราจีนบุรี: Na Mueang หน้าเมือง 25000
Ranong ระนอง: Khao Niwet เขานิเวศน์ 85000
Ratchaburi ราชบุรี: Na Mueang หน้าเมือง 70000
Rayong ระยอง: Tha Pradu ท่าประดู่ 21000
Roi Et ร้อยเอ็ด: Nai Mueang ในเมือง 45000
Sa Kaeo สระแก้ว: Sa Kaeo สระแก้ว 27000
Sakon Nakhon สกลนคร: That Choeng Chum ธาตุเชิงชุม 47000
Samut Prakan สมุทรปราการ: Pak Nam ปากน้ำ 10270
Samut Sakhon สมุทรสาคร: Maha Chai มหาชัย 74000
Samut Songkhram สมุทรสงคราม: Mae Klong แม่กลอง 75000
Saraburi สระบุรี: Pak Phriao ปากเพรียว 18000
Satun สตูล: Phiman พิมาน 91000
Si Sa Ket ศรีสะเกษ: Mueang Nuea เมืองเหนือ 33000
Sing Buri สิงห์บุรี: Bang Phutsa บางพุทรา 16000
Sukhothai สุโขทัย: Thani ธานี 64000
Suphan Buri สุพรรณบุรี: Tha Phi Liang ท่าพี่เลี้ยง 72000
Surin สุรินทร์: Nai Mueang ในเมือง 32000
Tak ตาก: Rahaeng ระแหง 63000
Trang ตรัง: Thap Thiang ทับเที่ยง 92000
Trat ตราด: Bang Phra บางพระ 23000
Ubon Ratchathani อุบลราชธานี: Nai Mueang ในเมือง 34000
Udon Thani อุดรธานี: Mak Khaeng หมากแข้ง 41000
Uthai Thani อุทัยธานี: Uthai Mai อุทัยใหม่ 61000
Uttaradit อุตรดิตถ์: Tha It ท่าอิฐ 53000
Yala ยะลา: Sateng สะเตง 95000
Yasothon ยโสธร: Nai Mueang ในเมือง 35000
`.replace(/^(.+) (.+): (.+)$/gm, '$1 $2\n  Mueang $1 เมือง$2\n    $3');

/**
 * What the three levels have in common. `name` is the Thai name and `name_en` the one in Latin
 * letters, as in 'ภูเก็ต' and 'Phuket'. The ids count from 1 for provinces, from 101 for districts
 * and from 1001 for sub-districts, so with lists of this size no number is used on two levels.
 */
export interface Province {
  readonly _id: number;
  readonly name: string;
  readonly name_en: string;
}
export interface District extends Province {
  /**
   * The `_id` of the province it lies in. Pathum Wan, the first district, has 1 for Bangkok.
   */
  readonly state_id: number;
}
export interface SubDistrict extends Province {
  /**
   * The `_id` of the district, not of the province: the province is found by going through the
   * district. Lumphini has 101, and district 101 has state 1.
   */
  readonly district_id: number;
  /**
   * A string of digits as it stands in the list, for example '10330'. It is never empty here,
   * because a line without one is read as a district or a province.
   */
  readonly zipcode: string;
}

/**
 * The three lists are filled once, when the module loads, by the loop below. Entries stand in the
 * order of the text, and that order gives them their ids. A line put in the middle therefore moves
 * the ids of all later entries on its level, and the sample members name sub-districts by id; new
 * lines at the end of a level's last group move none.
 */
export const provinces: Province[] = [];
export const districts: District[] = [];
export const subDistricts: SubDistrict[] = [];

// Reads both texts line by line. '    Si Lom สีลม 10500' gives an indent of four spaces, 'Si Lom',
// 'สีลม' and '10500'. The Latin part may hold letters, digits, underscores, spaces and brackets,
// which 'Suriyawong (Surawong)' needs. A line that does not fit, such as an empty one or a name
// with a hyphen, is passed over without an error, so a mistyped place would just be absent.
for (const [, indent = '', name_en = '', name = '', zipcode = ''] of (visited + others).matchAll(
  /^( *)([\w() ]+) (\p{Script=Thai}+) ?(\d*)$/gmu,
)) {
  // The number of provinces read so far is also the `_id` of the latest one, because they count
  // from 1. A district takes it as its parent, and a new province takes the next number. So a
  // parent's line has to come before those of its children. Mueang Nonthaburi is read after two
  // provinces and gets `state_id` 2.
  const state_id = provinces.length;
  // Works the same way from 100: after four districts in Bangkok this is 104, so Mueang Nonthaburi
  // becomes 105, and for the sub-districts under it the value is 105. What a line is depends on
  // having an indent and a post code; how deep the indent goes is not looked at.
  const district_id = 100 + districts.length;
  if (!indent) provinces.push({ _id: state_id + 1, name, name_en });
  else if (!zipcode) districts.push({ _id: district_id + 1, name, name_en, state_id });
  else subDistricts.push({ _id: 1001 + subDistricts.length, name, name_en, district_id, zipcode });
}
