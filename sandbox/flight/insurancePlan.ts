import { pictureUrl } from '../pictures/pictureUrl.ts';

/** The cover in baht, at home and abroad. What a plan does not cover is listed with 0. */
const coverages = {
  accident: [1_000_000, 2_000_000],
  medical: [100_000, 1_500_000],
  evacuation: [0, 1_000_000],
  cancellation: [10_000, 50_000],
  baggage: [10_000, 30_000],
  delay: [3_000, 10_000],
} as const;
const benefits = ['medical', 'delay', 'baggage', 'help'];

/** The one plan, which covers the whole trip. `key` opens the record of one insured traveller. */
export const insurancePlan = (key: string, isAbroad: boolean, origin: string, isThai: boolean) => ({
  name: isThai ? 'ทริปแคร์' : 'Trip Care',
  price: isAbroad ? 449 : 199,
  key,
  icon: pictureUrl({ origin }, 'emoji', 'shield', { width: 96, height: 96 }),
  urlReference: `${origin}/pages/trip-care/${isThai ? 'th' : 'en'}`,
  description: benefits.map((name) => `insurance.benefit.${name}`).join(';'),
  coverages: Object.entries(coverages).map(([name, [atHome, abroad]]) => ({
    key: `insurance.coverage.${name}`,
    coverageAmount: isAbroad ? abroad : atHome,
  })),
  condition: { ageStart: 1, ageEnd: 75 },
});
