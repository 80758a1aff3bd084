import { ImageManager } from '@/common/assets/ImageManager';
import * as pictures from '@/common/assets/icons/pictures';
import type { AddonKind } from '../models/addonKinds';

/** The kinds whose screens have a tab for each journey. */
export type TabbedKind = Exclude<AddonKind, 'SEAT'>;

type Pictures = {
  /** The picture above the passengers. */
  readonly banner: string;
  /** The picture in place of the passengers, when nobody is offered the kind. */
  readonly unavailable: string;
  /** The picture in a list of the offers. */
  readonly cell: string;
};

const of = (banner: string, unavailable: string, cell: string): Pictures => ({ banner, unavailable, cell });

export function kindPictures(kind: TabbedKind): Pictures {
  const { icon90, commons } = ImageManager.v2;
  const { Product_Transport_Product: transport } = commons;
  return {
    BAGGAGE: of(pictures.baggageBanner, icon90.Baggage_Unavailable_90px, commons.Product_Baggage),
    BAGGAGE_SPECIAL: of(pictures.sp_bgBanner, icon90.Special_Equipment_Unavailable_90px, commons.Product_Wheelchair),
    MEAL: of(pictures.mealBanner, icon90.Meal_Unavailable_90px, commons.Product_Meal_Product),
    INSURANCE: of(pictures.insuranceBanner, icon90.Protection_Unavailable_90px, commons.Product_Hospitel),
    PRIORITY_BOARDING: of(pictures.priorityBanner, icon90.Priority_Unavailable_90px, transport),
    FLEXIBLE: of(pictures.flightChangable, icon90.Reschedule_Unavailable_90px, transport),
    REFUND: of(pictures.refundBanner, icon90.Refund_Unavailable_90px, transport),
    INFANT: of(pictures.infantBanner, icon90.Infant_Unavailable_90px, commons.Infant_32px),
  }[kind];
}
