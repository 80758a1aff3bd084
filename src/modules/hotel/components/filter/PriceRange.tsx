/*
 * Shows the limits of the price, a slider with two thumbs and the chosen range in a pill. It keeps
 * nothing itself: value1 and value2 come from the entry, and a move of a thumb goes out through
 * onChange. The new range shows once the parent passes an entry that holds it.
 */
import { View } from 'react-native';
import { Row } from '@/common/components/Base/layout/Row';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Slider } from '@/common/components/UI/filter/Slider';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import type { PriceEntry } from '../../models/results/sorterAndFilter';

type Props = { entry: PriceEntry; currency: string; onChange: (range: [number, number]) => void };

export function PriceRange({ entry: { minPrice, maxPrice, value1, value2 }, currency, onChange }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // One text serves both the slider and the pill, so the two agree. Values of 1000 and 2500 give
  // both amounts, a dash between them and the currency at the end.
  const range = `${wholeAmount(value1)} - ${wholeAmount(value2)} ${currency}`;
  // The slider needs its width as a number: a screen of 428 gives it 364.
  return (
    <View style={styles.block}>
      <TextStyled color="textBody">{t('hotel.filter.price.page2')}</TextStyled>
      <Row ifJusBetween>
        <Text>{wholeAmount(minPrice)}</Text>
        <Text>{wholeAmount(maxPrice)}</Text>
      </Row>
      <Slider
        label={t('hotel.filter.price.page')}
        text={range}
        min={minPrice}
        max={maxPrice}
        value={[value1, value2]}
        sliderWidth={CM.screenWidth() - 64}
        onValueChange={onChange}
        containerStyle={styles.centred}
      />
      <View style={[styles.pill, styles.centred]}>
        <TextStyled color="textComplete">{range}</TextStyled>
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ dividers }) => ({
  block: { gap: 12 },
  centred: { alignSelf: 'center' },
  pill: { paddingHorizontal: 16, paddingVertical: 4, borderWidth: 1, borderRadius: 20, borderColor: dividers.complete },
}));
