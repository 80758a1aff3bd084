/*
 * Shows the screens of one payment as a stack that starts at PaymentMain and can lead to the
 * bank's page and to either result. The four screens share no state through this component. All it
 * does itself is tidy up the shared ModalStore when the stack goes away.
 */
import { useEffect } from 'react';
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { PAYMENTSTACK, type PaymentParams } from './routes';
import { BankProcessWebView } from './screens/BankProcessWebView';
import { PaymentMain } from './screens/PaymentMain';
import { PaymentSuccessful } from './screens/PaymentSuccessful';
import { PaymentUnSuccessful } from './screens/PaymentUnSuccessful';

const Stack = createStack<PaymentParams>();
const modalHosts = ['fromTop', 'center', 'imageSlide', 'fromBottom'] as const;

/** The payment of one reference, from the choice of a channel to its result. */
export function PaymentStack() {
  const { ModalStore } = useStores();
  useTranslation();
  // The effect does nothing on mount and returns only its cleanup. ModalStore outlives this stack,
  // so a modal left open here would otherwise still be marked visible on whatever is drawn next.
  useEffect(
    () => () => {
      // The content is dropped along with the flags, so the store keeps no component of a payment
      // that is over.
      ModalStore.childrenComponent = undefined;
      ModalStore.constVisible = false;
      for (const host of modalHosts) ModalStore.setVisible(host, false);
    },
    [ModalStore],
  );
  return (
    <Stack.Navigator initialRouteName={PAYMENTSTACK.PaymentMain} screenOptions={titled('payment.title.bar')}>
      <Stack.Screen name={PAYMENTSTACK.PaymentMain} getComponent={() => PaymentMain} />
      <Stack.Screen name={PAYMENTSTACK.PaymentUnSuccessful} getComponent={() => PaymentUnSuccessful} />
      <Stack.Screen name={PAYMENTSTACK.PaymentSuccessful} getComponent={() => PaymentSuccessful} />
      <Stack.Screen name={PAYMENTSTACK.BankProcessWebView} getComponent={() => BankProcessWebView} />
    </Stack.Navigator>
  );
}
