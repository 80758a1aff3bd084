/*
 * Shows a booking's picture with its fallbacks in a rounded square, under a grey veil when it has
 * expired.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import { ImageSafe } from '../ImageSafe';
import { SizeImage } from './SizeImage';

type Props = { uri: string; tryUri?: readonly string[]; isExpired?: boolean };

/**
 * One shared array, so the default keeps its identity between renders and does not defeat the
 * `memo` of `ImageSafe`.
 */
const NO_STAND_INS: readonly string[] = [];

/** The square picture of a booked hotel or room. */
export function BookingPicture({ uri, tryUri = NO_STAND_INS, isExpired }: Props) {
  const { t } = useTranslation();
  // Keyed by address, so another picture starts the fallbacks from the beginning.
  return (
    <View style={styles.box}>
      <ImageSafe key={uri} uri={uri} tryUri={tryUri} textWatermark={t('hotel.none.picture.text.mark')} />
      {isExpired && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SizeImage, height: SizeImage, borderRadius: 8, overflow: 'hidden' },
  veil: { backgroundColor: 'rgba(200, 205, 210, 0.7)' },
});
