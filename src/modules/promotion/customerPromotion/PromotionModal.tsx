/*
 * Shows a joined promotion's popup picture in a bottom sheet, once. Whether it may open is settled
 * at mount from the promotion held in `AppStore` and the manager's seen marks; the `promotion`
 * prop supplies the picture and link. Closing by any route marks it as seen, so a home screen
 * mounted later leaves it shut.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { useTurn } from '@/common/components/Base/sheets/useTurn';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { CustomerPromotion } from './CustomerPromotion';
import { CustomerPromotionManager } from './CustomerPromotionManager';
import { promotionLabel } from './promotionLabel';

/** A promotion's picture over the home screen that is made after the member has joined it. */
export const PromotionModal = observer(function PromotionModal({ promotion }: { promotion?: CustomerPromotion }) {
  const { AppStore, AuthStore } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  // The initialiser runs at mount only, and `visible` is later set to false but never back to
  // true. A joined code that is not active for the member counts as seen, so the sheet stays shut
  // for it too.
  const [visible, setVisible] = useState(() => {
    const joined = AppStore.promotion;
    return !!joined && !CustomerPromotionManager.haveSeen(joined.code);
  });
  const isOffered = !!promotion && (!promotion.login || AuthStore.isAuthenticated);
  // Called before the early return because it is a hook; `isOffered` is part of its argument so
  // that it gets false while there is nothing to show.
  const isShown = useTurn(visible && isOffered);
  if (!isOffered) return null;

  const title = t(promotionLabel(promotion, 'page.title'));
  const close = () => {
    setVisible(false);
    // The manager marks it in memory before writing, so a failed write is ignored here and the
    // popup still counts as seen until the marks are next loaded or cleared.
    CustomerPromotionManager.setSawPromotion(promotion.code, 'POPUP').catch(() => {});
  };
  // Closes first: the link may cause the home screen to be made anew, and the new modal must
  // already find the mark. Without a link, pressing the picture just closes the sheet.
  const follow = () => {
    close();
    if (promotion.popupDeeplink) void DeeplinkManager.parse(promotion.popupDeeplink);
  };
  return (
    <ModalBottom unSafeAreaView visible={isShown} onClose={close} modalProps={{ label: title }}>
      <View style={styles.sheet}>
        <Touchable accessibilityLabel={title} onPress={follow}>
          <CachedImage
            source={{ uri: promotion.popup }}
            resizeMode="cover"
            style={{ width: '100%', height: CM.screenHeight() / 2 }}
          />
        </Touchable>
        <Touchable accessibilityLabel={t('common.close')} hitSlop={8} onPress={close} style={styles.close}>
          <SVGBase xml={ImageManager.v2.icon20.Close_20px} />
        </Touchable>
      </View>
    </ModalBottom>
  );
});

const useStyles = themedStyles(({ background }) => ({
  sheet: { overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: background.overlay },
  // The button is white, to be seen over any picture.
  close: { position: 'absolute', top: 14, right: 14, padding: 6, borderRadius: 16, backgroundColor: background.white },
}));
