/*
 * Shows one counter's barcode and offers three actions: enlarging it, saving it as a slip and
 * writing a mail to the service desk. Enlarging goes through the shared modal store, saving
 * through `useSlip`, which captures the slip rendered at the end of the panel, and the mail
 * through a `mailto:` link. The panel holds no state of its own, so a new `provider` changes the
 * barcode, the label and the slip together.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { t } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { links } from '@/platform/links/links';
import { Barcode } from '../../components/Barcode';
import { ImagesAll } from '../../components/ImagesAll';
import { WrapContent } from '../../components/panels';
import type { CounterProvider } from '../../models/PaymentChannel';
import { useSlip } from '../../slip/useSlip';
import { CapturingComponent } from './CapturingComponent';
import { LargeBarcode } from './LargeBarcode';

/** Writes to the product's service desk; a phone without a mail app does nothing. */
function sendSlip(address = ''): void {
  // Uses the imported `t`, since a hook cannot be called outside a component. The arrow function
  // passes the key alone; giving `t` straight to `map` would also hand it the index as its second
  // argument.
  const [subject = '', body = ''] = ['payment.mail.sendSlip.subject', 'payment.mail.sendSlip.body'].map((key) =>
    t(key),
  );
  // Subject and body are encoded because a `&` or `#` in a translation would otherwise end the
  // field early: `Slip & receipt` becomes `Slip%20%26%20receipt`. The result of opening the link
  // is deliberately dropped.
  void links.open(`mailto:${address}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`);
}

/** The barcode of one counter, and what can be done with it. */
export function BarcodePanel({ provider }: { provider: CounterProvider }) {
  const { ModalStore, PaymentUIStore } = useStores();
  const { refShot, save } = useSlip('PAYMENT.SAVE.BARCODE.SUCCESS', 'PAYMENT.SAVE.BARCODE.FAIL');
  // Hides the imported `t` inside this component.
  const { t } = useTranslation();
  const styles = useStyles();
  // `barcode_encode` is what the bars are drawn from and `barcode_display` is the number people
  // read; the two must not be swapped.
  const { barcode_encode, barcode_display, icon } = provider;

  const enlarge = () => {
    // The content is set before the modal is shown, so it never opens with what an earlier caller
    // left there. The element keeps the provider of the moment it was pressed.
    ModalStore.childrenComponent = <LargeBarcode provider={provider} />;
    ModalStore.setVisible('center', true);
    ModalStore.constVisible = true;
  };
  return (
    <WrapContent style={styles.panel}>
      <View>
        <Text role="heading" aria-level={2} centered weight="bold">
          {t('payment.barcode.scanBarcode')}
        </Text>
        <TextStyled centered color="textDisable">
          {t('payment.barcode.showBarcode')}
        </TextStyled>
      </View>
      <ImagesAll icon={icon} width={120} height={120} />
      <Touchable
        accessibilityLabel={`${t('payment.barcode.enlarge')} ${barcode_display}`}
        onPress={enlarge}
        style={styles.barcode}
      >
        <Barcode value={barcode_encode} height={70} maxWidth={CM.screenWidth() - 2 * MAIN_PADDINGHORIZONTAL_LR - 24} />
        <Text centered>{barcode_display}</Text>
      </Touchable>
      <Button
        type="outline"
        size="small"
        icon={ImageManager.v2.icon32.Download_32px}
        text={t('payment.barcode.save')}
        onPress={save}
      />
      <Button
        type="clear"
        size="medium"
        text={t('payment.barcode.sendSlip')}
        onPress={() => sendSlip(PaymentUIStore.propMain?.productsContactMail)}
      />
      <CapturingComponent
        refShot={refShot}
        barcode_encode={barcode_encode}
        barcode_display={barcode_display}
        icon={icon}
      />
    </WrapContent>
  );
}

/**
 * The bars stand on a white ground because scanners tell dark bars from a light background.
 */
const useStyles = themedStyles(({ background }) => ({
  panel: { alignItems: 'center', gap: 16 },
  barcode: { alignItems: 'center', paddingVertical: 12, borderRadius: 8, backgroundColor: background.white },
}));
