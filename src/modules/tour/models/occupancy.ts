/** An adult who shares a twin room. */
export const TwoAdult = '1ATwin';
/** An adult alone in a room. */
export const OneAdult = '1ASingle';
/** An adult who shares a triple room. */
export const ThreeAdult = '3A';
/** A child in a twin room, with an extra bed or without. */
export const ChildBed = '2A1Cbed';
export const ChildBedless = '2A1CNobed';

/** The occupancies in the order in which they are listed everywhere. */
export const occupancyCodes = [TwoAdult, OneAdult, ThreeAdult, ChildBed, ChildBedless] as const;
export type OccupancyCode = (typeof occupancyCodes)[number];

/** The ways to buy a tour: with the flight ticket, and without. */
export const InCludeTicket = 'HT';
export const ExCludeTicket = 'NT';

export const variants = [InCludeTicket, ExCludeTicket] as const;
export type Variant = (typeof variants)[number];

export type PriceKey = `price_${OccupancyCode}_${Variant}`;
export const priceKey = (code: OccupancyCode, variant: Variant): PriceKey => `price_${code}_${variant}`;
