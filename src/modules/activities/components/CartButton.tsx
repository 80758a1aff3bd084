/*
 * Shows a round button that opens the cart, with a badge fed by the count in the global cart
 * store. The same capped number goes into the accessibility label and the badge, so what is read
 * aloud agrees with what is seen.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { labelWithBadge } from '@/common/components/Base/labelWithBadge';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { isCartDisable } from '@/modules/cart/managers/isCartDisable';
import { RoundButton } from './RoundButton';

function goToCart() {
  // Asked at the press and not while rendering: the button looks the same when the cart is
  // disabled, and the press then does nothing.
  if (!isCartDisable()) DeeplinkManager.navigation.navigate(MainStack.CartGlobal);
}

/** The way to the cart, with the number of its items. */
export const CartButton = observer(function CartButton() {
  const { totolCount } = useStores().CartGlobalStore;
  const styles = useStyles();
  const { t } = useTranslation();
  // 99 stays 99 and 100 becomes "99+". At 0 the label still receives the 0, but no badge is drawn.
  const badge = totolCount > 99 ? '99+' : totolCount;
  return (
    <RoundButton label={labelWithBadge(t('activities.header.cart'), badge) ?? ''} onPress={goToCart}>
      <SVGBase xml={ImageManager.v2.icon24.Cart_s_24px} width={25} height={25} />
      {totolCount > 0 && (
        <View style={styles.badge}>
          <Text weight="semibold" style={[styles.count, totolCount > 99 && styles.many]}>
            {badge}
          </Text>
        </View>
      )}
    </RoundButton>
  );
});

/**
 * A minimum width in place of a fixed one lets the badge widen for "99+", which is also set in the
 * smaller `many` size. The radius of 10 is over half the height of 19, so the ends stay round.
 */
const useStyles = themedStyles(({ background, icon, typography }) => ({
  badge: {
    position: 'absolute',
    top: -5,
    right: -5,
    minWidth: 19,
    height: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: background.white,
    backgroundColor: icon.error,
  },
  count: { fontSize: 10, lineHeight: 14, color: typography.textWhite },
  many: { fontSize: 9 },
}));
