/** The tour operator's paths. */
export const PATHS = {
  AUTOCOMPLETE: '/search_api.php',
  LIST: '/list_api.php',
  FILTERS: '/filter.php',
  DETAIL: '/detail_api.php',
  CATEGORY: '/list_vekgroup.php',
  RELATED: '/related.php',
  RECOMMENDED: '/recommend.php',
  BOOKING: '/booking.php',
  BOOKING_DETAIL: '/booking_detail.php',
  PDF: '/export_api.php',
  PAYMENT_REF: '/booking_payment.php',
  BOOKING_MYBOOKING: '/booking_mybooking.php',
} as const;
