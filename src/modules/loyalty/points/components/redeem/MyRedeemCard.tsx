/*
 * Draws one redeemed item as a card: a picture with title and subtitle on top, and a coloured
 * strip with the points and the time of redeeming below. The strip relies on RewardPoints, which
 * draws nothing for a coupon, so it has to look right with the date alone.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { RedeemDetail } from '../../models/RedeemDetail';
import { dateAndTime } from '../pieces/dateAndTime';
import { RewardPoints } from '../pieces/RewardPoints';

/**
 * The card keeps no state, and a press is left to the caller.
 */
export function MyRedeemCard({ item, onPress }: { item: RedeemDetail; onPress: () => void }) {
  // The tag in the strip must be an outline one: a filled tag has the same textComplete colour as
  // the strip and would vanish in it.
  const styles = useStyles();
  return (
    <Card onPress={onPress} style={styles.card}>
      <Row style={styles.top}>
        <SVGBase xml={ImageManager.v2.commons.Redeemed_Illus} width={48} height={48} />
        <View style={styles.texts}>
          <Title isCaption weight="semibold" text={item.title} />
          <TextStyled color="textBody" numberOfLines={1}>
            {item.subtitle}
          </TextStyled>
        </View>
      </Row>
      <Row style={styles.strip}>
        <RewardPoints type="outline" reward={item} />
        <TextStyled right size="bage" color="textWhite" style={styles.date}>
          {dateAndTime(item.redeemedAt)}
        </TextStyled>
      </Row>
    </Card>
  );
}

/**
 * The minimum height of 40 equals a tag of 24 with the padding of 8 above and below, so a strip
 * without a tag is as high as one with it. The date fills the free width and aligns right, which
 * keeps it at the edge in both cases.
 */
const useStyles = themedStyles(({ typography }) => ({
  card: { padding: 0, overflow: 'hidden' },
  top: { alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1 },
  strip: {
    alignItems: 'center',
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: typography.textComplete,
  },
  date: { flex: 1 },
}));
