/*
 * Previews a transfer before it is sent, with the sender and the receiver in two panels of the
 * same shape. The shared confirm sheet supplies the frame, and its visibility, closing and
 * submitting pass through from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { pointDisplayWithoutNumber } from '../../models/pointsWording';
import type { TransferPreview } from '../../models/TransferPreview';
import { AccountRows } from '../pieces/AccountRows';
import { ConfirmSheet } from '../pieces/ConfirmSheet';
import { Panel } from '../pieces/Panel';

type Props = { preview: TransferPreview; visible: boolean; onClose: () => void; onSubmit: () => void };

/**
 * The amount is shown as plain digits, so 1500 reads "1500". Each party's program holds a
 * translation key, and the translated text must come after the spread to replace that key.
 */
export function ModalBottomTransfer({ preview: { sender, receiver, amount }, ...sheet }: Props) {
  const { t } = useTranslation();
  return (
    <ConfirmSheet
      {...sheet}
      icon={ImageManager.v2.icon32.Bonus_Transfer_32px}
      title={t('kudora.transfer.preview.text')}
      points={String(amount)}
      unit={pointDisplayWithoutNumber(amount)}
      button={t('kudora.button.transfer')}
    >
      <View style={styles.parties}>
        <Panel title={t('kudora.transfer.send.text')}>
          <AccountRows {...sender} program={t(sender.program)} />
        </Panel>
        <Panel title={t('kudora.transfer.to.text')}>
          <AccountRows {...receiver} program={t(receiver.program)} />
        </Panel>
      </View>
    </ConfirmSheet>
  );
}

const styles = StyleSheet.create({ parties: { gap: 12, paddingHorizontal: 16 } });
