import { RegularExpression } from './RegularExpression';

/** Whether a number is that of a Thai identity card: forms take one in the place of a passport's. */
export const isIdentityCard = (number = ''): boolean =>
  RegularExpression.regEx.citizenNumber.test(number.replace(/[\s-]/g, ''));
