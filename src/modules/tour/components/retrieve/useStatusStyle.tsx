/*
 * Turns a booking status into what is shown for it, in two forms: a line of text, icon and colour
 * for the heading, and a ready tag with link for the tour card. Both functions close over the
 * current theme and translations, so they belong to the render that called the hook. A new status
 * needs a case in the first and an entry in the second.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { upcomingText } from '@/modules/checkout/models/upcomingText';
import { dateDiffFn, type TourBookingStatus } from '../../models/retrieve/tourBookingStatus';
import { ExtenderInCard } from './ExtenderInCard';

/** How a booked tour's status reads and looks. */
export function useStatusStyle() {
  const { t } = useTranslation();
  const { icon, typography } = useTheme().color;
  const { icon16, icon24 } = ImageManager.v2;
  // The two waiting texts are shared: the second serves both heading and tag, the first the tag
  // only.
  const waitsForOperator = t('tour.retrieve.my.booking.status.pending.short.text');
  const waitsForMoney = t('tour.retrieve.my.booking.status.pending.response.short.text');

  /** `date` is the trip's first day. */
  const titleStatus = (status: TourBookingStatus, date: Date) => {
    // Builds the key from the status, so 'Completed' reads
    // `tour.retrieve.my.booking.status.completed.text`. It is a function because some statuses
    // take their text from elsewhere and need no such key.
    const named = () => t(`tour.retrieve.my.booking.status.${status.toLowerCase()}.text`);
    switch (status) {
      case 'Pending':
        return { text: named(), icon: icon16.Clock_16px, color: icon.pending };
      case 'PendingResponsed':
        return { text: waitsForMoney, icon: icon16.Clock_16px, color: icon.pending };
      case 'Completed':
        return { text: named(), icon: icon16.Check_Fill_16px, color: icon.complete };
      case 'Upcoming':
        // The one case that uses `date`: the text depends on how far off the trip is, not on the
        // status alone.
        return { text: upcomingText(dateDiffFn(date)), icon: icon16.bell_Fill_16px, color: icon.fillPrimary };
      case 'Passed':
        return { text: named(), icon: icon16.Facility_16px, color: icon.fillPrimary };
      case 'Canceled':
        return { text: named(), icon: icon16.Close_16px, color: icon.error };
    }
  };

  /** The tag in the tour's card. */
  const extendsShowcaseComponent = (status: TourBookingStatus, confirmedNumber: string, onPress?: () => void) => {
    // Sets its own text colour, whereas the other tags leave it out and get the white default.
    const waiting = {
      tagIcon: icon16.Clock_16px,
      tagColor: typography.textPending,
      tagTextColor: typography.textPrimary,
    };
    // Once confirmed, the tag shows the booking's number instead of a status text.
    const confirmed = { tagIcon: icon24.bag_24px, tagText: confirmedNumber, tagColor: typography.textTextLink };
    // The record is built for all statuses and then indexed by the one at hand. Where `disable` is
    // set, the link is drawn grey. 'Passed' keeps the number but swaps the fill for grey, which
    // works because `tagColor` follows the spread.
    const tag = {
      Pending: { ...waiting, tagText: waitsForOperator, disable: true },
      PendingResponsed: { ...waiting, tagText: waitsForMoney },
      Completed: confirmed,
      Upcoming: confirmed,
      Passed: { ...confirmed, tagColor: typography.textDisable },
      Canceled: {
        tagIcon: icon16.Close_16px,
        tagText: t('tour.retrieve.my.booking.status.canceled.short.text'),
        tagColor: typography.textDisable,
        disable: true,
      },
    }[status];
    // Without a number the link is left out, as there is no confirmation to name, while the tag
    // remains.
    return (
      <ExtenderInCard
        {...tag}
        hide={!confirmedNumber}
        pressText={t('tour.retrieve.booking.confirmation.text', { context: 'tour' })}
        onPress={onPress}
      />
    );
  };

  return { titleStatus, extendsShowcaseComponent };
}
