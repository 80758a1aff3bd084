/*
 * Draws one included item as an optional icon followed by its text, and is shared by the facility
 * list and the benefits card.
 */
import { View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { Facility } from '../../stores/detail/TripDetailTravelSegment';

/** Something that the fare includes. */
export function FacilityRow({ text, icon: xml }: Pick<Facility, 'text' | 'icon'>) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  // The double negation turns an empty icon string into false. React Native would otherwise meet a
  // bare string inside a View, where text is not allowed.
  return (
    <View style={styles.row}>
      {!!xml && <SVGBase xml={xml} width={16} height={16} color={icon.complete} />}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1, fontSize: FontManager.extraSmall, color: typography.textComplete },
}));
