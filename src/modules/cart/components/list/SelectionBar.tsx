/*
 * Draws the bar at the bottom of the cart: a box for all items, the total, and the buttons that
 * delete and book. It observes the cart and the login, so a change in either redraws it. Selecting
 * is done on the store directly, while booking and deleting are handed to the parent. In the edit
 * mode the total makes way for the delete button.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { cartLocaleSimple } from '../../locale/cartLocaleSimple';

/**
 * These are keys and not words; `t` translates them while the bar is drawn.
 */
const { text } = cartLocaleSimple;

/** What the selected items cost, and what can be done with them. */
export const SelectionBar = observer(function SelectionBar(props: { onBook: () => void; onDelete: () => void }) {
  const { CartGlobalStore: cart, AuthStore } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  // Read once for both buttons, so booking and deleting are barred together while the list is
  // empty.
  const disabled = cart.selectedItemCart.length === 0;
  // The name tells the store which sum to give. A traveller who logs in with the bar on screen
  // sees it redrawn with the member's sum.
  const total = cart.totalWith(AuthStore.isAuthenticated ? 'selectedMemberSelling' : 'selectedSelling');
  // A press on the box clears the selection only when everything is selected; with some or none
  // selected it selects all. The delete button needs both the edit mode and at least one selected
  // key.
  return (
    <FixBottomView style={shadows.card} wrapperStyle={styles.bar}>
      <CheckBox
        text={t(text.selectAll)}
        value={cart.isSelectedAllItem}
        onPress={() => (cart.isSelectedAllItem ? cart.clearSelectAll() : cart.selectAllItem())}
        containerStyle={styles.all}
      />
      {!cart.isEditing && (
        <View>
          <Text weight="bold" right style={styles.total}>
            {`${CurrencyManager.currency} ${wholeAmount(total)}`}
          </Text>
          <Text right style={styles.caption}>
            ({t(text.totalAmount)})
          </Text>
        </View>
      )}
      {cart.isEditing && cart.selectedItem.size > 0 && (
        <Button type="outline" size="medium" text={t(text.delete)} disabled={disabled} onPress={props.onDelete} />
      )}
      <Button type="solid" size="medium" text={t(text.bookNow)} disabled={disabled} onPress={props.onBook} />
    </FixBottomView>
  );
});

/**
 * `all` takes the spare width, which pushes the total and the buttons to the right.
 */
const useStyles = themedStyles(({ typography }) => ({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  all: { flex: 1, minHeight: 44 },
  total: { marginVertical: 0, fontSize: FontManager.textSmall, color: typography.textTextLink },
  caption: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
}));
