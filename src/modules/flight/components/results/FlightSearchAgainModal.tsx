/*
 * Shows the search form in a sheet over the results and ends in one of two ways. Searching commits
 * the form, removes the old result lists from the navigation and pushes a fresh one; closing the
 * sheet restores the form first. The form's values live in `FlightSearchUIStore`, not here, so
 * leaving without either step would keep half-made changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { Button } from '@/common/components/Base/Button';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ModalTop } from '@/common/components/Base/sheets/ModalTop';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { departureList } from '../../managers/departureList';
import { Flight, type FlightScreenProps } from '../../routes';
import { FlightSearchInputs } from '../search/FlightSearchInputs';
import { useSearchPickers } from '../search/useSearchPickers';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The navigation of the result list. */
  navigation: FlightScreenProps<'FlightSearchResult'>['navigation'];
  stores: RootStore;
};

/** The search form over a result list. It changes the form itself: without a new search that goes back to what it was. */
export const FlightSearchAgainModal = observer(function FlightSearchAgainModal(props: Props) {
  const { visible, onClose, navigation, stores } = props;
  const { FlightSearchUIStore } = stores.FlightRootStore;
  const pickers = useSearchPickers(navigation);
  const { t } = useTranslation();
  const search = () => {
    if (!navigation.isFocused()) return; // pressed twice
    // Comes before `departureList()`, so that the new list's parameters are made after the search
    // has started.
    FlightSearchUIStore.startSearch();
    const lists = navigation.getState().routes.filter(({ name }) => name === Flight.FlightSearchResult);
    // `pop` counts from the top of the stack, so this relies on the lists lying there together.
    // With a departure and a return list above the search screen, it removes two and leaves that
    // screen beneath the new list.
    if (lists.length > 0) navigation.pop(lists.length);
    // Closes through `onClose` and not `giveUp`, which would reset the form just searched with.
    onClose();
    navigation.push(Flight.FlightSearchResult, departureList());
  };
  const giveUp = () => {
    FlightSearchUIStore.resetSearchClone();
    onClose();
  };
  return (
    // The sheet has no window of its own: the pickers open over it.
    <ModalTop visible={visible} onClose={giveUp} coverScreen={false} label={t('navbar.flight.search')}>
      <ScrollViewWapper style={styles.sheet} contentContainerStyle={styles.form}>
        <FlightSearchInputs {...pickers} />
        <Button
          type="solid"
          size="large"
          text={t('flight.button.search', { context: 'flight' })}
          disabled={!FlightSearchUIStore.canSubmitSearch}
          onPress={search}
          containerStyle={styles.button}
        />
      </ScrollViewWapper>
    </ModalTop>
  );
});

const styles = StyleSheet.create({
  sheet: { flexGrow: 0, flexShrink: 1 },
  form: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 24 },
  button: { marginTop: 24 },
});
