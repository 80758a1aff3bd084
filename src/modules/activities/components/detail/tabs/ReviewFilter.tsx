/*
 * Draws one chip with a text, an optional star and a count. Being chosen changes the background,
 * the border and the colour of the words together, so that white words do not end up on the plain
 * background.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { sampleFilters } from './samples';

/**
 * The props follow the entries of sampleFilters, so a change there changes them here. Only some
 * entries have a star, which makes this a union: the star stays in the rest object and is read
 * after an 'in' check, which narrows the type.
 */
type Props = (typeof sampleFilters)[number] & { isChosen: boolean };

/** A kind of reviews, with their number. It is drawn, but there is nothing for it to do yet. */
export function ReviewFilter({ isChosen, text, count, ...rating }: Props) {
  const styles = useStyles();
  const { pending } = useTheme().color.icon;
  const color = isChosen ? 'textWhite' : 'textPrimary';
  return (
    <View style={[styles.chip, isChosen && styles.chosen]}>
      <TextStyled size="bage" color={color} weight={'star' in rating ? 'regular' : 'bold'}>
        {text}
      </TextStyled>
      {'star' in rating && <SVGBase xml={ImageManager.v2.icon16[rating.star]} width={18} height={18} color={pending} />}
      <TextStyled size="bage" color={color} weight="medium">
        {count}
      </TextStyled>
    </View>
  );
}

/**
 * The radius is half the height, 14 of 28, which makes the ends fully round.
 */
const useStyles = themedStyles(({ background, dividers }) => ({
  chip: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginRight: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
  },
  chosen: { borderColor: background.toggleSelected, backgroundColor: background.toggleSelected },
}));
