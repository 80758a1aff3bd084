/*
 * Fills the confirmation sheet for redeeming a code: banner, title, points tag, description, and a
 * small sum of balance and gain. It works out the figures and leaves visibility, closing and
 * submitting to its caller, whose props pass straight through to ConfirmSheet. The sheet is firm,
 * so a stray tap or swipe does not drop the question.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { HtmlText } from '@/common/components/UI/html/HtmlText';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholePoints } from '../../models/pointsWording';
import type { RedeemDetail } from '../../models/RedeemDetail';
import { ConfirmSheet } from '../pieces/ConfirmSheet';
import { Panel, PanelRow } from '../pieces/Panel';
import { RewardBanner } from '../pieces/RewardBody';
import { RewardPoints } from '../pieces/RewardPoints';

type Props = {
  model: RedeemDetail;
  /**
   * The balance before redeeming. The gain is added here, so do not pass a sum.
   */
  balance: number;
  visible: boolean;
  disable?: boolean;
  onClose: () => void;
  /**
   * Tells that the sheet has finished leaving, which RedeemDetailModal waits for before it lets
   * its own sheet go.
   */
  onGone: () => void;
  onSubmit: () => void;
};

export function RedeemCheckoutModal({ model, balance, ...sheet }: Props) {
  // The remaining props are spread first, so the fixed ones after them win if a name is ever
  // shared.
  const { t } = useTranslation();
  // A coupon's figure is its discount, not points.
  const gained = model.isKudoraRedeem ? model.point : 0;
  // With a balance of 1200 and an offer of 300, the strip at the foot shows the points of 1500.
  // For a coupon with the figure 300 the gain is 0, so the strip stays at 1200.
  return (
    <ConfirmSheet
      {...sheet}
      isFirm
      icon={ImageManager.v2.icon32.gift_32px}
      title={t('kudora.redeem.checkout.title')}
      points={wholePoints(balance + gained)}
      unit={t('Point')}
      button={t('kudora.button.checkout')}
    >
      <RewardBanner uri={model.banner} />
      <View style={styles.body}>
        <Title type="normal" text={model.title} />
        <RewardPoints reward={model} style={styles.tag} />
        {!!model.subtitle && <TextStyled color="textBody">{model.subtitle}</TextStyled>}
        <HtmlText html={model.detail} />
        <Panel>
          <PanelRow label={t('kudora.redeem.your.kudora.points')} value={wholePoints(balance)} />
          <PanelRow label={t('kudora.redeem.points.text')} value={wholePoints(gained)} color="textComplete" />
        </Panel>
      </View>
    </ConfirmSheet>
  );
}

/**
 * No padding at the bottom, because the points strip that follows has its own.
 */
const styles = StyleSheet.create({
  body: { gap: 10, padding: 16, paddingBottom: 0 },
  tag: { alignSelf: 'flex-start' },
});
