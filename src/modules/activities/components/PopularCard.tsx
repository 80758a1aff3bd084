/*
 * Draws one activity as a card of fixed width, with its picture on top and its title, place and
 * prices below. The picture and the second price are left out when their values are missing or
 * zero, while the space for the picture stays. IconLine draws the place, and priceText formats
 * both amounts in the currency the caller passes.
 */
import { View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { RemotePicture } from '@/platform/views/RemotePicture';
import type { Popular } from '../models/content';
import { IconLine } from './IconLine';

type Props = {
  popular: Pick<Popular, 'image' | 'title' | 'location' | 'sellingPrice' | 'netPrice'>;
  currency: string;
  onPress?: () => void;
};

/** An activity as a small upright card, for a row of them. */
export function PopularCard({ popular, currency, onPress }: Props) {
  const { image, title, location, sellingPrice, netPrice } = popular;
  const styles = useStyles();
  // The test netPrice > 0 yields a boolean, so a price of 0 leaves nothing behind, where a bare 0
  // would be rendered outside a text. With a sellingPrice of 900 and a netPrice of 1000, the 900
  // stands first and the 1000 follows in brackets, struck through.
  return (
    <Card radiusSize="large" onPress={onPress} style={styles.card}>
      <View style={styles.picture}>
        {!!image && <RemotePicture uri={image} resizeMode="cover" style={styles.fill} />}
      </View>
      <View style={styles.words}>
        <TextStyled weight="semibold" size="extraSmall" numberOfLines={2} style={styles.fill}>
          {title}
        </TextStyled>
        <IconLine icon="Location_Fill_16px" iconSize={16} text={location} color="textPlaceholder" numberOfLines={1} />
        <View style={styles.prices}>
          <TextStyled weight="bold" size="extraSmall" color="textTextLink">
            {priceText(sellingPrice, currency)}
          </TextStyled>
          {netPrice > 0 && (
            <TextStyled strikethrough weight="bold" size="bage" color="textDisable">
              {`(${priceText(netPrice, currency)})`}
            </TextStyled>
          )}
        </View>
      </View>
    </Card>
  );
}

/**
 * The card has no padding so that the picture reaches its edges, which is why the picture rounds
 * its own upper corners and the words bring their own padding.
 */
const useStyles = themedStyles(({ background }) => ({
  card: { width: 170, minHeight: 220, marginRight: 8, marginVertical: 8, padding: 0 },
  picture: {
    height: 130,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: background.disabled,
  },
  words: { flexGrow: 1, gap: 2, padding: 8 },
  fill: { flexGrow: 1 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
}));
