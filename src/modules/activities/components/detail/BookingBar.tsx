/*
 * Draws two buttons fixed at the foot of an activity, one for the cart and one for choosing a
 * package, and mounts the sheet of packages beside them. Both buttons call the parent's `onOpen`,
 * with true from the cart button and false from the other, and nothing here raises the sheet's
 * flag itself. The sheet follows `detailSelectPackage` on the detail store's modal controller, and
 * closing it hands false back to that controller.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { ProductNameEnum } from '@/core/config/ProductNameEnum';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeMain } from '../../locale/discovery';
import type { ActivityDetail } from '../../models/ActivityDetail';
import type { PackageActions } from './PackageType';
import { SelectPackageModal } from './SelectPackageModal';

/**
 * `detail` and the two package callbacks travel on to the sheet through `...packages`; the bar
 * itself calls `onOpen` alone.
 */
type Props = PackageActions & { detail: ActivityDetail; onOpen: (isForCart: boolean) => void };

/** The two ways on from an activity, and the sheet of packages that both open. */
export const BookingBar = observer(function BookingBar({ onOpen, ...packages }: Props) {
  const { CartGlobalStore, ActivitiesRootStore } = useStores();
  const { modalController } = ActivitiesRootStore.detailStore;
  const styles = useStyles();
  const { strokeWhite } = useTheme().color.icon;
  const { t } = useTranslation();
  // A guest who signs in from the sheet finds it again afterwards.
  const isFocused = useIsFocused();
  // The sheet needs both the focus and the flag. Moving to another screen hides it without
  // touching the flag, so coming back is enough to show it again, whereas `onClose` asks the
  // controller to lower the flag.
  return (
    <>
      <FixBottomView style={styles.blue} wrapperStyle={[styles.blue, styles.buttons]}>
        <Button
          type="outline"
          mode="dark"
          size="medium"
          text={t(localeMain.addToCartButton)}
          icon={ImageManager.v2.icon16.Cart_16px}
          iconColors={strokeWhite}
          disabled={CartGlobalStore.isAddCartDisable(ProductNameEnum.Activities)}
          onPress={() => onOpen(true)}
          style={styles.pill}
          containerStyle={styles.button}
        />
        <Button
          type="solid"
          mode="dark"
          size="medium"
          text={t(localeMain.selectPackageButton)}
          onPress={() => onOpen(false)}
          containerStyle={styles.button}
        />
      </FixBottomView>
      <SelectPackageModal
        {...packages}
        visible={isFocused && modalController.detailSelectPackage}
        onClose={() => modalController.onToggleSelectPackage(false)}
      />
    </>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  blue: { backgroundColor: typography.textTextLink },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
  pill: { paddingHorizontal: 8 },
}));
