export function focusWithin(view: unknown): void {
  const first = (selector: string) => (view as HTMLElement).querySelector<HTMLElement>(selector);
  // A phone number has the button of its country beside it.
  const control = first('input:not([tabindex="-1"]), textarea') ?? first('button, [tabindex="0"]');
  control?.focus({ preventScroll: true });
}
