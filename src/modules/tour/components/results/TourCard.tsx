/*
 * Puts together a tour's card for the result list: picture, title, facts, departure months, points
 * and price. TourCard works out once which discount and points apply and hands them down, while
 * Facts and Months read the tour themselves. The heart is laid beside the pressable card rather
 * than in it, so liking a tour isn't also a press on the card.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourListItem } from '../../models/results/TourListItem';
import { isOneYear, monthLabels } from '../../models/TravelMonth';
import { AirlineLogo } from '../AirlineLogo';
import { CheckedLine } from '../CheckedLine';
import { PointsTag } from '../PointsTag';
import { SlidImages } from './SlidImages';
import { TourLike } from './TourLike';
import { TourPrice } from './TourPrice';

/**
 * The card is memoised, so onOpen should keep its identity between renders, or every card renders
 * again with the list.
 */
type Props = { tour: TourListItem; isMember: boolean; onOpen: (tourID: string) => void };

/** A tour of the list. One without departures does not open. */
export const TourCard = memo(function TourCard({ tour, isMember, onOpen }: Props) {
  const styles = useStyles();
  // A discount that isn't whole is dropped altogether, so that TourPrice falls back to the plain
  // price.
  const discount = tour.discount.isWhole ? tour.discount : undefined;
  // A zero on the discount also falls through to the tour's own points: 0 and 50 give 50, while 80
  // and 50 give 80. The tag is left out when the result is 0.
  const points = discount?.maxKudoraDiscount || tour.maxKudoraDiscount;
  // Decides two things: without months the card gets no press handler, and the row of months is
  // left out.
  const hasMonths = tour.months.length > 0;
  return (
    <View style={styles.row}>
      <Card onPress={hasMonths ? () => onOpen(tour.tourID) : undefined} style={styles.card}>
        <SlidImages tour={tour} />
        <View style={styles.body}>
          <Text weight="bold" numberOfLines={2} style={styles.title}>
            {tour.title}
          </Text>
          <Facts tour={tour} />
          {hasMonths && <Months tour={tour} />}
          {points > 0 && <PointsTag amount={points} isMember={isMember} />}
          <HairlineDivider />
          <TourPrice minPrice={tour.minPrice} discount={discount} isMember={isMember} />
        </View>
      </Card>
      <TourLike tourFavData={tour.favorite} />
    </View>
  );
});

function Facts({ tour }: Pick<Props, 'tour'>) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { numDay, numNight } = tour;
  const days = `${numDay} ${t(numDay > 0 ? 'tour.title.days' : 'tour.title.day')}`;
  const nights = `${numNight} ${t(numNight > 0 ? 'tour.title.nights' : 'tour.title.night')}`;
  // The first column takes the width that the airline and the duration leave, so its lines are the
  // ones to give way on a narrow screen.
  return (
    <View style={styles.facts}>
      <View style={styles.includes}>
        <CheckedLine text={`${t('tour.including.food')} ${tour.mealAmount} ${t('tour.meals')}`} />
        {tour.festival && <CheckedLine text={t('tour.traveling.on.holidays')} />}
      </View>
      <View style={styles.fact}>
        <Text style={styles.caption}>{t('tour.title.travelBy')}</Text>
        <AirlineLogo airline={tour.airline} width={CM.getPoint(75)} height={25} />
      </View>
      <View style={[styles.fact, styles.last]}>
        <Text style={styles.caption}>{t('tour.title.date.duration')}</Text>
        <Text weight="bold" style={styles.length}>{`${days} ${nights}`}</Text>
      </View>
    </View>
  );
}

function Months({ tour: { months } }: Pick<Props, 'tour'>) {
  // Nothing is taken from the hook, but the labels depend on the language. Months isn't an
  // observer, so reading LocaleManager.locale doesn't by itself make it render again.
  useTranslation();
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  // The chips are narrower when all months fall in one year: on a screen 360 wide the least width
  // is about 44, otherwise about 54. A longer label still widens its chip.
  const minWidth = CM.screenWidth() / (isOneYear(months) ? 8.21 : 6.723);
  return (
    <View style={styles.months}>
      <SVGBase xml={ImageManager.v2.icon16.Calendar_16px} color={fillPrimary} style={styles.calendar} />
      <View style={styles.chips}>
        {monthLabels(months, LocaleManager.locale).map((label, n) => (
          <View key={String(n)} style={[styles.chip, { minWidth }]}>
            <Text style={styles.month}>{label}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The card has no padding so that the picture reaches its edges; the body brings its own, 12 at
 * the sides and 8 above and below, since the specific values win over the general one. In the same
 * way, last overrides the sides of fact. The month chip's radius of 13 is just over half its
 * height of 25, which rounds its ends fully.
 */
const useStyles = themedStyles(({ background, dividers, typography }) => ({
  row: { marginHorizontal: MAIN_PADDINGHORIZONTAL, marginTop: 12, marginBottom: 4 },
  card: { padding: 0 },
  body: { gap: 8, padding: 12, paddingTop: 8, paddingBottom: 8 },
  title: { fontSize: FontManager.small },
  facts: { flexDirection: 'row' },
  includes: { flex: 1, justifyContent: 'center', paddingRight: 4 },
  fact: { alignItems: 'center', paddingHorizontal: 2, borderLeftWidth: 1, borderLeftColor: background.selected },
  last: { paddingLeft: 8, paddingRight: 0 },
  caption: { fontSize: FontManager.bage, color: typography.textBody },
  length: { marginTop: 4, fontSize: FontManager.bage },
  months: { flexDirection: 'row', gap: 6 },
  calendar: { marginTop: 4 },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  chip: {
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: dividers.defaultBoarder,
  },
  month: { fontSize: FontManager.bage - 1 },
}));
