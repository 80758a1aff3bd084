/*
 * Offers the report kinds in a sheet whose visibility lives in ReportUIStore. Choosing one writes
 * it to the form and closes the sheet.
 */
import { observer } from 'mobx-react-lite';
import { ListSheet } from '@/common/components/UI/pickers/ListSheet';
import { useStores } from '@/common/functions/hook/useStores';
import { t } from '@/core/locale/Translations';
import { reportKinds } from '../models/reports';

/** The kinds of problem to choose from. */
export const ModalIssueReport = observer(function ModalIssueReport() {
  const { ReportUIStore: store } = useStores().AccountProfileStore;
  const close = () => store.showKinds(false);
  const choose = (issue: string) => {
    store.write({ issue });
    close();
  };
  // The label serves both as the line's text and as the issue written to the store; the id is just
  // the key.
  const lines = reportKinds.map(({ id, label }) => ({ key: id, text: label, onPress: () => choose(label) }));
  return (
    <ListSheet
      label={t('report.problem.placeholder.select.issue')}
      visible={store.visibleModal}
      onClose={close}
      weight="semibold"
      lines={lines}
    />
  );
});
