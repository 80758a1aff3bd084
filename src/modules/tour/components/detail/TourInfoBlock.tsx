/*
 * Shows four facts of a tour in one row of equal cells. Texts pass through a small helper that
 * gives them one style, the airline is drawn as a logo, and Cell puts a caption over either kind
 * of content.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourSummary } from '../../models/TourSummary';
import { AirlineLogo } from '../AirlineLogo';

/** Code, airline, meals and length of a tour, side by side. */
export function TourInfoBlock({ tour }: { tour: TourSummary }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { numDay, numNight } = tour;
  // Three days and two nights give two parts, "3 days" and "2 nights" in the user's language. A
  // count of 0 gives false, which the filter drops before the join. The non-breaking space keeps a
  // number with its unit, so a line can break only between the parts or inside a label.
  const length = [
    numDay > 0 && `${numDay}\u00a0${t('tour.detail.unit.day.text')}`,
    numNight > 0 && `${numNight}\u00a0${t('tour.detail.unit.night.text')}`,
  ];
  const value = (text: string) => (
    <Text weight="semibold" centered style={styles.value}>
      {text}
    </Text>
  );
  // The logo needs a width in points: on a screen of 390 it is (390 - 16) / 4 - 16, or 77.5. An
  // empty tour code falls back to asterisks, so the cell is not left blank.
  return (
    <View style={styles.block}>
      <Cell isFirst caption={t('tour.text.tourcode')}>
        {value(tour.tourCode.toUpperCase() || '*******')}
      </Cell>
      <Cell caption={t('tour.text.traveling')}>
        <AirlineLogo airline={tour.airline} width={(CM.screenWidth() - 16) / 4 - 16} height={40} />
      </Cell>
      <Cell caption={t('tour.text.meal')}>{value(`${tour.mealAmount} ${t('tour.detail.unit.meal.text')}`)}</Cell>
      <Cell caption={t('tour.text.period')}>{value(length.filter(Boolean).join(' '))}</Cell>
    </View>
  );
}

/**
 * The line between cells is the left border of the right-hand one, so the first cell has none. The
 * caption is held to one line, which keeps the captions level; the content is centred in the
 * height left below it.
 */
function Cell({ caption, isFirst, children }: { caption: string; isFirst?: boolean; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={[styles.cell, !isFirst && styles.parted]}>
      <Text numberOfLines={1} style={styles.caption}>
        {caption}
      </Text>
      <View style={styles.middle}>{children}</View>
    </View>
  );
}

/**
 * The negative margin lets the row reach 8 past its parent's padding on both sides, which leaves
 * more width for the four cells.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  block: { flexDirection: 'row', minHeight: 70, marginHorizontal: -8 },
  cell: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  parted: { borderLeftWidth: 1, borderLeftColor: background.selected },
  caption: { fontSize: FontManager.bage, color: typography.textBody },
  middle: { alignSelf: 'stretch', alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  // The value is at most as wide as the cell: a long code breaks anywhere.
  value: { width: '100%', fontSize: FontManager.textSmall },
}));
