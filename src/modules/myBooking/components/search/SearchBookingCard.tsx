/*
 * Shows a form with a booking number and a surname, styled by the `searchCards` entry of the
 * product. A press on the button goes through `searching` to `search`, which asks `findBooking`
 * and then either navigates to the route or shows a toast. Two helpers guard that path: one keeps
 * a second tap from starting another lookup, the other makes an answer void once the card is gone.
 * The outcome of a failed search stays in `hasFailed` until the next one starts.
 */
import { useEffect, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { OneAtATime } from '@/core/state/OneAtATime';
import { Questions } from '@/core/state/Questions';
import { findBooking } from '../../managers/findBooking';
import type { ProductType } from '../../models/productItems';
import { searchCards } from './searchCards';

const ICON_SIZE = { width: 20, height: 20 };

/** Finds a booking of one product by its number and a surname, and opens it. */
export function SearchBookingCard({ type }: { type: ProductType }) {
  const { StickyStore } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  const [number, setNumber] = useState('');
  const [surname, setSurname] = useState('');
  const [hasFailed, setFailed] = useState(false);
  // Kept in state so that renders share one instance. A new one on each render would know nothing
  // of a search that is still running.
  const [searching] = useState(() => new OneAtATime());
  // An answer that comes after the card was left neither opens a booking nor complains.
  const [questions] = useState(() => new Questions());
  // The effect does nothing on mount; its cleanup drops the open question when the card unmounts.
  useEffect(() => () => questions.drop(), [questions]);
  const card = searchCards[type];

  const search = async () => {
    // Asked before the first await, so that leaving the card at any later moment makes `counts()`
    // false.
    const counts = questions.ask();
    setFailed(false);
    // Three outcomes must stay apart: a route means found, `undefined` means no such booking, and
    // `null` stands for a lookup that threw. The surname loses its trailing spaces only here,
    // because the field must let a space be typed between two names.
    const route = await findBooking(type, number, surname.trim()).catch(() => null);
    // This check comes before every effect of the answer, so a late one changes no state, route or
    // toast.
    if (!counts()) return;
    if (route) return DeeplinkManager.navigation.navigate(route.name, route.params);
    const isUnanswered = route === null;
    // The fields turn to the error look only when the booking was not found. Without an answer the
    // input may well be right, so they stay normal and the toast alone reports it.
    setFailed(!isUnanswered);
    const message = t(isUnanswered ? 'retrieve.booking.unanswered.text' : 'retrieve.booking.error.text');
    StickyStore.show({ message, success: false });
  };
  // Both inputs share these settings, so a failed search marks the two together; it cannot tell
  // which of them was wrong.
  const field = {
    editable: true,
    changeRealtime: true,
    useAsterisk: true,
    mode: hasFailed ? InputTextModeEnum.ERROR : InputTextModeEnum.NORMAL,
  };
  return (
    <>
      <KeyboardAwareScrollViewWapper keyboardShouldPersistTaps="handled" style={styles.scroll}>
        <MainLayout style={styles.body}>
          <SVGBase xml={card.picture} width={130} height={105} />
          <Card radiusSize="large" style={styles.card}>
            <Title type="iconShadow" icon={card.icon} iconSize={ICON_SIZE} text={t(card.title)} />
            <Text style={styles.subTitle}>{t(card.subtitle)}</Text>
            <Divider />
            <TextInput
              {...field}
              useUpperCase
              title={t(card.number.title)}
              placeholder={t(card.number.placeholder)}
              value={number}
              onChangeText={(text) => setNumber(text.trim())}
            />
            <TextInput
              {...field}
              useUpperCase={card.inCapitals}
              title={t(card.surname.title)}
              placeholder={t(card.surname.placeholder)}
              value={surname}
              onChangeText={(text) => setSurname(text.trimStart())}
            />
          </Card>
        </MainLayout>
      </KeyboardAwareScrollViewWapper>
      <FixBottomView>
        <SubmitButton
          icon={ImageManager.v2.icon24.Search_24px}
          text={t('retrieve.booking.nav.title')}
          disabled={!number || !surname}
          onPress={() => searching.run(search)}
        />
      </FixBottomView>
    </>
  );
}

/**
 * `alignSelf: 'stretch'` gives the card the full width, although the body centres its children.
 */
const useStyles = themedStyles(({ typography }) => ({
  scroll: { flex: 1 },
  body: { alignItems: 'center', gap: 16 },
  card: { alignSelf: 'stretch', gap: 12, padding: 16 },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
}));
