/*
 * Builds the accounts that the sandbox starts with, from small helpers for people, relatives,
 * homes, passports and mileage cards. Each account shows another state: a full profile, a pincode,
 * an unfinished account, one without an e-mail address and one without a password. A call makes
 * new objects with new ids, so two lists do not share their members. The pincode tests pick
 * members by place and expect the codes given here, so order and codes matter.
 */
import { airlines } from '../flight/airlines.ts';
import type { FamilyMember, Member } from './members.ts';
import {
  type Address,
  countryOf,
  inLatinLetters,
  type Mileage,
  nationalityOf,
  newEmail,
  newId,
  newMobile,
  newPerson,
  newPhone,
  type Passport,
  type Person,
  thaiPlace,
} from './person.ts';

/** A day of another year, so that a child stays a child. */
function yearsFromNow(years: number, day: string): string {
  // Only the year moves. In 2030, -8 and '03-15' give '2022-03-15'. The day may carry a time as
  // well, as `created_at` does, but 02-29 would be missing in most years.
  return `${new Date().getFullYear() + years}-${day}`;
}

const thai = nationalityOf('TH');

/**
 * The names come as one string, Thai first and then Latin, parted by single spaces. A name of two
 * words would push the later ones out of place, and a fifth word is dropped.
 */
function person(title_id: number, names: string, known: Partial<Person> = {}): Person {
  const [firstname = '', lastname = '', firstname_en = '', lastname_en = ''] = names.split(' ');
  // Titles 1 and 4 give gender 1, and any other title gives 2: the son with title 4 gets 1, the
  // daughter with title 5 gets 2.
  const gender_id = [1, 4].includes(title_id) ? 1 : 2;
  return newPerson({
    title_id,
    gender_id,
    firstname,
    lastname,
    firstname_en,
    lastname_en,
    nationality: thai,
    ...known,
  });
}

/**
 * Makes a family member of a person, under an id of its own. The phone is set both on the relative
 * and in the contact, and is null in both when none is given, as for the children.
 */
const relative = (member: Person, phone = ''): FamilyMember => {
  const mobile = phone ? newPhone('66', phone) : null;
  return { ...member, _id: newId(), phone: mobile, contact: { ...member.contact, phone: mobile } };
};

/**
 * The place is named by the id of its sub-district, which brings district, province and post code
 * along. 1001 is Lumphini with 10330, and 1004 is Si Lom with 10500. These ids follow from the
 * order of the lines in the list of provinces.
 */
function home(addressno: string, road: string, subDistrictId: number, IDnumber?: string): Address {
  const { state, district, subdistrict } = thaiPlace(subDistrictId);
  const country = countryOf('TH') as Address['country'];
  const zipcode = subdistrict?.zipcode ?? '';
  return { _id: newId(), type: 'THAI', addressno, road, state, district, subdistrict, country, zipcode, IDnumber };
}

/**
 * An address of the other type has free lines and a city in place of the Thai province, district
 * and sub-district.
 */
const abroad = (): Address => ({
  _id: newId(),
  type: 'ETC',
  name: '2-14-7',
  address1: 'Nakazaki-nishi',
  address2: 'Kita-ku',
  city: 'Osaka',
  country: countryOf('JP') as Address['country'],
  zipcode: '530-0015',
});

/**
 * Copies names, birth date and ID number from the holder as they are now, so the holder has to be
 * complete before this is called.
 */
function passport(holder: Person, no: string): Passport {
  return {
    _id: newId(),
    title_id: holder.title_id,
    gender_id: holder.gender_id,
    firstnameEn: holder.firstname_en,
    middlenameEn: holder.midname_en,
    lastnameEn: holder.lastname_en,
    birthdate: holder.birthdate,
    nationality: inLatinLetters(holder.nationality),
    height: '170',
    placeofBirth: 'BANGKOK',
    IDnumber: holder.IDnumber,
    no,
    issued_date: yearsFromNow(-2, '02-10'),
    expire_date: yearsFromNow(8, '02-09'),
    issued_country: countryOf('TH'),
    noExpired: false,
    issued_by: 'MINISTRY OF FOREIGN AFFAIRS',
  };
}

