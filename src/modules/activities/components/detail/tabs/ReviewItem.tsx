/*
 * Draws one review: the first letter of the name in a circle, the name and the age, the stars, the
 * texts and a row of picture tiles. At most four tiles are drawn, but a press hands showPictures
 * the whole gallery with the place of the tile, so the further pictures are within reach there.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { labelWithBadge } from '@/common/components/Base/labelWithBadge';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { showPictures } from '@/common/components/UI/gallery/showPictures';
import { StarRating } from '@/common/components/UI/StarRating';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { RemotePicture } from '@/platform/views/RemotePicture';
import type { Review } from './samples';

export function ReviewItem({ username, createdAt, rating, activity, comment, galleries }: Review) {
  const styles = useStyles();
  // No label is looked up in this component, so the result is dropped. The age below is worded in
  // LocaleManager.locale, which is read directly at render. It is measured against the moment of
  // drawing and no timer here moves it on.
  useTranslation();
  return (
    <View style={styles.review}>
      <View style={styles.avatar}>
        <TextStyled weight="bold" size="bage" color="textWhite">
          {username.charAt(0)}
        </TextStyled>
      </View>
      <View style={styles.body}>
        <View style={styles.head}>
          <TextStyled size="extraSmall">{username}</TextStyled>
          <TextStyled size="bage" color="textDisable">
            {DateManager.formatDistanceStrict(new Date(createdAt), new Date(), LocaleManager.locale, {
              addSuffix: true,
            })}
          </TextStyled>
        </View>
        <StarRating reting={rating} />
        <TextStyled size="bage" color="textDisable">
          {activity}
        </TextStyled>
        <TextStyled size="extraSmall">{comment}</TextStyled>
        <Galleries galleries={galleries} username={username} />
      </View>
    </View>
  );
}

/**
 * The tile at place TILES - 1 carries the count of further pictures, so the slice and the count
 * below both depend on this number.
 */
const TILES = 4;

/** The last tile stands for all further pictures. */
function Galleries({ galleries, username }: Pick<Review, 'galleries' | 'username'>) {
  const styles = useStyles();
  const { strokeWhite } = useTheme().color.icon;
  const { t } = useTranslation();
  // A tile is a little under a fifth of the window, which leaves room for the avatar and the
  // paddings. In a window 408 wide a tile is 80 wide and about 67 high, and four of them with
  // three gaps of 5 take 335.
  const width = useWindowDimensions().width / 5.1;
  return (
    <View style={styles.tiles}>
      {galleries.slice(0, TILES).map(({ imageUrl }, place) => {
        // Places count from 0, so the fourth tile has place 3. The number includes the picture on
        // that tile: six pictures give +3, for the fourth, fifth and sixth. With three or fewer no
        // tile gets this far, and the text stays empty.
        const more = place === TILES - 1 ? `+${galleries.length - place}` : '';
        // The tile shows no name of its own, so the spoken label is put together from the
        // picture's number, counted from 1, the count of further pictures if there is one, and the
        // reviewer.
        return (
          <Touchable
            key={imageUrl}
            accessibilityLabel={`${labelWithBadge(t('activities.review.picture', { number: place + 1 }), more)}, ${username}`}
            onPress={() => showPictures(galleries, place)}
            style={[styles.tile, { width, height: width / 1.2 }]}
          >
            <RemotePicture uri={imageUrl} resizeMode="cover" style={StyleSheet.absoluteFill} />
            {!!more && (
              <View style={styles.more}>
                <TextStyled size="extraSmall" color="textWhite">
                  {more}
                </TextStyled>
                <SVGBase xml={ImageManager.v2.icon24.image_24px} width={17} height={17} color={strokeWhite} />
              </View>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * In a tile the picture is placed absolutely and takes no room, so the flex of `more` spreads the
 * shade over the whole tile, on top of the picture because it is drawn later. The tile's hidden
 * overflow cuts both to the round corners.
 */
const useStyles = themedStyles(({ background, icon }) => ({
  review: {
    flexDirection: 'row',
    gap: 8,
    paddingTop: 8,
    paddingBottom: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: background.selected,
  },
  avatar: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: icon.fillPrimary,
  },
  body: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tiles: { flexDirection: 'row', gap: 5, marginTop: 8 },
  tile: { flexShrink: 1, overflow: 'hidden', borderRadius: 8 },
  more: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
}));
