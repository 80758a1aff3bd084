import type { ContentParams } from '../routes';
import type { NotificationModel } from './NotificationModel';

/**
 * What the content page shows. A tapped push with a link shows that link; one without is looked up in the inbox by its
 * title and message, and one without them is taken for the newest entry.
 */
export function pageOf(params: ContentParams, inbox: readonly NotificationModel[]) {
  const { uri = '', title = '', message = '', content = '', showDetail } = params;
  const isTapped = (entry: NotificationModel) =>
    (!title || entry.title === title) && (!message || entry.message === message);
  const entry = showDetail && !uri ? inbox.find(isTapped) : undefined;
  return entry
    ? { uri: entry.link, title: entry.title, message: entry.message, content: entry.content }
    : { uri, title, message, content };
}
