/*
 * Loads one tour by the id in the route and shows its pictures, its info card and its tabs. The
 * loading part settles whether a spinner, the tour or a page without one is drawn, so the inner
 * part starts with a tour in hand and keeps only view state: the open tab, the choice of a day and
 * the contact bubble. A period picked in the tabs or in the modal takes the same path: it goes
 * into the store first, then the cart screen opens. Opened read-only, the screen leaves the
 * store's tour alone on loading and offers no button to the days.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { Loading } from '@/common/components/Base/loading/Loading';
import { CM } from '@/common/components/Base/theme/CM';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ContactPopup } from '@/common/components/UI/contact/ContactPopup';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { Navbar } from '@/common/components/UI/landing/Navbar';
import { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MAIN_PADDINGHORIZONTAL, NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { TourAPIServices } from '../../api/TourAPIServices';
import { SelectTourModal } from '../../components/detail/SelectTourModal';
import { TourDetailNavbar } from '../../components/detail/TourDetailNavbar';
import { TourDetailTabs } from '../../components/detail/TourDetailTabs';
import { TourInfoCard } from '../../components/detail/TourInfoCard';
import { TourPictures } from '../../components/detail/TourPictures';
import { useShare } from '../../components/detail/useShare';
import { NotFoundTour } from '../../components/NotFoundTour';
import { useTourQuery } from '../../components/useTourQuery';
import type { TourPackage } from '../../models/detail/TourPackage';
import { InCludeTicket } from '../../models/occupancy';
import { Tour, type TourScreenProps } from '../../routes';

type Props = TourScreenProps<'TourDetail' | 'TourDetailReadonly'>;

/** One tour. A link to another one starts the screen anew. */
export const TourDetailScreen = (props: Props) => <LoadedTour key={props.route.params.tour_id} {...props} />;

function LoadedTour({ navigation, route }: Props) {
  const { TourDetail, TourCart, TourFavUIStore } = useStores().TourRootStore;
  // A route that does not mention `readonly` counts as one where the tour can be booked.
  const { tour_id, readonly = false } = route.params;
  // Looking at a tour, from a booking or through a link, must not change the one in an open cart.
  const keep = (tour: TourPackage) => {
    // Both conditions must hold: a single item in the cart is enough to leave the stored tour as
    // it was. The screen draws from `data`, not from the store, so it shows the right tour either
    // way.
    if (!readonly && TourCart.items.size === 0) TourDetail.setDataRes(tour);
  };
  const { data, isLoading, isUnanswered, retry } = useTourQuery(() => TourAPIServices().getDetail(tour_id), keep, [
    tour_id,
  ]);
  // React takes what an effect returns as its clean-up, so `void` drops the result of the call.
  useEffect(() => void TourFavUIStore.setupTourFav(), [TourFavUIStore]);
  // Asked before `data`, or a tour that is still on its way would be shown as one that is gone.
  if (isLoading) return <Loading />;
  // The retry is passed on only when the query stayed unanswered. Its absence is what makes
  // `NoDetail` say that the tour does not exist, so handing it over in every case would hide that
  // message.
  return data ? (
    <Detail navigation={navigation} tour={data} isReadOnly={readonly} />
  ) : (
    <NoDetail navigation={navigation} onRetry={isUnanswered ? retry : undefined} />
  );
}

/** The tour is not sold any more; with `onRetry`, it did not load. */
function NoDetail({ navigation, onRetry }: Pick<Props, 'navigation'> & { onRetry?: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <Navbar backwardIconColor={useTheme().color.icon.fillPrimary} onBackward={() => navigation.goBack()} />
      {onRetry ? (
        <LoadFailed title={t('tour.detail.failed.title')} onRetry={onRetry} style={styles.failed} />
      ) : (
        <NotFoundTour marginTop={100} />
      )}
    </View>
  );
}

/** The bar fills just before the tour's name comes under it. */
const BAR_CHANGE = [0, NAVBAR_HEIGHT + 72] as const;

type DetailProps = Pick<Props, 'navigation'> & { tour: TourPackage; isReadOnly: boolean };

/**
 * An observer, since the heart and the sign-in state are read from stores while drawing. The tour
 * comes in as a prop and is never missing here.
 */
