/*
 * Shows the cart's list and starts a booking or an edit from it. The cart store holds the items,
 * the selection and the edit mode, so the tabs and the bar work on the same state. Both ways to
 * book meet in `book`, which sets up the booking before the first step opens. In edit mode a tap
 * on an item selects it instead of booking it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/common/components/Base/loading/Loading';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { NavigationManager } from '@/core/navigation/NavigationManager';
import { askToDelete } from '../../components/list/askToDelete';
import { EmptyCart } from '../../components/list/EmptyCart';
import { SelectionBar } from '../../components/list/SelectionBar';
import { Tabs } from '../../components/list/Tabs';
import { isActivitiesCartItem } from '../../models/ActivitiesCartItem';
import type { CartItem } from '../../models/CartItem';
import { ActivitiesEditing, CartGlobal, type CartScreenProps } from '../../routes';

/** The cart. A tap on an item books it alone; the bar books what is selected. */
export const CartGlobalMain = observer(function CartGlobalMain({ navigation }: CartScreenProps<'CartMain'>) {
  const cart = useStores().CartGlobalStore;
  const { hasItem } = cart;
  const { t } = useTranslation();
  // This comes before the first paint: what the cart held last must not show.
  useLayoutEffect(() => void cart.invalidate(), [cart]);
  useEffect(() => NavigationManager.init(navigation), [navigation]);
  // The last item was deleted.
  useEffect(() => {
    // Without items there is nothing to edit, and the mode would otherwise still be on when the
    // cart is filled again.
    if (!hasItem) cart.leaveEditMode();
  }, [cart, hasItem]);

  // Loading and failure are asked about before the items, or else a cart whose content is not
  // known yet could pass for an empty one.
  if (cart.isInitialLoading) return <Loading />;
  if (cart.hasFailed)
    return <LoadFailed title={t('cart.failed.title')} onRetry={() => void cart.invalidate()} style={styles.screen} />;
  if (!hasItem) return <EmptyCart onGoHome={() => navigation.popToTop()} />;

  const book = (isIndividual: boolean) => {
    // Comes before the move, since the next screen reads `bookingRoot` as soon as it is drawn.
    cart.bookingRoot.init();
    navigation.navigate(CartGlobal.BookingInfoForm, { isIndividual });
  };
  const toggle = ({ id }: CartItem) => (cart.selectedItem.has(id) ? cart.unselectItem(id) : cart.selectItem(id));
  const bookAlone = (item: CartItem) => {
    if (!isActivitiesCartItem(item)) return;
    // The earlier selection has to go first, so that only the tapped item is left selected. `true`
    // then tells the booking screen to clear this selection when it is left.
    cart.clearSelectAll();
    cart.selectItem(item.id);
    book(true);
  };
  const edit = (item: CartItem) => {
    // A placeholder entry has no editing screen, so the call ends here.
    if (!isActivitiesCartItem(item)) return;
    const params = { cartItemId: item.id };
    navigation.navigate(CartGlobal.ActivitiesEditingStack, { screen: ActivitiesEditing.SelectBooking, params });
  };
  return (
    <View style={styles.screen}>
      <Tabs
        onPressItem={cart.isEditing ? toggle : bookAlone}
        onPressCheckBox={toggle}
        onEditItem={edit}
        onDeleteItem={({ id }) => cart.deleteItemAsync(id)}
      />
      <SelectionBar onBook={() => book(false)} onDelete={askToDelete} />
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1 } });
