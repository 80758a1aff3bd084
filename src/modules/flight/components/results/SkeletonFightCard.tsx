/*
 * Draws grey, shimmering cards in place of offers that are still loading. Their number comes from
 * the configuration, and each card has two drawings with a divider between them. The shapes are
 * placed by fixed numbers from the left or by `width` from the right, so they fit different
 * screens.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { DashLine } from '@/common/components/Base/DashLine';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { Circle, Rect, Skeleton } from '@/platform/views/Skeleton';

/**
 * Used when the setting is missing or is no whole number from zero up.
 */
const USUAL = 6;

function configuredCount(): number {
  // The text '4' gives 4, while '2.5', '-1' and 'abc' fall back to 6. The text '0' is accepted and
  // draws no card.
  const count = Number(ConfigurationManager.get('flight.search.result.list.number.of.skeleton') || USUAL);
  return Number.isInteger(count) && count >= 0 ? count : USUAL;
}

/** Where the first offers of a search will stand, and as high as they will be. */
export function SkeletonFightCard({ style }: { style?: StyleProp<ViewStyle> }) {
  // What a card leaves for its content: the list's padding and another 12 are taken off on both
  // sides. With a padding of 16, a screen of 360 gives 360 - 2 * 28 = 304.
  const width = CM.screenWidth() - 2 * (MAIN_PADDINGHORIZONTAL + 12);
  const shimmer = { ...ColorManager.skeleton, speed: 2, width };
  return (
    <View style={style}>
      {Array.from({ length: configuredCount() }, (_, n) => (
        <Card key={String(n)} style={styles.card}>
          <Skeleton {...shimmer} height={68}>
            <Circle cx={40} cy={18} r={16} />
            <Rect x={12} y={42} width={56} height={12} rx={6} />
            <Rect x={96} y={16} width={width - 96} height={14} rx={7} />
            <Rect x={112} y={40} width={width - 128} height={12} rx={6} />
          </Skeleton>
          <DashLine style={styles.divider} />
          <Skeleton {...shimmer} height={68}>
            <Rect x={0} y={2} width={92} height={20} rx={10} />
            <Rect x={100} y={2} width={64} height={20} rx={10} />
            <Rect x={width - 72} y={0} width={72} height={24} rx={12} />
            <Rect x={0} y={36} width={70} height={32} rx={8} />
            <Rect x={76} y={36} width={64} height={32} rx={8} />
            <Rect x={width - 112} y={40} width={112} height={24} rx={8} />
          </Skeleton>
        </Card>
      ))}
    </View>
  );
}

/**
 * The lower margin is the gap between two cards.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 16 },
  divider: { marginTop: 12, marginBottom: 8 },
});
