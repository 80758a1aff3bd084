/*
 * Draws a pressable card for one car type, with its picture or a stock icon above a one-line
 * title. It keeps no state: the parent says whether it is chosen and handles the press.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { CarType } from '../../models/search/CarCategoryResponse';
import { FittedImage } from '../FittedImage';

/**
 * Without a width the card is 106 by 106; a given width changes only that side, as the height is
 * fixed in the styles.
 */
type Props = { type: CarType; isChosen: boolean; onPress: () => void; width?: number };

/** A kind of car to search for. */
export function CarTypeCard({ type, isChosen, onPress, width = 106 }: Props) {
  const styles = useStyles();
  return (
    <Touchable {...chosenState(isChosen)} onPress={onPress} style={[styles.card, { width }, isChosen && styles.chosen]}>
      {type.imageUrl ? (
        <FittedImage uri={type.imageUrl} width="100%" height={56} />
      ) : (
        <SVGBase xml={ImageManager.v2.icon64.Car_Rent_64px} width={56} height={56} />
      )}
      <Text centered weight="semibold" numberOfLines={1} style={styles.title}>
        {type.title}
      </Text>
    </Touchable>
  );
}

/**
 * The border is 2 wide in both states and white on white until chosen, so choosing recolours it
 * without shifting the content. Border and padding count within the width: of 106 there remain 106
 * - 4 - 8 = 94 for the picture.
 */
const useStyles = themedStyles(({ background, dividers }) => ({
  card: {
    ...shadows.card,
    height: 106,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 2,
    borderColor: background.white,
    borderRadius: 12,
    backgroundColor: background.white,
  },
  chosen: { borderColor: dividers.complete },
  title: { maxWidth: '100%', fontSize: FontManager.bage },
}));
