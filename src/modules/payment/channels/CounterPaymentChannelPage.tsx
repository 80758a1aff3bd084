/*
 * Lets the traveller choose a counter and shows the barcode for it. The chooser only toggles a
 * flag in the counter store; the picker that answers to it is rendered elsewhere, and the new
 * choice comes back as `provider`. `BarcodePanel` then draws the barcode and its actions for that
 * provider. Without a provider, a short notice takes the place of both chooser and barcode.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { Row, RowTouchableOpacity } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Footer } from '../components/Footer';
import { ImagesAll } from '../components/ImagesAll';
import { WrapContent } from '../components/panels';
import type { ChannelPageProps } from './ChannelPage';
import { BarcodePanel } from './counter/BarcodePanel';

/** Takes a payment at the counter of a shop, which scans a barcode. */
export const CounterPaymentChannelPage = observer(function CounterPaymentChannelPage(props: ChannelPageProps) {
  const { style, onLayout } = props;
  // What is shown depends on this store alone; the `index` and `routes` props play no part here.
  const { PaymentCounterPayUIStore: counters } = useStores().PaymentUIStore;
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  const styles = useStyles();
  // Used for the row of brand logos, which shows the first four at most: with six providers the
  // last two appear only in the picker. Falls back to an empty list while there are no channels.
  const providers = counters.channels?.payment_provider ?? [];
  // Kept apart from `providers` because the store works out the choice. It decides between the
  // barcode and the notice, so `BarcodePanel` can rely on having a provider.
  const { provider } = counters;
  return (
    <View style={[style, styles.page]} onLayout={onLayout}>
      <WrapContent isWhite style={styles.panel}>
        <Row ifJusBetween style={styles.row}>
          <Text role="heading" aria-level={2} weight="bold" style={styles.text}>
            {t('payment.change.counter.brand')}
          </Text>
          <Row style={styles.brands}>
            {providers.slice(0, 4).map(({ id, key_label, icon: logo }) => (
              <ImagesAll key={`${key_label} ${id}`} icon={logo} width={20} height={20} />
            ))}
          </Row>
        </Row>
        {provider ? (
          <>
            <RowTouchableOpacity
              ifJusBetween
              onPress={() => counters.onToggleCounterPayModal()}
              style={[styles.row, styles.chooser]}
            >
              <Row style={styles.chosen}>
                <ImagesAll icon={provider.icon} width={20} height={20} />
                <Text numberOfLines={1} weight="semibold" style={styles.name}>
                  {t(provider.key_label)}
                </Text>
              </Row>
              <SVGBase xml={ImageManager.v2.icon16.Right_16px} width={16} height={16} color={icon.fillPrimary} />
            </RowTouchableOpacity>
            <Divider />
            <BarcodePanel provider={provider} />
          </>
        ) : (
          <Text>{t('payment.counter.none')}</Text>
        )}
      </WrapContent>
      <Footer />
    </View>
  );
});

/**
 * `chosen` and `name` both need `flexShrink`, as React Native does not shrink views by default:
 * without it a long provider name would push the arrow out of the row instead of being cut to one
 * line. `chooser` is applied after `row` and adds the border and fixed height to its alignment.
 */
const useStyles = themedStyles(({ dividers, typography }) => ({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  panel: { gap: 16, paddingHorizontal: 0 },
  row: { alignItems: 'center', gap: 12 },
  text: { flexShrink: 1 },
  brands: { gap: 16 },
  chooser: {
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
  },
  chosen: { flexShrink: 1, alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, color: typography.textComplete },
}));
