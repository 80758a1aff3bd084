import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ModalTop } from '@/common/components/Base/sheets/ModalTop';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { HotelSearchForm } from '../../components/search/HotelSearchForm';
import type { HotelPlace } from '../../models/search/HotelPlace';
import type { HotelScreenProps } from '../../routes';

/** The search form in a sheet over results. Closed without a search, it goes back to the search that they are for. */
export function ModalSearchHotelScreen({ navigation, route }: HotelScreenProps<'ModalSearchHotel'>) {
  const { store, callback } = route.params;
  const { SearchUIStore } = useStores().HotelRootStore;
  const isSent = useRef(false);
  useEffect(() => {
    const { searchId } = store;
    // The form over a hotel's rooms has no place to go back to.
    const place = store.modalShow.isInputSearch ? SearchUIStore.searchData : undefined;
    return () => {
      if (isSent.current || store.status === 'pending') return;
      store.setStay(store.searchData);
      // Unless a link has made another search meanwhile.
      if (place && place !== SearchUIStore.searchData && store.searchId === searchId)
        void SearchUIStore.setupSearchData(place);
    };
  }, [store, SearchUIStore]);

  const close = () => navigation.isFocused() && navigation.goBack();
  const sent = (place?: HotelPlace) => {
    isSent.current = true;
    close();
    if (store.status !== 'failed') callback?.(place);
  };
  return (
    // The sheet has no window of its own: the place search and the calendar open over it.
    <ModalTop visible onClose={close} coverScreen={false}>
      <ScrollViewWapper style={styles.sheet} contentContainerStyle={styles.form}>
        <HotelSearchForm store={store} isModal onSumbit={sent} />
      </ScrollViewWapper>
    </ModalTop>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 0, flexShrink: 1 },
  form: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingVertical: 24 },
});
