/*
 * Shows the quotation for the chosen offers in a bottom sheet: banners with travellers and fares,
 * then charges and discount, above a bar with the total and the button to go on. The outer
 * component derives the fares, currency and head count once and hands them to `Summary`, which
 * groups and sums them. While the price is loading or absent a skeleton takes the place of the
 * summary. Nothing is stored here: a new quotation simply leads to new sums.
 */
import { View } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { TopContentPriceBar } from '@/common/components/UI/priceBars/TopContentPriceBar';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { sumOf } from '@/core/sumOf';
import { Rect, Skeleton } from '@/platform/views/Skeleton';
import type { QuotationResponse } from '../../models/booking/QuotationResponse';
import type { SearchResult } from '../../models/results/SearchResult';
import type { FareResponse } from '../../models/trip/FareResponse';
import { bannerRow } from '../bannerRow';
import { FlightInformationBannerOutline } from '../FlightInformationBannerOutline';

type Props = {
  visible: boolean;
  /** The price is being asked for. */
  loading: boolean;
  /** An offer for each journey of the reservation. */
  data: readonly SearchResult[];
  /**
   * Absent until a price has come. The fares then count as an empty list, the currency as an empty
   * text and the total as 0.
   */
  quotation?: QuotationResponse;
  /** One fare for both journeys. */
  isSplitFlight: boolean;
  onClose: () => void;
  onSubmit: () => void;
};

const grouped = NumberFormat.numberWithCommas;

/** What the chosen flights cost, before the travellers are named. */
export function FlightSelectedSummaryModal(props: Props) {
  const { visible, loading, quotation, onClose, onSubmit } = props;
  const { t } = useTranslation();
  const fares = quotation?.fares ?? [];
  const currency = quotation?.currency.code ?? '';
  // The quotation holds one fare per traveller and journey, so just the first journey is counted.
  // Two travellers on a return trip have four fares, and counting them all would double the party.
  const totalPassenger = fares.filter(({ journeyIndex }) => journeyIndex === 0).length;
  // Both conditions matter: an earlier quotation may still be at hand while a new one loads, and
  // its details must not be shown as current.
  const isReady = !loading && quotation;
  return (
    <ModalBottom
      visible={visible}
      onClose={onClose}
      unSafeAreaView
      modalProps={{ label: t('flight.modal.summary.title') }}
    >
      <MainPriceBar
        renderTop={
          <TopContentPriceBar>
            {isReady ? <Summary {...props} fares={fares} currency={currency} /> : <Placeholder />}
          </TopContentPriceBar>
        }
        dataContent={{
          value: grouped(quotation?.totalSellingPrice ?? 0),
          currency,
          subValue: t('flight.modal.summary.total.amount', { totalPassenger, count: totalPassenger }),
        }}
        loading={loading}
        disabledSubmit={loading}
        onSubmit={onSubmit}
      />
    </ModalBottom>
  );
}

/**
 * Takes the place of the title and one banner while the price loads. The height of 116 is where
 * the lower block ends: it starts at 36 and is 80 high.
 */
function Placeholder() {
  const width = CM.screenWidth() - 32;
  return (
    <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={116}>
      <Rect x={0} y={4} width={128} height={16} rx={8} />
      <Rect x={0} y={36} width={width} height={80} rx={8} />
    </Skeleton>
  );
}

type SummaryProps = Pick<Props, 'data' | 'isSplitFlight'> & { fares: readonly FareResponse[]; currency: string };

function Summary({ data, isSplitFlight, fares, currency }: SummaryProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const rows = data.map(bannerRow);
  // Groups the rows into banners: a shared fare puts both journeys into one, [[a, b]], and
  // separate fares give one each, [[a], [b]]. The length check keeps empty data from making a
  // banner without rows.
  const banners = isSplitFlight && rows.length > 0 ? [rows] : rows.map((row) => [row]);
  // Summed over all travellers and journeys, like the charges below, so these lines belong to the
  // whole booking and not to a single banner.
  const discount = sumOf(fares, (fare) => fare.totalDiscount);
  // A charge whose sum is 0 gets no line. With 100 tax and a 20 service fee for one traveller,
  // both lines appear.
  const charges = [
    { key: 'flight.modal.summary.tax.and.fee', amount: sumOf(fares, (fare) => fare.tax) },
    { key: 'flight.modal.summary.processing.fee', amount: sumOf(fares, (fare) => fare.appServiceFee) },
  ];
  return (
    <>
      <Title type="normal" text={t('flight.modal.summary.title')} />
      <ScrollViewWapper style={[styles.legs, { maxHeight: CM.screenHeight() / 2 }]} contentContainerStyle={styles.gap}>
        {banners.map((journeys, leg) => {
          // The banner's position doubles as the journey index, so `data` must be in journey
          // order. With a shared fare there is just banner 0, which counts the first journey's
          // fares: for 2 travellers at 4,000 and a second journey at 0 it shows 2 and 8,000.
          // Matching both journeys there would count each traveller twice.
          const ofLeg = fares.filter(({ journeyIndex }) => journeyIndex === leg);
          // The amount sums `fullFarePrice`, whereas the bar shows the quotation's
          // `totalSellingPrice`. Charges and discount are listed separately below, so banners need
          // not add up to the total.
          return (
            <FlightInformationBannerOutline
              key={`flight-summary-${String(leg)}`}
              data={journeys}
              numberOfPassenger={ofLeg.length}
              amount={grouped(
                sumOf(ofLeg, (fare) => fare.fullFarePrice),
                false,
              )}
            />
          );
        })}
      </ScrollViewWapper>
      {charges
        .filter(({ amount }) => amount > 0)
        .map(({ key, amount }) => (
          <View key={key} style={styles.row}>
            <Text weight="semibold" style={styles.title}>
              {t(key)}
            </Text>
            <Text weight="semibold">{`${grouped(amount)} ${currency}`}</Text>
          </View>
        ))}
      {discount > 0 && (
        <View style={[styles.row, styles.discount]}>
          <Text style={[styles.title, styles.saved]}>{t('flight.modal.summary.discount')}</Text>
          <Text style={styles.saved}>{`-${grouped(discount)} ${currency}`}</Text>
        </View>
      )}
    </>
  );
}

/**
 * `legs` does not grow, so a short list takes just the height it needs; the `maxHeight` of half
 * the screen set above makes a longer one scroll, which keeps the charges and the price bar in
 * view.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  legs: { flexGrow: 0, marginVertical: 8 },
  gap: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 2 },
  title: { flex: 1, fontSize: FontManager.textSmall },
  discount: { marginTop: 4, paddingHorizontal: 8, borderRadius: 8, backgroundColor: background.disabled },
  saved: { color: typography.textError },
}));
