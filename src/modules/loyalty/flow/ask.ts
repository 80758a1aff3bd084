import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';

type Answers = Readonly<Record<string, (() => unknown) | undefined>>;

/** Shows the alert with a button for each label key. Any of them closes it before it acts. */
export function ask(texts: { readonly title: string; readonly header?: string }, answers: Answers): void {
  const alert = rootStore().AlertStore;
  const actions = Object.entries(answers).map(([label, act]) => ({
    text: t(label),
    onPress() {
      if (!alert.visible) return undefined; // a second tap on the fading dialog
      alert.close();
      return act?.();
    },
  }));
  alert.show({ ...texts, actions, buttonRow: actions.length > 1 });
}
