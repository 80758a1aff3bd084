/*
 * Shows a bottom sheet with a picture, a text and a button, a short while after the component is
 * mounted. Whether it opens is settled at the first render; from then on only `visible` changes.
 * Closing the sheet just hides it, while the button hides it and also tells the caller.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = { hasAction: boolean; onSetOfflineBooking: () => void };

/**
 * In milliseconds, counted from mounting.
 */
const DELAY = 700;

/** Offers to go on with the booking in person. It opens by itself, once. */
export function OfflineBookingSheet({ hasAction, onSetOfflineBooking }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Keeps the value of the first render, as there is no setter. Mounted with `hasAction` false,
  // the sheet stays shut even if the prop turns true later; mounted with true, it is not closed by
  // a later false.
  const [isOffered] = useState(hasAction);
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    // When nothing is offered the timer still runs, but it sets `false` again and changes nothing.
    const timer = setTimeout(() => setVisible(isOffered), DELAY);
    // Stops a sheet that is still waiting when the component goes away before the delay is over.
    return () => clearTimeout(timer);
  }, [isOffered]);
  // Hides the sheet before calling out, so that it does not stay open over whatever the caller
  // does next.
  const accept = () => {
    setVisible(false);
    onSetOfflineBooking();
  };
  return (
    <ModalBottom visible={visible} onClose={() => setVisible(false)}>
      <CachedImage
        source={{ uri: ConfigurationManager.get('image.tour.booking.offline') }}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.body}>
        <Text centered weight="bold" style={styles.title}>
          {t('tour.booking.offline.title')}
        </Text>
        <Text centered style={styles.subtitle}>
          {t('tour.booking.offline.subtitle')}
        </Text>
        <Button type="solid" size="large" text={t('tour.booking.offline.button')} onPress={accept} />
      </View>
    </ModalBottom>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  picture: { width: '100%', height: 180 },
  body: { gap: 8, padding: 16, paddingBottom: 24 },
  title: { fontSize: FontManager.remark },
  subtitle: { marginBottom: 8, color: typography.textBody },
}));
