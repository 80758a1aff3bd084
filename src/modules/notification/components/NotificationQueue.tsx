/*
 * Shows the queue's current message as a banner, has it announced, and passes taps and closes back
 * to the queue.
 */
import { observer } from 'mobx-react-lite';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { useStores } from '@/common/functions/hook/useStores';
import { NotificationManager } from '../managers/NotificationManager';
import { PushBanner } from './PushBanner';

/** The banner of a message that arrives while the app is open. */
export const NotificationQueue = observer(function NotificationQueue() {
  const queue = useStores().NotificationMainStore;
  const { shown, isClosing } = queue;
  // Joins what there is: a title without a body is announced alone, with no comma. The hook must
  // stay above the early return, so that it runs at every render.
  useAnnouncedOnPhone(shown && [shown.title, shown.body].filter(Boolean).join(', '));
  if (!shown) return null;
  const close = () => void queue.close();
  const open = () => {
    // The check comes before close(), which marks the banner as closing; a second tap during the
    // exit therefore opens nothing.
    if (!queue.isClosing) NotificationManager.open(shown);
    close();
  };
  return (
    <PushBanner
      title={shown.title ?? ''}
      body={shown.body ?? ''}
      isLeaving={isClosing}
      onPress={open}
      onClose={close}
    />
  );
});
