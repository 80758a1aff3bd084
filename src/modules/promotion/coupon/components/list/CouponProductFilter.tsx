/*
 * Draws a filter icon and, beside it, a row of chips that scrolls sideways, one chip for each
 * product id in the list. The selection lives with the caller: a press hands up a function that
 * derives the next selection from the current one, and the new look comes back through the props.
 */
import { ScrollView } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { chosenState } from '@/common/components/Base/chosenState';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { toggled } from '@/core/state/toggled';
import { CouponProductLookup } from '../CouponProductLookup';

type Props = {
  /** The products that have a chip. */
  filterList: readonly number[];
  /**
   * Product ids, not positions in `filterList`; an id without a chip has no visible mark here.
   */
  selected: readonly number[];
  /** Gets what turns the selection into the next one. */
  onSelect: (change: (selected: readonly number[]) => readonly number[]) => void;
};

/** The bar of product chips above a coupon list. */
export function CouponProductFilter({ filterList, selected, onSelect }: Props) {
  const styles = useStyles();
  return (
    <Row style={styles.bar}>
      <SVGBase xml={ImageManager.v2.icon24.Filter_24px} />
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {filterList.map((id) => {
          const isChosen = selected.includes(id);
          // The press passes a function and not a finished list, so the change works on the
          // selection that the caller holds when it applies it. The id is also the key, so it must
          // not occur twice in `filterList`.
          return (
            <Touchable
              key={id}
              {...chosenState(isChosen)}
              onPress={() => onSelect((ids) => toggled(ids, id))}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <SVGBase xml={CouponProductLookup.getIconModule(id)} width={32} height={32} />
              <Text weight="semibold">{CouponProductLookup.getTitleModule(id)}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </Row>
  );
}

/**
 * A chip has a transparent border of 1 from the start, so choosing it changes the colour without
 * shifting the row. The `66` after the colour is an alpha of 40%, which works only with a colour
 * of six hex digits.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  bar: {
    height: 70,
    alignItems: 'center',
    gap: 2,
    paddingLeft: 16,
    zIndex: 1,
    backgroundColor: background.white,
    ...shadows.bar,
  },
  chips: { alignItems: 'center', gap: 8, paddingVertical: 10, paddingLeft: 6, paddingRight: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 7,
    paddingRight: 15,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: background.white,
    ...shadows.card,
  },
  chosen: { borderColor: typography.textComplete, boxShadow: `0px 1px 5px ${typography.textComplete}66` },
}));
