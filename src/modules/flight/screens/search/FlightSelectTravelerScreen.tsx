/*
 * Shows a tab for the passengers and a tab for the cabin above one button. The choices are kept in
 * FlightSelectTravelerUIStore, so the tabs need no props for them, and leaving without the button
 * submits nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { NewTabView } from '@/common/components/Base/tabs/NewTabView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CabinClassSelectionView } from '../../components/search/CabinClassSelectionView';
import { PassengerSelectionView } from '../../components/search/PassengerSelectionView';
import type { FlightScreenProps } from '../../routes';

/** Chooses who travels, and in which cabin. Only the button takes the changes over into the search form. */
export function FlightSelectTravelerScreen({ navigation, route }: FlightScreenProps<'FlightSelectTraveler'>) {
  const { FlightSelectTravelerUIStore } = useStores().FlightRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // A function given to useState runs on the first render only, so the tabs already find a started
  // store. An effect would come after the first draw, and a plain call here would start the store
  // again at each draw.
  useState(() => FlightSelectTravelerUIStore.start()); // before the first draw

  const submit = () => {
    if (!navigation.isFocused()) return; // pressed twice
    // Both parts are submitted, whichever tab is open.
    FlightSelectTravelerUIStore.submitPassenger();
    FlightSelectTravelerUIStore.submitCabinClass();
    navigation.goBack();
  };
  return (
    <View style={styles.screen}>
      <NewTabView indexTab={route.params?.indexTab}>
        <PassengerSelectionView key="Who" tabtitle={t('flight.title.who')} />
        <CabinClassSelectionView key="Which" tabtitle={t('flight.title.which')} />
      </NewTabView>
      <FixBottomView>
        <Button type="solid" size="large" text={t('flight.button.done')} onPress={submit} />
      </FixBottomView>
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
