/*
 * Draws one add-on as a pressable box with its icon, text and price. It keeps no state: the caller
 * passes `isSelected`, which changes the border and text colours and can add the corner mark.
 */
import { View } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  id: string;
  /**
   * Handed to `SVGBase` as its xml, like `iconSelected`.
   */
  icon: string;
  /** Marks the corner while it is selected. */
  iconSelected?: string;
  text: string;
  priceText: string;
  isSelected?: boolean;
  /**
   * Called with the id on each press, selected or not, so it is up to the caller whether a second
   * press deselects.
   */
  onSelect: (id: string) => void;
};

/** Something that can be bought with a package. */
export function ItemAddon({ id, icon, iconSelected, text, priceText, isSelected = false, onSelect }: Props) {
  const styles = useStyles();
  const { complete } = useTheme().color.icon;
  return (
    <Touchable
      {...chosenState(isSelected)}
      onPress={() => onSelect(id)}
      style={[styles.box, isSelected && styles.chosen]}
    >
      <SVGBase xml={icon} />
      <Text centered style={[styles.text, isSelected && styles.chosenText]}>
        {text}
      </Text>
      <Text centered style={[styles.text, isSelected && styles.chosenPrice]}>
        {priceText}
      </Text>
      {isSelected && !!iconSelected && (
        <View style={styles.mark}>
          <SVGBase xml={iconSelected} width={16} height={16} color={complete} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The border stays 1 wide in both states and the mark is placed absolutely, so selecting moves
 * nothing in the layout. The chosen styles stand later in their arrays and so override the base
 * colours.
 */
const useStyles = themedStyles(({ dividers, typography }) => ({
  box: {
    minWidth: 80,
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dividers.defaultBoarder,
  },
  chosen: { borderColor: dividers.complete },
  text: { fontSize: FontManager.textSmall, color: typography.textBody },
  chosenText: { color: typography.textPrimary },
  chosenPrice: { color: typography.textComplete },
  mark: { position: 'absolute', top: 4, right: 4 },
}));
