import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStores } from '@/common/functions/hook/useStores';
import { CarSearchForm } from '../search/CarSearchForm';
import { showModal } from '../showModal';

/** On a low screen the form scrolls. */
const TopForm = () => (
  <ScrollView style={styles.form}>
    <View style={styles.content}>
      <CarSearchForm />
    </View>
  </ScrollView>
);

/** The search form over a screen of results. It comes back after the place search and the calendar. Gives what opens it. */
export function useTopForm(): () => void {
  const { ModalStore } = useStores();
  useFocusEffect(
    useCallback(() => {
      if (ModalStore.constVisible) showModal('fromTop', <TopForm />);
      return () => ModalStore.setVisible('fromTop', false);
    }, [ModalStore]),
  );
  useEffect(
    () => () => {
      ModalStore.constVisible = false;
    },
    [ModalStore],
  );
  return () => {
    ModalStore.constVisible = true;
    showModal('fromTop', <TopForm />);
  };
}

const styles = StyleSheet.create({ form: { alignSelf: 'stretch' }, content: { paddingBottom: 24 } });
