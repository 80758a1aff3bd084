/*
 * Stacks the scheme's banner, the QR code and the payee's two names on one white panel. Banner and
 * code come from the caller, while the names are read from the configuration by key, the `.th` one
 * first.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { ImagesAll } from '../../components/ImagesAll';
import type { ChannelImage } from '../../models/ChannelImage';
import { PaymentQRCode } from './PaymentQRCode';

/**
 * Either may be undefined: without a banner `ImagesAll` draws nothing, and the names below appear
 * all the same.
 */
type Props = { banner: ChannelImage | undefined; value: string | undefined };

/** The code to scan under the banner of its scheme, and who is paid with it. */
export function QRPanel({ banner, value }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      <ImagesAll icon={banner} width={280} height={105} />
      <PaymentQRCode value={value} />
      <View>
        {['payment.thaiqr.comp.name.th', 'payment.thaiqr.comp.name.en'].map((key) => (
          <Text key={key} centered weight="medium">
            {ConfigurationManager.get(key)}
          </Text>
        ))}
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  panel: { alignItems: 'center', gap: 16, padding: 16, borderRadius: 12, backgroundColor: background.white },
}));
