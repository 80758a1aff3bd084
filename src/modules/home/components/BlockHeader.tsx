import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';

type Props = {
  title: string;
  /** Markup, or the address of markup. */
  xml?: string;
  uri?: string;
  iconSize?: number;
  color?: string;
};

/** The heading of a block. Its icon has its place before it is there. */
export function BlockHeader({ title, xml, uri, iconSize = 28, color }: Props) {
  const box = { width: iconSize, height: iconSize };
  return (
    <View style={styles.row}>
      {!!(xml || uri) && (
        <View style={box}>
          <SVGBase xml={xml} uri={uri} {...box} />
        </View>
      )}
      <Text role="heading" aria-level={2} weight="bold" style={[styles.title, !!color && { color }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 16 },
  title: { flexShrink: 1, fontSize: FontManager.small },
});
