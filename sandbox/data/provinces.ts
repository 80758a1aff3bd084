/** A sample of Thailand: provinces, their districts, and the sub-districts with their post codes. */
const text = `
Bangkok กรุงเทพมหานคร
  Pathum Wan ปทุมวัน
    Lumphini ลุมพินี 10330
    Pathum Wan ปทุมวัน 10330
    Rong Mueang รองเมือง 10330
  Bang Rak บางรัก
    Si Lom สีลม 10500
    Suriyawong สุริยวงศ์ 10500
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
`;

/**
 * The common part of all three levels: an id and a name in Thai and English.
 */
export interface Province {
  readonly _id: number;
  readonly name: string;
  readonly name_en: string;
}
export interface District extends Province {
  /**
   * The _id of the province that the district lies in.
   */
  readonly state_id: number;
}
export interface SubDistrict extends Province {
  readonly district_id: number;
  /**
   * Kept as text, and held here because sub-districts of one district can differ: Kathu has 83120
   * and Patong 83150.
   */
  readonly zipcode: string;
}

export const provinces: Province[] = [];
export const districts: District[] = [];
export const subDistricts: SubDistrict[] = [];

// Reads the sample line by line as indent, English name, Thai name and optional post code. A line
// that does not fit is skipped without an error, for instance one with a hyphen in the English
// name or a space in the Thai one, and the lines under it would then join the parent before it.
for (const [, indent = '', name_en = '', name = '', zipcode = ''] of text.matchAll(
  /^( *)([\w ]+) (\p{Script=Thai}+) ?(\d*)$/gmu,
)) {
  // Ids count up from 1, so the number of provinces so far is also the id of the latest one. A
  // parent must therefore stand above its children in the text.
  const state_id = provinces.length;
  // The id of the latest district. Bangkok gets 1, its first district 101 with state_id 1, and
  // Lumphini 1001 with district_id 101.
  const district_id = 100 + districts.length;
  // The depth of the indent does not matter, only whether there is one. An indented line without a
  // post code becomes a district.
  if (!indent) provinces.push({ _id: state_id + 1, name, name_en });
  else if (!zipcode) districts.push({ _id: district_id + 1, name, name_en, state_id });
  else subDistricts.push({ _id: 1001 + subDistricts.length, name, name_en, district_id, zipcode });
}
