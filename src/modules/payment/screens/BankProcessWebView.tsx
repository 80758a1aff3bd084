import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { t } from '@/core/locale/Translations';
import { PostedPage } from '@/platform/views/PostedPage';
import { type BankCallback, bankCallbacks } from '../bank/bankCallbacks';
import { takeCard } from '../bank/cardAtHand';
import { formBody } from '../bank/formBody';
import { isBankAddress } from '../bank/isBankAddress';
import { useNavigateBar } from '../hooks/useNavigateBar';
import { PaymentResponseCodeManager } from '../managers/PaymentResponseCodeManager';
import { successParams } from '../models/successParams';
import { PAYMENTSTACK, type PaymentScreenProps } from '../routes';

/** Once the bank's page has ended, asks the payment service what became of the payment, and leaves for its result. */
function useBankCheck({ navigation, route }: PaymentScreenProps<'BankProcessWebView'>) {
  const { PaymentUIStore } = useStores();
  const [isChecking, setChecking] = useState(false);
  const isDrawn = useRef(true);
  useEffect(() => {
    isDrawn.current = true;
    return () => {
      // The traveller has left: the bank may have ended at a page of its own.
      if (isDrawn.current) PaymentUIStore.noteNews();
      isDrawn.current = false;
    };
  }, [PaymentUIStore]);
  const isInFront = () => {
    const { routes, index } = navigation.getState();
    return isDrawn.current && routes[index]?.key === route.key;
  };

  const check = async ({ resultCode, isApproved }: BankCallback) => {
    if (!isDrawn.current) return;
    setChecking(true);
    // Now, since the traveller may go back before the answer has come.
    if (isApproved) PaymentUIStore.noteApproval();
    const result = await PaymentUIStore.getStatus(true);
    const { propMain, approvedAt } = PaymentUIStore;
    if (!isInFront() || !propMain) return;
    isDrawn.current = false; // what follows replaces this screen
    // An earlier card may have paid: "nothing was charged" needs a reason then.
    const isTold = !isApproved && (!approvedAt || PaymentResponseCodeManager.has(resultCode ?? ''));
    if (result.status)
      navigation.replace(PAYMENTSTACK.PaymentSuccessful, successParams(result, { ...propMain, ...route.params }));
    else if (result.cause === 'unpaid' && isTold)
      navigation.replace(PAYMENTSTACK.PaymentUnSuccessful, { failScreen: propMain.failScreen, errorCode: resultCode });
    else {
      // The money may have moved: nobody may be told to pay again before the payment service has said so.
      if (result.cause !== 'expired') PaymentUIStore.noteSilence();
      navigation.popTo(PAYMENTSTACK.PaymentMain, { ...propMain, callback: { isUnanswered: true } });
    }
  };
  return { isChecking, check };
}

/** Takes a card through its bank's own page. */
export function BankProcessWebView(props: PaymentScreenProps<'BankProcessWebView'>) {
  const { navigation } = props;
  const [card] = useState(takeCard);
  const [readAddress] = useState(() => bankCallbacks(card ?? {}));
  const [isLoaded, setLoaded] = useState(false);
  const { isChecking, check } = useBankCheck(props);
  useNavigateBar();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const canPay = card && isBankAddress(card.action_url);

  useEffect(() => {
    if (!canPay) navigation.goBack();
  }, [canPay, navigation]);

  const onAddress = (address: string) => {
    const callback = readAddress(address);
    if (callback) void check(callback);
  };
  return (
    <SafeAreaWrapperContent noneFocus={['top']}>
      {canPay && (
        <View style={[styles.page, (!isLoaded || isChecking) && styles.hidden]}>
          <PostedPage
            action={card.action_url}
            body={formBody(card)}
            callbacks={[card.successCallback, card.failCallback]}
            onLoad={() => setLoaded(true)}
            onAddress={onAddress}
          />
        </View>
      )}
      {isLoaded && isChecking && (
        <ActivityIndicator
          size="large"
          color={icon.fillPrimary}
          accessibilityLabel={t('payment.bank.checking')}
          style={styles.busy}
        />
      )}
    </SafeAreaWrapperContent>
  );
}

const useStyles = themedStyles(() => ({
  page: { flex: 1 },
  hidden: { opacity: 0 },
  busy: { position: 'absolute', top: 64, alignSelf: 'center' },
}));
