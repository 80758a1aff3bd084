/*
 * Lets the user pick a counter of one company, and serves two routes that differ in isDropOff. The
 * first visit records the pick-up counter and opens the second route with the same company; the
 * second visit hands the return counter to the selection, which takes over from there.
 */
import { StyleSheet, View } from 'react-native';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { CounterList } from '../../components/results/CounterList';
import { counterSteps, useCounterChoice } from '../../components/results/useCounterChoice';
import { useCarStyles } from '../../components/useCarStyles';
import type { CarCounter } from '../../models/results/CarCounter';
import { Car, type CarScreenProps } from '../../routes';

/** A company's counters, first to pick the car up and then to return it. */
export function SelectedCounterScreen({
  navigation,
  route,
}: CarScreenProps<'SelectedCounter' | 'SelectedDropOffCounter'>) {
  const { company, isDropOff } = route.params;
  const selection = useCounterChoice();
  const car = useCarStyles();

  const choose = (counter: CarCounter) => {
    // The return ends the function here, so a return counter is not recorded as the pick-up too.
    // The void drops the result of chooseDropOff, which isn't awaited.
    if (isDropOff) return void selection.chooseDropOff(counter);
    selection.choosePickUp(counter);
    // This is another route name, so a second screen opens and going back leads to the pick-up
    // counters again.
    navigation.navigate(Car.SelectedDropOffCounter, { company, isDropOff: true });
  };
  // The steps continue those of CarSelectedScreen, which shows step 0: pick-up is 1 and return is
  // 2.
  return (
    <View style={car.screen}>
      <ProgressSteps steps={counterSteps} currentStep={isDropOff ? 2 : 1} />
      <ContainerShadow style={styles.sheet}>
        <CounterList company={company} isDropOff={isDropOff} onChoose={choose} />
      </ContainerShadow>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { paddingTop: 12, paddingHorizontal: MAIN_PADDINGHORIZONTAL } });
