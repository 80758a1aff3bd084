/*
 * Draws one NFT as a card with its picture, name, rarity and points. The rarity text is looked up
 * in a table for a label and an icon, while canRedeem settles the colours and can override the
 * icon. The card keeps no state, and a tap goes to onPress even when the card is greyed.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholePoints } from '../../points/models/pointsWording';
import type { NFT } from '../NFT';

/**
 * The keys are in lower case because the service's text is lowered before the look-up: 'SuperRare'
 * finds 'superrare', but 'Super Rare' with its space finds nothing.
 */
const rarities = new Map<string, { label: string; icon: keyof typeof ImageManager.commons }>([
  ['normal', { label: 'Normal', icon: 'NFTBonusNormal' }],
  ['rare', { label: 'Rare', icon: 'NFTBonusRare' }],
  ['superrare', { label: 'Super Rare', icon: 'NFTBonusSuperRare' }],
]);

/** Half of a row. One that cannot be redeemed is greyed. */
export function NFTCard({ nft, onPress }: { nft: NFT; onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const rarity = rarities.get(nft.rarity.toLowerCase());
  // An unknown rarity has no icon here, though its label falls back to Normal. An NFT that cannot
  // be redeemed gets the disabled icon whatever its rarity.
  const icon = nft.canRedeem ? rarity?.icon : 'NFTBonusDisabled';
  const color = nft.canRedeem ? 'textPrimary' : 'textPlaceholder';
  // The 16 is the gap between the two cards of a row. If the padded screen width is 328, each card
  // gets (328 - 16) / 2 = 156.
  const width = (CM.getScreenWidthWithMainPadding() - 16) / 2;
  return (
    <Card onPress={onPress} style={[styles.card, { width }, !nft.canRedeem && styles.barred]}>
      <View style={styles.picture}>
        <CachedImage source={{ uri: nft.imageUrl }} resizeMode="cover" style={styles.picture} />
      </View>
      <TextStyled weight="bold" numberOfLines={2} color={color} style={styles.name}>
        {nft.name}
      </TextStyled>
      <TextStyled size="bage" color="textBody">
        {rarity?.label ?? 'Normal'}
      </TextStyled>
      <Row style={styles.bonus}>
        {icon && <SVGBase xml={ImageManager.commons[icon]} />}
        <TextStyled weight="bold" color={color} style={styles.figure}>
          {t('nft.kudora', { value: wholePoints(nft.bonus) })}
        </TextStyled>
      </Row>
    </Card>
  );
}

const useStyles = themedStyles(({ background }) => ({
  card: { padding: 8 },
  barred: { backgroundColor: background.disabled },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 8 },
  name: { flexGrow: 1, marginTop: 8 },
  bonus: {
    alignItems: 'center',
    gap: 6,
    marginTop: 4,
    paddingTop: 8,
    borderTopWidth: 1,
    borderColor: background.selected,
  },
  figure: { flexShrink: 1 },
}));
