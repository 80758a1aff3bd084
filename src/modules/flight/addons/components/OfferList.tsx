/*
 * Draws offers as a wrapping grid of one to three columns, where a press hands the offer back to
 * the caller. Nothing is remembered here: the underlined cell follows from the picks passed in, so
 * the caller has to update those after a press for the mark to move. An empty list of offers gives
 * an empty grid.
 */
import { ScrollView, View } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { SSRModel } from '../../models/booking/SSRModel';
import { priceOf } from '../models/addonTexts';

type Props = {
  offers: readonly SSRModel[];
  picks: readonly SSRModel[];
  /** With three, the picture stands above the texts. */
  columns: 1 | 2 | 3;
  picture: string;
  pictureSize?: number;
  onPick: (offer: SSRModel) => void;
};

/**
 * Baggage is told apart by its weight, so a weight of 20 gives "20 kg."; priority boarding gets an
 * empty caption, which the list drops, leaving the price alone.
 */
function captionOf({ structure: { category, name, weight } }: SSRModel): string {
  if (category === 'BAGGAGE' || category === 'BAGGAGE_SPECIAL') return `${weight} kg.`;
  return category === 'PRIORITY_BOARDING' ? '' : name;
}

/** Offers to pick one from, which is then underlined. */
export function OfferList({ offers, picks, columns, picture, pictureSize, onPick }: Props) {
  const styles = useStyles();
  const isUpright = columns === 3;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {offers.map((offer) => {
        // Compared by key and not by object, so a pick still matches when it is another instance
        // of the same offer.
        const isPicked = picks.some(({ itemKey }) => itemKey === offer.itemKey);
        const caption = captionOf(offer);
        // The width is rounded down so that a full row fits: three columns take 33% each, 99% in
        // all, where 34% would wrap the third cell.
        return (
          <View key={offer.itemKey} style={[styles.place, { width: `${Math.floor(100 / columns)}%` }]}>
            <Touchable
              {...chosenState(isPicked)}
              onPress={() => onPick(offer)}
              style={[styles.cell, isUpright && styles.upright, isPicked && styles.picked]}
            >
              <SVGBase xml={picture} width={pictureSize} height={pictureSize} />
              <View style={styles.texts}>
                {!!caption && (
                  <TextStyled size="small" centered={isUpright}>
                    {caption}
                  </TextStyled>
                )}
                <TextStyled size="extraSmall" color="textBody" centered={isUpright}>
                  {priceOf(offer)}
                </TextStyled>
              </View>
            </Touchable>
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * A cell has its bottom border from the start, transparent until picked, so picking changes a
 * colour and shifts nothing.
 */
const useStyles = themedStyles(({ typography }) => ({
  list: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12 },
  place: { paddingHorizontal: 4 },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  upright: { flexDirection: 'column', gap: 4 },
  picked: { borderBottomColor: typography.textComplete },
  texts: { flexShrink: 1 },
}));
