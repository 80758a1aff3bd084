/*
 * Builds the nested navigator of the points screens. It starts at MyQR unless the caller names
 * another one, as a link does with { screen: 'Transfer', params }. The names come from
 * KudoraDetail, so registering a screen and navigating to it share one spelling. Transfer alone
 * adds a button to its header, and TransactionReceipt is registered without options.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonRight } from '@/common/components/Base/navbar';
import { titled, titledTransparent } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { KudoraExchangeRate } from './points/screens/KudoraExchangeRate';
import { KudoraPointConditions } from './points/screens/KudoraPointConditions';
import { KudoraRewardDetail } from './points/screens/KudoraRewardDetail';
import { KudoraRewardMain } from './points/screens/KudoraRewardMain';
import { MyQR } from './points/screens/MyQR';
import { MyRedeem } from './points/screens/MyRedeem';
import { Topup } from './points/screens/Topup';
import { TransactionReceipt } from './points/screens/TransactionReceipt';
import { Transfer } from './points/screens/Transfer';
import { KudoraDetail } from './routes';

/**
 * Made once for the module. A stack created during render would be a new component type each time,
 * and its screens would lose their state.
 */
const Stack = createStack();

/** The screens that the points tab opens. They lie over the bottom tabs. */
export function KudoraStack() {
  // Needed for the scan label alone; titled and titledTransparent are given the bare keys.
  const { t } = useTranslation();
  return (
    <Stack.Navigator initialRouteName={KudoraDetail.MyQR}>
      <Stack.Screen
        name={KudoraDetail.MyQR}
        getComponent={() => MyQR}
        options={titledTransparent('kudora.myqr.title')}
      />
      <Stack.Screen
        name={KudoraDetail.Transfer}
        getComponent={() => Transfer}
        options={(screen) => ({
          ...titledTransparent('kudora.transfer.title')(screen),
          // Stands after the spread, so it wins over a headerRight that the title options might
          // bring. The options are a function because the button needs this screen's navigation.
          headerRight: () => (
            <ButtonRight
              items={[
                {
                  icon: ImageManager.v2.icon20.Scan_20px,
                  label: t('kudora.button.scan'),
                  active: true,
                  // Scanner is not registered in this stack, so React Navigation passes the call
                  // up to the parent navigators.
                  onPress: () => screen.navigation.navigate(MainStack.Scanner),
                },
              ]}
            />
          ),
        })}
      />
      <Stack.Screen name={KudoraDetail.TopUp} getComponent={() => Topup} options={titled('kudora.topup.title')} />
      <Stack.Screen
        name={KudoraDetail.MyRedeem}
        getComponent={() => MyRedeem}
        options={titled('kudora.myredeem.title')}
      />
      <Stack.Screen
        name={KudoraDetail.KudoraPointConditions}
        getComponent={() => KudoraPointConditions}
        options={titled('kudora.point.conditions.title')}
      />
      <Stack.Screen
        name={KudoraDetail.KudoraExchageRate}
        getComponent={() => KudoraExchangeRate}
        options={titled('kudora.point.exchage.rate.title')}
      />
      <Stack.Screen
        name={KudoraDetail.KudoraRewardMain}
        getComponent={() => KudoraRewardMain}
        options={titled('kudora.reward.nav.title')}
      />
      <Stack.Screen
        name={KudoraDetail.KudoraRewardDetail}
        getComponent={() => KudoraRewardDetail}
        options={titled('kudora.reward.nav.title')}
      />
      <Stack.Screen name={KudoraDetail.TransactionReceipt} getComponent={() => TransactionReceipt} />
    </Stack.Navigator>
  );
}
