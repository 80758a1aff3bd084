/*
 * Frames a tour's showcase in a bordered card and puts a pressable foot beneath it. One colour,
 * chosen from disableAll, paints both the border and the foot. onPress goes to the foot alone,
 * while the other props pass on to the showcase.
 */
import { StyleSheet, View } from 'react-native';
import { PlainCard } from '@/common/components/Base/Card';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { CardFoot } from '@/modules/checkout/components/CardFoot';
import { TourShowcase, type TourShowcaseProps } from './TourShowcase';

/** The tour of a booking. Only its foot takes a press: it leads to the tour's detail. */
export function TourShowcaseCard({ onPress, ...showcase }: TourShowcaseProps & { onPress: () => void }) {
  const { t } = useTranslation();
  const { icon, background } = useTheme().color;
  const color = showcase.disableAll ? icon.disable : background.toggleSelected;
  return (
    <PlainCard style={[styles.card, { borderColor: color }]}>
      <View style={styles.body}>
        <TourShowcase {...showcase} />
      </View>
      <CardFoot text={t('tour.booking.see.detail')} color={color} onPress={onPress} />
    </PlainCard>
  );
}

/**
 * The card drops its padding so that the foot can reach the border; the body puts 12 back around
 * the showcase alone.
 */
const styles = StyleSheet.create({
  card: { padding: 0, borderWidth: 1, overflow: 'hidden' },
  body: { padding: 12 },
});
