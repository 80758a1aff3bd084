/*
 * Draws one entry of the points history, with what happened and when on the left, and the signed
 * amount over its status on the right. The amount's colour follows its sign through lookOf, while
 * the status takes its colour from a table. An entry with an empty description shows the
 * translated label of its type instead.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Row } from '@/common/components/Base/layout/Row';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PointTransaction } from '../../models/PointTransaction';
import { wholePoints } from '../../models/pointsWording';

/**
 * The keys must match the status strings of the model exactly. Another status finds no entry, so
 * its text gets an undefined colour.
 */
const statusColours = new Map([
  ['success', 'textComplete'],
  ['fail', 'textError'],
  ['pending', 'textPrimary'],
]);

/**
 * Gives the sign apart from the figure, because the row prints the absolute amount. For -250 it
 * returns '-' and 'textError', and the row writes the sign, a space and the points of 250. Zero
 * has neither sign nor a gain or loss colour.
 */
function lookOf(amount: number) {
  if (amount === 0) return { sign: '', color: 'textPrimary' };
  return amount > 0 ? { sign: '+', color: 'textComplete' } : { sign: '-', color: 'textError' };
}

/**
 * memo compares the row by reference, so a change made inside the same object does not by itself
 * redraw it.
 */
export const TransactionRow = memo(function TransactionRow({ row }: { row: PointTransaction }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { sign, color } = lookOf(row.amount);
  return (
    <Row style={styles.row} testID="transaction">
      <View style={styles.what}>
        <TextStyled size="extraSmall" numberOfLines={1}>
          {row.description || t(`kudora.transaction.type.${row.type.toLowerCase()}`)}
        </TextStyled>
        <TextStyled size="bage" color="textBody">
          {`${DateManager.fullDateSeperateDashedFormat(row.createdAt)} ${DateManager.getTimeFormat(row.createdAt)}`}
        </TextStyled>
      </View>
      <View>
        <TextStyled right weight="semibold" color={color}>{`${sign} ${wholePoints(Math.abs(row.amount))}`}</TextStyled>
        <TextStyled right size="bage" color={statusColours.get(row.status)}>
          {t(`kudora.transaction.status.${row.status}.text`)}
        </TextStyled>
      </View>
    </Row>
  );
});

const useStyles = themedStyles(({ background }) => ({
  row: { gap: 12, paddingVertical: 10, borderBottomWidth: 1, borderColor: background.disabled },
  what: { flex: 1 },
}));
