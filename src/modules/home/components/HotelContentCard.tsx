/*
 * Draws a hotel as a card with its picture, name, place, stars and starting price, and a heart for
 * favourites. The heart lies beside the linked body and not inside it, so pressing it does not
 * follow the link. Its state comes from the shared favourites store, and a press hands that store
 * a record built from the item. The store has to be set up before the heart appears.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { ImageManager } from '@/common/assets/ImageManager';
import { CompactStarRating } from '@/common/components/Base/CompactStarRating';
import { Like } from '@/common/components/Base/Like';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import type { HotelFavEntry } from '@/modules/hotel/models/favourites/HotelData';
import type { HotelContentItem } from '../models/ContentHotel';
import { Linked } from './Linked';
import { Picture } from './Picture';
import { StartPrice } from './StartPrice';

type Props = { item: HotelContentItem; locale: string; stores: RootStore };

/** What the hotel feature keeps of a favourite. */
const favouriteRecord = (item: HotelContentItem, locale: string): HotelFavEntry => ({
  hotelId: item.refID,
  hotelName: item.title,
  image: item.imageLocale(locale),
  star: item.rate,
  regionName: item.subTitle,
  currencySymbol: CurrencyManager.getSymbol(item.currency),
  sellingPrice: item.startPrice,
});

/**
 * Title and place are translated for display, but the favourite record takes them as they are in
 * the item. Its image, by contrast, is the one for the locale at the time of the press.
 */
export const HotelContentCard = observer(function HotelContentCard({ item, locale, stores }: Props) {
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const styles = useStyles();
  const favourites = stores.HotelRootStore.HotelFavUIStore;
  // Holds the heart back until the favourites are set up; drawn earlier, it would ask a store that
  // cannot answer yet.
  const [isLoading, setLoading] = useState(true);
  // Each card makes this call when it mounts, on the same shared store. Later renders of the card
  // do not repeat it, as the store stays the same object.
  useEffect(() => {
    void favourites.setupHotelFav().then(() => setLoading(false));
  }, [favourites]);

  // An item without a refID gets no heart, because there is no id to look up or to keep. An item
  // without a link is still shown, but its body takes no touches.
  return (
    <View style={styles.card}>
      <Linked link={item.deeplink} style={styles.body}>
        <Picture uri={item.imageLocale(locale)} width={175} height={116} radius={16} isHead />
        <View style={styles.texts}>
          <Text weight="semibold" numberOfLines={1}>
            {t(item.title)}
          </Text>
          {!!item.subTitle && (
            <View style={styles.place}>
              <SVGBase
                xml={ImageManager.v2.icon16.Location_Fill_16px}
                width={16}
                height={16}
                color={icon.fillPrimary}
              />
              <Text numberOfLines={2} style={styles.subTitle}>
                {t(item.subTitle)}
              </Text>
            </View>
          )}
          <CompactStarRating reting={item.rate} style={styles.stars} />
        </View>
        <StartPrice price={item.startPrice} currency={item.currency} />
      </Linked>
      {!isLoading && !!item.refID && (
        <Like
          name={t(item.title)}
          isLike={favourites.checkFavoriteHotel(item.refID)}
          onPress={() => void favourites.setDataHotelFav(favouriteRecord(item, locale))}
        />
      )}
    </View>
  );
});

/**
 * The body and the texts grow, so in a card stretched beyond its content the spare height goes to
 * the texts and the price stays at the foot. The width of 175 and the radius of 16 are repeated in
 * the Picture above and have to change together with it.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  card: { width: 175, borderRadius: 16, backgroundColor: background.white, ...shadows.card },
  body: { flexGrow: 1 },
  texts: { flexGrow: 1, padding: 8, backgroundColor: background.whiteOverlay },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  subTitle: { flexShrink: 1, fontSize: FontManager.bage, color: typography.textBody },
  stars: { marginTop: 4 },
}));
