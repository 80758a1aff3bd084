/*
 * Draws the inbox as one long list over a shared manager that holds the rows, the read marks and
 * the loading state; the screen keeps no state of its own. The screen and each row are observers,
 * so a change in the manager redraws them without new props. Nearing the end of the list asks the
 * manager for another page, and a pull or a retry fetches again. A tap marks the row as read and
 * leads on to its link or, without one, to the content screen.
 */
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { View } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { LongList } from '@/platform/views/LongList';
import { NotificationBanner, ROW_HEIGHT } from '../components/NotificationBanner';
import { NotificationHistoryManager as inbox } from '../managers/NotificationHistoryManager';
import type { NotificationModel } from '../models/NotificationModel';
import { Notification, type NotificationScreenProps } from '../routes';

const keyOf = ({ id }: NotificationModel) => id;
const nextPage = () => void inbox.nextPage();
function refresh(): void {
  // A pull or a retry during a load is dropped. A rejected fetch is swallowed because nobody
  // awaits it; what the member sees comes from the manager's state in the footer.
  if (!inbox.loading) inbox.fetch().catch(() => {});
}

type RowProps = { notification: NotificationModel; onPress: (notification: NotificationModel) => void };
/**
 * Asks for the read mark inside its own observer, so a mark can redraw this row although the
 * notification and renderRow stay the same.
 */
const Row = observer(function Row(props: RowProps) {
  return <NotificationBanner {...props} isUnread={!inbox.isRead(props.notification.id)} />;
});

/** The inbox, as the start and the pushes have loaded it. */
export const NotificationMain = observer(function NotificationMain({
  navigation,
}: NotificationScreenProps<'NotificationMain'>) {
  const styles = useStyles();
  const { bottom } = useInsets();
  const { t } = useTranslation();
  const open = useCallback(
    ({ id, link, title, message, content }: NotificationModel) => {
      void inbox.markAsRead(id);
      // Rows with a link go through the deep link manager, so the content screen opened from here
      // gets an empty uri and shows the message's own text.
      if (link) void DeeplinkManager.parse(link);
      else navigation.navigate(Notification.NotificationContent, { title, message, content, uri: link });
    },
    [navigation],
  );
  const renderRow = useCallback((row: NotificationModel) => <Row notification={row} onPress={open} />, [open]);
  return (
    <View style={styles.screen}>
      <LongList
        rows={inbox.notifications}
        keyOf={keyOf}
        renderRow={renderRow}
        rowHeight={ROW_HEIGHT}
        onEndReached={nextPage}
        refreshControl={<PullToRefresh refreshing={inbox.loading === 'first'} onRefresh={refresh} />}
        contentContainerStyle={{ paddingBottom: bottom }}
        footer={
          inbox.loading ? (
            <LoadingView width={60} height={60} style={styles.loading} />
          ) : inbox.isUnknown ? (
            <LoadFailed title={t('notification.failed')} onRetry={refresh} />
          ) : null
        }
      />
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  loading: { alignSelf: 'center', margin: 8 },
}));
