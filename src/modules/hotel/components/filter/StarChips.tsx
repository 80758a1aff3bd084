/*
 * Draws a row of chips, each with a number and a star, that can be ticked independently. The
 * number is the entry's position plus one, while a press reports the plain position: the chip that
 * reads 3 calls onPress with 2. The entries must therefore run from one star upwards without a
 * gap, or the numbers would not fit the classes.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { FilterEntry } from '../../models/results/sorterAndFilter';

type Props = { entries: readonly FilterEntry[]; onPress: (position: number) => void };

/** The classes of hotels, numbered by their place: the first has one star. */
export function StarChips({ entries, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {entries.map(({ filterKey, isChecked }, position) => (
        <Touchable
          key={filterKey}
          accessibilityRole="checkbox"
          accessibilityLabel={t('hotel.filter.star.count', { count: position + 1 })}
          aria-checked={isChecked}
          onPress={() => onPress(position)}
          style={[styles.chip, isChecked && styles.chosen]}
        >
          <TextStyled weight="semibold" color={isChecked ? 'textComplete' : 'textPrimary'} style={styles.number}>
            {position + 1}
          </TextStyled>
          <SVGBase xml={ImageManager.v2.icon16.Star_Fill_16px} color="#FFD15C" />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The chips share the row evenly up to 72 each. Five chips in a row of 360 get (360 - 32) / 5 =
 * 65.6, and in a row of 428 they stop at 72. The border is equally wide on a chosen chip, so a
 * tick changes colours but moves nothing.
 */
const useStyles = themedStyles(({ dividers }) => ({
  row: { flexDirection: 'row', gap: 8, marginTop: 8 },
  chip: {
    flex: 1,
    maxWidth: 72,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1.5,
    borderRadius: 22,
    borderColor: ColorManager.neutral4,
  },
  chosen: { borderColor: dividers.complete },
  number: { fontSize: 18 },
}));
