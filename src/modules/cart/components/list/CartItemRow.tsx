/*
 * Draws one cart item as a card with a box, a picture, a heading, dates, prices and an edit
 * button, all inside a wrapper that swipes to delete. The texts come ready made from `dataProps`,
 * which is given the item, the membership and the locale. The row keeps no state: a press hands
 * the item to a handler of the parent, and the parent passes new props back. The wrapper tells the
 * card whether it is pushed aside, and the card then ignores its presses.
 */
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Card, CardButton } from '@/common/components/Base/Card';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CartItem } from '../../models/CartItem';
import { dataProps } from '../../models/dataProps';
import { CartThumbnail } from './CartThumbnail';
import { ContentHeader } from './ContentHeader';
import { DateTimeSelect } from './DateTimeSelect';
import { SwipeToDelete } from './SwipeToDelete';

type Handler = (item: CartItem) => void;
/**
 * The handlers get the item as an argument, so one set of functions serves a whole list.
 */
export type RowHandlers = {
  onPressItem: Handler;
  onPressCheckBox: Handler;
  onEditItem: Handler;
  onDeleteItem: Handler;
};

type Props = RowHandlers & {
  item: CartItem;
  /**
   * Owned by the parent: a press on the box shows only when a new value comes back through this
   * prop.
   */
  isSelected: boolean;
  isMember: boolean;
  /** An expired item cannot be selected, but still edited and deleted. */
  kind?: 'payable' | 'expired';
};

/** One item of the list. */
export function CartItemRow({ item, isSelected, isMember, onPressItem, onPressCheckBox, ...props }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { title, thumbnail, date, priceStr, hasDashPrice } = dataProps(item, isMember, LocaleManager.locale);
  // A missing `kind` counts as payable, so a list that leaves it out gets rows whose boxes can be
  // pressed.
  const isDisable = props.kind === 'expired';
  // Either a style or `false`, which React Native skips in a style array. It stands last in the
  // arrays below, so that its colour wins.
  const grey = isDisable && styles.grey;
  return (
    <SwipeToDelete onDelete={() => props.onDeleteItem(item)}>
      {(isAside) => {
        // Makes a press callback that does nothing while the row is aside. The deletion is not
        // wrapped in it, because it is started just when the row is aside.
        const press = (handler: Handler) => () => isAside || handler(item);
        // The heading and dates sit in a button of their own with the card's handler, so that they
        // are announced as one label. `filter(Boolean)` drops an empty part, which would otherwise
        // leave a stray comma.
        return (
          <Card holdsButtons onPress={press(onPressItem)} testID="cart-item" style={styles.card}>
            <CheckBox
              value={isSelected}
              disabled={isDisable}
              accessibilityLabel={title}
              onPress={press(onPressCheckBox)}
              containerStyle={styles.box}
            />
            <CartThumbnail uri={thumbnail} product={item.product} isDisable={isDisable} />
            <View style={styles.column}>
              <CardButton
                accessibilityLabel={[title, date.startStr, priceStr.selling].filter(Boolean).join(', ')}
                onPress={press(onPressItem)}
              >
                <ContentHeader title={title} isDisable={isDisable} />
                <DateTimeSelect productType={item.product} {...date} numberOfLines={2} />
              </CardButton>
              <View style={styles.foot}>
                <View>
                  {hasDashPrice && (
                    <Text strikethrough style={[styles.dash, grey]}>
                      {priceStr.dash}
                    </Text>
                  )}
                  <Text weight="bold" style={[styles.price, hasDashPrice && styles.reduced, grey]}>
                    {priceStr.selling}
                  </Text>
                </View>
                <Button
                  type="solid"
                  size="medium"
                  text={t('cart.button.edit.text')}
                  accessibilityLabel={`${t('cart.button.edit.text')}, ${title}`}
                  onPress={press(props.onEditItem)}
                  containerStyle={styles.edit}
                  style={styles.pill}
                />
              </View>
            </View>
          </Card>
        );
      }}
    </SwipeToDelete>
  );
}

/**
 * The card gives up its left padding and the box brings 12 of its own, stretched over the card's
 * full height. The automatic left margin of `edit` pushes the button to the right end.
 */
const useStyles = themedStyles(({ typography }) => ({
  card: { minHeight: 154, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 0 },
  box: { alignSelf: 'stretch', paddingLeft: 12 },
  column: { flex: 1, gap: 10 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // It gives way to a long price on a narrow phone.
  edit: { flexShrink: 1, width: 70, minWidth: 48, marginLeft: 'auto' },
  pill: { paddingHorizontal: 4 },
  dash: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  grey: { color: typography.textDisable },
  price: { marginVertical: 0, fontSize: FontManager.small, color: typography.textTextLink },
  reduced: { fontSize: FontManager.textSmall },
}));
