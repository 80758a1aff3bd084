import { storedList } from '@/core/device/storedList';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { rootStore } from '@/core/rootStore';

export class NotificationHistoryAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.appNotification}/notification-history`;
  constructor(
    private readonly page: number,
    private readonly limit: number,
  ) {
    super();
  }
  override makeQuery() {
    return { page: this.page, limit: this.limit };
  }
}

const READ = 'readNotificationIds';

/** The inbox. */
class NotificationHistory {
  readonly limit = 20;
  totalNoti = 0;

  async init(): Promise<void> {
    await this.fetch();
    const { NotificationUIStore } = rootStore().AccountProfileStore;
    NotificationUIStore.numberOfUnreadMessage = this.totalNoti - (await storedList(READ)).length;
  }

  /** Loads the newest messages. */
  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new NotificationHistoryAPIRequest(1, this.limit));
    this.totalNoti = new Fields(reply.data).number('meta.itemCount');
    return 'success';
  }
}

export const NotificationHistoryManager = new NotificationHistory();
