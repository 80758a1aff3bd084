/*
 * Draws choices as bordered boxes, either a text alone or a picture with a text and a price. The
 * boxes keep no state: a press hands the `id` to `onSelect`, and the mark appears when the caller
 * passes `isSelected` back. Whether one or several can be chosen at a time is therefore up to the
 * caller.
 */
import { View, type ViewProps } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type OptionProps = {
  /**
   * Handed back on a press and never shown, so it may differ from `text`.
   */
  id: string;
  text: string;
  /** Marks it while it is selected. */
  iconSelected?: string;
  isSelected?: boolean;
  onSelect: (id: string) => void;
};
type AddonProps = OptionProps & { icon: string; priceText: string };

/**
 * The caller's style comes last in the array, so it can override the row's own, such as the gap.
 */
const Container = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().row, style]} />;

/** One of a few things to choose from. */
function ItemOption({ id, text, iconSelected, isSelected = false, onSelect }: OptionProps) {
  // The check mark sits in the row beside the text, so a chosen box can grow by 22: 16 for the
  // icon and 6 for the gap. `!!` keeps an empty string from being left as a child outside a Text,
  // which React Native may refuse.
  const styles = useStyles();
  const { complete } = useTheme().color.icon;
  return (
    <Touchable
      {...chosenState(isSelected)}
      onPress={() => onSelect(id)}
      style={[styles.box, styles.option, isSelected && styles.chosen]}
    >
      <Text weight={isSelected ? 'semibold' : 'regular'} style={styles.text}>
        {text}
      </Text>
      {isSelected && !!iconSelected && <SVGBase xml={iconSelected} width={16} height={16} color={complete} />}
    </Touchable>
  );
}

/** Something that can be bought with a package. */
function ItemAddon({ id, text, icon, priceText, iconSelected, isSelected = false, onSelect }: AddonProps) {
  // Here the check mark is laid over the corner, so it takes no room and the picture and texts
  // keep their places when the box is chosen.
  const styles = useStyles();
  const { complete } = useTheme().color.icon;
  return (
    <Touchable
      {...chosenState(isSelected)}
      onPress={() => onSelect(id)}
      style={[styles.box, styles.addon, isSelected && styles.chosen]}
    >
      <SVGBase xml={icon} />
      <Text centered style={[styles.text, !isSelected && styles.quiet]}>
        {text}
      </Text>
      <Text centered style={[styles.text, isSelected ? styles.green : styles.quiet]}>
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

/** Choices as boxes, in a row that wraps. */
export const OptionItems = { Container, ItemAddon, ItemOption };

/**
 * The border is there in both states and `chosen` changes its colour alone, so the border does not
 * shift the layout. `chosen` has to come after `box` in the style arrays to win.
 */
const useStyles = themedStyles(({ dividers, typography }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  box: {
    minWidth: 80,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dividers.defaultBoarder,
  },
  option: { flexDirection: 'row', gap: 6, paddingHorizontal: 14 },
  addon: { padding: 12 },
  chosen: { borderColor: dividers.complete },
  text: { fontSize: FontManager.textSmall },
  quiet: { color: typography.textBody },
  green: { color: typography.textComplete },
  mark: { position: 'absolute', top: 4, right: 4 },
}));
