/*
 * Shows the price of one point beside the time it was last updated, with a slanted divider between
 * them.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { Row } from '@/common/components/Base/layout/Row';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { dateAndTime } from '../pieces/dateAndTime';

type Props = { rateValuePerPoint: number; currency: string; lastUpdated: Date };

/**
 * The rate is written as the number stands, without rounding or padding: 0.5 with THB ends in "=
 * 0.5 THB", and 1.50 would read 1.5.
 */
export function TopUpRateUpdate({ rateValuePerPoint, currency, lastUpdated }: Props) {
  const { t } = useTranslation();
  return (
    <Row ifJusBetween style={styles.row}>
      <Half
        caption={t('kudora.unit.point.singular')}
        value={`1 ${t('kudora.topup.rate.text')} = ${rateValuePerPoint} ${currency}`}
      />
      <Divider type="vertical" lineStyle={styles.slant} />
      <Half right caption={t('kudora.last.updated.text')} value={dateAndTime(lastUpdated, ' ')} />
    </Row>
  );
}

/**
 * A caption over its value; the right flag aligns both lines to the outer edge of the second half.
 */
const Half = ({ caption, value, right }: { caption: string; value: string; right?: boolean }) => (
  <View style={styles.half}>
    <TextStyled right={right} size="bage" color="textBody">
      {caption}
    </TextStyled>
    <TextStyled right={right} weight="semibold" color="textTextLink">
      {value}
    </TextStyled>
  </View>
);

/**
 * Each half may shrink, so long text wraps instead of pushing the other half out of the row.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 8 },
  half: { flexShrink: 1 },
  slant: { transform: [{ rotate: '15deg' }] },
});
