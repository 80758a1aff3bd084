/*
 * Lays the back, favourite and share buttons over the hotel's pictures. Route params give the
 * hotel id, the content store gives the hotel and its price, and the favourites store answers
 * whether the hotel is liked. Pressing the heart packs the content into a favourite record with
 * hotelFavData and hands it to setDataHotelFav, the same method the favourite card calls. The
 * caller supplies the fading style and the share action.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Animated, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Like } from '@/common/components/Base/Like';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { useHotelParams, useHotelScreen } from '../../hook/useHotelScreen';
import type { FadeStyle } from '../../hook/useStickyTop';
import type { HotelFavEntry } from '../../models/favourites/HotelData';
import type { HotelContentStore } from '../../stores/content/HotelContentStore';

/**
 * Copies out what a favourite card draws later without this page's store. The image is the first
 * popular picture, or undefined when there are none, and regionName carries the hotel's address.
 * The prices are those in the store at the moment of the press.
 */
const hotelFavData = (
  hotelId: string,
  { hotelContent: { hotelInfo }, HotelPrice }: HotelContentStore,
): HotelFavEntry => ({
  hotelId,
  searchId: '',
  hotelName: hotelInfo.hotelName,
  image: hotelInfo.popularImages[0]?.imageUrl,
  star: hotelInfo.hotelStar,
  regionName: hotelInfo.hotelAddress,
  currencySymbol: CurrencyManager.getSymbol(HotelPrice.currency),
  sellingPrice: HotelPrice.sellingPrice,
  strikethroughPrice: HotelPrice.strikethroughPrice,
});

type Props = { styleNavTopImage: FadeStyle; onShare: () => void };

/** The round buttons over the hotel's pictures. The heart waits for the hotel: a favourite keeps its name and picture. */
export const NavigationBar = observer(function NavigationBar({ styleNavTopImage, onShare }: Props) {
  const { hotelId } = useHotelParams();
  const { HotelContentStore: content } = useHotelScreen();
  const { HotelFavUIStore: favourites } = useStores().HotelRootStore;
  const navigation = useNavigation();
  const { top } = useInsets();
  const { t } = useTranslation();
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  // White is lost on the placeholder of a picture.
  const backColor = content.hotelContent.hotelInfo.popularImages.length > 0 ? ColorManager.white : fillPrimary;
  // Runs after the first render and again if the store object changes. The void makes the effect
  // return undefined, since React takes an effect's return value for its cleanup function.
  useEffect(() => void favourites.setupHotelFav(), [favourites]);
  // With box-none the bar itself takes no touches, so swipes between the buttons reach what lies
  // beneath. The bar starts 16 below the top inset: an inset of 44 gives a margin of 60. The
  // fading style comes last and so overrides the others. Without a hotelId just the back button
  // remains.
  return (
    <Animated.View pointerEvents="box-none" style={[styles.bar, { marginTop: top + 16 }, styleNavTopImage]}>
      <Touchable accessibilityLabel={t('navbar.back')} onPress={() => navigation.goBack()} style={styles.back}>
        <View style={[styles.round, styles.seeThrough]}>
          <SVGBase xml={ImageManager.v2.icon24.Left_24px} width={20} height={20} color={backColor} />
        </View>
      </Touchable>
      {!!hotelId && (
        <View style={styles.right}>
          {content.status === 'succeeded' && (
            <Like
              dissbleAbsolute
              isLike={favourites.checkFavoriteHotel(hotelId)}
              onPress={() => favourites.setDataHotelFav(hotelFavData(hotelId, content))}
            />
          )}
          <Touchable
            accessibilityLabel={t('hotel.button.share')}
            hitSlop={6}
            onPress={onShare}
            style={[styles.round, styles.white]}
          >
            <SVGBase xml={ImageManager.v2.icon20.Send_20px} width={20} height={20} />
          </Touchable>
        </View>
      )}
    </Animated.View>
  );
});

/**
 * A radius of 16 on a 32 square makes the circle. The back button's touch area is 60 by 40 around
 * that circle, while share widens its own by a hitSlop of 6 to 44 by 44.
 */
const useStyles = themedStyles(({ background }) => ({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  back: { width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
  right: { flexDirection: 'row', gap: 12, marginRight: MAIN_PADDINGHORIZONTAL },
  round: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16, ...shadows.round },
  seeThrough: { backgroundColor: 'rgba(255, 255, 255, 0.35)' },
  white: { backgroundColor: background.white },
}));
