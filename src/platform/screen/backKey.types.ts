export interface Screens {
  /** How many of them can be closed, one after the other. */
  depth(): number;
  goBack(): void;
  /** Calls whenever another screen is shown. */
  onChange(changed: () => void): void;
}
