/*
 * Shows what is being booked or was booked: the title, then a picture beside the tour's code, the
 * period and the counted travellers. It takes all of this as props and reads no store, so that a
 * cart and a stored booking can look the same. `disableAll` is turned into a grey text style and a
 * badge mode once, and these are then handed to each part.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Badge } from '@/common/components/Base/Badge';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { countedLines } from '../../models/booking/cartLines';
import type { Showcase } from '../../models/booking/Showcase';
import { TourPicture } from '../TourPicture';

/**
 * Adds to the tour's own data what depends on the place where it is shown.
 */
export type TourShowcaseProps = Showcase & {
  /** The booking is cancelled: everything is grey. */
  disableAll?: boolean;
  /** Stands under the title. */
  retrieveExtendedComponent?: ReactNode;
};

/** The tour, its dates and the number of travellers. */
export function TourShowcase(props: TourShowcaseProps) {
  const { title, thumbnail, tourCode, periodStart, periodEnd, cartItems, disableAll } = props;
  const { t } = useTranslation();
  const styles = useStyles();
  const { textDisable } = useTheme().color.typography;
  // Undefined when the booking stands, which a style list ignores. It comes last in each list, so
  // that its colour wins over the part's own.
  const grey = disableAll && { color: textDisable };
  const mode = disableAll ? 'disabled' : 'primaryRight';
  // Splits the formatted date at its spaces to make the first piece large and bold, so the format
  // has to begin with the day.
  const day = (date: Date) => {
    const [number, ...monthAndYear] = DateManager.fullDateFormat(date, LocaleManager.locale).split(' ');
    // The empty first item puts a no-break space before the month: "12 Jan 2025" becomes a bold
    // "12" and then " Jan 2025", joined so that a date does not break across lines. The period can
    // still wrap at the dash.
    return (
      <>
        <Text weight="bold" style={[styles.day, grey]}>
          {number}
        </Text>
        {['', ...monthAndYear].join('\u00a0')}
      </>
    );
  };
  // The same `countedLines` as in the price rows picks the travellers, so a line that is left out
  // there is left out here too. The picture cannot take a text colour and is faded instead.
  return (
    <View style={styles.block}>
      <Title
        type="normal"
        weight="semibold"
        text={title}
        textStyle={grey}
        dividerColor={disableAll ? textDisable : undefined}
      />
      {props.retrieveExtendedComponent}
      <View style={styles.row}>
        <View style={[styles.picture, disableAll && styles.faded]}>
          <TourPicture uri={thumbnail} />
        </View>
        <View style={styles.facts}>
          <Badge mode={mode} value={t('tour.code.text', { tourCode })} containerStyle={styles.code} />
          <Text style={[styles.period, grey]}>
            {day(periodStart)}
            {' - '}
            {day(periodEnd)}
          </Text>
          {countedLines(cartItems).map(({ key, quantity, label }) => (
            <View key={key} style={styles.line}>
              <Badge mode={mode} value={quantity} />
              <Text style={[styles.label, grey]}>{t(label)}</Text>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The picture is a square of 30% of the row's width, and `overflow` clips it to the round corners.
 * `facts` takes the rest, and `flex: 1` on a label lets it wrap beside its badge.
 */
const useStyles = themedStyles(({ typography }) => ({
  block: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  picture: { width: '30%', aspectRatio: 1, borderRadius: 8, overflow: 'hidden' },
  faded: { opacity: 0.5 },
  facts: { flex: 1, gap: 4 },
  code: { alignItems: 'flex-start' },
  period: { fontSize: FontManager.bage },
  day: { fontSize: FontManager.body, color: typography.textTextLink },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1, fontSize: FontManager.bage, color: typography.textBody },
}));
