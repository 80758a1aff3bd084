/*
 * Fades a spinner in and out over the app as AppStore.loading changes. useProgress supplies the
 * opacity and keeps the overlay drawn after loading has turned false, until the fade has run back
 * to 0.
 */
import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { motion } from '@/common/components/Base/theme/motion';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { TopWindow } from '@/platform/views/TopWindow';
import { useProgress } from './useProgress';

/** The spinner over everything while a service is waited for. */
export const LoadingOverlay = observer(function LoadingOverlay() {
  const { loading, textLoading } = useStores().AppStore;
  const { t } = useTranslation();
  const { isDrawn, progress } = useProgress(loading, motion.quick);
  // Testing loading here instead would remove the overlay at once and cut off the fade-out.
  if (!isDrawn) return null;
  // With || an empty text falls back to the translated one too, not just a missing one.
  const label = textLoading || t('loading.page.text');
  return (
    <TopWindow label={label}>
      <Animated.View style={[styles.overlay, { opacity: progress }]}>
        <View accessible role="progressbar" aria-label={label}>
          <LoadingView type="loading" width={300} height={300} />
        </View>
      </Animated.View>
    </TopWindow>
  );
});

const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
});
