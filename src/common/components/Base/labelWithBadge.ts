/** What a screen reader says of a button with a count on it: all that the eye reads. */
export const labelWithBadge = (label: string | undefined, badge: number | string | undefined) =>
  label && badge ? `${label} ${badge}` : label;
