import { Platform, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { useGivenState } from '@/common/functions/hook/useGivenState';
import { useTranslation } from '@/core/locale/useTranslation';
import { chosenState } from './chosenState';
import { SVGBase } from './pictures/SVGBase';
import { shadows } from './theme/shadows';
import { themedStyles } from './theme/themedStyles';

type Props = {
  isLike?: boolean;
  /** What is liked, for screen readers. */
  name?: string;
  /** The heart is on a card of the favourites: it waits for the list to change. */
  isFavCard?: boolean;
  isSmall?: boolean;
  /** Adds to the favourites, or takes out. */
  onPress: () => void;
  /** Takes its place in the flow, not over the corner of its card. */
  dissbleAbsolute?: boolean;
  style?: StyleProp<ViewStyle>;
};

const LIKED = '#FA7361';

/** The heart of a product's card. It stands beside the card's touch area, not in it. */
export function Like({ isLike = false, name, isFavCard, isSmall, onPress, dissbleAbsolute, style }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const [liked, setLiked] = useGivenState(isLike);
  const press = () => {
    if (!isFavCard) setLiked(!liked);
    onPress();
  };
  const heart = isSmall ? { width: 15, height: 13.5 } : { width: 20, height: 18 };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[t('hotel.favourite'), name].filter(Boolean).join(', ')}
      {...chosenState(liked)}
      onPress={press}
      hitSlop={isSmall ? 10 : 6}
      style={[styles.button, !dissbleAbsolute && styles.overCorner, isSmall ? styles.small : styles.normal, style]}
    >
      {Platform.OS === 'web' && <View style={styles.reach} />}
      <SVGBase xml={ImageManager.icon20.love_like} {...heart} color={liked ? LIKED : undefined} />
    </Pressable>
  );
}

const useStyles = themedStyles(({ background }) => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: background.white,
    ...shadows.round,
  },
  // A browser knows no `hitSlop`, and a finger beside the heart would open its card.
  reach: { position: 'absolute', top: -6, right: -6, bottom: -6, left: -6 },
  normal: { width: 32, height: 32 },
  small: { width: 24, height: 24 },
  overCorner: { position: 'absolute', top: 7, left: 7, zIndex: 3, padding: 4 },
}));
