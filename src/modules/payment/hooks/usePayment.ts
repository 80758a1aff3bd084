import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { t } from '@/core/locale/Translations';
import { onComeback } from '@/platform/device/comeback';
import { successParams } from '../models/successParams';
import { PAYMENTSTACK, type PaymentScreenProps } from '../routes';
import { usePaymentEvent } from './usePaymentEvent';

/** When the payment service is asked after its event (ms): it may need a while until it knows of the payment itself. */
const SETTLED = [3000, 10_000, 30_000];
/** The pause between two questions while the service owes an answer. */
const ASK_AGAIN = 3000;

/** Loads one payment, follows it while its screen shows, and leaves for the success screen once it is paid. */
export function usePayment({ navigation, route }: PaymentScreenProps<'PaymentMain'>) {
  const { PaymentUIStore, AlertStore } = useStores();
  const { payment_ref, handOver, callback } = route.params;
  const [refreshing, setRefreshing] = useState(false);
  /** Paid, or closed: whatever is found out later changes nothing. */
  const isOver = useRef(false);

  const toStatusPaymanet = async () => {
    const result = await PaymentUIStore.getStatus(false);
    if (!result.status || isOver.current) return;
    isOver.current = true;
    // The question whether to leave the payment has become pointless.
    if (AlertStore.header === t('payment.alert.viewMybooking.header')) AlertStore.close();
    const paid = successParams(result, route.params);
    // Beneath a message or a booking that was opened since, `navigate` would close them.
    if (navigation.getParent()?.isFocused() === false) navigation.push(PAYMENTSTACK.PaymentSuccessful, paid);
    else navigation.navigate(PAYMENTSTACK.PaymentSuccessful, paid);
  };
  const reload = async () => {
    await PaymentUIStore.getPaymentChannel(false);
    if (!isOver.current) await toStatusPaymanet();
  };
  const onRefresh = async () => {
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  };

  const open = useEffectEvent(async () => {
    await PaymentUIStore.init(route.params);
    await toStatusPaymanet();
  });
  useEffect(() => {
    isOver.current = false;
    void open();
    return () => {
      isOver.current = true;
      PaymentUIStore.end(handOver);
    };
  }, [PaymentUIStore, handOver]);

  usePaymentEvent(payment_ref, () => {
    for (const pause of SETTLED) setTimeout(() => isOver.current || PaymentUIStore.noteNews(), pause);
  });
  // A traveller who paid in another app comes back before any event does.
  useEffect(() => onComeback(() => PaymentUIStore.noteNews()), [PaymentUIStore]);

  const refresh = useEffectEvent(() => void onRefresh());
  useEffect(() => {
    if (callback?.isUnanswered) refresh();
  }, [callback]);

  const { awaited } = PaymentUIStore;
  const ask = useEffectEvent(() => void reload());
  useEffect(() => {
    if (!awaited) return;
    if (awaited === 'deadline' || awaited === 'news') ask();
    const timer = setInterval(() => ask(), ASK_AGAIN);
    return () => clearInterval(timer);
  }, [awaited]);

  return { refreshing, onRefresh };
}
