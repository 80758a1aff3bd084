/*
 * Shows the receipt of a payment from the route's parameters alone: amount, booking number,
 * channel, reference and date. No payment detail is fetched or taken from a store, so whoever
 * opens the screen must hand over finished values. The body turns them into texts, `Detail` lays
 * out the labelled lines of the breakdown, and the footer button gives the booking number back
 * through `onMyBooking`. Screen and `Detail` share the themed styles at the end.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { Row } from '@/common/components/Base/layout/Row';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { useAppReview } from '@/common/functions/hook/useAppReview';
import { useKeepOnlyRoutes } from '@/common/functions/hook/useKeepOnlyRoutes';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { Datetime } from '@/core/locale/Datetime';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingFooter } from '@/modules/checkout/components/BookingFooter';
import { ImagesAll } from '../components/ImagesAll';
import { WrapContent, WrapDetailBooking } from '../components/panels';
import { useNavigateBar } from '../hooks/useNavigateBar';
import { useResultAnnounced } from '../hooks/useResultAnnounced';
import { PAYMENTSTACK, type PaymentScreenProps } from '../routes';

/**
 * The route's name picks the parameter type, so a change to the parameters in the routes shows up
 * here as a type error.
 */
type Props = PaymentScreenProps<'PaymentSuccessful'>;

/** Confirms what was paid. */
export function PaymentSuccessful({ navigation, route }: Props) {
  // `paid` gathers what is not named before it; the booking number, the transaction's reference
  // and its time are read from it below. `successScreen`, `onMyBooking` and `steps` may be
  // missing: each is read with `?.`, so the screen still renders without them.
  const { price, currency, paymentType, mailReceipt, successScreen, onMyBooking, steps, ...paid } = route.params;
  // The way back leads out of the payment: what lay below is closed, and with it the payment screen.
  useKeepOnlyRoutes(navigation, PAYMENTSTACK.PaymentSuccessful);
  useNavigateBar();
  useAppReview({ mounted: true, isReadyState: true });
  const { t } = useTranslation();
  const styles = useStyles();
  // One string serves both the announcement and the visible heading, so what is heard and what is
  // read cannot drift apart.
  const title = t('payment.channel.success.title');
  useResultAnnounced(title);
  // Without steps the list is empty and the current step is 0. With three labels `currentStep`
  // becomes 3, one beyond the last index, where the screen for a refused card passes 2.
  const labels = steps?.steps ?? [];
  // The key is put together from the channel's type at run time, so a search for a full key does
  // not lead here. The bare type goes along as second argument.
  const type = t(`payment.channel.${paymentType.type}`, paymentType.type);
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ScrollViewWapper>
        <ProgressSteps steps={labels} currentStep={labels.length} />
        <ContainerShadow>
          <MainLayout style={styles.body}>
            <SVGBase xml={successScreen?.icon} />
            <Text role="heading" aria-level={2} weight="bold" centered style={styles.title}>
              {title}
            </Text>
            <Text weight="bold" centered style={styles.amount}>{` ${moneyText(price)} ${currency}`}</Text>
            <WrapContent isFull style={styles.panel}>
              <WrapDetailBooking>
                <Detail label={t('payment.channel.IDBooking')} value={paid.bookingID} />
                <Detail label={t('payment.channel.success.payment.type')} value={type}>
                  <ImagesAll icon={paymentType.iconType} width={25.86} height={20} />
                </Detail>
                <Detail label={t('payment.channel.ref', { no: 1 })} value={paid.transactionRef} />
                <Detail
                  label={t('payment.channel.success.transaction.date')}
                  value={Datetime.toDDMMMYYYYLocaltime(paid.transactionDateTime)}
                />
                <View style={styles.provider}>
                  <SVGBase uri={ConfigurationManager.get('payment.by')} />
                </View>
              </WrapDetailBooking>
            </WrapContent>
            <Text centered>
              {`${t('payment.successful.mailReceipt')} `}
              <Text underline style={styles.mail}>
                {mailReceipt}
              </Text>
            </Text>
          </MainLayout>
        </ContainerShadow>
      </ScrollViewWapper>
      <BookingFooter text={t('payment.channel.my.booking')} onPress={() => onMyBooking?.(true, paid.bookingID)} />
    </SafeAreaWrapperContent>
  );
}

/**
 * Children stand before the value in the same row, which puts the payment icon to the left of the
 * channel's name. The lines without children show their text alone.
 */
function Detail({ label, value, children }: { label: string; value: string; children?: ReactNode }) {
  const styles = useStyles();
  return (
    <Row ifJusBetween style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.value}>
        {children}
        <Text weight="semibold" right style={styles.valueText}>
          {value}
        </Text>
      </View>
    </Row>
  );
}

/**
 * Both `value` and `valueText` need `flexShrink: 1`, because React Native does not shrink items by
 * default: a long reference then wraps within its column instead of pushing beyond the row.
 */
const useStyles = themedStyles(({ typography }) => ({
  body: { alignItems: 'center', gap: 8 },
  title: { fontSize: FontManager.small },
  amount: { fontSize: FontManager.extraHeader, color: typography.textComplete },
  panel: { marginVertical: 16 },
  row: { gap: 16 },
  label: { color: typography.textDisable },
  value: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  valueText: { flexShrink: 1 },
  provider: { height: 44, justifyContent: 'center' },
  mail: { color: typography.textTextLink },
}));
