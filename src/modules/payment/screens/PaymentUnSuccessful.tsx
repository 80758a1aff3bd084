/*
 * Explains a refused card and offers two ways back to the same payment. The error comes from the
 * route, but the parameters for the return come from `propMain` in `PaymentUIStore`, which is kept
 * when the payment is reset. Each button first changes the store and then calls `back`, which
 * reopens the payment screen with those parameters and a callback saying what to start afresh.
 */
import { useMemo } from 'react';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingFooter } from '@/modules/checkout/components/BookingFooter';
import { useResultAnnounced } from '../hooks/useResultAnnounced';
import { PaymentResponseCodeManager } from '../managers/PaymentResponseCodeManager';
import { PAYMENTSTACK, type PaymentMainParams, type PaymentScreenProps } from '../routes';

/** Says why a card was refused, and leads back to pay in another way. */
export function PaymentUnSuccessful({ navigation, route }: PaymentScreenProps<'PaymentUnSuccessful'>) {
  const { failScreen, errorCode } = route.params;
  const { PaymentUIStore } = useStores();
  const { propMain } = PaymentUIStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const title = t('payment.channel.unsuccessful.title', { context: errorCode });
  useResultAnnounced(title);
  // With three labels the current step below is 2, the last one; with none, `Math.max` keeps it at
  // 0 instead of -1.
  const labels = propMain?.steps?.steps ?? [];
  // The description kept for the code goes first, and the translated text steps in when there is
  // no code or no description for it. A change of language gives a new text through `t`.
  const detail = useMemo(() => {
    const known = errorCode ? PaymentResponseCodeManager.get(errorCode)?.description : undefined;
    return known ?? t('payment.channel.unsuccessful.detail', { context: errorCode });
  }, [errorCode, t]);

  // Spreading `propMain` keeps the payment's reference, while the new callback replaces the one
  // handed over before. Without `propMain` there is no payment to return to, and the press does
  // nothing.
  const back = (callback: PaymentMainParams['callback']) => {
    if (propMain) navigation.popTo(PAYMENTSTACK.PaymentMain, { ...propMain, callback });
  };
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ScrollViewWapper>
        <ProgressSteps steps={labels} currentStep={Math.max(labels.length - 1, 0)} />
        <ContainerShadow>
          <MainLayout style={styles.body}>
            <SVGBase xml={failScreen?.icon} />
            <Text role="heading" aria-level={2} weight="bold" centered style={styles.title}>
              {title}
            </Text>
            <Text centered>{detail}</Text>
          </MainLayout>
        </ContainerShadow>
      </ScrollViewWapper>
      <BookingFooter
        text={t('payment.channel.try.another.card')}
        onPress={() => {
          // Set before navigating, so that the wish for another card is already in the store when
          // the payment screen comes up.
          PaymentUIStore.activeInput = true;
          back({ isResetFrom: true, isActiveFrom: true });
        }}
      >
        <Button
          type="clear"
          size="medium"
          underline
          text={t('payment.channel.change.payment.method')}
          containerStyle={styles.other}
          onPress={() => {
            // No channel stands at -1, so the choice is cleared, and with several channels the bar
            // at the foot is emptied too. A single channel still counts as chosen.
            PaymentUIStore.indexMethodPayment = -1;
            back({ isResetFrom: true });
          }}
        />
      </BookingFooter>
    </SafeAreaWrapperContent>
  );
}

const useStyles = themedStyles(() => ({
  body: { alignItems: 'center', gap: 12 },
  title: { fontSize: FontManager.small },
  other: { alignSelf: 'center', marginTop: 16 },
}));
