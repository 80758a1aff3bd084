/** The paths of the activities service. */
export const Paths = {
  detail: '/content/detail',
  operationDetail: '/content/detail/operation/date',
  preconfirm: '/preconfirm',
  search: '/content/search',
  retrieve: '/retrieve',
  getOrderRef: '/order/create/order-ref',
  filter: '/content/result-search-filters',
} as const;
