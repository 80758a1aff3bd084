import type { AlertOptions } from '@/app/stores/AlertStore';
import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';

/** Labels. */
export type DialogTexts = readonly [header: string, title: string];

interface Question extends Omit<AlertOptions, 'actions'> {
  /** Whoever is told "yes" closes the dialog. */
  readonly staysOpen?: boolean;
}

/** A dialog that follows a sheet waits until the sheet is gone: a phone shows one window at a time. */
export const afterSheet = (show: () => void): void => void setTimeout(show, 600);

/** Asks "cancel" or "yes", side by side unless `buttonRow` is off. */
export function askFirst([header, title]: DialogTexts, act: () => unknown, question: Question = {}): void {
  const { AlertStore } = rootStore();
  const { staysOpen, ...look } = question;
  const agree = () => {
    if (!staysOpen) AlertStore.close();
    return act();
  };
  AlertStore.show({
    header: t(header),
    title: t(title),
    buttonRow: true,
    ...look,
    actions: [
      { text: t('alert.account.button.cancel'), onPress: AlertStore.close },
      { text: t('alert.account.button.yes'), onPress: agree, confirm: Boolean(look.textKeyConfirm) },
    ],
  });
}

/** Tells an outcome, with one button that closes the dialog. */
export function tell([header, title]: DialogTexts, button = 'alert.profile.button.close', then?: () => void): void {
  const { AlertStore } = rootStore();
  const onPress = () => {
    AlertStore.close();
    then?.();
  };
  AlertStore.show({ header: t(header), title: t(title), actions: [{ text: t(button), onPress }] });
}
