/*
 * Lists the counters of one company under a fixed card with its logo, name and number of counters.
 * The same component serves both ends of the rental: isDropOff switches the list, the place name
 * and whether prices appear. A press hands the counter to onChoose, and nothing is stored here.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CarCompanyOffer } from '../../models/results/CarCompanyOffer';
import type { CarCounter } from '../../models/results/CarCounter';
import { CardWhiteBg } from '../cards';
import { FittedImage } from '../FittedImage';
import { useCarStyles } from '../useCarStyles';
import { ChoiceRow } from './ChoiceRow';

/**
 * Without isDropOff the list is that of the pick-up.
 */
type Props = { company: CarCompanyOffer; isDropOff?: boolean; onChoose: (counter: CarCounter) => void };

/** A company's counters at the place of the pick-up or of the return. Only the pick-up has a price. */
export const CounterList = observer(function CounterList({ company, isDropOff, onChoose }: Props) {
  // May be absent, in which case the second line of each row stays empty.
  const { searched } = useStores().CarRootStore.CarMainUIStore;
  const { t } = useTranslation();
  const car = useCarStyles();
  const { bottom } = useInsets();
  // The heading counts this same list, so the number agrees with the rows below. Each requestKey
  // must be unique within it, as it is the row's key. A divider goes before every row but the
  // first: 3 counters have 2 dividers.
  const counters = isDropOff ? company.counterDropoffList : company.counterPickupList;
  return (
    <>
      <CardWhiteBg style={[car.row, styles.company]}>
        <FittedImage uri={company.companyLogoUrl} width={65} height={38} radius={4} />
        <View style={car.fill}>
          <Text weight="semibold">{company.companyName}</Text>
          <Text style={car.note}>
            {t('carRental.car.selected1', { value: counters.length, count: counters.length })}
          </Text>
        </View>
      </CardWhiteBg>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 16 }}>
        {counters.map((counter, index) => (
          <View key={counter.requestKey}>
            {index > 0 && <HairlineDivider />}
            <ChoiceRow
              testID="counter"
              title={counter.address}
              price={isDropOff ? undefined : counter.payNow}
              currency={counter.counterCurrencyCode}
              onPress={() => onChoose(counter)}
            >
              <Text numberOfLines={1} style={car.note}>
                {(isDropOff ? searched?.drop : searched?.pickUp)?.title}
              </Text>
            </ChoiceRow>
          </View>
        ))}
      </ScrollView>
    </>
  );
});

/**
 * The gap parts the logo from the text; the row direction itself comes from car.row.
 */
const styles = StyleSheet.create({ company: { gap: 12, marginBottom: 4 } });