const Detail = observer(function Detail({ navigation, tour, isReadOnly }: DetailProps) {
  const { TourRootStore, AuthStore } = useStores();
  const { TourDetail, TourFavUIStore } = TourRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const { bottom } = useInsets();
  const { onShare } = useShare();
  // The handler and the fill style belong together: the handler has to sit on the
  // `Animated.ScrollView` below, or the bar would not follow it.
  const scroll = AnimatedScroll(NAVBAR_HEIGHT, BAR_CHANGE);
  // The button that leads to the days is left out on tab 0, where the screen starts. It also needs
  // a tour with at least one month and a screen that is not read-only.
  const [tab, setTab] = useState(0);
  const [isChoosingDay, setChoosingDay] = useState(false);
  // A starting value near the lower right, used until the navbar reports a place through
  // `onSetCoordinate`. With a window of 400 by 800 and a padding of 16 it would be x = 400 - 65 -
  // 32 = 303 and y = 600.
  const [point, setPoint] = useState({
    x: CM.screenWidth() - 65 - 2 * MAIN_PADDINGHORIZONTAL,
    y: 0.75 * CM.screenHeight(),
  });
  // Called as a function, not rendered as an element: the result carries the open state, the
  // toggle and the `Component` that is placed in the tree below. Keep the call at the top level,
  // among the hooks.
  const contact = ContactPopup({ iconTransitionCoordinate: point });
  const isMember = AuthStore.isAuthenticated;
  const { tourID, title, description } = tour;

  // The period is stored before the cart opens. The modal is closed through its state and not
  // through `showDays`, so a contact bubble that made way is not brought back on the way to the
  // cart.
  const openCart = (periodID: string) => {
    TourDetail.choose(tour, periodID);
    setChoosingDay(false);
    navigation.navigate(Tour.Cart, { selectedPeriodId: periodID, periodType: InCludeTicket, description: title });
  };
  // A ref is enough, because nothing is drawn from it.
  const madeWay = useRef(false);
  /** The contact bubble makes way for the days, and comes back only if it did. */
  const showDays = (isShown: boolean) => {
    // With the bubble open, showing the days toggles it shut and remembers true; closing them
    // toggles it open again and remembers false. With the bubble shut at the start, neither step
    // touches it. The last line counts on `contact.isOpen` still having the value from before the
    // toggle.
    setChoosingDay(isShown);
    if (isShown ? contact.isOpen : madeWay.current) contact.togglePopup();
    madeWay.current = isShown && contact.isOpen;
  };
  // The fallback keeps a missing setting from being written into the shared link as a word such as
  // "undefined".
  const url = `${ConfigurationManager.get('wendora.tour.collective.origin') ?? ''}/detail/${tourID}`;
  return (
    <View style={styles.screen}>
      <TourDetailNavbar
        fillStyle={scroll.StyleSeachDrop}
        isLiked={TourFavUIStore.checkFavoriteTour(tourID)}
        isPhoneActived={contact.isOpen}
        onBackward={() => navigation.goBack()}
        onPhone={contact.togglePopup}
        onLikePress={() => void TourFavUIStore.setDataTourFav(tour.favorite)}
        onShare={() => void onShare({ message: t('tour.share.content', { title, url, description }) })}
        onSetCoordinate={setPoint}
      />
      <Animated.ScrollView
        onScroll={scroll.handleScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <TourPictures tour={tour} isMember={isMember} />
        <TourInfoCard tour={tour} isMember={isMember} />
        <TourDetailTabs
          tour={tour}
          isReadOnly={isReadOnly}
          currentIndex={tab}
          onTab={setTab}
          onPeriod={openCart}
          onOpenPlan={(params) => navigation.navigate(Tour.TravelPlanDetail, params)}
        />
      </Animated.ScrollView>
      {!isReadOnly && tab !== 0 && tour.months.length > 0 && (
        <FixBottomView>
          <Button
            type="solid"
            size="large"
            text={t('tour.detail.continue.button.text')}
            onPress={() => showDays(true)}
          />
        </FixBottomView>
      )}
      {contact.Component}
      <SelectTourModal tour={tour} visible={isChoosingDay} onClose={() => showDays(false)} onPeriod={openCart} />
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: background.white },
  failed: { flex: 1 },
}));
