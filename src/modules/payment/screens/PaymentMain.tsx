/*
 * Draws the payment screen from PaymentUIStore and the route's parameters. `Payment` is the frame:
 * it starts the hooks, holds the scroll view and the bottom bar, and mounts the booking popup and
 * the counter picker. `PaymentSheet` fills the scroll view by the state of the load, and once
 * loaded shows the countdown, the amounts and the channel tabs. Both are observers of the same
 * store, so a change there redraws them without props being passed. `onRefresh` from usePayment
 * serves the pull to refresh as well as the retry after a failed load.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { dismissOnDrag } from '@/common/functions/dismissOnDrag';
import { useAnnounced, useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { useButtonTopKeyBoard } from '@/common/functions/hook/useButtonTopKeyBoard';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChannelOverviewPage } from '../channels/ChannelOverviewPage';
import type { ChannelPage } from '../channels/ChannelPage';
import { CounterPaymentChannelPage } from '../channels/CounterPaymentChannelPage';
import { CreditCardChannelPage } from '../channels/CreditCardChannelPage';
import { ThaiQRChannelPage } from '../channels/ThaiQRChannelPage';
import { BookingDetailPopup } from '../components/BookingDetailPopup';
import { ChannelTabContainer } from '../components/ChannelTabContainer';
import { CounterProviderPicker } from '../components/CounterProviderPicker';
import { PaymentAmountBox } from '../components/PaymentAmountBox';
import { PaymentExpiryCountdown } from '../components/PaymentExpiryCountdown';
import { WrapContent } from '../components/panels';
import { useNavigateBar } from '../hooks/useNavigateBar';
import { usePayment } from '../hooks/usePayment';
import { type ScrollToView, useScrollToView } from '../hooks/useScrollToView';
import { bookingAmounts } from '../models/bookingAmounts';
import type { PaymentMainParams, PaymentScreenProps } from '../routes';

/**
 * Apart from DEFAULT, the names equal the group keys of PAYMENTSUPPORT. As a module constant the
 * list is the same array on each render.
 */
const pages: readonly ChannelPage[] = [
  { name: 'DEFAULT', component: ChannelOverviewPage },
  { name: 'THAIQR', component: ThaiQRChannelPage },
  { name: 'CREDIT_CARD', component: CreditCardChannelPage },
  { name: 'COUNTER_PAYMENT', component: CounterPaymentChannelPage },
];

/** Where the traveller pays one payment reference. Another hand-over is another payment, and starts afresh. */
export const PaymentMain = (props: PaymentScreenProps<'PaymentMain'>) => (
  <Payment key={props.route.params.handOver} {...props} />
);

/**
 * The observer wrapper makes store changes redraw the frame; without it the bottom bar would not
 * follow `isExpiration` or `awaitsBank`.
 */
const Payment = observer(function Payment(props: PaymentScreenProps<'PaymentMain'>) {
  const { PaymentUIStore } = useStores();
  // Both ways out are optional, hence the `?.` where the bottom button calls them.
  const { steps, isInstalment, onMyBooking, onBookingAgain } = props.route.params;
  const { refreshing, onRefresh } = usePayment(props);
  useNavigateBar();
  // `onRef` receives the scroll view below, and `scrollToView` goes down through PaymentSheet to
  // the channel tabs as `onShow`.
  const { onRef, scrollToView } = useScrollToView();
  const { AnimationWrapFixBottomView, propsKeyboardAwareScrollViewWapper } = useButtonTopKeyBoard();
  const { t } = useTranslation();
  const styles = useStyles();
  // Read during render on purpose: MobX tracks only the fields that an observer reads while it
  // draws.
  const { isExpiration, awaitsBank, ChildrenFixBottomView, PaymentCounterPayUIStore: counters } = PaymentUIStore;
  // Beneath the bank's page it is too soon: most answers come in a moment.
  const isInFront = useIsFocused();
  // Carries the same text as the alert in the bottom bar. When this screen comes to the front
  // again, useIsFocused redraws it, and the text replaces undefined if the bank's answer is still
  // awaited.
  useAnnouncedOnPhone(isInFront && awaitsBank ? t('payment.bank.unanswered') : undefined);

  // The bottom bar checks expiry first, so an expired payment shows neither the bank notice nor
  // the channel's own content. Its single button then calls `onMyBooking(false)` for an
  // instalment, where false means not just paid, and `onBookingAgain` otherwise. Before expiry the
  // bar appears only if there is a notice or channel content to put in it, and the notice stands
  // above the content when both exist.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <BookingDetailPopup
        visible={PaymentUIStore.modalDetail}
        onClose={() => {
          // The store owns the popup's visibility, so closing it is a write there and not a local
          // state.
          PaymentUIStore.modalDetail = false;
        }}
      />
      <KeyboardAwareScrollViewWapper
        onRef={onRef}
        extraHeight={80}
        extraScrollHeight={150}
        keyboardDismissMode={dismissOnDrag}
        keyboardShouldPersistTaps="handled"
        refreshControl={
          <PullToRefresh
            refreshing={refreshing}
            onRefresh={onRefresh}
            // On a narrow screen the refresh button would cover the last step.
            roomAt={steps?.currentStep && CM.screenWidth() >= 360 ? 0 : undefined}
          />
        }
        {...propsKeyboardAwareScrollViewWapper}
      >
        {!!steps?.currentStep && <ProgressSteps steps={steps.steps ?? []} currentStep={steps.currentStep} />}
        <ContainerShadow style={styles.sheet}>
          <PaymentSheet params={props.route.params} onRetry={onRefresh} onShow={scrollToView} />
        </ContainerShadow>
      </KeyboardAwareScrollViewWapper>
      {isExpiration ? (
        <FixBottomView>
          <Button
            type="solid"
            size="large"
            text={t(isInstalment ? 'payment.instalment.back' : 'payment.channel.tryAgain')}
            onPress={() => (isInstalment ? onMyBooking?.(false) : onBookingAgain?.())}
          />
        </FixBottomView>
      ) : (
        (awaitsBank || !!ChildrenFixBottomView) && (
          <AnimationWrapFixBottomView>
            <FixBottomView>
              {awaitsBank && (
                <View role="alert" style={styles.notice}>
                  <TextStyled centered size="extraSmall" color="textError">
                    {t('payment.bank.unanswered')}
                  </TextStyled>
                </View>
              )}
              {ChildrenFixBottomView}
            </FixBottomView>
          </AnimationWrapFixBottomView>
        )
      )}
      <CounterProviderPicker
        data={counters.channels?.payment_provider ?? []}
        visible={counters.counterPayModal}
        onClose={() => counters.onCloseCounterPayModal()}
        onPress={(_provider, index) => {
          // The store is told the position and not the provider, so the index has to match the
          // order of `payment_provider`, the list given as `data`.
          counters.onChangeActiveIndex(index);
          counters.onCloseCounterPayModal();
        }}
      />
    </SafeAreaWrapperContent>
  );
});

