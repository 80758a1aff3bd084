/*
 * Shows a QR code to scan from the screen and lets the traveller save it as a picture, with the
 * banks that accept it and instructions below. The code comes from the QR store and goes to two
 * places: `QRPanel` for the screen and `CapturingComponent` for the saved slip. `useSlip` links
 * the button to that slip through `refShot`. The page still renders while the channel is
 * undefined, with no banks and no code value.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { AppImageManager } from '@/common/assets/AppImageManager';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Divider } from '@/common/components/Base/Divider';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Footer } from '../components/Footer';
import { ImagesAll } from '../components/ImagesAll';
import { WrapContent } from '../components/panels';
import { useSlip } from '../slip/useSlip';
import type { ChannelPageProps } from './ChannelPage';
import { CapturingComponent } from './thaiQR/CapturingComponent';
import { QRPanel } from './thaiQR/QRPanel';

/** Takes a payment by a code that banking apps scan, off the screen or out of the traveller's photos. */
export const ThaiQRChannelPage = observer(function ThaiQRChannelPage(props: ChannelPageProps) {
  // `routes` matters only for the divider, which is drawn when there is more than one channel to
  // choose from.
  const { routes, style, onLayout } = props;
  // Can be undefined, hence the optional chaining wherever it is read below. Both the panel and
  // the slip take `thaiqr_data` from this one object, so the code on screen and the saved one are
  // the same.
  const { channels: channel } = useStores().PaymentUIStore.PaymentQRCodeUIStore;
  // The two belong together: `refShot` has to be attached to the mounted slip, or `save` has
  // nothing to capture. The arguments are the translation keys of the messages for success and
  // failure, in that order.
  const { refShot, save } = useSlip('PAYMENT.SAVE.QR.SUCCESS', 'PAYMENT.SAVE.QR.FAIL');
  const { t } = useTranslation();
  const styles = useStyles();
  // Gives both the logos and the number in the text above them, so the two agree; without a
  // channel the count is 0.
  const banks = channel?.cms.banks ?? [];
  return (
    <View style={[style, styles.page]} onLayout={onLayout}>
      {routes.length > 1 && <Divider />}
      <WrapContent isFull style={styles.panel}>
        <Title type="normal" text={t('payment.qr.scan')} />
        <QRPanel banner={AppImageManager.getImage('payment.icon.thaiqr')} value={channel?.thaiqr_data} />
        <Button
          type="outline"
          size="large"
          icon={ImageManager.v2.icon32.Download_32px}
          text={t('payment.qr.save_QR')}
          onPress={save}
          style={styles.save}
        />
        <View>
          <TextStyled centered size="extraSmall" color="textDisable">
            {t('payment.change.counter.available.banks', { count: banks.length })}
          </TextStyled>
          <View style={styles.banks}>
            {banks.map(({ key, logo }) => (
              <ImagesAll key={key} icon={logo} width={20} height={20} style={styles.bank} />
            ))}
          </View>
        </View>
        <WrapContent isWhite style={styles.advice}>
          <Text role="heading" aria-level={2} weight="bold">
            {t('payment.qr.howto')}
          </Text>
          <Text>{t('payment.qr.howto.list')}</Text>
          <Text role="heading" aria-level={2} weight="bold" style={styles.heading}>
            {t('payment.qr.conditions')}
          </Text>
          <Text>{t('payment.qr.conditions.list')}</Text>
        </WrapContent>
        <CapturingComponent
          refShot={refShot}
          thaiqr_data={channel?.thaiqr_data}
          thai_qr_payment={channel?.cms.thai_qr_payment}
        />
      </WrapContent>
      <Footer />
    </View>
  );
});

/**
 * Bank logos wrap onto further lines and stay centred. Each takes 20 + 2 × 8 = 36 in width, so a
 * space 360 wide holds ten in a line.
 */
const useStyles = themedStyles(() => ({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  panel: { gap: 16 },
  save: { height: 40 },
  banks: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  bank: { margin: 8 },
  advice: { gap: 4 },
  heading: { marginTop: 8 },
}));
