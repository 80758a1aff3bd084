/*
 * Shows one picture large, with its caption, a download button and the other pictures of the album
 * below. The route's parameters say what to load; the store fetches it, and a picture that has to
 * be paid for leads to an offer from the root store. Until the picture that was asked for is
 * there, the screen shows the loading sign. A press on another picture rebuilds the navigation
 * instead of stacking one more screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Loading } from '@/common/components/Base/loading/Loading';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { showPictures } from '@/common/components/UI/gallery/showPictures';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { settings } from '@/core/settings';
import { useScreenTitle } from '../../flow/useScreenTitle';
import { type LoyaltyScreenProps, Wallpaper, type WallpaperParams } from '../../routes';
import { SuggestThumbnail, WallpaperCaption } from '../components/Thumbnail';

export const WallpaperView = observer(function WallpaperView({
  navigation,
  route,
}: LoyaltyScreenProps<WallpaperParams>) {
  const wallpapers = useStores().WallpaperRootStore;
  const store = wallpapers.WallpaperViewUIStore;
  const { t } = useTranslation();
  const { id, tag, item_ref, redeem_point, name } = route.params ?? {};
  useScreenTitle(navigation, name);

  useEffect(() => {
    // A price of 0 is valid and must pass, so it is compared with undefined, while an empty id,
    // tag or item_ref closes the screen.
    if (!id || !tag || !item_ref || redeem_point === undefined) return navigation.goBack();
    void store.getWallpaper(tag, id, item_ref, redeem_point);
    // Drops the question when the screen closes or its parameters change, so that a late answer
    // makes no offer over another screen.
    return () => wallpapers.leave(Wallpaper.WallpaperView);
  }, [navigation, wallpapers, store, id, tag, item_ref, redeem_point]);

  // addListener returns the function that removes the listener, and the effect hands it on as its
  // cleanup. Coming back from a pincode check that was not completed fires focus, and the unpaid
  // picture closes. On a first visit no check is awaited, so nothing happens.
  useEffect(() => navigation.addListener('focus', () => wallpapers.closeIfUnpaid()), [navigation, wallpapers]);

  const { wallpaper } = store;
  // The store outlives the screen and may still hold the last picture during the first render,
  // before the effect has run. With '1' in the store and '2' in the parameters, the ids differ and
  // the loading sign stays.
  if (store.loading || !wallpaper || wallpaper.id !== id) return <Loading />;
  // A picture without an address of its own is shown, and enlarged, as the sample from the
  // settings.
  const imageUrl = wallpaper.image.url || settings.pictures.sampleWallpaper;
  // The picture on show is left out by its item_ref. Without an album there is nothing to suggest,
  // and the grid stays empty.
  const others = wallpapers.album?.wallpaper.filter((other) => other.item_ref !== item_ref);
  return (
    <ScrollViewWapper useInsetBottom showsVerticalScrollIndicator={false}>
      <View style={styles.page}>
        <Card radiusSize="large" style={styles.card}>
          <Touchable accessibilityLabel={wallpaper.name} onPress={() => showPictures([{ imageUrl }])}>
            <CachedImage source={{ uri: imageUrl }} resizeMode="cover" style={styles.picture} />
          </Touchable>
          <WallpaperCaption wallpaper={wallpaper} />
          <Button
            type="solid"
            size="large"
            text={t('item.redeem.button.download')}
            onPress={() => store.onPressDownload()}
            containerStyle={styles.download}
          />
        </Card>
        <TextStyled role="heading" aria-level={2} weight="bold" size="small">
          {t('item.redeem.text.suggest.for.you')}
        </TextStyled>
        <Row ifJusBetween style={styles.grid}>
          {others?.map((other) => (
            <SuggestThumbnail key={other.id} wallpaper={other} onPress={() => wallpapers.reopen(other)} />
          ))}
        </Row>
      </View>
    </ScrollViewWapper>
  );
});

/**
 * The grid wraps, which with the width of the small cards gives two in a row.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: { padding: 0, overflow: 'hidden' },
  picture: { width: '100%', height: 219 },
  download: { margin: 16, marginTop: 0 },
  grid: { flexWrap: 'wrap', rowGap: 8 },
});