/**
 * `onRetry` is the screen's refresh, and `onShow` its scroll function.
 */
type SheetProps = { params: PaymentMainParams; onRetry: () => void; onShow: ScrollToView };

/** The sheet of the payment, by how its load went. */
const PaymentSheet = observer(function PaymentSheet({ params, onRetry, onShow }: SheetProps) {
  const { PaymentUIStore } = useStores();
  // `BookingInformation` is a component kept in the store; its capital letter is what lets JSX
  // draw it as one.
  const { paymentChannels, expiredISOString, isExpiration, awaited, BookingInformation } = PaymentUIStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const { loading } = paymentChannels;
  const timeOver = t(params.isInstalment ? 'payment.instalment.timeLimit' : 'payment.channel.timeLimit');
  // Stands above the early returns because React needs the same hooks in the same order on every
  // render. It announces the text that is also drawn in place of the channels.
  useAnnounced(isExpiration ? timeOver : undefined);
  if (loading === 'pending') return <LoadingView type="loading_default" width={300} height={300} style={styles.wait} />;
  if (loading === 'failed') return <LoadFailed title={t('payment.channel.failed')} onRetry={onRetry} />;
  // An idle load draws neither a loader nor an error. Past this line the load is none of pending,
  // failed or idle.
  if (loading === 'idle') return null;
  // The amounts stay visible in all three cases below. Expiry is tested first, so the time-over
  // text wins over the loader shown while `awaited` is 'deadline'; the tabs appear when neither
  // applies. If there is no channel, bookingAmounts falls back to `totalAmount`. With a total of
  // 1000 and a channel asking for 1015, it reports an amount of 1015 and a fee of 15.
  return (
    <>
      <PaymentExpiryCountdown expiredISOString={expiredISOString} />
      <MainLayout style={styles.body}>
        {BookingInformation && <BookingInformation isExpiration={isExpiration} />}
        <WrapContent isFull style={styles.amounts}>
          <PaymentAmountBox detailBooking={bookingAmounts(PaymentUIStore, params)} />
        </WrapContent>
        {isExpiration ? (
          <TextStyled centered size="extraSmall" color="textPlaceholder" style={styles.over}>
            {timeOver}
          </TextStyled>
        ) : awaited === 'deadline' ? (
          <LoadingView style={[styles.wait, styles.over]} />
        ) : (
          <ChannelTabContainer pages={pages} onShow={onShow} />
        )}
      </MainLayout>
    </>
  );
});

/**
 * Both components call this hook. `over` is shared by the time-over text and the deadline loader,
 * which gives them the same vertical margin when one replaces the other.
 */
const useStyles = themedStyles(() => ({
  sheet: { paddingTop: 0 },
  wait: { alignSelf: 'center' },
  body: { paddingTop: 8 },
  amounts: { marginTop: 8 },
  notice: { paddingBottom: 8 },
  over: { marginVertical: 24 },
}));
