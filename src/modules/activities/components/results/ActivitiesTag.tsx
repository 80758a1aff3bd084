/*
 * Draws a pill with a remote picture and a text, whose border and text share one colour that tells
 * whether it is chosen. It keeps no state: the parent passes isChosen and changes it in answer to
 * onPress.
 */
import { StyleSheet } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

type Props = { text: string; icon: string; isChosen: boolean; onPress: () => void };

/** A category's chip, with its picture. */
export function ActivitiesTag({ text, icon, isChosen, onPress }: Props) {
  const { textComplete, textBody } = useTheme().color.typography;
  // One value feeds both border and text, so they cannot drift apart. The choice is also passed on
  // through chosenState, not by colour alone.
  const color = isChosen ? textComplete : textBody;
  return (
    <Touchable {...chosenState(isChosen)} hitSlop={4} onPress={onPress} style={[styles.pill, { borderColor: color }]}>
      <CachedImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
      <TextStyled weight="medium" size="bage" color={color}>
        {text}
      </TextStyled>
    </Touchable>
  );
}

/**
 * The radius is half the height of 30, which makes the ends round; change both together.
 */
const styles = StyleSheet.create({
  pill: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 15,
    borderWidth: 1,
  },
  icon: { width: 20, height: 20 },
});
