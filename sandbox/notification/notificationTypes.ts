/**
 * Lists the types of notification, each with the key that phones send and an English label. The
 * notification service hands the list out as it stands and refuses to switch a key that is not in
 * it, so a new type has to be added here before a phone can turn it off.
 */
export const notificationTypes = [
  { key: 'activity.flash.sale', type: 'Flash sales' },
  { key: 'activity.products.deal', type: 'Deals' },
  { key: 'activity.wendora.blog', type: 'Travel stories' },
  { key: 'activity.wendora.news', type: 'News' },
  { key: 'activity.wendora.coupon', type: 'Coupons' },
  { key: 'activity.departure.time', type: 'Departure reminders' },
  { key: 'activity.booking', type: 'Bookings' },
  { key: 'activity.payment', type: 'Payments' },
  { key: 'activity.add.on.service', type: 'Extras' },
  { key: 'activity.kudora.campaign', type: 'Points campaigns' },
  { key: 'activity.kudora.transfer', type: 'Points transfers' },
  { key: 'activity.kudora.redeem', type: 'Rewards' },
  { key: 'activity.kudora.top.up', type: 'Points top-ups' },
  { key: 'activity.report.problem', type: 'Reported problems' },
  { key: 'activity.detection.sign.in.device', type: 'New sign-ins' },
  // Newer than the app's own table of types
  { key: 'activity.price.alert', type: 'Price alerts' },
];
