import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';

/** Says that the service refused, with one button that closes the message. The form below keeps what it holds. */
export function showRefusal(header: string, title: string, button: string): void {
  const { AlertStore } = rootStore();
  AlertStore.show({ header, title, actions: [{ text: t(button), onPress: AlertStore.close }] });
}
