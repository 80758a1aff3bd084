/*
 * Draws the price text of a marker in a pill, filled and glowing while its hotel is the active
 * one.
 */
import { Platform, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** The pill that marks a hotel on the map. */
export function MarkerPrice({ text, active }: { text: string; active: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.pill, active && styles.active]}>
      <TextStyled weight="semibold" size="extraSmall" color={active ? 'textWhite' : 'textPrimary'}>
        {text}
      </TextStyled>
    </View>
  );
}

/**
 * The active style comes second in the style array, so its background replaces the white one,
 * while border and padding stay and the pill keeps its size.
 */
const useStyles = themedStyles(({ background, button, icon }) => ({
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderWidth: 1.5,
    borderRadius: 16,
    borderColor: icon.fillPrimary,
    backgroundColor: background.white,
  },
  active: {
    backgroundColor: button.primaryNormal,
    boxShadow: `0px 0px 11px ${Platform.OS === 'android' ? '#117add' : 'rgba(47, 151, 255, 0.77)'}`,
  },
}));
