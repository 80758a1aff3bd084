/*
 * Draws the narrow airline column of a journey: icons above a name. The airlines come from the
 * journey's `airlineSegment`; those that have an icon URL add it to the picture, while the text
 * names just the first and appends the translated "others" when there are more.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager, fontStyles } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Journey } from '../../models/trip/Journey';
import { AirlineImage } from '../AirlineImage';

/** The airline that flies a journey, or the first of several. */
export function AirlineInformation({ journey }: { journey: Journey }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const airlines = journey.airlineSegment.map(({ flightDetail }) => flightDetail.airlineModel);
  // Undefined when the journey has no airline segment. `!!name` below turns that, and an empty
  // name, into false, so the column then holds no text.
  const name = airlines[0]?.name;
  return (
    <View style={styles.column}>
      <AirlineImage airlineImage={airlines.flatMap(({ primaryIconUrl }) => primaryIconUrl || [])} />
      {!!name && (
        <Text numberOfLines={2} style={styles.name}>
          {airlines.length > 1 ? `${name} ${t('flight.search.airline.others')}` : name}
        </Text>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  column: { width: 80, alignItems: 'center' },
  name: {
    ...fontStyles.medium,
    marginTop: 2,
    marginBottom: 0,
    fontSize: FontManager.bage,
    lineHeight: 17,
    textAlign: 'center',
    color: typography.textPrimary,
  },
}));
