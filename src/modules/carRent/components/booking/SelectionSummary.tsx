import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { daysText } from '../carTexts';
import { CarDetail } from '../detail/CarDetail';
import { StepHeading } from './StepHeading';

/** The chosen car at the top of a booking step. The label takes the rental's days. */
export const SelectionSummary = observer(function SelectionSummary({ label }: { label: string }) {
  const { days } = useStores().CarRootStore.CarSelectedUIStore;
  return (
    <View>
      <StepHeading>
        <Title text={daysText(label, days)} />
      </StepHeading>
      <CarDetail showContact />
    </View>
  );
});
