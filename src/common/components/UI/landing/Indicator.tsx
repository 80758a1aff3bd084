/*
 * Writes a gallery's position as text such as `2 / 3`, from an index that counts from 0, over a
 * half-transparent pill.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  /** Counts from 0. */
  index: number;
  total: number;
  style?: StyleProp<ViewStyle>;
};

/** Which of a gallery's pictures is shown. */
export function Indicator({ index, total, style }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.badge, style]}>
      <View style={styles.pill} />
      <TextStyled size="extraSmall" color="textWhite">{`${index + 1} / ${total}`}</TextStyled>
    </View>
  );
}

/**
 * The pill is a view of its own behind the text, so its opacity does not fade the numbers. Without
 * `pointerEvents` set to none the badge would take touches meant for what lies under it.
 */
const useStyles = themedStyles(({ typography }) => ({
  badge: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  pill: {
    position: 'absolute',
    width: '170%',
    height: '120%',
    borderRadius: 50,
    opacity: 0.5,
    backgroundColor: typography.textPrimary,
  },
}));
