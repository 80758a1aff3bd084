/*
 * Draws one price row of the booking: who it is for, the ages, the price and, if the price is
 * above zero, the buttons for less and more. The store owns the quantity and says whether either
 * button may be used; a press goes back to it with the same `itemKey`. The card observes the
 * store, so the number and the state of the buttons follow it together.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { useStores } from '@/common/functions/hook/useStores';
import { capitalized } from '@/core/locale/capitalized';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { localeSelectPackage } from '../../../locale/booking';
import { localePerson } from '../../../locale/stores';
import { getPaxTypeLabel, visitor_name_label } from '../../../models/booking/visitorLabels';
import type { Target } from '../../../models/PaxAmount';
import type { ActivitiesSelectBookingStore } from '../../../stores/booking/ActivitiesSelectBookingStore';

/**
 * `itemKey` is the row's key in `store.items`. `market` is passed only for a show priced by market
 * and puts the market's name before the kind of visitor, which then stands in brackets for ADULT
 * and CHILD and without them for other types.
 */
type Props = { store: ActivitiesSelectBookingStore; itemKey: string; market?: Target };

/** One price row with its counter. Who comes free of charge is not counted. */
export const VisitorCardCounter = observer(function VisitorCardCounter({ store, itemKey, market }: Props) {
  // Needed for the price, which may differ for a traveller who is signed in.
  const { isAuthenticated } = useStores().AuthStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const item = store.items[itemKey];
  // Stands before the early return because React needs the same hooks in the same order at each
  // render. Without an item it is given undefined.
  useAnnouncedOnPhone(item && String(item.quantity));
  // A key that the store does not hold draws nothing.
  if (!item) return null;
  const { raw: row, quantity } = item;
  // A missing lower age counts as 0, so a row with only an upper age of 3 is taken as 0 to 3.
  const { ageFrom = 0, ageTo } = row.amountDetails;
  // With a price of 80 and a dash price of 100, the 100 is struck through before the 80. With both
  // at 80 only the price shows. At 0 the free text takes its place, and the counter is left out.
  const price = row.sellingPrice(isAuthenticated);
  // Spoken as part of the button labels; the card itself shows `kind`.
  const name = visitor_name_label(row);
  const kind = getPaxTypeLabel(row.paxType);
  // Without a market an upper age is enough, so 0 to 3 is shown. With a market both ages must be
  // above zero in effect, so 0 to 3 is hidden and 4 to 11 is shown.
  const hasAges = market ? !!ageFrom && !!ageTo : !!ageTo;
  const { Min_24px, Plus_24px } = ImageManager.v2.icon24;
  return (
    <Card style={styles.card}>
      <SVGBase xml={ImageManager.v2.icon32.One_People_Illus_32px} width={32} height={32} />
      <View style={styles.texts}>
        <Text weight="semibold" style={styles.text}>
          {market && (
            <Text weight="semibold" style={[styles.text, styles.market]}>{`${capitalized(market.name)} `}</Text>
          )}
          {market && ['ADULT', 'CHILD'].includes(row.paxType) ? `(${kind})` : kind}
        </Text>
        {hasAges && <Text style={styles.note}>({t(localePerson.ageRange, { from: ageFrom, to: ageTo })})</Text>}
        <View style={styles.prices}>
          {price > 0 && row.sellingDashPrice > price && (
            <Text strikethrough style={styles.note}>
              {moneyText(row.sellingDashPrice)}
            </Text>
          )}
          <Text weight="semibold" style={[styles.text, styles.green]}>
            {price > 0 ? amountText(price) : t(localeSelectPackage.freePackage)}
          </Text>
        </View>
      </View>
      {price > 0 && (
        <View style={styles.counter}>
          <Step
            icon={Min_24px}
            label={`${t('stepper.less')} ${name}`}
            isOn={store.canBeSubtractPerson(itemKey)}
            onPress={() => store.subtractPerson(itemKey)}
          />
          <Text role="status" weight="semibold" centered style={[styles.count, quantity > 0 && styles.green]}>
            {quantity}
          </Text>
          <Step
            icon={Plus_24px}
            label={`${t('stepper.more')} ${name}`}
            isOn={store.canBeAddPerson(itemKey)}
            onPress={() => store.addPerson(itemKey)}
          />
        </View>
      )}
    </Card>
  );
});

/**
 * One button of the counter. It shows an icon without text, so `label` is what a screen reader
 * says. `isOn` comes from the store and sets the press, the announced state and the colour
 * together, so they cannot disagree.
 */
function Step({ icon, label, isOn, onPress }: { icon: string; label: string; isOn: boolean; onPress: () => void }) {
  const colors = useTheme().color.icon;
  return (
    <Touchable
      accessibilityLabel={label}
      disabled={!isOn}
      aria-disabled={!isOn}
      onPress={onPress}
      style={useStyles().step}
    >
      <SVGBase xml={icon} color={isOn ? colors.fillPrimary : colors.disable} />
    </Touchable>
  );
}

/**
 * In the style array `green` follows `count`, so it replaces the text colour once the quantity is
 * above zero. `overflow` is hidden because iOS does not otherwise clip a Text's background to its
 * rounded corners. The minimum width leaves room for a second digit, so the buttons need not move
 * between 9 and 10.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  card: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 4 },
  texts: { flex: 1 },
  text: { marginVertical: 0, fontSize: FontManager.textSmall },
  note: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  market: { color: typography.textTextLink },
  green: { color: typography.textComplete },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  counter: { flexDirection: 'row', alignItems: 'center' },
  step: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  count: {
    minWidth: 32,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: 8,
    color: typography.textTextLink,
    backgroundColor: background.whiteOverlay,
  },
}));
