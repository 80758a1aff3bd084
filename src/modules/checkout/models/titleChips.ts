/** A form of address that a form offers. `value` is its place among them. */
export interface TitleChip {
  readonly value: number;
  readonly label: string;
  readonly disabled: boolean;
}

export const titleChips = (titles: readonly { readonly title: string }[]): readonly TitleChip[] =>
  titles.map(({ title }, value) => ({ value, label: title, disabled: false }));
