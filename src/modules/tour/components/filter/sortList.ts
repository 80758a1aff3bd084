/** The orders of the tour list. The operator cannot sort by those that are not active. */
export const sortList = [
  { type: 'minPrice', cmsCode: 'tour.cheapest.tour', isActive: true },
  { type: 'maxPrice', cmsCode: 'tour.highest.price.tour', isActive: true },
  { type: 'bestSeller', cmsCode: 'tour.best.selling.tour', isActive: false },
  { type: 'suggest', cmsCode: 'tour.guided.tour', isActive: false },
] as const;
