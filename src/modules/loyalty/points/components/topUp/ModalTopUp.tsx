/*
 * Previews a top-up before it is confirmed: the points, the account, the price in its parts, the
 * total and a link to the conditions. The figures arrive ready in the order and are only formatted
 * here. The sheet's frame and its main button belong to the shared confirm sheet, which this fills
 * with content.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Row } from '@/common/components/Base/layout/Row';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { pointDisplayWithoutNumber, wholePoints } from '../../models/pointsWording';
import type { TransferParty } from '../../models/TransferPreview';
import { AccountRows } from '../pieces/AccountRows';
import { ConfirmSheet } from '../pieces/ConfirmSheet';
import { Panel, PanelRow } from '../pieces/Panel';

/**
 * Extends the transfer party so that an order can be spread straight into the account rows.
 */
export interface TopUpOrder extends TransferParty {
  readonly paymentType: string;
  /**
   * One currency holds for every amount in the order.
   */
  readonly currency: string;
  readonly netPrice: number;
  readonly vat: number;
  readonly processingFee: number;
  /**
   * Shown as given; it is not added up from the parts or checked against them.
   */
  readonly totalPrice: number;
}

type Props = { order: TopUpOrder; point: number; visible: boolean; onClose: () => void; onCondition: () => void };

/**
 * The points are handed over as a figure and a unit separately, both taken from the same number,
 * so the wording of the unit can follow the amount.
 */
export function ModalTopUp({ order, point, visible, onClose, onCondition }: Props) {
  const { t } = useTranslation();
  const [isAgreed, setAgreed] = useState(false);
  // Puts the currency after the amount, so 50 in THB reads "50 THB". The total does not use it,
  // because there the figure and the currency stand on two lines in different sizes.
  const money = (amount: number) => `${NumberFormat.numberWithCommas(amount)} ${order.currency}`;
  // Closing comes first, so the sheet has been told to go before the caller is asked to show the
  // conditions.
  const showConditions = () => {
    onClose();
    onCondition();
  };
  return (
    <ConfirmSheet
      isFirm
      visible={visible}
      onClose={onClose}
      onSubmit={onClose}
      icon={ImageManager.v2.icon32.Bonus_Transfer_32px}
      title={t('kudora.topup.preview.title')}
      points={wholePoints(point)}
      unit={pointDisplayWithoutNumber(point)}
      button={t('kudora.button.topup')}
      total={
        <Row ifJusBetween style={styles.total}>
          <Text weight="semibold">{t('kudora.total.amount.text')}</Text>
          <View>
            <TextStyled right weight="bold" size="body" color="textComplete">
              {NumberFormat.numberWithCommas(order.totalPrice)}
            </TextStyled>
            <TextStyled right size="bage" color="textBody">
              {order.currency}
            </TextStyled>
          </View>
        </Row>
      }
    >
      <Panel title={t('kudora.topup.title.short')} style={styles.details}>
        <AccountRows {...order} />
        <PanelRow label={t('kudora.payment.type.text')} value={order.paymentType} />
        <PanelRow label={t('kudora.totalprice.before.vat')} value={money(order.netPrice)} />
        <PanelRow label={t('kudora.vat.rate.text', { percentage: 7 })} value={money(order.vat)} />
        <PanelRow label={t('kudora.processing.fee.text')} value={money(order.processingFee)} />
      </Panel>
      <Row style={styles.agreement}>
        <CheckBox
          value={isAgreed}
          onPress={() => setAgreed(!isAgreed)}
          text={t('kudora.topup.condition.confirm.checkbox')}
        />
        <Button type="clear" size="medium" text={t('kudora.topup.condition.text.link')} onPress={showConditions} />
      </Row>
    </ConfirmSheet>
  );
}

/**
 * The agreement row wraps, so the link moves below the checkbox when both do not fit. Its bottom
 * margin of 4 overrides the general 16.
 */
const styles = StyleSheet.create({
  details: { marginHorizontal: 16 },
  agreement: { alignItems: 'center', flexWrap: 'wrap', gap: 4, margin: 16, marginBottom: 4 },
  total: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 12 },
});
