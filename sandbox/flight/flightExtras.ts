/** An extra that a traveller can add to a journey. */
export interface Extra {
  readonly category: string;
  readonly name: string;
  readonly description: string;
  readonly price: number;
  readonly currency: string;
  readonly weight: number;
  readonly SSRReference: string;
  readonly journeyIndex: number;
  readonly segmentIndex: number;
  readonly includeReturn: boolean;
}

const catalogue = [
  { category: 'BAGGAGE', name: '', price: 400, weight: 15 },
  { category: 'BAGGAGE', name: '', price: 490, weight: 20 },
  { category: 'BAGGAGE', name: '', price: 850, weight: 30 },
  { category: 'BAGGAGE_SPECIAL', name: '', price: 900, weight: 20 },
  { category: 'MEAL', name: 'Green curry with rice', price: 180, weight: 0, description: 'Chicken;Rice;Water' },
  { category: 'MEAL', name: 'Basil pork with fried egg', price: 160, weight: 0, description: 'Pork;Rice;Water' },
  { category: 'MEAL', name: 'Vegetable pad thai', price: 150, weight: 0, description: 'Vegetarian;Water' },
  { category: 'PRIORITY_BOARDING', name: 'Priority boarding', price: 120, weight: 0 },
];

export const extrasFor = (journeyIndex: number): readonly Extra[] =>
  catalogue.map((extra, n) => ({
    ...{ description: '', ...extra, currency: 'THB', journeyIndex, segmentIndex: 0, includeReturn: false },
    SSRReference: `${extra.category}.${n}.${journeyIndex}`,
  }));
