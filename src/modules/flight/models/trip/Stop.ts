/** How many stops a filter lets through; the last one stands for two and more. */
export const Stop = {
  Direct: 0,
  OneStop: 1,
  TwoUpStop: 2,
} as const;
export type Stop = (typeof Stop)[keyof typeof Stop];
