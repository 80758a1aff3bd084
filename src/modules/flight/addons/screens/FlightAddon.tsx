/*
 * Draws the add-on step of a booking: progress, banner, one card per kind under group headings,
 * and the price bar that leads on to the confirmation. On mounting it loads the add-ons of the
 * cart's reservation, and it clears the store when it goes. The cards read the per-kind stores
 * that `useAddons` provides, so this screen holds no state of its own. A tap on a card opens that
 * kind's screen.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { addonBanner } from '@/common/assets/icons/pictures';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { Text } from '@/common/components/Base/Text';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { useBackInFront } from '@/common/functions/hook/useBackInFront';
import { capitalized } from '@/core/locale/capitalized';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { BookingPriceBar } from '../../components/booking/BookingPriceBar';
import { ReservationManager } from '../../managers/ReservationManager';
import { FlightStepsEnum } from '../../models/booking/FlightStepsEnum';
import { Flight } from '../../routes';
import { AddonBanner } from '../components/AddonBanner';
import { AddonCard } from '../components/AddonCard';
import { GroupListTitle } from '../components/GroupListTitle';
import { useAddons } from '../components/useAddons';
import { useIconAddon } from '../components/useIconAddon';
import type { AddonEntry, AddonKind } from '../models/addonKinds';

/**
 * Sets the headings and which kinds stand under them. A kind that is in no group is never drawn,
 * even if the store lists it. `withPrice` lets a card name its lowest price before anything is
 * bought.
 */
const GROUPS: readonly { heading: string; kinds: readonly AddonKind[]; withPrice?: boolean }[] = [
  { heading: 'add.on.title.group.baggage.and.equipment', kinds: ['BAGGAGE', 'BAGGAGE_SPECIAL'], withPrice: true },
  { heading: 'add.on.title.group.protection', kinds: ['INSURANCE'], withPrice: true },
  { heading: 'add.on.title.group.relax.and.convenien', kinds: ['MEAL', 'SEAT', 'PRIORITY_BOARDING'] },
  { heading: 'add.on.title.group.special.traveler', kinds: ['INFANT'] },
  { heading: 'add.on.title.group.change.and.cancellation', kinds: ['FLEXIBLE', 'REFUND'] },
];

/** The step for extras: what can be bought, and what was. */
export const FlightAddon = observer(function FlightAddon({ navigation }: NativeStackScreenProps<ParamListBase>) {
  const addons = useAddons();
  const { t } = useTranslation();
  const { BookingInformationStore: travellers } = addons.flightRootStore;
  useEffect(() => {
    const id = addons.CartStore.reservation?.id;
    // Without a reservation there is nothing to sell to, so the traveller is sent to the search
    // results and nothing is loaded.
    if (!id) return DeeplinkManager.navigation.navigate(Flight.FlightSearchResult);
    void addons.getListAddon(id);
    // Runs on unmounting, and before the effect runs again for another `addons`. The early exit
    // above has loaded nothing and sets up no clearing.
    return () => addons.clearStore();
  }, [addons]);
  useBackInFront(() => addons.followPeople());

  const steps = ReservationManager.getProgressSteps(addons.CartStore.reservation);
  const goOn = async () => {
    // The order matters: `mayContinue` can take a while, and the traveller may have left by the
    // time it answers. Asking for the focus afterwards keeps a late yes from pulling them to the
    // confirmation.
    if ((await addons.mayContinue()) && navigation.isFocused())
      DeeplinkManager.navigation.navigate(Flight.ReservationConfirm);
  };
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      {steps.length > 0 && (
        <ProgressSteps steps={steps} currentStep={steps.findIndex(({ type }) => type === FlightStepsEnum.ADDON)} />
      )}
      <ContainerShadow style={styles.sheet}>
        <ScrollViewWapper showsVerticalScrollIndicator={false}>
          <MainLayout style={styles.body}>
            {addons.loading && <Text>{t('loading.page.text')}</Text>}
            <AddonBanner xml={addonBanner} />
            {GROUPS.map(({ heading, kinds, withPrice }) => {
              // Inside a group the cards follow the order of `addonList`, not that of `kinds`.
              const entries = addons.addonList.filter(({ key }) => kinds.includes(key));
              // Leaves out the heading as well, so a group without entries takes no room.
              if (addons.loading || entries.length === 0) return null;
              return (
                <View key={heading} style={styles.group}>
                  <GroupListTitle text={t(heading)} />
                  {entries.map((entry) => (
                    <KindCard
                      key={entry.key}
                      entry={entry}
                      withPrice={withPrice}
                      onPress={() => navigation.navigate(capitalized(entry.key))}
                    />
                  ))}
                </View>
              );
            })}
          </MainLayout>
        </ScrollViewWapper>
      </ContainerShadow>
      {!travellers.loading && (
        <BookingPriceBar
          disabled={travellers.UIStore.submitButtonProps.disabled || addons.writeBack.isBusy}
          onSubmit={goOn}
        />
      )}
    </SafeAreaWrapperContent>
  );
});

type KindCardProps = { entry: AddonEntry; withPrice?: boolean; onPress: () => void };

/**
 * An observer of its own, so a change in one kind's store can redraw its card without the whole
 * screen.
 */
const KindCard = observer(function KindCard({ entry: { key, title }, withPrice, onPress }: KindCardProps) {
  const { addonItemUIStore, CartStore } = useAddons();
  const { t } = useTranslation();
  const icon = useIconAddon(key);
  const store = addonItemUIStore[key];
  // Has to stay below the hooks: React needs the same hooks in the same order on every render,
  // also when the store appears later.
  if (!store) return null;
  const isBought = store.countBuy.count > 0;
  // The first case that fits wins: loading, then the total of what was bought, then the lowest
  // price, else an empty text. It is called while the card renders, so the observer tracks what it
  // reads.
  const detail = () => {
    if (store.loading) return 'loading...';
    // Adds up what was bought, in the reservation's currency; the lowest price below carries the
    // currency of its own offer.
    const total = `${wholeAmount(store.totalAmountWithoutClone)} ${CartStore.reservation?.currency.code ?? ''}`;
    if (isBought) return `${t('flight.add.on.main.item.total.text', { context: store.boughtWay })} ${total}`;
    // Stays falsy for a group without `withPrice` or a kind without a starting offer. An unbought
    // meal thus shows no detail, while baggage from 400 THB passes 400 and THB to the label.
    const cheapest = withPrice && store.startPriceAt?.ssr.structure;
    if (!cheapest) return '';
    return t('flight.add.text.on.start.at', { price: wholeAmount(cheapest.price), currency: cheapest.currency });
  };
  return <AddonCard iconSvg={icon} titleText={t(title)} detailText={detail()} selected={isBought} onPress={onPress} />;
});

const styles = StyleSheet.create({
  sheet: { paddingTop: 0, overflow: 'hidden' },
  body: { gap: 16, paddingTop: 16 },
  group: { gap: 12 },
});
