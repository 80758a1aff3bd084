import type { AlertStore } from '@/app/stores/AlertStore';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { AuthManager } from '@/core/auth/AuthManager';
import { t } from '@/core/locale/Translations';
import { OneAtATime } from '@/core/state/OneAtATime';
import { whileBusy } from '@/core/state/whileBusy';

/** The navigation that a form's screen was given. */
export interface FormNavigation {
  pop(): void;
  isFocused(): boolean;
  /** Replaces the routes of the stack that the form is in. */
  reset(state: { index: number; routes: { name: string }[] }): void;
}

/** Texts are labels. */
interface Submission {
  /** What an alert asks first. Without it the form is saved at once. */
  readonly ask?: readonly [header: string, title: string];
  readonly answers?: readonly [no: string, yes: string];
  /** Something is thrown away: the alert shows a bin. */
  readonly withBin?: boolean;
  /** Never fails: the answer is whether it was saved. */
  readonly save: () => Promise<boolean>;
  /** A member who was signed out meanwhile stays at the form and is told nothing. */
  readonly forMemberOnly?: boolean;
  /** How the form is left, whatever the answer was; usually one screen back. */
  readonly leave?: () => void;
  /** Follows the leaving, also where the member had left already. */
  readonly afterwards?: () => void;
  readonly tell: readonly [saved: string, failed: string];
}

/** One guard for each open form: the overlay that would cover its button can be switched off. */
const guards = new WeakMap<FormNavigation, OneAtATime>();

function saveOnce(alert: AlertStore, navigation: FormNavigation, form: Submission): Promise<void> {
  const guard = guards.get(navigation) ?? new OneAtATime();
  guards.set(navigation, guard);
  return guard.run(() => save(alert, navigation, form));
}

async function save({ rootStore }: AlertStore, navigation: FormNavigation, form: Submission): Promise<void> {
  const { leave = () => navigation.pop(), tell } = form;
  const success = await whileBusy(form.save);
  if (form.forMemberOnly && !AuthManager.token) return;
  // Whoever went back meanwhile would lose the screen that is in front now.
  if (navigation.isFocused()) leave();
  form.afterwards?.();
  rootStore.StickyStore.show({ message: t(tell[success ? 0 : 1]), success });
}

/** Asks, saves under the loading overlay, leaves the form and tells how it went. */
export async function submitForm(alert: AlertStore, navigation: FormNavigation, form: Submission): Promise<void> {
  if (!form.ask) return saveOnce(alert, navigation, form);
  const [header, title] = form.ask;
  const [no, yes] = form.answers ?? ['alert.account.button.cancel', 'alert.account.button.yes'];
  const agree = () => {
    alert.close();
    return saveOnce(alert, navigation, form);
  };
  alert.show({
    header: t(header),
    title: t(title),
    buttonRow: true,
    ...(form.withBin && { icon: 'Delete_32px', iconColor: ColorManager.error }),
    actions: [
      { text: t(no), onPress: alert.close },
      { text: t(yes), onPress: agree },
    ],
  });
}
