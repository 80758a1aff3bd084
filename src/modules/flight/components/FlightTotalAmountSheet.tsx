import type { CartStore } from '../stores/CartStore';

/** The sheet with the price of the flights held. */
export const FlightTotalAmountSheet = (_: { visible: boolean; onClose: () => void; cartStore: CartStore }) => null;
