/*
 * Draws a rounded pill with a coloured badge at its left and the points balance beside it. The
 * balance and the current tier are both read from the stores while rendering, so a change to
 * either redraws the pill. The tier's colour is used for border and badge alike, which makes them
 * look like one shape.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { pointDisplay } from '../../models/pointsWording';
import { useTierSchemeContext } from './useTier';

/** The member's balance beside a badge in the colour of the tier. */
export const TierPill = observer(function TierPill({ withoutTitle }: { withoutTitle?: boolean }) {
  // Has to be read inside the observer, as MobX tracks what is read during its render.
  const { kudoraBalance } = useStores().KudoraRootStore.KudoraUI;
  const { currentTier, tierColor, getCurrentTierI18 } = useTierSchemeContext();
  const { strokeWhite } = useTheme().color.icon;
  // Becomes false when the title is not wanted, and undefined for a tier that has none. In both
  // cases the badge shrinks to its icon.
  const title = !withoutTitle && getCurrentTierI18(currentTier);
  return (
    <Row style={[styles.pill, { borderColor: tierColor.primary }]}>
      <Row style={[styles.badge, { backgroundColor: tierColor.primary }]}>
        <SVGBase xml={ImageManager.v2.icon16.Bonus_Fill_16px} width={20} height={20} color={strokeWhite} />
        {!!title && (
          <TextStyled weight="semibold" color="textWhite" numberOfLines={1} style={styles.title}>
            {title}
          </TextStyled>
        )}
      </Row>
      <Text weight="semibold">{pointDisplay(kudoraBalance)}</Text>
    </Row>
  );
});

/**
 * The border of 2 leaves 28 inside the pill, while the badge is 32 high. Centred, it reaches 2
 * over the inner edge at top and bottom, and the left margin of -2 does the same at the side, so
 * the badge covers the border. Change these numbers together.
 */
const styles = StyleSheet.create({
  pill: { alignItems: 'center', gap: 8, height: 32, paddingRight: 12, borderWidth: 2, borderRadius: 16 },
  badge: { alignItems: 'center', height: 32, marginLeft: -2, paddingHorizontal: 6, borderRadius: 16 },
  title: { marginLeft: 4, marginRight: 6 },
});
