/** The labels of a booking's steps. The last comes only once the operator has answered. */
export const TourStep = [
  'tour.booking.state.first',
  'tour.booking.state.confirmation',
  'tour.booking.state.last',
  'tour.booking.state.payment',
] as const;

export const reservationSteps = TourStep.slice(0, 3);
