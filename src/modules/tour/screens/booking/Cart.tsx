/*
 * Lets the customer count travellers by room for one departure and goes on to the booking.
 * TourDetail holds the chosen departure, TourCart the prices and counts derived from it, and the
 * screen itself just the variant on view and whether the departure list is open. A change of
 * departure empties the cart and the booking store and fills the cart anew. The counter rows then
 * read their lines from the cart, and their buttons write back to it. Leaving the screen empties
 * both stores as well.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Toggle } from '@/common/components/Base/inputs/Toggle';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import { CartPriceBar } from '../../components/booking/cart/CartPriceBar';
import { PeriodCard } from '../../components/booking/cart/PeriodCard';
import { PriceTypeCard } from '../../components/booking/cart/PriceTypeCard';
import { SelectperiodModal } from '../../components/booking/cart/SelectperiodModal';
import type { TourPeriod } from '../../models/detail/TourPeriod';
import {
  ChildBed,
  ChildBedless,
  ExCludeTicket,
  InCludeTicket,
  type OccupancyCode,
  OneAdult,
  priceKey,
  ThreeAdult,
  TwoAdult,
  type Variant,
  variants,
} from '../../models/occupancy';
import { Tour, type TourScreenProps } from '../../routes';

const { icon32 } = ImageManager.v2;
/**
 * One row of the cart. The code picks the price line and the title's translation, and extra is a
 * translation key, not a finished text.
 */
type Counter = { code: OccupancyCode; icon: string; extra?: string };

/**
 * The rows appear in this order. A code must not occur twice in a list, since it is also the React
 * key of its row.
 */
const adults: readonly Counter[] = [
  { code: TwoAdult, icon: icon32.Two_People_Illus_32px },
  { code: OneAdult, icon: icon32.One_People_Illus_32px },
  { code: ThreeAdult, icon: icon32.Three_People_Illus_32px },
];
const children: readonly Counter[] = [
  { code: ChildBed, icon: icon32.extra_bed_A_illus, extra: 'tour.cart.child.extra.age.text' },
  { code: ChildBedless, icon: icon32.No_Extra_Bed_A_Illus_32px, extra: 'tour.cart.child.no.extra.age.text' },
];

/** Who travels in which room, with the flight or without, on which departure. */
export const Cart = observer(function Cart({ navigation, route }: TourScreenProps<'TourCart'>) {
  const { TourDetail, TourCart: cart, TourBookingStore } = useStores().TourRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // The route's variant counts for the first render alone; afterwards the toggles and the effect
  // below decide.
  const [variant, setVariant] = useState(route.params.periodType ?? InCludeTicket);
  const [isChoosing, setIsChoosing] = useState(false);
  const { selectedPeriod, selectedPeriodData } = TourDetail;

  // A layout effect, so that the cart is filled and the variant corrected before the first picture
  // is painted. It runs again whenever the departure's data is another object.
  useLayoutEffect(() => {
    // This has to come before the question what the cart sells, which is asked about the departure
    // just loaded.
    cart.init(selectedPeriodData);
    // A departure that is sold in one variant only opens on it.
    const [only, other] = variants.filter((each) => cart.sells(each));
    // With both variants on sale, other is set and the customer's variant stays. With none, only
    // is undefined and it stays too. If HT alone is sold, the list is ['HT'] and the screen moves
    // to HT.
    if (only && !other) setVariant(only);
    // Runs on leaving and also between two departures, before the new init. Counts and wishes
    // given for the old departure therefore do not pass to the new one. Opening the booking over
    // this screen does not unmount it, so the counts last through the later steps.
    return () => {
      cart.clearAll();
      TourBookingStore.clearAll();
    };
  }, [selectedPeriodData, cart, TourBookingStore]);

  // Takes the id of a period in the list. If the departure changes, the effect's cleanup empties
  // both stores after this handler and init runs once more.
  const choosePeriod = (periodID: string) => {
    TourDetail.setSelectedPeriod(periodID);
    // If the same departure is picked again and its data object is unchanged, the effect does not
    // run, and this is the sole init. The data is read from TourDetail again because the constant
    // above still holds the departure of the last render.
    cart.init(TourDetail.selectedPeriodData);
    setIsChoosing(false);
  };
  const datesOf = ({ dateFrom, dateTo }: TourPeriod) =>
    TourDetail.periodDateToFromToString(dateFrom, dateTo, LocaleManager.locale);
  // A plain function and not a component, so what it reads from the cart is tracked by Cart's own
  // observer. A variant that the departure does not sell cannot be pressed.
  const toggle = (own: Variant, label: string) => (
    <Toggle
      text={t(label)}
      value={variant === own}
      disabled={!cart.sells(own)}
      onPress={() => setVariant(own)}
      style={styles.toggle}
    />
  );
  // Draws one row for the variant on view. Pressing a toggle changes which lines are shown and
  // touches no count, so what was counted in the other variant is still in the cart.
  const counter = ({ code, icon, extra }: Counter) => {
    // The key joins room and variant, so one room has separate lines with the flight and without.
    // A missing line leaves price and discount undefined, and the card is then drawn without them.
    const line = cart.items.get(priceKey(code, variant));
    return (
      <PriceTypeCard
        key={code}
        icon={icon}
        title={t(`tour.detail.cart.type.${code}`)}
        extraText={extra && t(extra)}
        price={line?.price}
        discount={line?.discount}
        count={cart.count(code, variant)}
        canBeAdd={cart.canBeAdd(code, variant)}
        canBeSubtract={cart.canBeSubtract(code, variant)}
        onIncrease={() => cart.add(code, variant)}
        onDecrease={() => cart.subtract(code, variant)}
      />
    );
  };

  // The price bar stands outside the scroll view and so stays in sight while the rows scroll. The
  // dates on the card and those in the list come from the same function and read alike; without a
  // chosen departure the card's dates are empty.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ScrollViewWapper useInsetBottom showsVerticalScrollIndicator={false}>
        <MainLayout style={styles.body}>
          <View style={styles.toggles}>
            {toggle(InCludeTicket, 'tour.flight.ticket.included')}
            {toggle(ExCludeTicket, 'tour.flight.ticket.excluded')}
          </View>
          <Section title={t('tour.search.placeholder.select.months')}>
            <PeriodCard
              title={t('tour.choose.time.to.travel.text')}
              subtitle={selectedPeriodData ? datesOf(selectedPeriodData) : ''}
              onPress={() => setIsChoosing(true)}
            />
          </Section>
          <Section title={t('tour.select.category.adult.text')}>{adults.map(counter)}</Section>
          <Section title={t('tour.select.category.child.text')}>{children.map(counter)}</Section>
          <View>
            <Title text={t('tour.cart.awareness.title')} />
            <Text style={styles.note}>{t('tour.cart.awareness.text')}</Text>
          </View>
        </MainLayout>
      </ScrollViewWapper>
      <CartPriceBar description={route.params.description} onSubmit={() => navigation.navigate(Tour.Booking)} />
      <SelectperiodModal
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        items={TourDetail.periods}
        selected={selectedPeriod}
        textOf={datesOf}
        onSelectItem={choosePeriod}
      />
    </SafeAreaWrapperContent>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  body: { gap: 20, paddingTop: 16 },
  toggles: { flexDirection: 'row', gap: 8 },
  toggle: { flex: 1, height: 36, paddingHorizontal: 4 },
  note: { fontSize: FontManager.bage, color: typography.textBody },
}));
