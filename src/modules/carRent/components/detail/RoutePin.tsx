import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';

/** A pin beside some lines of text, with a line down to the next pin. */
export function RoutePin({ hasLine, color }: { hasLine?: boolean; color: string }) {
  return (
    <View style={styles.column}>
      <SVGBase xml={ImageManager.v2.icon16.Location_Fill_16px} width={16} height={16} color={color} />
      {hasLine && <View style={[styles.line, { backgroundColor: color }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 3, paddingTop: 3 },
  line: { flex: 1, width: 1 },
});
