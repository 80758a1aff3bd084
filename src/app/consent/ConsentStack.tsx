/*
 * Groups the consent screens in a stack of their own, which begins at the main screen. The setting
 * screen has a fixed translated header, while both detail screens begin with an empty one, because
 * their title is known only once the record is there: ConsentText sets it from the record's name.
 */
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { Consent } from '@/core/navigation/Consent';
import type { ConsentParams } from './routes';
import { ConsentDetailScreen } from './screens/ConsentDetailScreen';
import { ConsentMainScreen } from './screens/ConsentMainScreen';
import { ConsentSettingScreen } from './screens/ConsentSettingScreen';
import { TermAndPolicyDetailScreen } from './screens/TermAndPolicyDetailScreen';

const Stack = createStack<ConsentParams>();

/** The gate before the app; later, its inner screens open one by one above the app's settings. */
export function ConsentStack() {
  // The result is not needed, but the call ties this component to the translations: each redraw
  // calls titled again and builds the header options anew.
  useTranslation();
  return (
    <Stack.Navigator initialRouteName={Consent.ConsentMain}>
      <Stack.Screen name={Consent.ConsentMain} getComponent={() => ConsentMainScreen} />
      <Stack.Screen
        name={Consent.ConsentSeting}
        getComponent={() => ConsentSettingScreen}
        options={titled('consent.setting.header')}
      />
      <Stack.Screen
        name={Consent.TermAndPolicyDetail}
        getComponent={() => TermAndPolicyDetailScreen}
        options={titled('')}
      />
      <Stack.Screen name={Consent.ConsentDetail} getComponent={() => ConsentDetailScreen} options={titled('')} />
    </Stack.Navigator>
  );
}
