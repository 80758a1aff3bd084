/** How a form's store judges a field, and so how the field looks. */
export const InputTextModeEnum = {
  NORMAL: 'normal',
  HINT: 'hint',
  ERROR: 'error',
  PASS: 'pass',
  WARNING: 'warning',
} as const;
export type InputTextMode = (typeof InputTextModeEnum)[keyof typeof InputTextModeEnum];
