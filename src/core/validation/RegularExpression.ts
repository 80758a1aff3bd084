import { passwordRule } from './passwordRule';

// \u0E01-\u0E2E are the Thai consonants, \u0E30-\u0E4C the vowel signs and tone marks.
const regEx = {
  name: /^[a-zA-Z ]+$/,
  fullName: /^[a-zA-Z ]+$/,
  usernameIncludeThai: /^[a-zA-Z\u0E01-\u0E2E\u0E30-\u0E4C]+$/,
  passportNumber: /^[a-zA-Z0-9]+$/,
  citizenNumber: /^[0-9]{13}$/,
  email: /^[a-zA-Z0-9_.+-]+@[a-zA-Z0-9_.-]+\.[a-zA-Z]{2,}$/,
  phoneNumber: /^[0-9]+$/,
  thaiPhoneNumber: /^[0-9]{10}$/,
  creditCard: /^[0-9]{16}$/,
  cvv: /^[0-9]{3,4}$/,
  charactersAndNumbers: /^[a-zA-Z0-9\u0E01-\u0E2E\u0E30-\u0E4C -]+$/,
  nationality: /^[a-zA-Z0-9 -]+$/,
  any: /^[\s\S]/,
  numbers: /^[0-9]+$/,
  flightBooking: /^[0-9]{10}$/,
  charactersENAndNumbers: /^[a-zA-Z0-9]+$/,
};
const address = /^[a-zA-Z\u0E01-\u0E2E\u0E30-\u0E4C0-9.,()/\s-]+$/;
const postCodeTH = /^[0-9]{5}$/;
const postCodeETC = /^[a-zA-Z0-9./-]+$/;

type Value = string | null | undefined;

/** `search`, unlike `test`, gives the same answer again for a pattern with the "g" flag. */
function validate(pattern: RegExp, value: Value, emptyOk = false): boolean {
  const text = value ?? '';
  return (emptyOk && text === '') || text.search(pattern) >= 0;
}

const check =
  (pattern: RegExp) =>
  (value?: Value, emptyOk = true): boolean =>
    validate(pattern, value, emptyOk);

/** The input rules of the forms. A field that is not filled in passes, unless the caller asks for it. */
class InputRules {
  readonly regEx = regEx;
  readonly validate = validate;

  readonly NameValidate = check(regEx.name);
  readonly fullNameValidate = check(regEx.fullName);
  readonly UserNameValidateIncludeThai = check(regEx.usernameIncludeThai);
  readonly PassportNumberValidate = check(regEx.passportNumber);
  readonly PassportValidate = check(regEx.passportNumber);
  readonly MileageNumberValidate = check(regEx.charactersENAndNumbers);
  readonly identificationNumberValidate = check(regEx.citizenNumber);
  readonly emailValidate = check(regEx.email);
  readonly ValidateEmailFormat = check(regEx.email);
  readonly phoneNumberValidate = check(regEx.phoneNumber);
  readonly thaiPhoneNumberValidate = check(regEx.thaiPhoneNumber);
  readonly creditCardValidate = check(regEx.creditCard);
  readonly ValidateAddress = check(address);
  readonly ValidatePostCodeTH = check(postCodeTH);
  readonly ValidatePostCodeETC = check(postCodeETC);

  /** The last of the 13 digits is a check digit over the others, weighted from 13 down to 2. */
  ValidateThaiCitizen(value?: Value, emptyOk = true): boolean {
    if (!value) return emptyOk;
    if (!regEx.citizenNumber.test(value)) return false;
    const digits = Array.from(value, Number);
    const sum = digits.slice(0, 12).reduce((total, digit, index) => total + digit * (13 - index), 0);
    return (11 - (sum % 11)) % 10 === digits[12];
  }

  ValidatePasswordWithSpecialChar(value?: Value, emptyOk = true): boolean {
    return value ? passwordRule.check(value).isPass : emptyOk;
  }
}

export const RegularExpression = new InputRules();
