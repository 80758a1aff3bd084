import type { ImageManager } from '@/common/assets/ImageManager';

/** Icons go by their names here, so that a store brings no icon table with it. */
export type IconName = keyof typeof ImageManager.v2.icon32;

/** The channels that can be set. */
export const dataOption = [
  {
    key: 'notification.push',
    icon: 'Chat_32px',
    title: 'notification.set.noti.push.title',
    note: 'notification.set.noti.push.note',
  },
] as const;

export const dataEmail = [
  { title: 'modal.bottom.email.mute.all.activity.email' },
  { title: 'modal.bottom.email.set.by.activity' },
  { title: 'modal.bottom.email.only.about.account' },
] as const;

const PUSH = ['Push'];
const BOTH = ['Push', 'Email'];
const activity = (key: string, icon: IconName, channels: readonly string[]) => ({
  key,
  icon,
  title: `notification.${key}`,
  channels,
});

/** The types that the app has a picture and a name for. */
export const dataListActivity = [
  activity('activity.flash.sale', 'flash_sale_32px', PUSH),
  activity('activity.products.deal', 'product_32px', PUSH),
  activity('activity.wendora.blog', 'Review_32px', BOTH),
  activity('activity.wendora.news', 'news_32px', PUSH),
  activity('activity.wendora.coupon', 'coupon_32px', PUSH),
  activity('activity.departure.time', 'takeoff_32px', PUSH),
  activity('activity.booking', 'Booking_32px', PUSH),
  activity('activity.payment', 'bill_32px', PUSH),
  activity('activity.add.on.service', 'Cart', PUSH),
  activity('activity.kudora.campaign', 'percent_32px', BOTH),
  activity('activity.kudora.transfer', 'Bonus_Transfer_32px', PUSH),
  activity('activity.kudora.redeem', 'gift_32px', BOTH),
  activity('activity.kudora.top.up', 'Bonus_Top_Up_32px', BOTH),
  activity('activity.report.problem', 'Notice_32px', BOTH),
  activity('activity.detection.sign.in.device', 'detection_device_32px', BOTH),
];
