import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { PlainCard } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { TourShowcase, type TourShowcaseProps } from './TourShowcase';

/** The tour of a booking. Only its foot takes a press: it leads to the tour's detail. */
export function TourShowcaseCard({ onPress, ...showcase }: TourShowcaseProps & { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, background } = useTheme().color;
  const color = showcase.disableAll ? icon.disable : background.toggleSelected;
  return (
    <PlainCard style={[styles.card, { borderColor: color }]}>
      <View style={styles.body}>
        <TourShowcase {...showcase} />
      </View>
      <Touchable onPress={onPress} style={[styles.foot, { backgroundColor: color }]}>
        <Text weight="semibold" style={styles.link}>
          {t('tour.booking.see.detail')}
        </Text>
        <SVGBase xml={ImageManager.v2.icon20.Right_S_20px} color={icon.strokeWhite} />
      </Touchable>
    </PlainCard>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  card: { padding: 0, borderWidth: 1, overflow: 'hidden' },
  body: { padding: 12 },
  foot: { minHeight: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  link: { fontSize: FontManager.bage, color: typography.textWhite },
}));
