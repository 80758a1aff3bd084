/*
 * Gives each field of the profile, address and passport forms a state to show, and answers a few
 * questions about a form as a whole. Text fields go through judge, which settles the empty case
 * first and leaves the rest to a test for that kind of field; choices from lists go through
 * isChosen instead. judgeAddress combines both into the states of one form. isPassportComplete
 * asks only whether values are present, not whether they are right. Nothing is remembered between
 * calls.
 */
import { isRefusedDate } from '@/common/components/Base/inputs/dateEntry';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { DateManager } from '@/core/locale/DateManager';
import { Datetime } from '@/core/locale/Datetime';
import type { PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { isPhoneNumber } from '@/core/lookups/phoneNumbers';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import type { Address } from '../../models/Address';
import type { PersonalPassport } from '../../models/PersonalPassport';
import type { Id } from '../../models/readId';
import type { TitleName } from '../../models/TitleName';

/**
 * NORMAL is neither right nor wrong, so a form can be incomplete without any field being marked as
 * an error.
 */
const { NORMAL, PASS, ERROR } = InputTextModeEnum;

/** The state of a field. An empty one is never wrong. */
export function judge(value: string | null | undefined, isRight: (value: string) => boolean): InputTextMode {
  // Null, undefined and an empty string stop here, so a test is only called with at least one
  // character.
  if (!value) return NORMAL;
  return isRight(value) ? PASS : ERROR;
}
export const judgeName = (name: string): InputTextMode => judge(name, RegularExpression.fullNameValidate);
export const judgeNumber = (number?: string): InputTextMode => judge(number, RegularExpression.PassportValidate);
/** A day that its field keeps to the right range. */
export const judgeDay = (date?: string | null): InputTextMode => judge(date, (day) => !isRefusedDate(day));
/**
 * Both tests must pass. A refused day ends the check before it is compared with the present.
 */
export const judgeBirthdate = (date?: string): InputTextMode =>
  judge(date, (day) => !isRefusedDate(day) && Datetime.checkDateFormatAndLessNow(day));
/**
 * Whether the field is empty depends on the value alone, but the test needs the whole object, so
 * the argument that judge passes is ignored.
 */
export const judgePhone = (phone: PhoneNumberValue): InputTextMode => judge(phone.value, () => isPhoneNumber(phone));

/** Lists mark "no choice" with -1, or with no id at all. */
const isChosen = (id: Id | null | undefined): boolean => Boolean(id) && id !== -1;
/**
 * A choice is never an ERROR: an id of -1 gives NORMAL, just like a missing one.
 */
export const judgeChoice = (id: Id | undefined): InputTextMode => (isChosen(id) ? PASS : NORMAL);

/** The states of an address form. Its rows stand for other fields outside Thailand. */
export function judgeAddress(address: Address) {
  // The id must be exactly 'TH'. This one flag selects the post code pattern, the source fields of
  // the rows and the states that count as required.
  const isThai = address.country.id === 'TH';
  const line = (text?: string) => judge(text, RegularExpression.ValidateAddress);
  const { ValidatePostCodeTH, ValidatePostCodeETC } = RegularExpression;
  const country = judgeChoice(address.country.id);
  const postCode = judge(address.zipcode, isThai ? ValidatePostCodeTH : ValidatePostCodeETC);
  // These are judged for every country, but count towards isComplete only in Thailand.
  const choices = {
    state: judgeChoice(address.state.id),
    district: judgeChoice(address.district.id),
    subDistrict: judgeChoice(address.subDistrict.id),
  };
  // The same two rows read different fields: addressno and road in Thailand, name and address1
  // elsewhere.
  const lines = {
    addressNo: line(isThai ? address.addressno : address.name),
    road: line(isThai ? address.road : address.address1),
  };
  const [city, lastLine] = [line(address.city), isThai ? NORMAL : line(address.address2)];
  // Thailand needs seven states: country, post code, two lines and three choices. Elsewhere it is
  // six, with city and lastLine in place of the choices. An empty row is NORMAL, not PASS, so it
  // keeps the form incomplete.
  const shown = [country, postCode, ...Object.values(lines), ...(isThai ? Object.values(choices) : [city, lastLine])];
  return {
    isThai,
    country,
    postCode,
    city,
    lastLine,
    ...choices,
    ...lines,
    /** Every row is marked as required. */
    isComplete: shown.every((state) => state === PASS),
  };
}

/**
 * Ids are compared strictly. A missing text equals an empty one, so a field that was cleared does
 * not count as a change, but a difference in case or spaces does.
 */
export const isSameAddress = (a: Address, b: Address): boolean =>
  a.country.id === b.country.id &&
  a.state.id === b.state.id &&
  a.district.id === b.district.id &&
  a.subDistrict.id === b.subDistrict.id &&
  (['city', 'addressno', 'road', 'zipcode', 'name', 'address1', 'address2'] as const).every(
    (field) => (a[field] ?? '') === (b[field] ?? ''),
  );

/**
 * Taken out of Datetime, these are called without it as their receiver, so they must not rely on
 * "this".
 */
const { checkDatePassportInvalidV2, checkDatePassportExpiredV2, checkDateFormatAndLessNow } = Datetime;
const lastsLongEnough = (date: string) =>
  !isRefusedDate(date) && checkDatePassportInvalidV2(date) && checkDatePassportExpiredV2(date);
export const judgeExpiry = (date: string | null): InputTextMode => judge(date, lastsLongEnough);
/** The label that tells what is wrong with a passport's last day. */
export function expiryError(date: string | null): string {
  // Asked first, so a day already gone gets the expired label whatever the other checks would say.
  // The "less" label remains for a day that passes the first passport check but fails the second.
  if (checkDateFormatAndLessNow(date)) return 'account.profile.error.passport.expired.is.expired';
  return !checkDatePassportInvalidV2(date) || checkDatePassportExpiredV2(date)
    ? 'account.profile.error.passport.expired.invalid'
    : 'account.profile.error.passport.expired.less';
}
/**
 * The limits are allowed: '0' and '350' pass, while '-1' and '351' are errors.
 */
export const judgeHeight = (height: string): InputTextMode =>
  judge(height, () => !(Number(height) > 350 || Number(height) < 0));

/** Whether everything is there that the service wants of a passport. */
export const isPassportComplete = ({ title, nationality, gender, issued_country, ...passport }: PersonalPassport) =>
  [title._id, nationality.id, gender.id, issued_country.id].every(isChosen) &&
  Boolean(
    passport.firstnameEn &&
      passport.birthdate &&
      passport.height &&
      passport.placeofBirth &&
      passport.IDnumber &&
      passport.no &&
      passport.issued_date,
  );

/** What the picker of a birth date offers. */
export const birthDateRange = () => {
  // One moment serves both ends of the range. The latest day is yesterday: a picker opened on the
  // 10th ends at the 9th.
  const now = new Date();
  return { min: DateManager.addYears(now, -120), max: DateManager.subDays(now, 1) };
};

/** The traveller that a title belongs to: a grown-up or a child. */
export function passengerTypeOf({ name_en }: TitleName): PassengerTypeEnum | undefined {
  // The match is exact, with case and full stop: 'Mr.' is an adult, while 'Mr' falls through both
  // lists and gives undefined.
  if (['Mr.', 'Mrs.', 'Ms.'].includes(name_en)) return PassengerTypeEnum.ADULT;
  return ['Master', 'Miss'].includes(name_en) ? PassengerTypeEnum.CHILD : undefined;
}
