/*
 * Puts a tour's title, its row of facts, its features and its price on a white card that slides up
 * over the pictures. The price depends on two values: minPrice tells whether there is a price at
 * all, and discount.salePrice whether a reduced one replaces it. PointsTag below gets a single
 * amount, taken from the discount or else from the tour.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import type { TourPackage } from '../../models/detail/TourPackage';
import { CheckedLine } from '../CheckedLine';
import { PointsTag } from '../PointsTag';
import { TourInfoBlock } from './TourInfoBlock';
import { OVERLAP } from './TourPictures';

/** A tour's name, what it includes and what it costs. */
export function TourInfoCard({ tour, isMember }: { tour: TourPackage; isMember: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // With a minPrice of 1000, a normalPrice of 1000 and a salePrice of 900, the card strikes 1000
  // through and shows 900. With no salePrice it shows 1000 alone. A minPrice of 0 means no price:
  // the currency symbol and the inquiry label take its place.
  const { minPrice, discount } = tour;
  const { currency } = CurrencyManager;
  // The meal line is always there, while the group and holiday lines depend on the tour. For the
  // points, a maximum above 0 in the discount wins over the tour's own.
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={1} weight="bold" style={styles.title}>
        {tour.title}
      </Text>
      <TourInfoBlock tour={tour} />
      <View>
        <View style={styles.halves}>
          <View style={styles.features}>
            {tour.isGroupTour && <CheckedLine text={t('tour.detail.group.tour.text')} />}
            <CheckedLine text={t('tour.detail.total.meal.text', { meals: tour.mealAmount })} />
            {tour.festival && <CheckedLine text={t('tour.detail.travel.on.holiday')} />}
          </View>
          <View style={styles.prices}>
            {discount.salePrice !== undefined && (
              <Text weight="medium" strikethrough style={styles.fullPrice}>
                {priceText(discount.normalPrice, currency)}
              </Text>
            )}
            <Text weight="bold" right style={[styles.price, !minPrice && styles.onRequest]}>
              {minPrice
                ? priceText(discount.salePrice ?? minPrice, currency)
                : CurrencyManager.getSymbol(currency) + t('tour.price.inquiry')}
            </Text>
          </View>
        </View>
        <PointsTag
          amount={discount.maxKudoraDiscount > 0 ? discount.maxKudoraDiscount : tour.maxKudoraDiscount}
          isMember={isMember}
        />
      </View>
    </View>
  );
}

/**
 * The top margin of -OVERLAP pulls the card 32 up, so the pictures show behind its rounded
 * corners. TourPictures uses the same constant to keep its overlays clear of the card. onRequest
 * stands after price in the style list, so its smaller size wins for the longer inquiry text.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  card: {
    gap: 12,
    marginTop: -OVERLAP,
    padding: MAIN_PADDINGHORIZONTAL,
    paddingBottom: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: background.white,
  },
  title: { fontSize: FontManager.small },
  halves: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  features: { flex: 1 },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  fullPrice: { color: typography.textBody },
  price: { fontSize: FontManager.header, color: typography.textButton },
  onRequest: { fontSize: FontManager.small },
}));
