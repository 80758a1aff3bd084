/*
 * Lists the help topics and opens the one that is tapped.
 */
import { useStores } from '@/common/functions/hook/useStores';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { HelpList } from '../components/HelpList';
import { topic } from '../models/topic';
import { HelpCenter } from '../routes';

export function HelpCenterScreen({ navigation }: StackScreenProps) {
  const { HelpCenterUIStore: store } = useStores().AccountProfileStore;
  return (
    <HelpList
      heading="help.center.topics.title"
      entries={topic}
      onOpen={(chosen) => {
        // This comes before the move: the route is given no parameters, so the next screen finds
        // its issues only in the store.
        store.chooseTopic(chosen);
        navigation.navigate(HelpCenter.HelpTopic);
      }}
    />
  );
}
