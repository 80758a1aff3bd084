/*
 * Lays out the home screen: a coloured band behind, and over it a scrolling page with the header,
 * title, product menu and blocks. The scroll position goes into one animated value that the band
 * receives, so scrolling needs no new draw of this component. Two modals stand outside the
 * scrolling part.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { motion } from '@/common/components/Base/theme/motion';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { TABBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import {
  CustomerPromotionManager,
  FIRST_SIGN_UP,
} from '@/modules/promotion/customerPromotion/CustomerPromotionManager';
import { PromotionModal } from '@/modules/promotion/customerPromotion/PromotionModal';
import { BAND_HEIGHT, HomeBand } from '../components/HomeBand';
import { HomeBlocks } from '../components/HomeBlocks';
import { HomeHeader } from '../components/HomeHeader';
import { ProductMenu } from '../components/ProductMenu';
import { WelcomeModal } from '../components/WelcomeModal';

/** The first screen of the app. Its parts read the stores themselves, so that each draws again on its own. */
export function HomeScreen() {
  const { AuthStore } = useStores();
  const { t } = useTranslation();
  const { top, bottom } = useInsets();
  const styles = useStyles();
  const above = top + 8;
  // The initialiser runs once, so the band and the scroll handler share the same value for as long
  // as the screen is mounted.
  const [scroll] = useState(() => new Animated.Value(0));
  // Kept in state for the same reason: a new event object on each draw would replace the handler.
  const [follow] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
      useNativeDriver: motion.fade.useNativeDriver,
    }),
  );
  // Runs again only when the store object itself is replaced; a new token on the same store does
  // not start it. A failure is swallowed, so the rest of the screen works without the promotion.
  useEffect(() => {
    CustomerPromotionManager.init(AuthStore.token).catch(() => {});
  }, [AuthStore]);

  // The band comes first and so lies behind the rest. The padding above and the minimum height add
  // up to `BAND_HEIGHT`: with a top inset of 47, `above` is 55 and the height at least
  // `BAND_HEIGHT` - 55. The blocks thus start no higher than the end of the band.
  return (
    <View testID="first-content" style={styles.screen}>
      <HomeBand scroll={scroll} />
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        contentContainerStyle={{ paddingTop: above, paddingBottom: bottom + TABBAR_HEIGHT + 16 }}
      >
        <View style={styles.page} />
        <View style={{ minHeight: BAND_HEIGHT - above }}>
          <HomeHeader />
          <Text role="heading" aria-level={1} weight="semibold" style={styles.title}>
            {t('home.text.title.main')}
          </Text>
          <ProductMenu />
        </View>
        <HomeBlocks />
      </Animated.ScrollView>
      <WelcomeModal />
      <PromotionModal promotion={CustomerPromotionManager.get(FIRST_SIGN_UP)} />
    </View>
  );
}

/**
 * `page` is absolute and takes up no room, yet scrolls with the content and gives the blocks their
 * white ground. The title is white because it lies over the band.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  /** Covers the band where it ends, as it falls behind. */
  page: { position: 'absolute', top: BAND_HEIGHT, right: 0, bottom: 0, left: 0, backgroundColor: background.white },
  title: {
    marginTop: 8,
    marginBottom: 10,
    marginHorizontal: 16,
    fontSize: FontManager.body,
    color: typography.textWhite,
  },
}));
