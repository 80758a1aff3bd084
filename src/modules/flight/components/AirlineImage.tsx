import { View } from 'react-native';
import { CachedImage } from '@/common/components/Base/CachedImage';
import { FontManager } from '@/common/components/Base/FontManager';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/themedStyles';

type Props = {
  /** Addresses of the airlines' logos. */
  airlineImage: readonly string[];
  /** Side of the logo. */
  baseSize?: number;
};

/** The logo of a journey's first airline, and how many more there are. */
export function AirlineImage({ airlineImage, baseSize = 32 }: Props) {
  const styles = useStyles();
  const [uri] = airlineImage;
  if (!uri) return null;
  const logo = <CachedImage source={{ uri }} resizeMode="contain" style={{ width: baseSize, height: baseSize }} />;
  if (airlineImage.length === 1) return logo;
  return (
    <View style={{ width: baseSize + 12, height: baseSize }}>
      {logo}
      <Text weight="semibold" style={styles.more}>{`+${airlineImage.length - 1}`}</Text>
    </View>
  );
}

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
