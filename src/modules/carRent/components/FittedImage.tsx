import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';

type Props = { uri?: string; width: number | '100%'; height: number | '100%'; radius?: number };

/** A car or a logo, kept whole. Its room is there before the picture is. */
export function FittedImage({ uri, width, height, radius }: Props) {
  return (
    <View style={[styles.frame, { width, height, borderRadius: radius }]}>
      <CachedImage source={{ uri }} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, picture: { width: '100%', height: '100%' } });
