import { Platform, View, type ViewStyle } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  /** Addresses of the airlines' logos. */
  airlineImage: readonly string[];
  /** Side of a logo. */
  baseSize?: number;
};

/** The logo of a journey's first airline, and how many more there are. */
export function AirlineImage({ airlineImage, baseSize = 32 }: Props) {
  const styles = useStyles();
  const [uri] = airlineImage;
  if (!uri) return null;
  if (airlineImage.length === 1) return <Logo uri={uri} size={baseSize} />;
  return (
    <View style={{ width: baseSize + 12, height: baseSize }}>
      <Logo uri={uri} size={baseSize} />
      <Text weight="semibold" style={styles.more}>{`+${airlineImage.length - 1}`}</Text>
    </View>
  );
}

function Logo({ uri, size }: { uri: string; size: number }) {
  const box = { width: size, height: size };
  // In a browser a picture component takes three elements and draws twice: too much for a list that scrolls.
  if (Platform.OS === 'web') return <View style={[box, backgroundOf(uri)]} />;
  return <CachedImage source={{ uri }} resizeMode="contain" style={box} />;
}

const backgroundOf = (uri: string) =>
  ({
    backgroundImage: `url(${JSON.stringify(uri)})`,
    backgroundSize: 'contain',
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
  }) as ViewStyle;

const useStyles = themedStyles(({ typography }) => ({
  more: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    marginVertical: 0,
    fontSize: FontManager.bage,
    lineHeight: 14,
    color: typography.textError,
  },
}));
