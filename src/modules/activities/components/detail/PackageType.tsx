/*
 * Lists the packages of an activity under a title, one card each. It turns the two callbacks,
 * which expect a package, into handlers bound to each card's own item, and adds the activity's
 * currency and the sign-in state.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { localePackageType } from '../../locale/discovery';
import type { ActivityDetail } from '../../models/ActivityDetail';
import type { ActivityPackage } from '../../models/ActivityPackage';
import { CardItem } from './CardItem';

/**
 * Shared by the list, the sheet and the booking bar, which pass these on unchanged until a card is
 * pressed.
 */
export type PackageActions = {
  onPressCard: (item: ActivityPackage) => void;
  onOpenDetail: (item: ActivityPackage) => void;
};

/** The packages of an activity, as its first tab and its sheet list them. */
export const PackageType = observer(function PackageType({
  detail,
  onPressCard,
  onOpenDetail,
}: PackageActions & { detail: ActivityDetail }) {
  // Read inside an observer, so signing in redraws the open list and each card looks up its price
  // again.
  const { isAuthenticated } = useStores().AuthStore;
  const { t } = useTranslation();
  // The cards get no `onOpenTicketValidity`, so their dates are part of the card here and not a
  // button.
  return (
    <View style={styles.list}>
      <Title type="normal" text={t(localePackageType.title)} />
      {detail.packages.map((item) => (
        <CardItem
          key={item.packageId}
          item={item}
          currency={detail.currency}
          isAuth={isAuthenticated}
          onPressCard={() => onPressCard(item)}
          onOpenDetail={() => onOpenDetail(item)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ list: { gap: 16, paddingBottom: MAIN_PADDINGBOTTOM } });
