/*
 * Shows the full text of one consent, found by the route's type among those the store has loaded;
 * an unknown type yields no record.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { ConsentText } from '../components/ConsentText';
import type { ConsentScreenProps } from '../routes';

export const ConsentDetailScreen = observer(function ConsentDetailScreen({
  navigation,
  route,
}: ConsentScreenProps<'ConsentDetail'>) {
  const { ConsentUIStore } = useStores();
  return <ConsentText navigation={navigation} record={ConsentUIStore.getConsentByType(route.params.type)} />;
});
