import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Card, CardButton } from '@/common/components/Base/Card';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import type { CartItem } from '../../models/CartItem';
import { rowData } from '../../models/rowData';
import { CartThumbnail } from './CartThumbnail';
import { SwipeToDelete } from './SwipeToDelete';

type Handler = (item: CartItem) => void;
export type RowHandlers = {
  onPressItem: Handler;
  onPressCheckBox: Handler;
  onEditItem: Handler;
  onDeleteItem: Handler;
};

type Props = RowHandlers & { item: CartItem; isSelected: boolean; isMember: boolean };

const priceWithCurrency = (amount: number) => CurrencyManager.currency + NumberFormat.numberWithCommas(amount, false);

/** One item of the list. */
export function CartItemRow({ item, isSelected, isMember, onPressItem, onPressCheckBox, ...props }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { title, thumbnail, date, selling, dash } = rowData(item, isMember, LocaleManager.locale);
  // The line breaks between its two dates, never inside one.
  const dated = (end: 'start' | 'end') =>
    `${t(`cart.${item.product.toLowerCase()}.date.${end}.title`)}: ${date}`.replaceAll(' ', '\u00a0');
  return (
    <SwipeToDelete onDelete={() => props.onDeleteItem(item)}>
      {(isAside) => {
        const press = (handler: Handler) => () => isAside || handler(item);
        return (
          <Card holdsButtons onPress={press(onPressItem)} testID="cart-item" style={styles.card}>
            <CheckBox
              value={isSelected}
              accessibilityLabel={title}
              onPress={press(onPressCheckBox)}
              containerStyle={styles.box}
            />
            <CartThumbnail uri={thumbnail} product={item.product} />
            <View style={styles.column}>
              <CardButton onPress={press(onPressItem)}>
                <Text weight="semibold" numberOfLines={1} style={styles.title}>
                  {title}
                </Text>
                <Text numberOfLines={2} style={styles.note}>
                  {date ? `${dated('start')} , ${dated('end')}` : dated('start')}
                </Text>
              </CardButton>
              <View style={styles.foot}>
                <View>
                  {dash > 0 && <Text style={[styles.note, styles.dash]}>{priceWithCurrency(dash)}</Text>}
                  <Text weight="bold" style={[styles.price, dash > 0 && styles.reduced]}>
                    {priceWithCurrency(selling)}
                  </Text>
                </View>
                <Button
                  type="solid"
                  size="medium"
                  text={t('cart.button.edit.text')}
                  onPress={press(props.onEditItem)}
                />
              </View>
            </View>
          </Card>
        );
      }}
    </SwipeToDelete>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  card: { minHeight: 154, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 0 },
  box: { alignSelf: 'stretch', paddingLeft: 12 },
  column: { flex: 1, gap: 10 },
  title: { marginVertical: 0, fontSize: FontManager.textSmall },
  note: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  dash: { textDecorationLine: 'line-through' },
  price: { marginVertical: 0, fontSize: FontManager.small, color: typography.textTextLink },
  reduced: { fontSize: FontManager.textSmall },
}));
