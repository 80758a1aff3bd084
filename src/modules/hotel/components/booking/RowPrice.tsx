/*
 * Writes one price line with its text on the left and its amount and currency on the right. `type`
 * decides the colours, the minus sign and whether dividers enclose the row.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { moneyText } from '@/core/locale/moneyText';

type Props = {
  type?: 'default' | 'discount' | 'sum';
  text: string;
  /**
   * Given without a sign for a discount, since the row puts '- ' in front of it: 50 is written as
   * '- ' and then the money text of 50.
   */
  amount: number;
  currency: string;
  /** Stands before the text. */
  numberOfRooms?: string;
  /** "2" writes all of a discount in red, "1" only its amount. */
  discountWeight?: '1' | '2';
};

/** A line of a stay's price. */
export function RowPrice({ type = 'default', text, amount, currency, numberOfRooms, discountWeight = '1' }: Props) {
  const [isDiscount, isSum] = [type === 'discount', type === 'sum'];
  // Colours the currency, and the text too unless the row is a sum. A discount of weight '2' turns
  // both red to match its amount, and with '1' they stay in the body colour.
  const quiet = isDiscount && discountWeight === '2' ? 'textError' : 'textBody';
  const row = (
    <View style={styles.row}>
      <TextStyled
        size="extraSmall"
        color={isSum ? 'textPrimary' : quiet}
        weight={isSum ? 'bold' : 'regular'}
        style={styles.text}
      >
        {!!numberOfRooms && <TextStyled size="extraSmall" weight="semibold">{`${numberOfRooms} `}</TextStyled>}
        {text}
      </TextStyled>
      <TextStyled size="extraSmall" weight="semibold" color={isDiscount ? 'textError' : 'textPrimary'}>
        {`${isDiscount ? '- ' : ''}${moneyText(amount)}`}
        <TextStyled size="bage" color={quiet}>{` ${currency}`}</TextStyled>
      </TextStyled>
    </View>
  );
  // Only a sum goes on to the dividers, which set it off from the rows around it.
  if (!isSum) return row;
  return (
    <View style={styles.sum}>
      <Divider />
      {row}
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  text: { flex: 1, marginVertical: 0 },
  sum: { gap: 6 },
});
