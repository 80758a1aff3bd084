import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';
import { inSatang, moneyText } from '@/modules/payment/models/moneyText';

interface Amounts {
  /** What the traveller saw and confirmed. */
  readonly agreed: number;
  /** What the service has booked. */
  readonly booked: number;
}

/** Whether a booking may be paid: of a sum that differs from the agreed one the traveller sees both, and decides. */
export function acceptsAmount({ agreed, booked }: Amounts): Promise<boolean> {
  if (inSatang(agreed) === inSatang(booked)) return Promise.resolve(true);
  const values = { agreed: moneyText(agreed), booked: moneyText(booked) };
  const { AlertStore } = rootStore();
  return new Promise((resolve) => {
    const answer = (isAccepted: boolean) => () => {
      AlertStore.close();
      resolve(isAccepted);
    };
    AlertStore.show({
      header: t('alert.checkout.amount.changed.header'),
      title: t('alert.checkout.amount.changed.title', values),
      actions: [
        { text: t('alert.checkout.amount.changed.pay', values), onPress: answer(true) },
        { text: t('alert.checkout.amount.changed.later'), onPress: answer(false) },
      ],
    });
  });
}
