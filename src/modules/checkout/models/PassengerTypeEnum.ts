/**
 * The kinds of traveller, whose strings also key the titles reply.
 */
export const PassengerTypeEnum = {
  ADULT: 'adult',
  CHILD: 'child',
  INFANT: 'infant',
} as const;
export type PassengerTypeEnum = (typeof PassengerTypeEnum)[keyof typeof PassengerTypeEnum];
