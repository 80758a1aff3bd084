import { useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import type { TextInputHandle } from '@/common/components/Base/inputs/TextInput';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { Translations } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { CardFields } from '../card/CardFields';
import { useFormCard } from '../card/useFormCard';
import { Footer } from '../components/Footer';
import { LogoTypeCreaditCard } from '../components/LogoTypeCreaditCard';
import { PAYMENTSUPPORT } from '../models/PaymentChannelSupportResponse';
import type { PaymentScreenProps } from '../routes';
import type { ChannelPageProps } from './ChannelPage';

/** The pages have come to rest by then (ms), and the screen that was in front is gone. */
const REST = 300;

/** Puts the traveller into the form's first field while cards are the chosen way to pay. */
function useFirstField(isChosen: boolean) {
  const firstField = useRef<TextInputHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const focus = () => {
    if (Platform.OS !== 'web') return firstField.current?.focus();
    // A plain focus would stop the pages half-way: the field comes into view once they rest.
    const input = firstField.current as unknown as HTMLElement | null;
    input?.focus({ preventScroll: true });
    timer.current = setTimeout(() => input?.scrollIntoView?.({ behavior: 'smooth', block: 'center' }), REST);
  };
  const focusSoon = () => {
    clearTimeout(timer.current);
    if (isChosen) timer.current = setTimeout(focus, REST);
  };
  const open = useEffectEvent(focusSoon);
  useEffect(() => {
    if (isChosen) open();
    return () => clearTimeout(timer.current);
  }, [isChosen]);
  return { firstField, focusSoon };
}

type FormCard = ReturnType<typeof useFormCard>;

/** Puts the button that pays into the bar at the foot of the screen while cards are the chosen way to pay. */
function usePayButton({ validateAll, submitformCreadit }: FormCard, isChosen: boolean): void {
  const { PaymentUIStore } = useStores();
  const { isRunning } = PaymentUIStore.paying;
  const text = useTranslation().t(isRunning ? 'payment.card.wait' : 'payment.channel.pay');
  const pay = useEffectEvent(submitformCreadit);
  const isOff = !validateAll || isRunning;
  useEffect(() => {
    if (!isChosen) return;
    PaymentUIStore.ChildrenFixBottomView = <SubmitButton text={text} disabled={isOff} onPress={() => pay()} />;
    return () => {
      PaymentUIStore.ChildrenFixBottomView = undefined;
    };
  }, [PaymentUIStore, isChosen, isOff, text]);
}

/** Empties the form when its card was refused or approved, and opens it for another card if that is what the traveller wants. */
function useComeback({ onResetFormCard }: FormCard, focusSoon: () => void): void {
  const { PaymentUIStore } = useStores();
  const navigation = useNavigation<PaymentScreenProps<'PaymentMain'>['navigation']>();
  const { callback } = useRoute<PaymentScreenProps<'PaymentMain'>['route']>().params;
  const comeBack = useEffectEvent(() => {
    onResetFormCard();
    if (callback?.isActiveFrom) focusSoon();
    navigation.setParams({ callback: { ...callback, isResetFrom: false, isActiveFrom: false } });
  });
  const isReset = !!callback?.isResetFrom;
  useEffect(() => {
    if (isReset) comeBack();
  }, [isReset]);
  const { activeInput, approvedAt } = PaymentUIStore;
  const empty = useEffectEvent(onResetFormCard);
  useEffect(() => {
    if (approvedAt) empty();
  }, [approvedAt]);
  useEffect(() => {
    if (activeInput) PaymentUIStore.activeInput = false;
  }, [PaymentUIStore, activeInput]);
}

/** Takes a card. What is typed here goes to the bank's page and nowhere else. */
export const CreditCardChannelPage = observer(function CreditCardChannelPage(props: ChannelPageProps) {
  const { index, routes, style, onLayout } = props;
  const { PaymentCreditcardUIStore } = useStores().PaymentUIStore;
  const channel = PaymentCreditcardUIStore.channels;
  const { steps } = useRoute<PaymentScreenProps<'PaymentMain'>['route']>().params;
  const form = useFormCard(channel, steps);
  const { t } = useTranslation();
  const styles = useStyles();
  const isChosen = routes[index]?.key === PAYMENTSUPPORT.CreaditCard;

  const { firstField, focusSoon } = useFirstField(isChosen);
  usePayButton(form, isChosen);
  useComeback(form, focusSoon);

  return (
    <View style={[style, styles.page]} onLayout={onLayout}>
      <View style={styles.form}>
        {routes.length > 1 && <Divider />}
        <View>
          <Title type="normal" text={t('payment.creadit.type')} />
          {Translations.exists('payment.creadit.remake') && (
            <TextStyled size="extraSmall" color="textDisable">
              {t('payment.creadit.remake')}
            </TextStyled>
          )}
        </View>
        <LogoTypeCreaditCard cards={channel?.cms.cardTypes ?? []} cardActive={form.typeCard} />
        <CardFields form={form} firstField={firstField} />
      </View>
      <Footer />
    </View>
  );
});

const useStyles = themedStyles(() => ({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  form: { gap: 16 },
}));
