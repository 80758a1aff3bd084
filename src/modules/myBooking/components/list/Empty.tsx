/*
 * Fills a list that has no bookings with a centred picture, a heading and one line about the
 * status. The status is translated by itself first, through `statusKey`, and the result goes into
 * the info sentence as its `status` parameter, so two translations make up that line.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { BookingStatusEnum } from '../../models/BookingStatusEnum';
import { statusKey } from '../../models/statusTabs';

/** Stands in a list without bookings. */
export function Empty({ status }: { status: BookingStatusEnum }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // `statusKey` finds a label only for a status that has a tab. For `Ontrip` it gives an empty
  // key.
  return (
    <View style={styles.area}>
      <SVGBase xml={ImageManager.v2.commons.booking_not_found} />
      <Text weight="bold" centered style={styles.heading}>
        {t('retrieve.booking.noresult')}
      </Text>
      <Text centered style={styles.info}>
        {t('retrieve.booking.noresult.info', { status: t(statusKey(status)) })}
      </Text>
    </View>
  );
}

/**
 * `flexGrow` stretches the area over the height its container has left, and the centring depends
 * on that.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12,
    backgroundColor: background.whiteOverlay,
  },
  heading: { marginTop: 8, fontSize: FontManager.small },
  info: { maxWidth: 160, fontSize: FontManager.extraSmall, color: typography.textBody },
}));
