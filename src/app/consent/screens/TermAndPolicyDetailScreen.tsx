/*
 * Shows the full text of one policy, looked up by the route's type in the list that the store
 * holds in the language last loaded.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { ConsentText } from '../components/ConsentText';
import type { ConsentScreenProps } from '../routes';

export const TermAndPolicyDetailScreen = observer(function TermAndPolicyDetailScreen({
  navigation,
  route,
}: ConsentScreenProps<'TermAndPolicyDetail'>) {
  const { ConsentUIStore } = useStores();
  return <ConsentText navigation={navigation} record={ConsentUIStore.getPolicyByType(route.params.type)} />;
});
