/*
 * Shows the logos of what each channel accepts, grouped under a pill with the channel's name. The
 * channels come from the payment store, not from the `routes` prop. `logosOf` brings three
 * differently shaped lists into one form, so that the page can draw them all with the same loop.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Footer } from '../components/Footer';
import { ImagesAll } from '../components/ImagesAll';
import { WrapContent } from '../components/panels';
import type { ChannelImage } from '../models/ChannelImage';
import type { PaymentChannel } from '../models/PaymentChannel';
import type { ChannelPageProps } from './ChannelPage';

/**
 * The common form of a logo: `key` serves as the React key, so it has to be unique within one
 * channel's list.
 */
type Logo = { readonly key: string; readonly icon: ChannelImage };

/** The signs of the cards, banks or counters that a channel takes. */
function logosOf(channel: PaymentChannel): readonly Logo[] {
  // Card types already have a `key` and an `icon`, so they pass through unchanged.
  if (channel.key === 'CREDIT_CARD') return channel.cms.cardTypes;
  // Banks keep their picture under `logo`, which is renamed here to fit `Logo`.
  if (channel.key === 'THAIQR') return channel.cms.banks.map(({ key, logo }) => ({ key, icon: logo }));
  // Every other channel lists its providers. Label and id are joined, so that two providers
  // sharing just one of them still get different keys.
  return channel.payment_provider.map(({ id, key_label, icon }) => ({ key: `${key_label} ${id}`, icon }));
}

/** What can be paid with, until a way to pay is chosen. */
export const ChannelOverviewPage = observer(function ChannelOverviewPage({ style, onLayout }: ChannelPageProps) {
  const { channels } = useStores().PaymentUIStore.paymentChannels;
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={[style, styles.page]} onLayout={onLayout}>
      <Divider />
      <WrapContent isFull style={styles.panel}>
        <Text role="heading" aria-level={2} weight="bold">
          {t('payment.channel.brands.of.payment')}
        </Text>
        {channels.map((channel) => (
          <View key={channel.key}>
            <View style={styles.pill}>
              <Text style={styles.name}>{t(`payment.channel.${channel.key}`)}</Text>
            </View>
            <View style={styles.logos}>
              {logosOf(channel).map(({ key, icon }) => (
                <ImagesAll key={key} icon={icon} width={30} height={20} style={styles.logo} />
              ))}
            </View>
          </View>
        ))}
      </WrapContent>
      <Footer />
    </View>
  );
});

/**
 * A logo takes 20 + 2 × 6 = 32 in height, the same as the `minHeight` of `logos`, so a channel
 * without logos still keeps the height of one line.
 */
const useStyles = themedStyles(({ typography }) => ({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  panel: { gap: 16 },
  pill: { alignSelf: 'flex-start', paddingHorizontal: 12, borderRadius: 24, borderWidth: 1, borderColor: '#acbcc8' },
  name: { color: typography.textDisable },
  logos: { flexDirection: 'row', flexWrap: 'wrap', minHeight: 32 },
  logo: { marginVertical: 6, marginHorizontal: 8 },
}));
