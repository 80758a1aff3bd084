/*
 * Draws a pressable field with an optional flag, a country name and an arrow. It keeps no state:
 * the caller supplies what is shown and handles the press. The border alone tells whether the
 * field is filled, merely preset or in error.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import type { InputTextMode } from '@/common/components/Base/inputs/InputTextModeEnum';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  onPress: () => void;
  /** The address of the flag. */
  countryImage?: string;
  countryName?: string;
  /**
   * Applied last, so it overrides the field's own styles, the border included.
   */
  container?: StyleProp<ViewStyle>;
  mode?: InputTextMode;
  /**
   * Affects only the border while there is no name; it is not shown as text.
   */
  defaultValue?: string;
};

/** A field that shows a country and opens the picker. */
export function CountrySelect({ onPress, countryImage, countryName, container, mode, defaultValue }: Props) {
  const { typography } = useTheme().color;
  const styles = useStyles();
  // A name wins over a default: 'Thailand' gives the filled border, no name with the default 'TH'
  // gives the preset one, and neither adds no border colour. The error mode below overrides all
  // three.
  const frame = countryName ? styles.filled : !!defaultValue && styles.preset;
  return (
    <Touchable
      onPress={onPress}
      style={[styles.field, mode === InputTextModeEnum.ERROR ? styles.wrong : frame, container]}
    >
      {!!countryImage && <CachedImage source={{ uri: countryImage }} resizeMode="cover" style={styles.flag} />}
      <TextStyled size="textSmall" numberOfLines={1} style={styles.name}>
        {countryName}
      </TextStyled>
      <SVGBase xml={ImageManager.v2.icon16.Right_16px} color={typography.textPrimary} />
    </Touchable>
  );
}

/**
 * Built from the theme, so the border colours change with it. The name takes the free width, which
 * keeps the arrow at the far edge and cuts a long name to one line.
 */
const useStyles = themedStyles(({ button, dividers }) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 24,
  },
  filled: { borderColor: dividers.defaultBoarder },
  preset: { borderColor: button.primaryPressed },
  wrong: { borderColor: dividers.errorState },
  flag: { width: 28, height: 20, borderRadius: 2 },
  name: { flex: 1 },
}));
