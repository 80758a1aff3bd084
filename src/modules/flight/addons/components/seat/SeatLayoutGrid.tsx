/*
 * Draws the cabin as rows of seats, fittings and gaps. The layouts are flattened into one list of
 * rows, `seatElements` turns the cells of a row into elements, and the type of each element's cell
 * decides between `Seat` and `Fitting`. What is picked is not part of the layout: each `Seat` asks
 * SeatUIStore about itself and reports a tap back to it.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { memo, useMemo } from 'react';
import { Pressable, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { buttonRole } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ElementTypeEnum, type SeatData, type SeatLayoutDetail } from '../../models/AncillarySeat';
import { CELL, CELL_GAP, type SeatElement, seatElements } from '../../models/seatElements';
import { useAddons } from '../useAddons';

const { white } = ColorManager;

/**
 * `memo` compares this array by reference. The same array spares the cabin a redraw, and a changed
 * layout has to come as a new array to be shown.
 */
type Props = { seat_layouts_data: readonly SeatLayoutDetail[] };

/** The cabin, from front to back. A tap redraws only the seats that it changes. */
export const SeatLayoutGrid = memo(function SeatLayoutGrid({ seat_layouts_data }: Props) {
  const styles = useStyles();
  // Layouts of 3 and 5 rows become eight rows with the places 0 to 7. Counting after the
  // flattening keeps `place` unique as a key, where an index within one layout would repeat.
  const rows = seat_layouts_data.flatMap(({ data }) => data).map((cells, place) => ({ cells, place }));
  return (
    <View testID="cabin" style={styles.cabin}>
      {rows.map(({ cells, place }) => (
        <View key={place} style={styles.row}>
          {seatElements(cells).map((element) =>
            element.cell.type === ElementTypeEnum.SEAT ? (
              <Seat key={element.column} cell={element.cell} />
            ) : (
              <Fitting key={element.column} {...element} />
            ),
          )}
        </View>
      ))}
    </View>
  );
});

const Seat = observer(function Seat({ cell }: { cell: SeatData }) {
  const { SeatUIStore: seats } = useAddons();
  const styles = useStyles();
  // The computed stands between the store and the seat: it runs again when the store data behind
  // it changes, but the seat is redrawn only if the answer for its own `ssr_ref` differs.
  // `useMemo` keeps the same computed between renders, until the store or the cell is another one.
  const isPicked = useMemo(() => computed(() => seats.selectedAddonItem(cell.ssr_ref)), [seats, cell]).get();
  // A seat that is not free is a plain view with a cross, so it takes no taps. It can be picked
  // all the same, and then has the colour of a picked seat.
  if (!cell.isFreeSeat)
    return (
      <View style={[styles.cell, isPicked ? styles.picked : styles.taken]}>
        <SVGBase xml={ImageManager.v2.icon24.Close_24px} width={28} height={28} color={white} />
      </View>
    );
  return (
    <Pressable
      {...buttonRole}
      {...chosenState(isPicked)}
      onPress={() => seats.onItemSelected(cell.choice)}
      style={[styles.cell, isPicked ? styles.picked : styles.free]}
    >
      <Text style={styles.number}>{cell.no}</Text>
    </Pressable>
  );
});

/** A toilet or a galley; anything else is empty floor. */
function Fitting({ cell: { type }, width }: SeatElement) {
  // An exit becomes a spacer that has a width but no height of its own. Of the other types, those
  // without an entry in the picture table get neither icon nor colour, yet keep their width, so
  // that the elements after them stay in their columns.
  const styles = useStyles();
  if (type === ElementTypeEnum.EXIT) return <View style={{ width }} />;
  const { commons, icon24 } = ImageManager.v2;
  const picture = { TOILET: commons.Toilet, GALLEY: icon24.Restaurant_24px }[type];
  return (
    <View style={[styles.cell, { width }, !!picture && styles.fitting]}>
      {!!picture && <SVGBase xml={picture} width={24} height={24} color={white} />}
    </View>
  );
}

/**
 * `cell` is one CELL wide and high. `Fitting` puts the element's own width after it in the list of
 * styles, and the later one wins.
 */
const useStyles = themedStyles(({ icon }) => ({
  cabin: { alignSelf: 'center', gap: 4 },
  row: { flexDirection: 'row', gap: CELL_GAP },
  cell: { width: CELL, height: CELL, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  free: { backgroundColor: icon.fillPrimary },
  picked: { backgroundColor: icon.complete },
  taken: { backgroundColor: '#D9D9D9' },
  fitting: { backgroundColor: '#9EAFBC' },
  number: { color: white },
}));
