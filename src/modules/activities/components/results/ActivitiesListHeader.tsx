/*
 * Draws the absolutely placed top of the activities list as two layers at the same spot: a compact
 * strip with icon and title, and over it the full header with its buttons and filter bar. Both
 * stay mounted, and the animated styles in scroll, which the parent hands in, decide which of them
 * is seen. The title comes from the search store, so the observer redraws both layers when the
 * interest changes. Presses lead to the favourites and filter screens through navigation.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonBack, HeaderTitle } from '@/common/components/Base/navbar';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { ownLayer } from '@/platform/screen/ownLayer';
import { Activities, type ActivitiesScreenProps } from '../../routes';
import { CartButton } from '../CartButton';
import { RoundButton } from '../RoundButton';
import { ActivitiesFilterBar } from './ActivitiesFilterBar';

/**
 * The navbar row plus 60 points for the filter bar beneath it. The clip below has exactly this
 * height and hides its overflow, so a taller filter bar would be cut off unless this grows too.
 */
export const HEADER_HEIGHT = NAVBAR_HEIGHT + 60;

type Props = Pick<ActivitiesScreenProps<'ActivitiesList'>, 'navigation'> & {
  scroll: ReturnType<typeof AnimatedScroll>;
};

/** Lies over the top of the list, and makes way for a bar with the title alone while the list is read downwards. */
export const ActivitiesListHeader = observer(function ActivitiesListHeader({ navigation, scroll }: Props) {
  // An empty title becomes '-', so neither layer is ever without text.
  const title = useStores().ActivitiesRootStore.searchStore.interesting.title || '-';
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  const { t } = useTranslation();
  // With box-none the outer view takes no touches itself, so those that miss the header's children
  // reach the list behind. The compact strip comes first and is therefore painted under the full
  // header; it takes no touches, and is hidden from screen readers because the full header already
  // holds the same title.
  return (
    <View pointerEvents="box-none" style={[styles.clip, { top: useInsets().top }]}>
      <Animated.View aria-hidden pointerEvents="none" style={[styles.header, styles.compact, scroll.StyleSeachDrop]}>
        <SVGBase xml={ImageManager.v2.icon64.Activities_64px} width={32} height={32} />
        <TextStyled weight="bold" size="small" color="textTextLink" numberOfLines={1} style={styles.compactTitle}>
          {title}
        </TextStyled>
      </Animated.View>
      <Animated.View style={[styles.header, scroll.StyleOpacity, scroll.StyleTranslateY]}>
        <View style={styles.bar}>
          <ButtonBack navigation={navigation} color={fillPrimary} />
          <View pointerEvents="none" style={styles.title}>
            <HeaderTitle title={title} />
          </View>
          <RoundButton
            label={t('activities.header.favorites')}
            onPress={() => navigation.navigate(Activities.Favorite)}
          >
            <SVGBase xml={ImageManager.v2.icon20.Favorite_20px} />
          </RoundButton>
          <CartButton />
        </View>
        <ActivitiesFilterBar onFilter={() => navigation.navigate(Activities.Filter)} />
      </Animated.View>
    </View>
  );
});

/**
 * Both layers share the header style, which pins them to the top of the clip.
 */
const useStyles = themedStyles(({ background }) => ({
  clip: { position: 'absolute', left: 0, right: 0, height: HEADER_HEIGHT, overflow: 'hidden', zIndex: 1 },
  header: {
    ...ownLayer,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: background.white,
    ...shadows.bar,
  },
  compact: { height: NAVBAR_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  compactTitle: { flex: 1 },
  bar: { height: NAVBAR_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 16 },
  title: { flex: 1, marginLeft: 88 },
}));
