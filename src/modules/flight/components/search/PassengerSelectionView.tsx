/*
 * Draws a row with a counter for each passenger type that FlightSearchUIStore offers. The counts
 * live in the temporary selection of FlightSelectTravelerUIStore, and the buttons ask that store
 * to change them. The view works out when a button is disabled: the lower limits stand here, the
 * upper ones come from the store.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { StepperButton } from '@/common/components/UI/StepperButton';
import { StepperValueView } from '@/common/components/UI/StepperValueView';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { PassengerUtil } from '../../models/booking/PassengerUtil';

/** On a narrow phone the age goes into a line of its own, whole. */
const NO_BREAK = '\u00a0';

/** How many adults, children and infants travel. */
export const PassengerSelectionView = observer(function PassengerSelectionView(_: TabPageProps) {
  // Two stores take part: the first says which types are shown, the second holds the counts and
  // the upper limits.
  const { FlightSearchUIStore, FlightSelectTravelerUIStore: travellers } = useStores().FlightRootStore;
  const styles = useStyles();
  return (
    <ScrollViewWapper contentContainerStyle={styles.page}>
      {FlightSearchUIStore.passengerType.map((type) => {
        // Also decides the minus button, which is off at the lowest count allowed. For adults that
        // is 1, so it is off at 1 and on at 2. For the other types it is 0, so it is on from 1.
        const count = travellers.tempPassengerSelection[type];
        // The title names the stepper for screen readers as well. The two spaces before the
        // subtitle are ordinary ones, so the line can break there, while the spaces inside the
        // subtitle cannot.
        const { title, subTitle } = PassengerUtil.getPassengerTypeText(type);
        // Infants have an upper limit of their own in the store, so their plus button can be off
        // while that of the others is still on, and the other way round.
        const isInfant = type === PassengerTypeEnum.INFANT;
        return (
          <View key={type}>
            <View style={styles.row}>
              <SVGBase xml={PassengerUtil.getIconPassenger(type)} />
              <StepperValueView value={count} />
              <Text weight="medium" style={[styles.title, count > 0 && styles.some]}>
                {title}
                <Text style={styles.subTitle}>{`  ${subTitle.replaceAll(' ', NO_BREAK)}`}</Text>
              </Text>
              <StepperButton
                label={title}
                decrease={() => travellers.decrease(type)}
                increase={() => travellers.increase(type)}
                disabledDecrease={count <= (type === PassengerTypeEnum.ADULT ? 1 : 0)}
                disabledIncrease={!(isInfant ? travellers.isAddInfantAllowed : travellers.isAddPassengerAllowed)}
              />
            </View>
            <Divider />
          </View>
        );
      })}
    </ScrollViewWapper>
  );
});

/**
 * The height is a minimum, unlike a fixed one, so a row grows when its text wraps onto a second
 * line.
 */
const useStyles = themedStyles(({ typography }) => ({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56 },
  title: { flex: 1 },
  some: { color: typography.textComplete },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
}));
