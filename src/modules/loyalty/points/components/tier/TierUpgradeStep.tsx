/*
 * Draws one step for each tier, with a badge and a short name, and joins neighbouring steps by a
 * line. The given tier is compared with each entry, and the result sets the ring, colour, weight
 * and the mark for assistive technology.
 */
import { View } from 'react-native';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTier } from '../pieces/useTier';

/** The tiers in a row, the member's own in colour and in a ring, since silver is grey. The lines show no progress. */
export function TierUpgradeStep({ currentTier }: { currentTier: string }) {
  const styles = useStyles();
  const { disable } = useTheme().color.icon;
  const { tierListToRender } = useTier(currentTier);
  return (
    <Row style={styles.row}>
      {tierListToRender.map(({ tier, icon, shortTitle }, index) => {
        // If no entry matches, every step is drawn grey and none is marked as current.
        const isOwn = tier === currentTier;
        return (
          <View key={tier} aria-current={isOwn ? 'step' : undefined} style={styles.step}>
            {index > 0 && <View style={styles.line} />}
            <View style={[styles.badge, isOwn && styles.own]}>
              <SVGBase xml={icon} width={32} height={32} color={isOwn ? undefined : disable} />
            </View>
            <TextStyled
              centered
              size="bage"
              weight={isOwn ? 'semibold' : 'regular'}
              color={isOwn ? 'textTextLink' : 'textDisable'}
            >
              {shortTitle}
            </TextStyled>
          </View>
        );
      })}
    </Row>
  );
}

const useStyles = themedStyles(({ dividers, typography }) => ({
  row: { marginVertical: 10 },
  step: { flex: 1, alignItems: 'center', gap: 2 },
  badge: { padding: 2, borderWidth: 2, borderRadius: 20, borderColor: 'transparent' },
  own: { borderColor: typography.textTextLink },
  line: {
    position: 'absolute',
    top: 19,
    left: '-50%',
    right: '50%',
    height: 2,
    marginHorizontal: 22,
    backgroundColor: dividers.disableInputBoarder,
  },
}));
