/*
 * Turns a tour's remarks into a fixed, ordered list of sections that describes both the tile and
 * the sheet of each. It holds no components and translates nothing: TourConditions draws the tiles
 * from it and passes a pressed section on to ConditionSheet. The rows come from the remarks as
 * they are, while titles and subtitles are label keys.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import type { Colors } from '@/common/components/Base/theme/ColorManager';
import type { TourRemarks } from '../../models/detail/TourRemarks';

/**
 * Colours are names within the theme's typography group, looked up when drawn, so the list itself
 * does not depend on the theme.
 */
type TextColor = keyof Colors['typography'];

/** Its texts are the keys of labels. */
export interface ConditionSection {
  /**
   * Also the React key of the tile, so no two sections may share a title.
   */
  readonly title: string;
  readonly tileText: string;
  readonly tileIcon: string;
  /** The icon keeps its own colours when absent. */
  readonly tileColor?: TextColor;
  /**
   * One entry in most sections; only 'tour.condition' can have two.
   */
  readonly lists: readonly { readonly subtitle: string; readonly rows: readonly string[] }[];
  /** A blue "i" when absent. */
  readonly rowIcon?: string;
  /**
   * Works without rowIcon too: the cancellation section sets a colour and no icon.
   */
  readonly rowColor?: TextColor;
  /**
   * Text from the remarks and not a label key. Only the payment section sets it.
   */
  readonly remark?: string;
}

/** The eight sections of a tour's conditions. */
export function conditionSections(remarks: TourRemarks): readonly ConditionSection[] {
  const { icon16, icon32 } = ImageManager.v2;
  // When absent, its list is left out along with the subtitle. An empty array still counts as
  // present and gives a subtitle without rows.
  const beyond = remarks.irresponsibility;
  // The order is that of the tiles, which stand three to a row: 3, 3 and 2. A section is listed
  // even if its remarks have no rows, so the grid keeps its shape from tour to tour.
  return [
    {
      title: 'tour.total.service.fee',
      tileText: 'tour.service.rate.includes2',
      tileIcon: icon32.Check_Fill_32px,
      tileColor: 'textComplete',
      lists: [{ subtitle: 'tour.service.rate.includes', rows: remarks.include }],
      rowIcon: icon16.Check_Fill_16px,
      rowColor: 'textComplete',
    },
    {
      title: 'tour.service.fee.not.included',
      tileText: 'tour.service.rate.not.include2',
      tileIcon: icon32.Close_Fill_32px,
      tileColor: 'textError',
      lists: [{ subtitle: 'tour.service.rate.not.include', rows: remarks.exclude }],
      rowIcon: icon16.Close_Fill_16px,
      rowColor: 'textError',
    },
    {
      title: 'tour.payment',
      tileText: 'tour.payment.terms',
      tileIcon: icon32.Pay_Green,
      lists: [{ subtitle: 'tour.payment.terms', rows: remarks.payment }],
      remark: remarks.paymentRemark,
    },
    {
      title: 'tour.cancellation',
      tileText: 'tour.cancellation.change2',
      tileIcon: icon32.Cancel_Booking_illus,
      lists: [{ subtitle: 'tour.cancellation.changes', rows: remarks.cancel }],
      rowColor: 'textError',
    },
    {
      title: 'tour.condition',
      tileText: 'tour.other.terms.conditions2',
      tileIcon: icon32.policy_illus_blue,
      lists: [
        { subtitle: 'tour.other.terms.conditions', rows: remarks.other },
        ...(beyond ? [{ subtitle: 'tour.conditions.beyond.responsibility', rows: beyond }] : []),
      ],
    },
    {
      title: 'tour.key.deal',
      tileText: 'tour.important.term2',
      tileIcon: icon32.policy_illus_yellow,
      lists: [{ subtitle: 'tour.important.terms', rows: remarks.important }],
    },
    {
      title: 'tour.visa',
      tileText: 'tour.information.applying.visa2',
      tileIcon: icon32.Visa_yellow_32px,
      lists: [{ subtitle: 'tour.information.applying.visa', rows: remarks.visa }],
    },
    {
      title: 'tour.introduction',
      tileText: 'tour.travel.advice.precaution2',
      tileIcon: icon32.Health_illus,
      lists: [{ subtitle: 'tour.travel.advice.precautions', rows: remarks.recommend }],
    },
  ];
}
