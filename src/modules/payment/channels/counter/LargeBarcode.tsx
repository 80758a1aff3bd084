import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Barcode } from '../../components/Barcode';
import { ImagesAll } from '../../components/ImagesAll';
import type { CounterProvider } from '../../models/PaymentChannel';

/** The white at either end of the bars, which may be as wide as the screen. */
const ENDS = 60;

/** The barcode across the long side of the phone, for a scanner that does not read it off the page. */
export function LargeBarcode({ provider }: { provider: CounterProvider }) {
  const styles = useStyles();
  return (
    <View style={styles.turned}>
      <View>
        <View style={styles.paper}>
          <Barcode value={provider.barcode_encode} height={70} maxWidth={CM.getScreenWidthWithMainPadding() + ENDS} />
        </View>
        <Text centered style={styles.text}>
          {provider.barcode_display}
        </Text>
      </View>
      <ImagesAll icon={provider.icon} width={70} height={70} />
    </View>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  turned: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 24,
    transform: [{ rotate: '270deg' }],
  },
  paper: { paddingVertical: 12, backgroundColor: background.white },
  text: { marginTop: 8, color: typography.textWhite },
}));
