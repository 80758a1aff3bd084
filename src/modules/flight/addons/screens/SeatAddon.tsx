/*
 * Lists the flights for seat picking, above a price bar that submits the picks. The picks and
 * their submission belong to SeatUIStore, while the SEAT entry of addonItemUIStore tells whether
 * there is anything to save. Both have a loading state of their own, and the list gives way to a
 * spinner when either is busy.
 */
import { observer } from 'mobx-react-lite';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { KindPriceBar } from '../components/KindPriceBar';
import { JourneySelection } from '../components/seat/JourneySelection';
import { useAddons } from '../components/useAddons';
import { useGuardedBack } from '../components/useGuardedBack';
import { useLookup } from '../components/useLookup';
import type { KindScreenProps } from '../routes';

/** The flights on which seats can be chosen. */
export const SeatAddon = observer(function SeatAddon({ navigation }: KindScreenProps) {
  const { SeatUIStore: seats, addonItemUIStore } = useAddons();
  const styles = useStyles();
  useGuardedBack(navigation, 'SEAT');
  useLookup(seats.lookup, navigation);
  // While seats are being bought, new picks would be wiped by the answer.
  const isWaiting = seats.isLoading || addonItemUIStore.SEAT?.loading;
  // Waiting replaces the list alone; the bar stays. disableButton is also true while the SEAT
  // entry loads, which includes the first 400 ms after its creation.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']} style={styles.screen}>
      <ScrollViewWapper showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {isWaiting ? <LoadingView style={styles.busy} /> : <JourneySelection navigation={navigation} />}
      </ScrollViewWapper>
      <KindPriceBar
        kind="SEAT"
        disabled={addonItemUIStore.SEAT?.disableButton}
        onDone={() => {
          // Not awaited: the screen goes back at once while the purchase runs on, so its result is
          // not seen here.
          void seats.onSubmit();
          navigation.goBack();
        }}
      />
    </SafeAreaWrapperContent>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { backgroundColor: background.disabled },
  cards: { gap: 20, paddingVertical: 20, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  busy: { alignSelf: 'center' },
}));
