/*
 * Lets the user sort one leg's results and narrow them by stops, airline, price and time. On mount
 * it opens the filter in FlightFilterUIStore and then draws five tabs, which receive the stores
 * and the leg. Clear and Done work on that same store, but only Done applies the choices before it
 * goes back. Unmounting closes the filter, however the screen was left.
 */
import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { HeaderView } from '@/common/components/Base/navbar';
import { NewTabView } from '@/common/components/Base/tabs/NewTabView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { coveringScreen } from '@/platform/screen/coveringScreen';
import { ownLayer } from '@/platform/screen/ownLayer';
import { AirlinesTab } from '../../components/filter/AirlinesTab';
import { PriceTab } from '../../components/filter/PriceTab';
import { SortTab } from '../../components/filter/SortTab';
import { StopTab } from '../../components/filter/StopTab';
import { TimeTab } from '../../components/filter/TimeTab';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { FlightScreenProps } from '../../routes';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;

/** Orders and narrows a leg's result list. The list changes only when the choices are confirmed. */
export function FlightFilterScreen(props: FlightScreenProps<'FlightFilter'>) {
  const { navigation, route } = props;
  const stores = useStores();
  const { FlightFilterUIStore: filter } = stores.FlightRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // A type other than 'Depart' means the return leg. State keeps the first value, so the filter is
  // opened, applied and closed for the same leg.
  const [leg] = useState(route.params.type === 'Depart' ? DEPARTURE : RETURN);
  // The filter opens before its pages are drawn: they take what there is to choose from as they find it.
  const [isOpen, setOpen] = useState(false);
  // State set in a layout effect is rendered before the screen is painted, so the empty first
  // render isn't seen. openFilter must come before setOpen, which is what lets the tabs mount.
  useLayoutEffect(() => {
    filter.openFilter(leg);
    setOpen(true);
    return () => filter.closeFilter(leg);
  }, [filter, leg]);
  const screen = useRef<ComponentRef<typeof View>>(null);
  // The focus check sits inside the callback, so it is made when the callback runs and not at the
  // tap. Once the first tap has gone back, the screen is no longer focused, and a second tap
  // neither applies the filter again nor closes the screen beneath.
  const confirm = () =>
    coveringScreen.lift(screen.current, () => {
      if (!navigation.isFocused()) return; // a second tap
      filter.applyFilter(leg);
      navigation.goBack();
    });
  if (!isOpen) return null;
  const page = { ...props, stores, type: leg };
  // currentIndex counts the tabs from 0 in the order below: 1 opens the stops and 2 the airlines.
  // Moving a tab changes what callers open.
  return (
    <View ref={screen} style={styles.screen}>
      <HeaderView navigation={navigation} title={t('flight.nav.title.filter')} />
      <NewTabView indexTab={route.params.currentIndex}>
        <SortTab key="sort" {...page} tabtitle={t('flight.filter.tab.title.sort')} />
        <StopTab key="stop" {...page} tabtitle={t('flight.filter.tab.title.stop')} />
        <AirlinesTab key="airlines" {...page} tabtitle={t('flight.filter.tab.title.airlines')} />
        <PriceTab key="price" {...page} tabtitle={t('flight.filter.tab.title.price')} />
        <TimeTab key="time" {...page} tabtitle={t('flight.filter.tab.title.time')} />
      </NewTabView>
      <FixBottomView wrapperStyle={fixed.buttons}>
        <Button
          type="outline"
          size="medium"
          text={t('flight.filter.button.clear.filter')}
          onPress={() => filter.clearFilter(leg)}
          containerStyle={fixed.button}
        />
        <Button
          type="solid"
          size="medium"
          text={t('flight.button.done')}
          onPress={confirm}
          containerStyle={fixed.button}
        />
      </FixBottomView>
    </View>
  );
}

const fixed = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
const useStyles = themedStyles(({ background }) => ({
  screen: { ...ownLayer, flex: 1, backgroundColor: background.white },
}));
