import type { CounterProvider } from '../models/PaymentChannel';

type Props = {
  data: readonly CounterProvider[];
  visible: boolean;
  onClose: () => void;
  onPress: (provider: CounterProvider, index: number) => void;
};

export const CounterProviderPicker = (_props: Props) => null;
