/*
 * Draws the bar over an activity's page, with the name between the back button and the other
 * buttons. It keeps no state: the heart is read from the favourites store, and a press hands that
 * store an entry made from the detail. The scroll position reaches only the name, through
 * `titleStyle`. The bar itself takes no touches, so those that fall between the buttons go to the
 * page beneath.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { shareActivity } from '../../managers/shareActivity';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { ModelActivitiesList } from '../../models/ModelActivitiesList';
import { CartButton } from '../CartButton';
import { RoundButton } from '../RoundButton';

type Props = {
  detail: ActivityDetail;
  /**
   * The caller decides where back leads; the bar only reports the press.
   */
  onBackward: () => void;
  /** Fades the name in, as the page is scrolled. */
  titleStyle: ComponentProps<typeof Animated.View>['style'];
};

/** An activity's buttons, which stay in their places over its pictures and texts: back, heart, share and cart. */
export const ActivitiesDetailNavbar = observer(function ActivitiesDetailNavbar({
  detail,
  onBackward,
  titleStyle,
}: Props) {
  const { favoritesStore, mainStore } = useStores().ActivitiesRootStore;
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  // Read during the render of an observer, so the heart changes with the store and no copy here
  // can fall out of step.
  const isLiked = favoritesStore.checkFavorite(detail.activityId);
  // The same call is made whether the activity is liked or not, and the store settles what it
  // means.
  const onLikePress = () => {
    // Read at the press and not at the render, so it is the start day the main store holds at that
    // moment, as text in the order year, month, day.
    const when = DateManager.format(mainStore.interval.start, 'yyyy-MM-dd');
    // The store takes the shape that the lists use, so the detail is converted first. `void` marks
    // that the result is not waited for.
    void favoritesStore.setDataActivitiesFav(ModelActivitiesList.fromDetail(detail, when));
  };
  // `useInsets` is a hook although it is called inside the markup, so no early return may be put
  // above this. The name is hidden from screen readers and takes no touches, because it lies over
  // the page even while it is faded out.
  return (
    <View pointerEvents="box-none" style={[styles.bar, { marginTop: useInsets().top }]}>
      <Touchable accessibilityLabel={t('navbar.back')} onPress={onBackward} style={styles.back}>
        <View style={styles.disc}>
          <SVGBase xml={ImageManager.v2.icon24.Left_24px} color={icon.fillPrimary} />
        </View>
      </Touchable>
      <Animated.View aria-hidden pointerEvents="none" style={[styles.title, titleStyle]}>
        <TextStyled weight="bold" size="small" numberOfLines={1}>
          {detail.activityName}
        </TextStyled>
      </Animated.View>
      <View style={styles.actions}>
        <RoundButton label={t('activities.header.favorite')} isChosen={isLiked} onPress={onLikePress}>
          {isLiked ? (
            <SVGBase xml={ImageManager.icon20.love_like} width={20} height={20} color={icon.error} />
          ) : (
            <SVGBase xml={ImageManager.v2.icon20.Favorite_20px} width={22} height={22} />
          )}
        </RoundButton>
        <RoundButton label={t('activities.header.share')} onPress={() => shareActivity(detail)}>
          <SVGBase xml={ImageManager.v2.icon24.Send_24px} />
        </RoundButton>
        <CartButton />
      </View>
    </View>
  );
});

/**
 * The back button's touch area is wider than its disc: 36 centred in 60 leaves 12 on either side.
 * `title` takes the free width, which pushes the actions to the right edge, and `zIndex` keeps the
 * bar above the page's content.
 */
const styles = StyleSheet.create({
  bar: { height: NAVBAR_HEIGHT, flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  back: { width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  title: { flex: 1 },
  actions: { flexDirection: 'row', gap: 8, marginRight: 16 },
});
