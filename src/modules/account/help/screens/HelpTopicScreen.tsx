/*
 * Lists the issues of the topic held in the store and opens the article of the one tapped.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { HelpList } from '../components/HelpList';
import { HelpCenter } from '../routes';

export const HelpTopicScreen = observer(function HelpTopicScreen({ navigation }: StackScreenProps) {
  const { HelpCenterUIStore: store } = useStores().AccountProfileStore;
  // Passed on as the cleanup: the issues are emptied when this screen goes, not when it opens.
  useEffect(() => store.clearIssuses, [store]);
  return (
    <HelpList
      heading="help.center.issues.title"
      entries={store.issues}
      onOpen={(issue) => {
        // An issue without an article, such as 'Create account', stays in the list but opens
        // nothing.
        if (!issue.detail) return;
        store.chooseIssue(issue);
        navigation.navigate(HelpCenter.HelpDetail);
      }}
    />
  );
});
