/*
 * Draws a marked activity as a low card, with the picture on the left and the name, place and
 * price beside it. The like button is a sibling of the card and not a child, which keeps it
 * outside the card's own press handling. Membership affects only which selling price is asked for.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ProductPriceView } from '@/common/components/UI/priceBars/ProductPriceView';
import type { ModelActivitiesList } from '../../models/ModelActivitiesList';
import { placeLine } from '../../models/placeLine';
import { ActivitiesImageError } from '../ActivitiesImageError';
import { ActivitiesLike } from '../ActivitiesLike';
import { IconLine } from '../IconLine';

type Props = { item: ModelActivitiesList; isMember: boolean; onPress: () => void };

export function ActivitiesFavoriteCard({ item, isMember, onPress }: Props) {
  const { activityName, image, amountFrom, currency } = item;
  const styles = useStyles();
  // The first picture stands for the activity. Without pictures this is undefined, and the card
  // shows an icon on the grey of the picture box.
  const picture = image[0]?.cardUrl;
  // An activity that was marked while it was sold out has no price.
  const sellingPrice = amountFrom.sellingPrice(isMember);
  // The price is left out unless it is above 0. The comparison matters: a bare 0 before && would
  // itself be rendered, and React Native does not allow a number outside a text element.
  return (
    <View testID="favourite">
      <Card onPress={onPress} style={styles.card}>
        <View style={styles.picture}>
          {picture ? (
            <ActivitiesImageError uri={picture} />
          ) : (
            <SVGBase xml={ImageManager.v2.icon64.Activities_64px} style={styles.icon} />
          )}
        </View>
        <View style={styles.words}>
          <TextStyled weight="bold" size="textSmall" numberOfLines={1}>
            {activityName}
          </TextStyled>
          <IconLine icon="Location_Fill_16px" text={placeLine(item)} numberOfLines={1} />
          {sellingPrice > 0 && (
            <ProductPriceView
              dataPrice={{ sellingPrice, fullPrice: amountFrom.sellingDashPrice, currency }}
              style={styles.price}
            />
          )}
        </View>
      </Card>
      <ActivitiesLike activitie={item} isSmall isFavCard />
    </View>
  );
}

/**
 * The card has no padding, so the picture reaches its edge and needs the round corners on the left
 * itself. The automatic top margin of the price pushes it to the bottom of the column, whatever
 * the lines above it take up.
 */
const useStyles = themedStyles(({ background }) => ({
  card: { flexDirection: 'row', marginBottom: 12, padding: 0 },
  picture: {
    width: 100,
    height: 120,
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    backgroundColor: background.disabled,
  },
  icon: { alignSelf: 'center', marginTop: 28 },
  words: { flex: 1, gap: 2, padding: 12, paddingLeft: 16 },
  price: { marginTop: 'auto' },
}));
