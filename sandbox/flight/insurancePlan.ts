/** The one plan, which covers the whole trip. `key` opens the record of one insured traveller. */
export const insurancePlan = (key: string, isAbroad: boolean, origin: string, _isThai: boolean) => ({
  name: 'Trip Care',
  price: isAbroad ? 449 : 199,
  key,
  icon: '',
  urlReference: `${origin}/pages/insurance`,
  description: 'insurance.benefit.medical;insurance.benefit.delay;insurance.benefit.baggage',
  coverages: [{ key: 'insurance.coverage.accident', coverageAmount: 1_000_000 }],
  condition: { ageStart: 1, ageEnd: 75 },
});
