/*
 * Draws the legend of the seat map, one swatch with a label and a price line per entry. The entry
 * for seats on sale is made from SeatUIStore's `dataSeatDetail` and the currency of CartStore; the
 * traveller's own seat and the unavailable seats are fixed entries. All of them go through `Item`,
 * which gives them the same layout.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { useAddons } from '../useAddons';

/** What the colours of the seat map mean. */
export const SeatDetail = observer(function SeatDetail() {
  const { SeatUIStore, CartStore } = useAddons();
  const { t } = useTranslation();
  const { button, icon } = useTheme().color;
  // On an empty list `lowest` is undefined, and its entry is left out. Nothing is sorted here, so
  // the order of the list decides which price is shown as the starting one.
  const [lowest] = SeatUIStore.dataSeatDetail;
  return (
    <View style={useStyles().legend}>
      {lowest && (
        <Item
          color={button.primaryNormal}
          label={lowest.label}
          price={`${t('flight.add.on.seat.price.start', { price: lowest.price })} ${CartStore.currency}`}
        />
      )}
      <Item color={icon.complete} label={t('add.on.seat.type.your.seat')} />
      <Item color={icon.secondary} label={t('flight.add.on.seat.unavailable.text')} isCrossed />
    </View>
  );
});

/**
 * An entry without `price` shows a dash, and `isCrossed` lays a white cross over the swatch.
 */
type ItemProps = { color: string; label: string; price?: string; isCrossed?: boolean };

/**
 * The price line is drawn even when there is no price, as a "-" in regular weight, so that each
 * entry stays two lines high.
 */
function Item({ color, label, price, isCrossed }: ItemProps) {
  const styles = useStyles();
  const { strokeWhite } = useTheme().color.icon;
  return (
    <View style={styles.item}>
      <View style={[styles.swatch, { backgroundColor: color }]}>
        {isCrossed && <SVGBase xml={ImageManager.v2.icon16.Close_16px} color={strokeWhite} />}
      </View>
      <View>
        <TextStyled size="bage">{label}</TextStyled>
        <TextStyled size="bage" color="textDisable" weight={price ? 'semibold' : 'regular'}>
          {price ?? '-'}
        </TextStyled>
      </View>
    </View>
  );
}

/**
 * Both components take their styles from here. `flexWrap` moves entries to a further line when
 * long labels or a narrow screen leave no room beside each other.
 */
const useStyles = themedStyles(({ background }) => ({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    marginHorizontal: MAIN_PADDINGHORIZONTAL,
    marginVertical: 8,
    padding: 10,
    borderRadius: 8,
    backgroundColor: background.whiteOverlay,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  swatch: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
}));
