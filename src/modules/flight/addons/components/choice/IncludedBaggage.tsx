/*
 * Fetches a journey's facilities and tells how many kilos of baggage the fare already includes. A
 * loading text stands in until the answer is there, and a weight of zero draws nothing.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SearchResult } from '../../../models/results/SearchResult';

/** What a journey's fare includes without any extra. */
export function IncludedBaggage({ flight, journeyIndex }: { flight: SearchResult; journeyIndex: number }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Undefined means not loaded yet. It must stay distinct from 0, a loaded answer without baggage,
  // or the loading text would never go away.
  const [weight, setWeight] = useState<number>();
  useEffect(() => {
    // The weight is read from the flight once the fetch resolves, not from the promise's result. A
    // facility that is still absent then counts as 0, which ends the loading text.
    void flight.fetchFacility(journeyIndex).then(() => setWeight(flight.facility?.baggage.defaultBaggage.weight ?? 0));
  }, [flight, journeyIndex]);
  if (weight === undefined) return <Text>{t('loading.page.text')}</Text>;
  if (weight <= 0) return null;
  return (
    <View style={styles.notice}>
      <SVGBase xml={ImageManager.v2.icon32.notice_illus_disable} />
      <Text style={styles.text}>
        {t('add.on.baggage.default.prefix.text')}
        <Text weight="semibold">{` ${weight} kg `}</Text>
        {t('add.on.baggage.default.suffix.text')}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: background.whiteOverlay,
  },
  text: { flex: 1 },
}));
