/*
 * Shows an activity with its packages and starts the ways on from it: booking a package, adding
 * one to the cart, or reading about one in a sheet or on its own screen. The activity, the chosen
 * package and the open sheets are kept in the shared detail store. Each way on therefore goes
 * through `choose` first, so that the store is right before a sheet or screen reads it. An
 * activity without packages gets a sold-out notice and no booking bar.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeDetail } from '../../locale/discovery';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { type ActivityPackage, find_package } from '../../models/ActivityPackage';
import { Activities, type ActivitiesScreenProps } from '../../routes';
import { Overlay } from '../Overlay';
import { BookingBar } from './BookingBar';
import { DeadEnd } from './DeadEnd';
import { DetailFrame } from './DetailFrame';
import { PackageDetailModal } from './PackageDetailModal';
import { PackageType } from './PackageType';

type Props = { detail: ActivityDetail; navigation: ActivitiesScreenProps<'ActivitiesDetail'>['navigation'] };

/** An activity with its packages, from which a booking or an item of the cart starts. */
export const BookableActivity = observer(function BookableActivity({ detail, navigation }: Props) {
  const { detailStore } = useStores().ActivitiesRootStore;
  const { modalController, productTypeStore } = detailStore;
  const { t } = useTranslation();
  // Remembers which of the bar's ways opened the choice of packages until a card is pressed there,
  // when it is passed on to the booking.
  const [fromAddtoCart, setFromAddtoCart] = useState(false);
  // The sheet's flag is in a shared store, so it may be set while this screen lies under another.
  // The sheet is shown only in the screen that has the focus.
  const isFocused = useIsFocused();

  useEffect(() => {
    // A screen that is covered must not replace the activity of the one on top. The effect does
    // not run again when the focus returns, which is why `choose` holds the detail once more.
    if (navigation.isFocused()) detailStore.hold(detail);
    // A link may put another activity here while a sheet is open.
    return () => {
      modalController.onToggleDetail(false);
      modalController.onToggleSelectPackage(false);
    };
  }, [navigation, detailStore, modalController, detail]);

  /** Another screen may have put its activity into the store since: every way on starts here. */
  const choose = (item?: ActivityPackage) => {
    // Comes before the package id, so that the id is set with its own activity in the store.
    detailStore.hold(detail);
    productTypeStore.setSelectPackageId(item?.packageId);
    // With a package the sheet of choices closes; without one the earlier choice is cleared and
    // the sheet opens.
    modalController.onToggleSelectPackage(!item);
  };
  // `from` is passed only by the bar. For a card on the page it is undefined, and spreading that
  // adds nothing to the params.
  const book = (item: ActivityPackage, from?: { fromAddtoCart: boolean; cameFromCartToEdit: false }) => {
    choose(item);
    navigation.navigate(Activities.SelectBooking, {
      activitiesId: detail.activityId,
      packageId: item.packageId,
      data: item,
      ...from,
    });
  };
  // `choose` has to come first, because the sheet finds its package by the selected id. It also
  // closes the sheet of choices, so the two are not open together.
  const showPackageSheet = (item: ActivityPackage) => {
    choose(item);
    modalController.onToggleDetail(true);
  };
  const goToPackageDetailScreen = (item: ActivityPackage) => {
    // A package without a policy gives null for `freeCancellation` and undefined for
    // `cancelBefore`.
    const { packageDetails, cancellationPolicy: policy } = item;
    choose(item);
    navigation.navigate(Activities.PackageDetail, {
      data: packageDetails,
      detail: packageDetails,
      cancellation: { freeCancellation: policy ?? null, cancelBefore: policy?.cancelBefore },
    });
  };

  const isSoldOut = detail.packages.length === 0;
  const content = isSoldOut ? (
    <Overlay>
      <DeadEnd
        picture={ImageManager.v2.commons.No_available_rooms}
        title={t(localeDetail.soldoutTitle)}
        text={t(localeDetail.soldoutSubTitle)}
      />
    </Overlay>
  ) : (
    <PackageType detail={detail} onPressCard={book} onOpenDetail={showPackageSheet} />
  );
  return (
    <DetailFrame
      detail={detail}
      firstPage={{ title: localeDetail.tab.packageType, content }}
      tabStore={detailStore}
      onBackward={navigation.goBack}
    >
      {!isSoldOut && (
        <BookingBar
          detail={detail}
          onOpen={(isForCart) => {
            setFromAddtoCart(isForCart);
            // Called without a package, so one chosen earlier does not stay selected in the sheet
            // that opens.
            choose();
          }}
          onPressCard={(item) => book(item, { fromAddtoCart, cameFromCartToEdit: false })}
          onOpenDetail={goToPackageDetailScreen}
        />
      )}
      <PackageDetailModal
        {...productTypeStore.detail}
        visible={isFocused && modalController.detailPackageDetail}
        onClose={() => modalController.onToggleDetail(false)}
        item={find_package(detail.packages, productTypeStore.selectPackageId)}
      />
    </DetailFrame>
  );
});
