import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Loading } from '@/common/components/Base/loading/Loading';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { later, once, type Waiting } from '@/common/functions/later';
import { useTranslation } from '@/core/locale/useTranslation';
import { loadKits } from '@/platform/kits';

type Screens = typeof import('./lateScreens');

const load = once(async (): Promise<Screens> => {
  const [screens] = await Promise.all([import('./lateScreens'), loadKits()]);
  return screens;
});
const frames = new Map<keyof Screens, ComponentType>();

/** The screen of this name, which a browser may still have to fetch. Its module is evaluated when it first opens. */
export function lateScreen(name: keyof Screens): ComponentType {
  const choose = (screens: Screens) => screens[name] as ComponentType;
  const find = () => {
    const screens = load();
    return screens instanceof Promise ? screens.then(choose) : choose(screens);
  };
  const frame = frames.get(name) ?? later(find, NoScreen);
  frames.set(name, frame);
  return frame;
}

/** The first screen has drawn itself by then (ms). */
const AT_REST = 1000;

/** Fetches the later screens before anybody asks for one. */
export function useScreensAhead(): void {
  useEffect(() => {
    const fetch = async () => {
      await load();
    };
    const timer = setTimeout(() => fetch().catch(() => {}), AT_REST);
    return () => clearTimeout(timer);
  }, []);
}

function NoScreen({ again }: Waiting) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (!again) return <Loading />;
  return (
    <View style={styles.screen}>
      <Text centered>{t('app.screen.failed.text')}</Text>
      <Button type="outline" size="medium" text={t('app.screen.failed.again')} onPress={again} />
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, justifyContent: 'center', gap: 12, padding: 32, backgroundColor: background.white },
}));
