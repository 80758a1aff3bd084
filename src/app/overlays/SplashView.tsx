/*
 * Fills the screen with a centred animation and puts the app version and build number at its foot.
 * In a development build the foot also names the step that stopped the start and the reason, taken
 * from AppStore.startFailure. As an observer, the view adds that text when the failure is set
 * while it is already showing.
 */
import { observer } from 'mobx-react-lite';
import { Platform, View } from 'react-native';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { DeviceManager } from '@/core/device/DeviceManager';

/**
 * Chosen once when the module loads, since the platform cannot change while the app runs.
 */
const Frame = Platform.OS === 'ios' ? View : SafeAreaWrapper;

/** What the traveller sees until the app has started. */
export const SplashView = observer(function SplashView() {
  const { startFailure } = useStores().AppStore;
  const styles = useStyles();
  // The screen width serves for both sides, so a screen 390 wide gets an animation of 390 by 390.
  const side = CM.screenWidth();
  return (
    <Frame style={styles.frame}>
      <View style={styles.page}>
        <LoadingView type="loading_default" width={side} height={side} />
      </View>
      <View style={styles.foot}>
        {__DEV__ && startFailure && (
          <Text role="alert" selectable style={styles.failure}>
            {`The start stopped at “${startFailure.step}”: ${startFailure.reason}`}
          </Text>
        )}
        <Text style={styles.version}>
          {`Version: ${DeviceManager.getAppVersion()}-${DeviceManager.getAppBuildNumber()}`}
        </Text>
      </View>
    </Frame>
  );
});

/**
 * The foot is positioned absolutely, so it takes no height from the page and the animation stays
 * centred. It hangs from the bottom edge, so a long failure text grows upwards.
 */
const useStyles = themedStyles(({ typography }) => ({
  frame: { flex: 1 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ColorManager.white },
  foot: { position: 'absolute', right: 24, bottom: 24, left: 24, alignItems: 'center', gap: 12 },
  version: { fontSize: FontManager.small },
  failure: { fontSize: FontManager.bage, color: typography.textError, textAlign: 'center' },
}));
