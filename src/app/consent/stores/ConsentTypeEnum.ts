/** The uses of data that have a picture of their own. */
export const ConsentTypeEnum = {
  Necessary: 'Necessary',
  Analytic: 'Analytic',
  Marketing: 'Marketing',
} as const;
