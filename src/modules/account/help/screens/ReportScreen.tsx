/*
 * Puts the report form and the box of sent reports side by side in two tabs. The store carries
 * everything between them: the form adds an entry to the box, and a tapped entry becomes the
 * chosen report for the chat screen. The sheet of kinds lies outside the tabs, next to them.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { IssueBox } from '../components/IssueBox';
import { ModalIssueReport } from '../components/ModalIssueReport';
import { ReportForm } from '../components/ReportForm';
import { Report } from '../routes';

export const ReportScreen = observer(function ReportScreen({ navigation }: StackScreenProps) {
  const { ReportUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  // The box is filled on opening and emptied on leaving; the returned method is the cleanup.
  useEffect(() => {
    store.getIssueBox();
    return store.clearIssueBox;
  }, [store]);
  return (
    <AccountPage>
      <NewTabView>
        <TabPage key="report" tabtitle={t('report.problem.tab.report')}>
          <ReportForm />
        </TabPage>
        <TabPage key="issue" tabtitle={t('report.problem.tab.issue.box')}>
          <IssueBox
            entries={store.issueBox}
            onOpen={(entry) => {
              // Set before the move, because the chat screen reads the title of its report from
              // the store.
              store.issueSelected = entry;
              navigation.navigate(Report.ChatReport);
            }}
          />
        </TabPage>
      </NewTabView>
      <ModalIssueReport />
    </AccountPage>
  );
});
