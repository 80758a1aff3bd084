/*
 * Takes an offer from its details to the receipt, using two sheets of which the checkout lies
 * inside the detail sheet. The button opens the checkout, and submitting hands the code to the
 * store, which reports back through two callbacks. The first closes both sheets, the second
 * navigates to the receipt. What is on screen is derived from focus, the caller's visible and two
 * local flags, so that the upper sheet leaves before the lower.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Button } from '@/common/components/Base/Button';
import { TitledSheet } from '@/common/components/Base/sheets/TitledSheet';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { KudoraDetail, type LoyaltyNavigation, type ReceiptParams } from '../../../routes';
import type { RedeemDetail } from '../../models/RedeemDetail';
import { RewardBody } from '../pieces/RewardBody';
import { RedeemCheckoutModal } from './RedeemCheckoutModal';
import { RedeemSuccess } from './RedeemSuccess';

type Props = { model: RedeemDetail; visible: boolean; onClose: () => void; navigation: LoyaltyNavigation };

export const RedeemDetailModal = observer(function RedeemDetailModal({ model, visible, onClose, navigation }: Props) {
  const store = useStores().KudoraRootStore;
  const { t } = useTranslation();
  // Records that the checkout was asked for, not that it can be seen. Losing focus does not reset
  // it, so an open checkout that nothing has closed meanwhile comes back with the focus.
  const [isCheckingOut, setCheckingOut] = useState(false);
  // A sheet lies over the whole app, and would hide the pincode screen.
  const isShown = useIsFocused() && visible;
  // The checkout depends on the detail sheet being shown, so hiding that one takes the checkout
  // away first.
  const isAsking = isShown && isCheckingOut;
  // This sheet leaves after the one above it: an iPhone would keep the window of the lower one, unseen, over the app.
  const [isCovered, setCovered] = useState(false);
  // Set during render, so the lower sheet is held from the moment the checkout shows. The second
  // test stops a render loop. It is released by onGone alone, not when the checkout starts to
  // leave.
  if (isAsking && !isCovered) setCovered(true);

  const submit = () =>
    store.Redeem.spendCode(model.code, {
      // Both flags drop together, yet the sheets go one after the other: the checkout starts to
      // leave at once, while isCovered holds the detail sheet until onGone.
      onStart() {
        setCheckingOut(false);
        onClose();
      },
      // The receipt is opened from here and not from onStart, so a code that was not used leads to
      // none.
      onUsed() {
        const params: ReceiptParams = {
          component: <RedeemSuccess isKudoraRedeem={model.isKudoraRedeem} couponCode={model.code} />,
          // Leaving the receipt goes back to the first screen of the stack, so the used offer is
          // not returned to.
          redirect: () => navigation.popToTop(),
        };
        navigation.navigate(MainStack.KudoraDetail, { screen: KudoraDetail.TransactionReceipt, params });
      },
    });

  // The checkout is a child of this sheet, so the sheet must stay up while either flag holds.
  // After a submit, isShown is false and isCovered true until the checkout has gone.
  return (
    <TitledSheet
      visible={isShown || isCovered}
      onClose={onClose}
      title={t('kudora.nav.title.redeem')}
      footer={
        <Button
          type="solid"
          size="large"
          text={t('kudora.redeem.button.redeemnow')}
          onPress={() => isShown && setCheckingOut(true)} // it can still be pressed while the sheet leaves
        />
      }
    >
      <RewardBody reward={model} />
      <RedeemCheckoutModal
        model={model}
        balance={store.KudoraUI.kudoraBalance}
        visible={isAsking}
        onClose={() => setCheckingOut(false)}
        onGone={() => setCovered(false)}
        onSubmit={submit}
      />
    </TitledSheet>
  );
});
