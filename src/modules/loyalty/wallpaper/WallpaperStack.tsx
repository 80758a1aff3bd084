/*
 * Declares the navigator of the album and of the single picture, and opens on the album. Each
 * screen is handed over by a getComponent function and gets its first header from a translation
 * key.
 */
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { Wallpaper } from '../routes';
import { MianWallpaper } from './screens/MianWallpaper';
import { WallpaperView } from './screens/WallpaperView';

const Stack = createStack();

export const WallpaperStack = () => (
  <Stack.Navigator initialRouteName={Wallpaper.MianWallpaper}>
    <Stack.Screen
      name={Wallpaper.MianWallpaper}
      getComponent={() => MianWallpaper}
      options={titled('wallpaper.title.header')}
    />
    <Stack.Screen
      name={Wallpaper.WallpaperView}
      getComponent={() => WallpaperView}
      options={titled('wallpaper.view.title.header')}
    />
  </Stack.Navigator>
);
