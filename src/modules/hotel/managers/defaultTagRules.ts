/** Gives the tags whose key fits a look, an icon (by its path in the registry) and a place among the others. */
export interface TagRule {
  readonly key: string;
  readonly type?: string;
  readonly icon?: string;
  readonly order?: number;
}

const meal = (key: string, order: number): TagRule => ({
  key,
  type: 'complete',
  icon: 'default.v2.icon16.Restaurant_16px',
  order,
});
const NO_MEALS = 'PROPERTY.POLICY_BOARD.NON_ALL_INCLUSIVE';
const supplierTag = (id: number) => `hotel_agoda_${id}`;

export const defaultTagRules: Record<'startsWithOnly' | 'eqOnly' | 'endsWithOnly', readonly TagRule[]> = {
  startsWithOnly: [
    { key: NO_MEALS },
    meal('PROPERTY.POLICY_BOARD', 3),
    { key: 'hotel.tags.maxPerson' },
    { key: 'ROOM.BEDTYPES' },
    { key: 'hotel.tag.cancellation.charges', type: 'alert' },
    { key: 'hotel.tag.cancellation.non.refundable' },
    { key: 'hotel.tag.cancellation.free', type: 'complete' },
    { key: 'ROOM.POLICY_ROOM_SIZE.ROOM_SIZE' },
  ],
  eqOnly: [
    ...[1, 3, 2, 55].map((id) => meal(supplierTag(id), 1)),
    { key: NO_MEALS, icon: 'default.v2.icon16.no_food_16px', order: 3 },
  ],
  endsWithOnly: ['BOARD.BREAKFAST', 'PROPERTY.POLICY_BOARD.BREAKFAST', 'POLICY.BOARD.BREAKFAST'].map((key) =>
    meal(key, 3),
  ),
};

/** Which tags the rooms of a booking show. */
export const defaultRetrieveRules: Record<'startsWithOnly' | 'eqOnly' | 'endsWith', readonly TagRule[]> = {
  startsWithOnly: defaultTagRules.startsWithOnly.map(({ key }) => ({ key })),
  eqOnly: [1, 2, 3, 55, 115, 95].map((id) => ({ key: supplierTag(id) })),
  endsWith: [],
};
