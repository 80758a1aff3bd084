/*
 * Draws the card that introduces an activity: its name as the main heading, its place, a rating
 * where the menu configuration allows it, and chips for the categories and the cancellation terms.
 * It takes everything but the rating from `detail`; score and word come from the samples that the
 * reviews tab draws too. Being memoised, it is drawn again for a new `detail` object, not for each
 * scroll or change of tab in the parent.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { placeLine } from '../../models/placeLine';
import { CancellationChip } from '../factChips';
import { IconLine } from '../IconLine';
import { TagChips } from '../TagChips';
import { useTagStyles } from '../useTagStyles';
import { sampleRating } from './tabs/samples';

/** The name, place and kind of an activity, on a card over the foot of its pictures. */
export const MainInfo = memo(function MainInfo({ detail }: { detail: ActivityDetail }) {
  const styles = useStyles();
  const { pending } = useTheme().color.icon;
  const { getTypeStyle } = useTagStyles();
  const { t } = useTranslation();
  // A category is a translation key and serves as the React key of its chip as well, so the list
  // must not hold the same one twice.
  return (
    <View style={styles.card}>
      <TextStyled role="heading" aria-level={1} weight="bold" size="small">
        {detail.activityName}
      </TextStyled>
      <IconLine icon="Location_Fill_16px" iconSize={18} text={placeLine(detail)} />
      {AppMenuConfigManager.get('activities.reviews').visible && (
        <IconLine
          icon="Star_Fill_16px"
          iconSize={18}
          iconColor={pending}
          weight="semibold"
          color="textComplete"
          text={`${sampleRating.score} ${t(sampleRating.word)}`}
        />
      )}
      <TagChips.Container style={styles.chips}>
        {detail.categories.map((key) => (
          <TagChips.Item key={key} {...getTypeStyle('category')} text={t(key)} />
        ))}
        <CancellationChip type={detail.cancellationPolicy.type} />
      </TagChips.Container>
    </View>
  );
});

/**
 * The negative margin lifts the card over the gallery, whose 290 high pictures then end behind it
 * from 258 down, and the rounded corners show against them. `paddingBottom` replaces the general
 * padding at the foot.
 */
const useStyles = themedStyles(({ background }) => ({
  card: {
    gap: 4,
    marginTop: -32,
    padding: MAIN_PADDINGHORIZONTAL,
    paddingBottom: 8,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: background.white,
  },
  chips: { gap: 8, marginTop: 4 },
}));
