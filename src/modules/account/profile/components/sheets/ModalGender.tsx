/*
 * Offers the genders from GenderManager as a list sheet, each with a round badge, and marks the
 * one whose id equals `selected`. It stores nothing: the chosen gender goes to onPress, and the
 * caller closes the sheet.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ListSheet } from '@/common/components/UI/pickers/ListSheet';
import { t } from '@/core/locale/Translations';
import { GenderManager } from '../../../lookups/GenderManager';
import type { Gender } from '../../../models/Gender';

/**
 * Without `selected` no line is marked. `visible` and `onClose` are passed on to the sheet
 * untouched.
 */
type Props = { visible: boolean; selected?: number; onClose: () => void; onPress: (gender: Gender) => void };

export const ModalGender = ({ selected, onPress, ...sheet }: Props) => (
  <ListSheet
    {...sheet}
    label={t('account.profile.titlr.passport.gender')}
    weight="semibold"
    lines={GenderManager.Gender.map((gender) => ({
      key: gender.id,
      text: gender.name ?? '',
      icon: <Badge id={gender.id} inverted={gender.id === selected} />,
      selected: gender.id === selected,
      // Hands over the whole object and not just the id, so the caller can store id and name
      // together.
      onPress: () => onPress(gender),
    }))}
  />
);

/**
 * Swaps its colours for the chosen line: a white sign on a filled circle becomes a coloured sign
 * on a white one.
 */
function Badge({ id, inverted }: { id: number; inverted: boolean }) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { male_24px, female_24px } = ImageManager.v2.icon24;
  // Id 1 gives the male sign and 2 the female one; for another id the lookup yields undefined, so
  // a new gender needs its sign added here.
  const sign = { 1: male_24px, 2: female_24px }[id];
  return (
    <View style={[styles.badge, inverted && styles.inverted]}>
      <SVGBase xml={sign} width={18} height={18} color={inverted ? icon.complete : icon.strokeWhite} />
    </View>
  );
}

/**
 * The radius is half of 28, which makes a circle, and the sign of 18 leaves 5 on each side.
 */
const useStyles = themedStyles(({ background, icon }) => ({
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: icon.fillPrimary,
  },
  inverted: { backgroundColor: background.white },
}));
