/*
 * Lets the user choose again for an item that is in the cart, and either update it or add the
 * choice beside it. A `CartItemEditor` made for this screen holds the state: its `selection` feeds
 * the shared selection view, and its `choice` gives the total. The two buttons call the editor,
 * whose running requests disable them in turn. As an observer, the screen is drawn again when
 * these values change.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { rootStore } from '@/core/rootStore';
import { SelectBookingView } from '@/modules/activities/components/booking/select/SelectBookingView';
import { sellingTotal } from '@/modules/activities/models/booking/PriceBreakdown';
import { TotalRow } from '@/modules/checkout/components/price/TotalRow';
import { cartLocaleSimple } from '../../locale/cartLocaleSimple';
import type { ActivitiesEditingParams } from '../../routes';
import { CartItemEditor } from '../../stores/CartItemEditor';

type Props = NativeStackScreenProps<ActivitiesEditingParams, 'CartActivitiesEditingSelectBooking'>;

/** Changes the visitors of an item, or adds the choice as another item. */
export const CartActivitiesSelelctBooking = observer(function CartActivitiesSelelctBooking({ route }: Props) {
  const { isAuthenticated } = useStores().AuthStore;
  const { t } = useTranslation();
  // Made once for each mount. An editor made at every render would lose the choice, and a later
  // change of `cartItemId` is not picked up.
  const [editor] = useState(() => new CartItemEditor(rootStore(), route.params.cartItemId));
  // The result of `open` is passed on to React, which would run a function returned here as the
  // cleanup.
  useLayoutEffect(() => editor.open(LocaleManager.locale), [editor]);

  const { choice } = editor.selection;
  const { isRunning } = editor.sending;
  // Without a choice the total is that of an empty list and nothing can be added. Updating follows
  // the editor's `canUpdate` instead. Both buttons wait while `sending` runs, and adding also
  // waits for an earlier adding to end.
  const footer = (
    <FixBottomView style={shadows.card} wrapperStyle={styles.foot}>
      <TotalRow
        title={t(cartLocaleSimple.text.totalAmount)}
        total={sellingTotal(choice ? [choice] : [], isAuthenticated)}
      />
      <View style={styles.buttons}>
        <Button
          type="outline"
          size="large"
          text={t('activities.add.another.item.to.cart.button')}
          disabled={!choice || isRunning || editor.adding.isRunning}
          onPress={() => editor.onAddToCart()}
          containerStyle={styles.half}
          style={styles.button}
        />
        <Button
          type="solid"
          size="large"
          text={t('activities.update.cart.item.button')}
          disabled={!editor.canUpdate || isRunning}
          onPress={() => editor.onEditSave()}
          containerStyle={styles.half}
          style={styles.button}
        />
      </View>
    </FixBottomView>
  );
  // The setting is a number that serves as a switch: 0 keeps the date fixed, 1 lets it be changed.
  const canChangeDate = !!ConfigurationManager.getNumber('activities.select.booking.changeable.depart.time');
  return (
    <SelectBookingView
      store={editor.selection}
      canChangeDate={canChangeDate}
      onRetry={() => editor.load(LocaleManager.locale)}
      footer={footer}
    />
  );
});

const styles = StyleSheet.create({
  foot: { padding: 0 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
  half: { width: '48%' },
  button: { paddingHorizontal: 6 },
});
