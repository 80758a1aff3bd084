/*
 * Draws the products of the menu configuration as a grid of tiles, four to a line. The switches of
 * a product decide whether it is shown, where it stands and what a press opens. The component
 * observes nothing, so changed switches show at its next render.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';

/**
 * Derived from the list itself, so the type follows when the entries gain or lose a field.
 */
type Product = (typeof AppMenuConfigManager.menu_list)[number];

/**
 * Looks the switches up at each call and keeps nothing, so a press goes by their state at that
 * moment and not at the last render.
 */
const switchOf = ({ type }: Product) => AppMenuConfigManager.getProductConfig(type);

/** The products in their order, those that are switched off for a while last. */
const shownProducts = () =>
  AppMenuConfigManager.menu_list
    .filter((product) => switchOf(product).visible)
    .sort((a, b) => Number(switchOf(a).disable) - Number(switchOf(b).disable));

/** A product without screens of its own yet opens the page that the configuration names. */
function open(product: Product) {
  // The field `navigate` has two meanings: for a product that is coming soon it is the
  // configuration key of an address, for the others it is the name of a route.
  if (switchOf(product).comingSoon) void DeeplinkManager.parse(ConfigurationManager.get(product.navigate) ?? '');
  else DeeplinkManager.navigation.navigate(product.navigate);
}

export function ProductMenu() {
  const { t } = useTranslation();
  const styles = useStyles();
  // The sorting works on the new array that the filter returns, so menu_list keeps its own order.
  // It is stable: of A, B and C with B disabled, the result is A, C, B.
  return (
    <View style={styles.card}>
      {shownProducts().map((product) => (
        <Touchable key={product.type} onPress={() => open(product)} style={styles.tile}>
          <SVGBase xml={ImageManager.v2.icon64[product.icon]} width={64} height={64} />
          <Text centered weight="semibold" numberOfLines={1} style={styles.label}>
            {t(product.label)}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Four tiles of 25% fill a line exactly, so nine products stand as 4, 4 and 1. That is why there
 * is a gap between the rows only: one between the columns would push the fourth tile to the next
 * line.
 */
const useStyles = themedStyles(({ background }) => ({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 12,
    marginHorizontal: 16,
    paddingVertical: 14,
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: background.white,
    ...shadows.card,
  },
  tile: { width: '25%', alignItems: 'center', gap: 4 },
  label: { fontSize: FontManager.bage },
}));
