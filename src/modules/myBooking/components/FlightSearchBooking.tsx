/*
 * Two text fields feed one lookup, which ends either on the booking page or in an error message.
 * The component keeps both texts and the last error in its own state, and the button stays
 * disabled while either text is empty. A press runs search, which brings up AppStore, waits for
 * the retrieve store's answer and takes AppStore down again before it navigates or reports. A
 * failure turns both fields to their error mode until the next search begins.
 */
import { useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';

/** Finds a flight booking by its number and a traveller's surname, and opens it. */
export function FlightSearchBooking() {
  const { AppStore, FlightRootStore, StickyStore } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  // The field trims both ends at each change, so " ab12 " is stored as "ab12" and a text of spaces
  // stays empty.
  const [flightBookingKey, setNumber] = useState('');
  // Just the leading spaces are cut while typing. Trimming the end as well would swallow the space
  // in a surname such as "De Vries" before its second word could be typed.
  const [passengerLastname, setLastname] = useState('');
  const [error, setError] = useState('');

  // The order matters: the old error goes first, the request is awaited, and AppStore is hidden
  // before the result is acted on, so that neither the next page nor the message comes up under
  // it.
  const search = async () => {
    setError('');
    // Not awaited, so the request starts without waiting for show() to finish.
    void AppStore.show();
    const isFound = await FlightRootStore.RetrieveBookingUIStore.fetchRetrieveBooking(
      flightBookingKey,
      passengerLastname,
    );
    await AppStore.hide();
    if (isFound) {
      // The booking has just been fetched here, so doNotFetch goes along with the two values that
      // found it.
      const params = { flightBookingKey, passengerLastname, doNotFetch: true };
      return DeeplinkManager.navigation.navigate(MainStack.FlightRetrieveBooking, params);
    }
    const message = t('retrieve.booking.error.text');
    // Here the text counts as a flag that sets the fields' mode; the user reads the message
    // through StickyStore.
    setError(message);
    StickyStore.show({ message, success: false });
  };
  // Shared by both inputs. The lookup gives one yes or no for the pair, so a failure marks the two
  // together.
  const field = {
    editable: true,
    changeRealtime: true,
    useAsterisk: true,
    mode: error ? InputTextModeEnum.ERROR : InputTextModeEnum.NORMAL,
  };
  return (
    <>
      <KeyboardAwareScrollViewWapper keyboardShouldPersistTaps="handled" style={styles.scroll}>
        <MainLayout style={styles.body}>
          <SVGBase xml={ImageManager.v2.commons.search_flight} width={130} height={105} />
          <Card radiusSize="large" style={styles.card}>
            <Title
              type="iconShadow"
              icon={ImageManager.v2.icon20.Airplane_20px}
              text={t('retrieve.booking.flight.title')}
            />
            <Text style={styles.subTitle}>{t('retrieve.booking.flight.subtitle')}</Text>
            <Divider />
            <TextInput
              {...field}
              useUpperCase
              title={t('retrieve.booking.flight.booking.number.title')}
              placeholder={t('retrieve.booking.flight.booking.number.placeholder')}
              value={flightBookingKey}
              onChangeText={(text) => setNumber(text.trim())}
            />
            <TextInput
              {...field}
              title={t('retrieve.booking.flight.family.input.title')}
              placeholder={t('retrieve.booking.flight.family.input.placholder')}
              value={passengerLastname}
              onChangeText={(text) => setLastname(text.trimStart())}
            />
          </Card>
        </MainLayout>
      </KeyboardAwareScrollViewWapper>
      <FixBottomView>
        <Button
          type="solid"
          size="large"
          icon={ImageManager.v2.icon24.Search_24px}
          text={t('retrieve.booking.nav.title')}
          disabled={!flightBookingKey || !passengerLastname}
          onPress={search}
        />
      </FixBottomView>
    </>
  );
}

/**
 * The body centres its children, so the card needs alignSelf to take the full width.
 */
const useStyles = themedStyles(({ typography }) => ({
  scroll: { flex: 1 },
  body: { alignItems: 'center', gap: 16 },
  card: { alignSelf: 'stretch', gap: 12, padding: 16 },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
}));
