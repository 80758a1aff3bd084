/*
 * Shows an animation while a chain of short timers counts up to STEPS, then leaves the screen.
 * Without a path it goes back, with resetRoute the named route becomes the whole stack, and
 * otherwise that route replaces this one. RabbitView is the animation alone, exported with a size
 * that can be set.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/**
 * A number of timers, not a duration: each step also costs a render, so the wait lasts longer than
 * 200 ms.
 */
const STEPS = 200;

type Params = { LoadingScreen: { path?: string; resetRoute?: boolean } | undefined } & Record<
  string,
  object | undefined
>;

/** Shows the loading animation for a short while and then makes way for the route it was given. */
export function LoadingScreen({ navigation, route }: NativeStackScreenProps<Params, 'LoadingScreen'>) {
  const styles = useStyles();
  const { path, resetRoute } = route.params ?? {};
  const [step, setStep] = useState(0);

  // Each timer raises step, and the render that follows runs this effect again. Once step is 200,
  // the next timer navigates instead of counting.
  useEffect(() => {
    const timer = setTimeout(() => {
      if (step < STEPS) setStep(step + 1);
      else if (!path) navigation.goBack();
      else if (resetRoute) navigation.reset({ index: 0, routes: [{ name: path }] });
      else navigation.replace(path);
    }, 1);
    // Leaving early unmounts the screen and cancels the pending timer, so no navigation follows
    // later.
    return () => clearTimeout(timer);
  }, [step, path, resetRoute, navigation]);

  return (
    <SafeAreaWrapper style={styles.screen}>
      <MainLayout useInsetTop style={styles.middle}>
        <RabbitView />
      </MainLayout>
    </SafeAreaWrapper>
  );
}

type RabbitViewProps = { width?: number; height?: number; style?: StyleProp<ViewStyle> };

export function RabbitView({ width, height, style }: RabbitViewProps) {
  // A width or height of 0 also becomes 120, as || replaces any falsy value.
  return <LoadingView type="loading" width={width || 120} height={height || 120} style={style} />;
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
