/*
 * Lays out a counter payment as one picture for keeping: two lines of instructions, the counter's
 * logo, the bars and the number in print. All of it sits inside `Slip`, which is handed the
 * caller's `refShot`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { useTranslation } from '@/core/locale/useTranslation';
import { Barcode } from '../../components/Barcode';
import { ImagesAll } from '../../components/ImagesAll';
import type { ChannelImage } from '../../models/ChannelImage';
import { Slip, type SlipRef } from '../../slip/Slip';

/**
 * `barcode_encode` becomes the bars and `barcode_display` the line under them; they arrive
 * separately, so the caller must pass a pair from the same payment.
 */
type Props = { refShot: SlipRef; barcode_encode: string; barcode_display: string; icon: ChannelImage };

/** What is saved to be shown at a counter. */
export function CapturingComponent({ refShot, barcode_encode, barcode_display, icon }: Props) {
  const { t } = useTranslation();
  return (
    <Slip refShot={refShot}>
      <Text centered weight="bold">
        {t('payment.barcode.scanBarcode')}
      </Text>
      <Text centered>{t('payment.barcode.showBarcode')}</Text>
      <ImagesAll icon={icon} width={140} height={140} style={styles.icon} />
      <View style={styles.barcode}>
        <Barcode value={barcode_encode} height={70} maxWidth={CM.getScreenWidthWithMainPadding()} />
      </View>
      <Text centered style={styles.text}>
        {barcode_display}
      </Text>
    </Slip>
  );
}

/**
 * The white behind the bars is fixed, not taken from the theme: `Barcode` draws in black and needs
 * the contrast.
 */
const styles = StyleSheet.create({
  icon: { marginVertical: 30 },
  barcode: { backgroundColor: '#fff' },
  text: { marginTop: 12 },
});
