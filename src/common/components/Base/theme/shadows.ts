/** The shadows of the app, the same on every platform. */
export const shadows = {
  /** Cards, and whatever lies on the page like one. */
  card: { boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.16)' },
  /** Small round things over a picture. */
  round: { boxShadow: '0px 0px 6px rgba(0, 0, 0, 0.25)' },
  /** A sheet over what is above it. */
  sheet: { boxShadow: '0px -2px 4px rgba(0, 0, 0, 0.08)' },
  /** A bar over what scrolls beneath it. */
  bar: { boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.08)' },
} as const;
