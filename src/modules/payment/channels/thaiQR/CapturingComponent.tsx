import type { ChannelImage } from '../../models/ChannelImage';
import { Slip, type SlipRef } from '../../slip/Slip';
import { QRPanel } from './QRPanel';

type Props = { refShot: SlipRef; thaiqr_data: string | undefined; thai_qr_payment: ChannelImage | undefined };

/** What is saved to be scanned from a banking app. */
export const CapturingComponent = ({ refShot, thaiqr_data, thai_qr_payment }: Props) => (
  <Slip refShot={refShot}>
    <QRPanel banner={thai_qr_payment} value={thaiqr_data} />
  </Slip>
);
