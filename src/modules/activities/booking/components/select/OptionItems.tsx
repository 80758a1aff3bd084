/*
 * Draws the options as pressable boxes and marks the one whose id equals `selected` with a border
 * colour, heavier text and a tick. The choice is held by the caller, so a press changes nothing
 * here until a new `selected` comes back.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  /**
   * Ids must be unique: they are the React keys, and two options with the same id would both be
   * marked.
   */
  options: readonly { readonly id: string; readonly text: string }[];
  /**
   * When absent, or equal to none of the ids, no option is marked.
   */
  selected?: string;
  /**
   * Also called when the option that is already selected is pressed.
   */
  onSelect: (id: string) => void;
};

/** A few things to choose one from, in a row that wraps. */
export function OptionItems({ options, selected, onSelect }: Props) {
  const styles = useStyles();
  const { complete } = useTheme().color.icon;
  return (
    <View style={styles.row}>
      {options.map(({ id, text }) => (
        <Touchable
          key={id}
          {...chosenState(id === selected)}
          onPress={() => onSelect(id)}
          style={[styles.option, id === selected && styles.chosen]}
        >
          <Text weight={id === selected ? 'semibold' : 'regular'} style={styles.text}>
            {text}
          </Text>
          {id === selected && (
            <SVGBase xml={ImageManager.v2.icon16.Check_Fill_16px} width={16} height={16} color={complete} />
          )}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Of the minimum width of 80, padding takes 28 and the borders 2, which leaves 50 for the content.
 * The tick and its gap use 22 of that, so a text wider than 28 makes the box grow when it is
 * chosen, and the row may then wrap differently.
 */
const useStyles = themedStyles(({ dividers }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    minWidth: 80,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dividers.defaultBoarder,
  },
  chosen: { borderColor: dividers.complete },
  text: { fontSize: FontManager.textSmall },
}));
