/*
 * Wraps the priced picture in a card that can be pressed, in two forms: a tall one with name and
 * caption for the album, and a small one with the picture alone. The small one takes the name as
 * its accessibility label only at a price of 0, as otherwise the badge brings text of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { TextStyled } from '@/common/components/Base/TextStyled';
import type { WallpaperItem } from '../Album';
import { PricedPicture } from './PricedPicture';

type Props = { wallpaper: WallpaperItem; onPress: () => void };

/** A card of the album. */
export const Thumbnail = ({ wallpaper, onPress }: Props) => (
  <Card radiusSize="large" onPress={onPress} style={styles.card}>
    <View style={styles.picture}>
      <PricedPicture wallpaper={wallpaper} />
    </View>
    <WallpaperCaption wallpaper={wallpaper} />
  </Card>
);

/** A small card without words, under another picture. */
export const SuggestThumbnail = ({ wallpaper, onPress }: Props) => (
  <Card
    radiusSize="large"
    accessibilityLabel={wallpaper.redeem_point ? undefined : wallpaper.name}
    onPress={onPress}
    style={[styles.card, styles.small]}
  >
    <PricedPicture isSmall wallpaper={wallpaper} />
  </Card>
);

export const WallpaperCaption = ({ wallpaper }: Pick<Props, 'wallpaper'>) => (
  <View style={styles.caption}>
    <TextStyled weight="bold" size="small" numberOfLines={1}>
      {wallpaper.name}
    </TextStyled>
    <TextStyled color="textBody">{wallpaper.caption}</TextStyled>
  </View>
);

/**
 * PricedPicture fills its box, so the heights are fixed here. Two small cards take 2 × 48.8% =
 * 97.6% of a row, which leaves 2.4% between them.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  picture: { height: 201 },
  small: { width: '48.8%', height: 150 },
  caption: { paddingHorizontal: 16, paddingVertical: 12 },
});
