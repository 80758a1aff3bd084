import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { HeaderView } from '@/common/components/Base/navbar';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingPriceBar } from '../components/booking/BookingPriceBar';
import { ReservationManager } from '../managers/ReservationManager';
import { FlightStepsEnum } from '../models/booking/FlightStepsEnum';
import { Flight, type FlightParams } from '../routes';

/** The step for extras. There is nothing to choose yet, and the booking goes on without. */
export const AddonsStack = observer(function AddonsStack() {
  const navigation = useNavigation<NativeStackNavigationProp<FlightParams>>();
  const { t } = useTranslation();
  const styles = useStyles();
  const steps = ReservationManager.getProgressSteps(useStores().FlightRootStore.CartStore.reservation);
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      <HeaderView navigation={navigation} title={t('flight.steps.addon')} />
      <ProgressSteps steps={steps} currentStep={steps.findIndex(({ type }) => type === FlightStepsEnum.ADDON)} />
      <MainLayout style={styles.body}>
        <Text centered>{t('flight.addon.none')}</Text>
      </MainLayout>
      <BookingPriceBar onSubmit={() => navigation.navigate(Flight.ReservationConfirm)} />
    </SafeAreaWrapper>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  body: { flex: 1, justifyContent: 'center' },
}));
