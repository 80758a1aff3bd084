import { runInAction } from 'mobx';
import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';
import { FlightAlertManager } from '../../managers/FlightAlertManager';

/**
 * A call about the reservation failed: its price may have expired, or the connection was bad. A new search would throw
 * away what was typed, so the traveller may also stay: `label` names the button, and `stay` follows it.
 */
export function reportTrouble(label: string, stay: () => unknown = () => {}): void {
  const { AlertStore } = rootStore();
  const onPress = () => {
    AlertStore.close();
    stay();
  };
  FlightAlertManager.errorExpriedReservetion();
  runInAction(() => {
    AlertStore.actions = [{ text: t(label), onPress }, ...(AlertStore.actions ?? [])];
  });
}
