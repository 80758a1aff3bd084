import { AppImageManager } from '@/common/assets/AppImageManager';
import { QRCode } from '@/common/components/UI/qr/QRCode';
import { ImagesAll } from '../../components/ImagesAll';

const SIZE = 168;
const SIGN = SIZE / 5;

/** The code that banking apps read, with the sign of its scheme in the middle; nothing without a payment to read. */
export const PaymentQRCode = ({ value }: { value: string | undefined }) => (
  <QRCode value={value} size={SIZE}>
    <ImagesAll icon={AppImageManager.getImage('payment.icon.thaiqrLog')} width={SIGN} height={SIGN} />
  </QRCode>
);
