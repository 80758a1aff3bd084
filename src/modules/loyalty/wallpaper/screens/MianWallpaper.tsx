/*
 * Shows the cards of one album, which the tag in the route's parameters names. An effect has the
 * store load it, and the observer renders again as loading and album change. A press stores the
 * chosen picture through select, whose result becomes the parameters of the next screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useStores } from '@/common/functions/hook/useStores';
import { useScreenTitle } from '../../flow/useScreenTitle';
import { type AlbumParams, type LoyaltyScreenProps, Wallpaper } from '../../routes';
import { Thumbnail } from '../components/Thumbnail';

export const MianWallpaper = observer(function MianWallpaper({ navigation, route }: LoyaltyScreenProps<AlbumParams>) {
  const wallpapers = useStores().WallpaperRootStore;
  const store = wallpapers.MianWallpaperUIStore;
  const { tag, skip } = route.params ?? {};
  const isHeld = skip === true; // a link can only hand over texts
  // The title is blank during a load, so the name of the album shown before does not stand over
  // the new one.
  useScreenTitle(navigation, store.loading ? '' : store.album?.name);

  useEffect(() => {
    // Placed below a picture by reopen, the screen shows the album that the store already holds.
    // It asks for nothing, so it has no question to drop either.
    if (isHeld) return undefined;
    if (!tag) return navigation.goBack();
    void store.getWallpapers(tag);
    // Runs on closing and also before another tag is loaded, so an answer to the old question is
    // dropped first.
    return () => wallpapers.leave(Wallpaper.MianWallpaper);
  }, [navigation, wallpapers, store, tag, isHeld]);

  if (store.loading) return <Loading />;
  return (
    <ScrollViewWapper useInsetBottom showsVerticalScrollIndicator={false}>
      <View style={styles.list}>
        {store.album?.wallpaper.map((wallpaper) => (
          <Thumbnail
            key={wallpaper.id}
            wallpaper={wallpaper}
            onPress={() => navigation.navigate(Wallpaper.WallpaperView, wallpapers.select(wallpaper))}
          />
        ))}
      </View>
    </ScrollViewWapper>
  );
});

const styles = StyleSheet.create({ list: { gap: 16, padding: 16 } });
