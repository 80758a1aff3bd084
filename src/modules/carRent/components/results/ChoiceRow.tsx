/*
 * Draws a pressable row with an optional logo, a title, a second line from the caller and, when a
 * price is given, the amount. The price is worked out here from the rental days in the selection
 * store, so callers pass the raw CarPrice and not a finished text.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarPriceManager } from '../../managers/CarPriceManager';
import type { CarPrice } from '../../models/results/CarPrice';
import { FittedImage } from '../FittedImage';
import { useCarStyles } from '../useCarStyles';

type Props = {
  title: string;
  /** The second line. */
  children: ReactNode;
  /**
   * Only undefined leaves the picture out; an empty string still takes up its space.
   */
  logo?: string;
  /** The price of the chosen car; without it the row shows no amount. */
  price?: CarPrice;
  /**
   * Needed whenever price is given, since it is written into the text as it stands.
   */
  currency?: string;
  /**
   * Reaches the Touchable through the rest props, as testID does.
   */
  onPress: () => void;
  testID?: string;
};

/** A company or a counter to choose, with what the car costs there. */
export const ChoiceRow = observer(function ChoiceRow({ title, children, logo, price, currency, ...touch }: Props) {
  const { days } = useStores().CarRootStore.CarSelectedUIStore;
  const { t } = useTranslation();
  const car = useCarStyles();
  return (
    <Touchable {...touch} style={[car.row, styles.row]}>
      {logo !== undefined && <FittedImage uri={logo} width={65} height={38} radius={4} />}
      <View style={car.fill}>
        <Text weight="semibold" numberOfLines={2}>
          {title}
        </Text>
        {children}
      </View>
      {price && (
        <View>
          <Text right weight="semibold" style={[car.large, car.link]}>
            {CarPriceManager.getPriceAuthen(price, days)}
          </Text>
          <Text right weight="semibold" style={[car.note, car.link]}>
            {`${currency}${CarPriceManager.checkIsPerDay() ? t('common.car.day') : ''}`}
          </Text>
        </View>
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({ row: { gap: 12, paddingVertical: 12 } });
