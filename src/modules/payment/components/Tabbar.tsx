import { type Animated, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PaymentChannel } from '../models/PaymentChannel';

type Props = {
  /** "idle" until a channel is chosen; then the tabs of the pages. */
  type: 'tab' | 'idle';
  navigationState: { readonly routes: readonly PaymentChannel[]; readonly index: number };
  /** The shown page's index, with fractions while the pages move. */
  position?: ReturnType<typeof Animated.divide>;
  jumpTo?: (key: string) => void;
};

/** The other ways to pay. */
export function Tabbar({ type, navigationState: { routes }, jumpTo }: Props) {
  const { PaymentUIStore } = useStores();
  const { t } = useTranslation();
  return (
    <View style={{ height: 150, flexDirection: 'row' }}>
      {routes.map(({ key, group_code }, index) => (
        <Button
          key={key}
          type="outline"
          size="small"
          text={t(`payment.channel.${group_code}`)}
          onPress={() => (type === 'tab' ? jumpTo?.(key) : PaymentUIStore.setIndexMethodPayment(index))}
        />
      ))}
    </View>
  );
}
