/** The tiers from the lowest up: the points that reach and keep each, and its discount in per cent. */
export const tierRules = [
  { tier: 'MEMBER', name: 'member', upgrade: 0, maintain: 0, save: 2 },
  { tier: 'SILVER', name: 'silver', upgrade: 30_000, maintain: 20_000, save: 7 },
  { tier: 'GOLD', name: 'gold', upgrade: 100_000, maintain: 50_000, save: 10 },
  { tier: 'PLATINUM', name: 'platinum', upgrade: 500_000, maintain: 200_000, save: 14 },
] as const;
