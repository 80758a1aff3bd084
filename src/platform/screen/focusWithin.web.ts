export function focusWithin(view: unknown): void {
  const first = (selector: string) => (view as HTMLElement).querySelector<HTMLElement>(selector);
  // Beside a phone number stands the button of its country.
  const control = first('input:not([tabindex="-1"]), textarea') ?? first('button, [tabindex="0"]');
  control?.focus({ preventScroll: true });
}
