import { when } from 'mobx';
import type { AlertAction } from '@/app/stores/AlertStore';
import { inSatang, moneyText } from '@/core/locale/moneyText';
import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';

interface Amounts {
  /** What the traveller saw and confirmed. */
  readonly agreed: number;
  /** What the service has booked. */
  readonly booked: number;
}

const isAgreed = ({ agreed, booked }: Amounts) => inSatang(agreed) === inSatang(booked);
const inWords = ({ agreed, booked }: Amounts) => ({ agreed: moneyText(agreed), booked: moneyText(booked) });

function show(amounts: Amounts, actions: readonly AlertAction[]): void {
  rootStore().AlertStore.show({
    header: t('alert.checkout.amount.changed.header'),
    title: t('alert.checkout.amount.changed.title', inWords(amounts)),
    actions,
  });
}

/** Whether a booking may be paid: of a sum that differs from the agreed one the traveller sees both, and decides. */
export function acceptsAmount(amounts: Amounts): Promise<boolean> {
  if (isAgreed(amounts)) return Promise.resolve(true);
  return new Promise((resolve) => {
    const { AlertStore } = rootStore();
    const answer = (isAccepted: boolean) => () => {
      resolve(isAccepted);
      AlertStore.close();
    };
    const actions = [
      { text: t('alert.checkout.amount.changed.pay', inWords(amounts)), onPress: answer(true) },
      { text: t('alert.checkout.amount.changed.later'), onPress: answer(false) },
    ];
    show(amounts, actions);
    // Another alert takes its place without an answer: nothing was accepted.
    when(
      () => AlertStore.actions !== actions,
      () => resolve(false),
    );
  });
}

/** The same for a booking that is paid another day: there is nothing to decide yet. */
export function tellAmount(amounts: Amounts): void {
  const { close } = rootStore().AlertStore;
  if (!isAgreed(amounts)) show(amounts, [{ text: t('alert.checkout.amount.changed.ok'), onPress: close }]);
}
