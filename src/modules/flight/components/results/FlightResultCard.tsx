/*
 * Lays out one offer as a card: its journeys in a main button, then tags with a detail button,
 * what points can take off, and the price bar. `isAuthen` decides much of the lower half: the
 * wording for points, whether the price tag tells a saving or a member price, whether it can be
 * pressed, and whether a promotion countdown is shown. The card passes its own `data` to the
 * handler of the part that was pressed. Amounts are read from the offer's fare and its display
 * prices, so all parts follow the same price mode.
 */
import { memo } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card, CardButton } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { UnseenText } from '@/common/components/Base/UnseenText';
import { ProductPriceView } from '@/common/components/UI/priceBars/ProductPriceView';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { TagShowUseKudora } from '@/modules/loyalty/points/components/TagShowUseKudora';
import { FlightDatetime } from '../../models/FlightDatetime';
import type { SearchResult } from '../../models/results/SearchResult';
import { AirlineInformation } from './AirlineInformation';
import { Dashes } from './Dashes';
import { PromotionCountdownBanner } from './PromotionCountdownBanner';
import { RouteInformation } from './RouteInformation';
import { TagList } from './TagList';

type Handler = (offer: SearchResult) => void;

/** What tells an offer from the others in a few words: "Lanna Air 07:05". */
const nameOf = ({ airline, flightTime }: SearchResult) =>
  `${airline.name} ${FlightDatetime.time(flightTime.departureDatetime)}`;

/**
 * `memo` compares these props one by one by identity. A parent that makes new handlers or a new
 * `style` object at each render makes the card draw again, and a change made inside the same
 * `data` object does not by itself cause a redraw.
 */
type Props = {
  data: SearchResult;
  /** The traveller is signed in. */
  isAuthen: boolean;
  /** Chosen for its leg. */
  isSelected: boolean;
  /** They get the offer of this very card: the list may have moved on since it was drawn. */
  onPress: (offer: SearchResult, press: GestureResponderEvent) => void;
  /**
   * Opens the detail without choosing the offer: a press on this button must not reach `onPress`
   * as well.
   */
  onPressDetail: Handler;
  /** The member price, for guests. */
  onPressPromo: Handler;
  style?: StyleProp<ViewStyle>;
};

/** An offer in the result list. */
export const FlightResultCard = memo(function FlightResultCard(props: Props) {
  const { data, isAuthen, isSelected, onPress, onPressDetail, onPressPromo, style } = props;
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // Shared by the card and the main button within it, so that both show the same selection and do
  // the same on a press. One press must still lead to one call of `onPress`.
  const choice = { selected: isSelected, onPress: (press: GestureResponderEvent) => onPress(data, press) };
  return (
    <Card {...choice} holdsButtons testID="offer" style={[styles.card, style]}>
      <CardButton {...choice}>
        {data.journeys.map((journey) => (
          <View key={journey.routeString} style={styles.journey}>
            <AirlineInformation journey={journey} />
            <RouteInformation journey={journey} />
          </View>
        ))}
        <UnseenText>{priceText(data.shownPrice, data.fareDetail.currency.code)}</UnseenText>
      </CardButton>
      <Dashes />
      <View style={styles.tags}>
        <TagList data={data} style={styles.fill} />
        <Touchable
          accessibilityLabel={`${t('flight.search.button.detail')}, ${nameOf(data)}`}
          hitSlop={10}
          onPress={() => onPressDetail(data)}
          style={styles.detail}
        >
          <Text style={styles.detailText}>{t('flight.search.button.detail')}</Text>
          <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} color={icon.fillPrimary} />
        </Touchable>
      </View>
      <Points data={data} isAuthen={isAuthen} />
      <Price data={data} isAuthen={isAuthen} onPress={isAuthen ? undefined : () => onPressPromo(data)} />
      {isAuthen && <PromotionCountdownBanner promotionCode="first.sign.up.promotion" isSelected={isSelected} />}
    </Card>
  );
});

/** What points can take off. */
function Points({ data, isAuthen }: Pick<Props, 'data' | 'isAuthen'>) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { currency, routeFare } = data.fareDetail;
  const discount = routeFare.availableKudoraDiscount;
  // Zero or less means points take nothing off, and the whole line is left out rather than shown
  // with a 0.
  if (discount <= 0) return null;
  const key = isAuthen ? 'product.use.with.kudora.tag.value' : 'product.use.with.kudora.tag.value.not.login';
  // The currency is put in by its translated name, looked up under the lower-case code: "THB"
  // becomes the key "thb".
  const values = {
    value: wholeAmount(discount),
    currency: t(currency.code.toLowerCase()),
  };
  return <TagShowUseKudora isAuthen text={t(key, values)} textWeight="medium" textStyle={styles.points} />;
}

/**
 * Turns the fare into what the price bar shows. A member gets the saving as an active tag and a
 * guest the member price as an inactive one; just the guest's bar receives a press handler.
 */
function Price({ data, isAuthen, onPress }: Pick<Props, 'data' | 'isAuthen'> & { onPress?: () => void }) {
  const styles = useStyles();
  const { routeFare, currency } = data.fareDetail;
  // `onTop` is the part that the displayed price leaves out. With fares advertised without tax, a
  // price of 1290 with 300 tax gives `sellingPrice` 990 and `onTop` 300.
  const { sellingPrice, tax: onTop } = data.sellingPriceAndTaxWithGimmick;
  const { sellingPrice: fullPrice } = data.fullPriceAndTaxWithGimmick;
  // For a member this is the saving: 1500 - 1200 = 300. For a guest it is the member price,
  // brought to the same basis as the selling price beside it: 1200 - 300 = 900 next to 990.
  // Without that subtraction a price with tax would stand beside one without.
  const promoted = isAuthen ? fullPrice - sellingPrice : routeFare.kudoraPrice - onTop;
  // Prices that were found for a guest save a member nothing. A member price of 0 is one: the tax comes on top.
  const hasTag = routeFare.discountIfLogin > 0 && (isAuthen ? promoted > 0 : promoted >= 0);
  // A full price of 0 stands for "no old price", so an offer that saves nothing shows one amount
  // instead of the same amount twice. The promotion is left undefined when no tag is due, and its
  // `subject` lets the tag's label name the offer it belongs to.
  return (
    <ProductPriceView
      type={isAuthen ? 'active' : 'inactive'}
      dataPrice={{ sellingPrice, fullPrice: routeFare.savedPrice > 0 ? fullPrice : 0, currency: currency.code }}
      dataPromotion={hasTag ? { price: promoted, currency: currency.code, subject: nameOf(data) } : undefined}
      onPress={onPress}
      style={styles.price}
    />
  );
}

/**
 * The radius of `detail` is half its height of 24, which rounds its ends fully. Together with the
 * `hitSlop` of 10 on each side, the button can be touched over a height of 44.
 */
const useStyles = themedStyles(({ button, typography }) => ({
  card: { marginBottom: 16 },
  journey: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 68, marginBottom: 12 },
  tags: { flexDirection: 'row', alignItems: 'center', minHeight: 24, marginTop: 8 },
  fill: { flex: 1 },
  detail: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 24,
    paddingLeft: 10,
    paddingRight: 4,
    borderRadius: 12,
    backgroundColor: button.disable,
  },
  detailText: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textButton },
  points: { fontSize: FontManager.bage },
  price: { minHeight: 32, marginTop: 4 },
}));
