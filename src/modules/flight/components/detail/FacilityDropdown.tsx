/*
 * Lists the facilities available on one flight in a box that folds open and shut. The store
 * supplies the facilities with a flag each, and those not available are filtered out before
 * anything is drawn. The open state lives in this component, so each flight's box folds by itself
 * and starts open again when it is mounted anew.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TripDetailTravelSegment } from '../../stores/detail/TripDetailTravelSegment';
import { FacilityRow } from './FacilityRow';

/** What a flight has on board. */
export const FacilityDropdown = observer(function FacilityDropdown({ uiStore }: { uiStore: TripDetailTravelSegment }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const [isOpen, setOpen] = useState(true);
  // The filter runs before the emptiness check, so a flight whose facilities are all unavailable
  // shows no box rather than an empty one.
  const facilities = uiStore.availableFacilityMetadata.filter(({ available }) => available);
  // This return has to stay below the hooks above: the list can fill up between renders, and React
  // needs the same hooks to run each time.
  if (facilities.length === 0) return null;
  const { Up_16px, Down_16px } = ImageManager.v2.icon16;
  // The touchable wraps the list as well as the header, so a press on a facility folds the box
  // too. The facility text is the key of its row and must be unique within a flight.
  return (
    <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.box}>
      <View style={styles.header}>
        <Text weight="medium" style={styles.title}>
          {t('flight.detail.facility')}
        </Text>
        <SVGBase xml={isOpen ? Up_16px : Down_16px} width={16} height={16} color={icon.fillPrimary} />
      </View>
      <AnimatedDropdown open={isOpen} style={styles.list}>
        {facilities.map(({ text, icon: xml }) => (
          <FacilityRow key={text} text={text} icon={xml} />
        ))}
      </AnimatedDropdown>
    </Touchable>
  );
});

const useStyles = themedStyles(({ background, typography }) => ({
  box: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 12, backgroundColor: background.disabled },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 24 },
  title: { flexShrink: 1, fontSize: FontManager.extraSmall, color: typography.textPrimary },
  list: { gap: 4, paddingTop: 4 },
}));
