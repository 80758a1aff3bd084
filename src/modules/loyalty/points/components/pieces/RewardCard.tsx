/*
 * Draws a pressable card with a wide banner over a footer of icon, title and points tag. The size
 * is fixed, so cards in a list line up whatever their pictures or titles are. The tag comes
 * straight from BonusTagUnit, with the figure worded by pointDisplay.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { pointDisplay } from '../../models/pointsWording';
import { BonusTagUnit } from './BonusTagUnit';

/**
 * Redeem spreads a whole offer into these props, so the first three names must stay equal to the
 * fields of that model. Its other fields are ignored.
 */
type Props = { banner: string; title: string; point: number; icon: string; onPress: () => void };

/** An offer to earn or to redeem. */
export function RewardCard({ banner, title, point, icon, onPress }: Props) {
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.band}>
        <CachedImage source={{ uri: banner }} resizeMode="cover" style={styles.band} />
      </View>
      <Row style={styles.footer}>
        <SVGBase xml={icon} width={32} height={32} />
        <Text weight="semibold" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <BonusTagUnit text={pointDisplay(point)} />
      </Row>
    </Card>
  );
}

/**
 * Of the 200 in height the banner takes 140, which leaves 60 for the footer. The title takes the
 * free width and is cut to one line, so the tag keeps its place at the right edge.
 */
const styles = StyleSheet.create({
  card: { height: 200, padding: 0, overflow: 'hidden' },
  band: { width: '100%', height: 140 },
  footer: { flex: 1, alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  title: { flex: 1 },
});
