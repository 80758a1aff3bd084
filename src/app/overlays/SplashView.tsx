import { observer } from 'mobx-react-lite';
import { Platform, View } from 'react-native';
import { CM } from '@/common/components/Base/CM';
import { ColorManager } from '@/common/components/Base/ColorManager';
import { FontManager } from '@/common/components/Base/FontManager';
import { LoadingView } from '@/common/components/Base/LoadingView';
import { SafeAreaWrapper } from '@/common/components/Base/SafeAreaWrapper';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { DeviceManager } from '@/core/device/DeviceManager';

const Frame = Platform.OS === 'ios' ? View : SafeAreaWrapper;

/** What the traveller sees until the app has started. */
export const SplashView = observer(function SplashView() {
  const { startFailure } = useStores().AppStore;
  const styles = useStyles();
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

const useStyles = themedStyles(({ typography }) => ({
  frame: { flex: 1 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ColorManager.white },
  foot: { position: 'absolute', right: 24, bottom: 24, left: 24, alignItems: 'center', gap: 12 },
  version: { fontSize: FontManager.small },
  failure: { fontSize: FontManager.bage, color: typography.textError, textAlign: 'center' },
}));
