import { observer } from 'mobx-react-lite';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useStores } from '@/common/functions/hook/useStores';
import { showModal } from '../showModal';
import { CarPriceDetailSheet } from './CarPriceDetailSheet';

type Props = {
  /** The amount as it stood when the screen opened, when absent. */
  value?: string;
  disabled?: boolean;
  onSubmit: () => void;
};

/** The running price, and the way on. */
export const CarPriceBar = observer(function CarPriceBar({ value, disabled, onSubmit }: Props) {
  const { dataContent } = useStores().CarRootStore.CarDetailUIStore;
  const onPress = () => showModal('fromBottom', <CarPriceDetailSheet />);
  return (
    <MainPriceBar
      dataContent={{ ...dataContent, value: value ?? dataContent?.value, onPress }}
      disabledSubmit={disabled}
      onSubmit={onSubmit}
    />
  );
});
