import type { ExtraData } from '../ActivityPackage';

/** The answers by the codes of their questions. */
export type Answers = Readonly<Record<string, string>>;

export const isEmail = (code: string): boolean => /email/i.test(code);
export const isPhoneNumbers = (code: string): boolean => /\bPHONE\s*NUMBER\b/i.test(code);

/** The contact's own address and number answer the other two. */
export const shouldRenderField = (code: string): boolean => !isEmail(code) && !isPhoneNumbers(code);
export const shownQuestions = (questions: readonly ExtraData[]) =>
  questions.filter(({ code }) => shouldRenderField(code));

/** A Latin letter or a digit, or else a blank beside other writing. Blanks alone are no answer. */
export const ANSWER = /\w|\S\s|\s\S/;

/** With `allBlock`, also the optional ones need an answer. */
export const validateAllExtra = (questions: readonly ExtraData[], answers: Answers, allBlock = false): boolean =>
  questions.every(({ code, required }) => !(required || allBlock) || ANSWER.test(answers[code] ?? ''));
