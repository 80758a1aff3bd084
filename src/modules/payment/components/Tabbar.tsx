/*
 * Draws a title and a sideways scrolling row with one button for each channel. Which one is chosen
 * comes in through `navigationState`, and the bar keeps no state of its own. A tap goes out by one
 * of two ways: as tabs it calls `jumpTo` with the route's key, otherwise it gives the channel's
 * index to the payment store.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PaymentChannel } from '../models/PaymentChannel';
import { ButtonMethodPay, type PagePosition } from './ButtonMethodPay';

type Props = {
  /** "idle" until a channel is chosen; then the tabs of the pages. */
  type: 'tab' | 'idle';
  /**
   * `index` counts within `routes`; -1 matches no button, so none is chosen.
   */
  navigationState: { readonly routes: readonly PaymentChannel[]; readonly index: number };
  position?: PagePosition;
  /**
   * Takes a route's key, not its index. Without it a tap on a tab does nothing.
   */
  jumpTo?: (key: string) => void;
};

/** The ways to pay. */
export function Tabbar({ type, navigationState: { routes, index: chosen }, position, jumpTo }: Props) {
  const { PaymentUIStore } = useStores();
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <Title type="normal" text={t('payment.otherMethods')} style={styles.title} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {routes.map(({ key, group_code, cms }, index) => (
          <ButtonMethodPay
            key={key}
            index={index}
            logo={cms.iconkey}
            text={t(`payment.channel.${group_code}`)}
            isChosen={index === chosen}
            position={position}
            onPress={() => (type === 'tab' ? jumpTo?.(key) : PaymentUIStore.setIndexMethodPayment(index))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The minimum width lets a few buttons spread over the whole bar, while more than fit still widen
 * the row and scroll.
 */
const styles = StyleSheet.create({
  bar: { height: 150 },
  title: { marginHorizontal: MAIN_PADDINGHORIZONTAL },
  row: { minWidth: '100%', justifyContent: 'space-around', paddingVertical: 20 },
});
