import { t } from '@/core/locale/Translations';

export type FieldLabels = readonly [title: string, placeholder: string, error?: string];

/** What a field shows in words, as its props. One that is chosen from a list can only be missing. */
export const fieldTexts = ([title, placeholder, error]: FieldLabels) => ({
  title: t(title),
  placeholder: t(placeholder),
  errorMessage: t(error ?? placeholder),
});
