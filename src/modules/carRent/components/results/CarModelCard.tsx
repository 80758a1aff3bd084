/*
 * Shows one model of the results with its picture, company logos, facilities and lowest price.
 * CarPriceManager turns the price and the number of rental days into the amounts shown, and the
 * sign-in state decides the wording of the saving and what the price area does. A press on the
 * card hands the item to the parent, while a guest's press on the prices leads to sign-in with the
 * car list as the way back.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Card, CardButton } from '@/common/components/Base/Card';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { UnseenText } from '@/common/components/Base/UnseenText';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { ProductPriceView } from '@/common/components/UI/priceBars/ProductPriceView';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { TagKudora } from '@/modules/loyalty/points/components/TagKudora';
import { CarIconManager } from '../../managers/CarIconManager';
import { CarPriceManager } from '../../managers/CarPriceManager';
import type { CarSeracheModels } from '../../models/results/CarSeracheModels';
import { Car } from '../../routes';
import { FittedImage } from '../FittedImage';
import { useCarStyles } from '../useCarStyles';
import { SpecialInfo } from './SpecialInfo';

type Props = { item: CarSeracheModels; onPress: (item: CarSeracheModels) => void };

/**
 * How many company logos are shown before the rest become a number: 5 companies give two logos and
 * "+3", 2 companies give no number.
 */
const LOGOS = 2;
/** On a narrower screen the member's tag and the prices do not fit side by side. */
const ONE_LINE_FROM = 390;

/** A model of the list, with its lowest price. */
export const CarModelCard = observer(function CarModelCard({ item, onPress }: Props) {
  const { isAuthenticated } = useStores().AuthStore;
  const { t } = useTranslation();
  const car = useCarStyles();
  const styles = useStyles();
  // days goes into each price call below, so the amounts on the card rest on the same rental
  // length.
  const { modelLowestPricePayNow: price, rentalAmountDay: days, modelCurrencyCode: currency, companyList } = item;
  const choose = () => onPress(item);
  // Holds false when a member saves nothing, and is then passed on as undefined so that no
  // promotion appears. The check formats the saving first, so it judges the amount for these days
  // and not the raw field.
  const saving = CarPriceManager.priceFormatNumber(price.savedMember, days) > 0 && {
    price: CarPriceManager.getPromotionAuthen(price, days),
    currency,
    text: t(isAuthenticated ? 'car.price.tag.saving' : 'car.price.tag.member'),
    subject: item.model,
  };
  // Used twice: in the visible prices, and as unseen text inside the CardButton, because the
  // visible prices lie outside that button.
  const sellingPrice = CarPriceManager.getPriceAuthen(price, days);
  // Empty when prices are not per day, which also turns isPerUnit off.
  const unit = CarPriceManager.checkIsPerDay() ? t('common.car.day') : '';
  // ProductPriceView stays outside the CardButton because it has its own press for a guest. For a
  // member that press is undefined.
  return (
    <Card testID="car" onPress={choose} holdsButtons style={styles.card}>
      <CardButton onPress={choose} style={styles.content}>
        <View style={car.row}>
          <Text weight="bold" numberOfLines={1} style={[car.fill, car.large]}>
            {item.model}
          </Text>
          {companyList.slice(0, LOGOS).map(({ companyName, companyLogoUrl }) => (
            <FittedImage key={companyName} uri={companyLogoUrl} width={52} height={26} radius={4} />
          ))}
          {companyList.length > LOGOS && (
            <View style={styles.more}>
              <Text style={car.note}>{`+${companyList.length - LOGOS}`}</Text>
            </View>
          )}
        </View>
        <UnseenText>{`${priceText(sellingPrice, currency)}${unit}`}</UnseenText>
        <FittedImage uri={item.modelPictureUrl} width="100%" height={(CM.getScreenWidthWithMainPadding() - 24) / 3} />
        <SpecialInfo propertys={CarIconManager.facilityShort(item.facilities, 4)} />
        {price.kudora > 0 && (
          <TagKudora isAuthenticated={isAuthenticated} maxKudoraDiscount={price.kudora} currency={currency} />
        )}
      </CardButton>
      <HairlineDivider />
      <ProductPriceView
        type={isAuthenticated ? 'active' : 'inactive'}
        dataPrice={{
          sellingPrice,
          fullPrice: CarPriceManager.priceFormat(price.normal, days),
          currency,
          textPerUnit: unit,
          isPerUnit: !!unit,
        }}
        dataPromotion={saving || undefined}
        onPress={isAuthenticated ? undefined : () => signInAndReturn(Car.CarList)}
        style={styles.prices}
        containerPriceStyle={[styles.price, CM.screenWidth() < ONE_LINE_FROM && styles.below]}
      />
    </Card>
  );
});

/**
 * The prices may wrap. On a screen of 375, which is under ONE_LINE_FROM, below gives the price
 * block the full width and so a line of its own; at 390 it keeps its natural width beside the tag.
 */
const useStyles = themedStyles(({ background }) => ({
  card: { gap: 8, marginBottom: 16 },
  content: { gap: 8 },
  more: {
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: background.disabled,
  },
  prices: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  price: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  below: { flexBasis: '100%' },
}));
