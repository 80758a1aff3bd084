import { share } from '@/platform/links/share';

type Callbacks = { onShareAction?: () => void; onDissmissed?: () => void };

/** The phone's share sheet. Not every phone tells of a dismissal: it then counts as shared. */
export const useShare = ({ onShareAction, onDissmissed }: Callbacks = {}) => ({
  async onShare({ message }: { message: string }): Promise<void> {
    if (await share.text(message)) onShareAction?.();
    else onDissmissed?.();
  },
});
