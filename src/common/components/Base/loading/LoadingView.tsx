import { useEffect, useState } from 'react';
import { ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/common/functions/hook/useReducedMotion';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { useTheme } from '../theme/ThemeProvider';
import type { LoadingAnimation } from './LoadingAnimation';

type Props = {
  type?: 'loading' | 'loading_default';
  /** 40 by 40 when absent or 0. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

const LARGEST = 56;
const isWeb = Platform.OS === 'web';

let loaded: typeof LoadingAnimation | undefined;
/** Once one animation has played, the next ones do so at once. */
let hasPlayed = false;

/**
 * The animation's player, once it is there. A browser has to fetch it (2 MB), so there it must not compete with the
 * app's start, and a short wait is over before it would have come.
 */
function useAnimation(): typeof LoadingAnimation | undefined {
  const isReduced = useReducedMotion();
  const [Animation, setAnimation] = useState(() => loaded);
  useEffect(() => {
    if (Animation || isReduced !== false) return;
    let isDrawn = true;
    const load = async () => {
      if (isWeb && !DeeplinkManager.navigation.getState()) return;
      loaded = (await import('./LoadingAnimation')).LoadingAnimation;
      if (isDrawn) setAnimation(() => loaded);
    };
    const timer = setTimeout(() => void load().catch(() => {}), isWeb ? 500 : 0);
    return () => {
      isDrawn = false;
      clearTimeout(timer);
    };
  }, [Animation, isReduced]);
  return isReduced === false ? Animation : undefined;
}

/** Moves for as long as it is drawn: a plain busy mark until the animation of its `type` can play. */
export function LoadingView({ type, width, height, style }: Props) {
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  const Animation = useAnimation();
  const [hasStarted, setStarted] = useState(hasPlayed);
  const isPlaying = Animation && hasStarted;
  const start = () => {
    hasPlayed = true;
    setStarted(true);
  };
  const box = { width: width || 40, height: height || 40 };
  const size = Math.min(box.width, box.height, LARGEST);
  const label = t('loading.page.text', ''); // while the app starts it has no texts yet
  return (
    <View style={[styles.box, box, style]} {...(isPlaying && { role: 'progressbar', 'aria-label': label })}>
      {Animation && (
        <View style={StyleSheet.absoluteFill}>
          <Animation type={type} onReady={start} />
        </View>
      )}
      {!isPlaying && (
        <ActivityIndicator
          accessibilityLabel={label}
          color={icon.fillPrimary}
          size={Platform.OS === 'ios' ? 'large' : size}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
