/** What the test mode offers. No service knows its reference or its key. */
export const mockInsuranceSSRs = {
  INSURANCE: [
    {
      structure: {
        category: 'INSURANCE',
        SSRReference: 'sample-cover',
        key: 'sample-cover',
        name: 'Sample Cover',
        icon: '',
        description: 'Medical treatment;Delayed flights;Lost baggage;Help at any hour',
        price: 250,
        currency: 'THB',
        weight: 0,
        urlReference: 'https://example.com/policy',
        coverages: [
          { key: 'Accident', coverageAmount: 1_000_000 },
          { key: 'Medical treatment', coverageAmount: 100_000 },
          { key: 'Lost baggage', coverageAmount: 10_000 },
        ],
        condition: { ageStart: 1, ageEnd: 75 },
        includeReturn: true,
      },
    },
  ],
};
