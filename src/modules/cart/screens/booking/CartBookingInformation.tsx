/*
 * Feeds the activities' information view with the cart's party, labels and names. The contact, a
 * visitor and the extras are each filled in on a screen of their own, and the latter two get the
 * item's key to find the item again. Continuing checks the order out and hands its reference and
 * rate keys to the confirmation as route parameters.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { InformationView } from '@/modules/activities/components/booking/information/InformationView';
import { InputExtras } from '../../components/booking/InputExtras';
import { cartLabels } from '../../models/cartLabels';
import { cartNames } from '../../models/cartNames';
import { getPlaceHolder } from '../../models/getPlaceHolder';
import { CartGlobal, type CartScreenProps } from '../../routes';

/** The first step of the cart's checkout: who is coming, and what the organisers ask. */
export const CartBookingInformation = observer(function CartBookingInformation({
  navigation,
  route,
}: CartScreenProps<'CartBookingInformaion'>) {
  const cart = useStores().CartGlobalStore;
  const { bookingRoot } = cart;
  const { isIndividual } = route.params;
  // The inner function is the effect's cleanup: it runs when the screen is removed, not when the
  // confirmation opens above it. A selection made in the list is kept.
  useEffect(() => (isIndividual ? () => cart.clearSelectAll() : undefined), [cart, isIndividual]);

  const onContinue = async () => {
    const order = await bookingRoot.checkOut();
    // The user may have left while the checkout was running, and must not be pulled on to the
    // confirmation then.
    if (order && navigation.isFocused())
      navigation.navigate(CartGlobal.Confirmation, { order_ref: order.orderRef, rateKeys: order.rateKeys });
  };
  return (
    <InformationView
      party={bookingRoot.party}
      labels={cartLabels}
      names={cartNames}
      byPackage
      waitsForLists
      slotNames={({ visitors }) => visitors.map((visitor, place) => getPlaceHolder(visitor, place + 1))}
      renderExtras={(item) => (
        <InputExtras
          party={bookingRoot.party}
          item={item}
          onPress={() => navigation.navigate(CartGlobal.Extras, { key: item.key })}
        />
      )}
      onContact={() => navigation.navigate(CartGlobal.Contact)}
      onVisitor={({ key, packageName }, index, title) =>
        navigation.navigate(CartGlobal.People, { key, index, title, subTitle: packageName })
      }
      onContinue={onContinue}
    />
  );
});
