/*
 * Draws the membership card: a face in the tier's colours with the holder's name and card id, and
 * a foot with the tier pill and the expiry date. The props carry only the member's own data; the
 * tier, its colours and its wording come from `useTierSchemeContext`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { TierPill } from '../pieces/TierPill';
import { useTierSchemeContext } from '../pieces/useTier';

/**
 * Each may be empty: an empty name or card id drops its line, and an empty `expired` hides the
 * date.
 */
type Props = { name: string; cardId: string; expired: string };

export const CardTier = observer(function CardTier({ name, cardId, expired }: Props) {
  // `tierColor` gives both the flat colour and the picture over it, so the face is coloured before
  // the picture has loaded.
  const { currentTier, tierColor, getCurrentTierI18 } = useTierSchemeContext();
  const { t } = useTranslation();
  const { strokeWhite } = useTheme().color.icon;
  const { commons, icon32 } = ImageManager.v2;
  // Empty parts are filtered out before the join, so a card id without a name stands on the first
  // line with no blank one above. The `!!` before the date matters as well: a bare empty string
  // would land in the row, and React Native accepts strings only inside a text.
  return (
    <Card radiusSize="large" style={styles.card} testID="tier-card">
      <View style={[styles.face, { backgroundColor: tierColor.primary }]}>
        <CachedImage source={{ uri: tierColor.BGcard }} resizeMode="cover" style={styles.picture} />
        <Row style={styles.top}>
          <SVGBase xml={icon32.Bonus_Fill_32px} width={44} height={44} color={strokeWhite} />
          <TextStyled weight="semibold" size="small" color="textWhite" style={styles.title}>
            {getCurrentTierI18(currentTier)}
          </TextStyled>
          <SVGBase xml={commons.logo_horizontal} />
        </Row>
        <TextStyled weight="semibold" size="small" color="textWhite" numberOfLines={3} style={styles.holder}>
          {[name, cardId].filter(Boolean).join('\n')}
        </TextStyled>
      </View>
      <Row ifJusBetween style={styles.foot}>
        <TierPill withoutTitle />
        {!!expired && (
          <TextStyled size="bage" color="textButton">
            <TextStyled
              weight="semibold"
              size="bage"
              color="textButton"
            >{`${t('kudora.expiry.date.text')} : `}</TextStyled>
            {DateManager.format(expired, 'LL / yy')}
          </TextStyled>
        )}
      </Row>
    </Card>
  );
});

/**
 * With no padding and the overflow hidden, the picture reaches the card's edges and is clipped to
 * its round corners. Being absolute, it takes no room from the rows drawn over it. The height of
 * 220 is shared 3 to 1, about 165 for the face and 55 for the foot.
 */
const styles = StyleSheet.create({
  card: { height: 220, padding: 0, overflow: 'hidden' },
  face: { flex: 3, justifyContent: 'space-between' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  top: { alignItems: 'center', gap: 6, margin: 12 },
  title: { flex: 1 },
  holder: { marginHorizontal: '5%', marginBottom: 12 },
  foot: { flex: 1, alignItems: 'center', paddingHorizontal: 16 },
});
