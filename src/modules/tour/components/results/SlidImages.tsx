/*
 * Fills the top of a tour card with the cover picture and lays a ribbon with the tour code and
 * stars over its lower left. The frame has a fixed height, so the card keeps its size whether or
 * not the picture has arrived.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { StarRating } from '@/common/components/UI/StarRating';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourListItem } from '../../models/results/TourListItem';
import { TourPicture } from '../TourPicture';

/**
 * Height before scaling: pass it through CM.getPoint, as is done here and in SkeletonList, or the
 * placeholder and the picture will differ.
 */
export const PICTURE_HEIGHT = 173;

/** The picture of a tour's card, with its code and stars on a ribbon. */
export function SlidImages({ tour }: { tour: TourListItem }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={[styles.frame, { height: CM.getPoint(PICTURE_HEIGHT) }]}>
      <TourPicture isLoading uri={tour.coverImage} />
      <View style={styles.ribbon}>
        <Text weight="bold" style={styles.code}>{`${t('tour.tourCode')} : ${tour.tourCode}`}</Text>
        <StarRating reting={tour.rating} />
      </View>
    </View>
  );
}

/**
 * The frame clips the picture to its upper corners. The ribbon starts at the left edge, so only
 * its right corners are round, and it may grow to the full width before the code has to shrink.
 */
const useStyles = themedStyles(({ icon, typography }) => ({
  frame: { overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  ribbon: {
    position: 'absolute',
    left: 0,
    bottom: 10,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: icon.fillPrimary,
  },
  // Without a least width a long code breaks, and does not push the stars out.
  code: { flexShrink: 1, minWidth: 0, fontSize: 14, color: typography.textWhite },
}));
