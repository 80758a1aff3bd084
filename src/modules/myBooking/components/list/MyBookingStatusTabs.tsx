import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { useTranslation } from '@/core/locale/useTranslation';
import { type StatusNumber, statusTabs } from '../../models/statusTabs';
import { BookingStatusList } from './BookingStatusList';

type Props = {
  /** The statuses that have a tab. */
  pages: readonly StatusNumber[];
  /** The one on show. */
  page: StatusNumber;
  onTurn: (page: StatusNumber) => void;
};

/** A list is drawn when it is first shown: its countdowns then run for as long as the tab exists. */
export function MyBookingStatusTabs({ pages, page: shown, onTurn }: Props) {
  const { t } = useTranslation();
  return (
    <NewTabView
      lazy
      fitsLabels
      currentIndexTab={Math.max(pages.indexOf(shown), 0)}
      setIndex={(position) => onTurn(pages[position] ?? shown)}
    >
      {pages.map((page) => (
        <TabPage key={page} tabtitle={t(statusTabs[page].key)}>
          <BookingStatusList page={page} />
        </TabPage>
      ))}
    </NewTabView>
  );
}