function miles(mileage_number: string): Mileage {
  // The cast tells the type checker that there is a first airline; an empty list would throw here.
  const [{ code, en }] = airlines as [(typeof airlines)[number]];
  return {
    _id: newId(),
    mileage_airline_id: 1,
    mileage_airline_code: code,
    mileage_airline_name: `${en} Miles`,
    mileage_number,
  };
}

/** Those to try the app with. All have the password "Travel123". */
export function sampleMembers(): Partial<Member>[] {
  // Made ahead of the list because the passport is copied from the same person that the account
  // holds.
  const somchai = person(1, 'สมชาย ใจดี SOMCHAI JAIDEE', { birthdate: '1990-05-12', IDnumber: '1100000000001' });
  const suda = person(2, 'สุดา ใจดี SUDA JAIDEE', { birthdate: '1991-11-03', IDnumber: '1100000000002' });
  const password = 'Travel123';
  return [
    {
      // This member has everything that a profile can hold.
      emails: [
        newEmail('demo@example.com'),
        { ...newEmail('somchai.work@example.com'), isprimary: false },
        { ...newEmail('somchai.old@example.com'), isprimary: false, isverify: false },
      ],
      phones: [newMobile('66', '0812345678'), { ...newMobile('66', '0619876543'), isprimary: false }],
      password,
      created_at: yearsFromNow(-2, '01-10T03:00:00.000Z'),
      person: {
        ...somchai,
        contact: {
          phone: newPhone('66', '0812345678', 'default'),
          home_phone_emergency: newPhone('66', '021234567', 'home'),
          mobile_phone_emergency: newPhone('66', '0823456789', 'mobile'),
          email: 'demo@example.com',
        },
        address: home('99/1', 'Rama IV', 1001),
        taxinvoiceaddress: home('12', 'Si Lom', 1004, '1100000000001'),
        passport: passport(somchai, 'AA1234567'),
        covidVaccine: 'Yes',
        mileage: [miles('12345678')],
      },
      family: [
        relative({ ...suda, passport: passport(suda, 'AA7654321'), mileage: [miles('87654321')] }, '0823456789'),
        relative(person(4, 'ภูผา ใจดี PHUPHA JAIDEE', { birthdate: yearsFromNow(-8, '03-15') })),
        relative(person(5, 'ฟ้าใส ใจดี FASAI JAIDEE', { birthdate: yearsFromNow(-1, '01-20') })),
        relative(person(1, 'บุญมี ใจดี BOONMEE JAIDEE', { address: abroad() }), '0834567890'),
      ],
      tier: 'Silver',
      points: { balance: 1250, max_transfer: 1000 },
      campaign_code: ['WELCOME'],
    },
    {
      // This member is asked for a pincode: 135790.
      emails: [newEmail('mali@example.com')],
      phones: [newMobile('66', '0898765432')],
      password,
      pincode: '135790',
      person: person(3, 'มะลิ ศรีสุข MALI SRISUK', { birthdate: '1988-08-21' }),
      tier: 'Gold',
      points: { balance: 8400, max_transfer: 5000 },
    },
    // Still has to complete the account.
    { emails: [newEmail('new@example.com')], phones: [newMobile('66', '0856789012')], password },
    {
      // This member has no e-mail address: codes go to the phone. The pincode is 246801.
      phones: [newMobile('66', '0845678901')],
      password,
      pincode: '246801',
      person: person(1, 'ประเสริฐ วงศ์ไทย PRASERT WONGTHAI', { birthdate: '1979-02-02' }),
    },
    {
      // Signs in with Google alone.
      emails: [newEmail('nicha@example.com')],
      socials: ['google'],
      person: person(3, 'ณิชา พรหมดี NICHA PROMDEE', { birthdate: '1995-12-30' }),
      tier: 'Platinum',
      points: { balance: 52_000, max_transfer: 20_000 },
    },
  ];
}
