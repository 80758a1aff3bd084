/*
 * Shows what stands out about a hotel in two rows under one title: small chips with an icon and a
 * name, then tinted cards. The chips are drawn here, the cards by `GroupCard`, which also handles
 * "see more". The section itself opens nothing and so has no `onSeeMore`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelHighlight, PropertyEntry } from '../../models/content/ModelHighlight';
import { HotelImageManager } from '../sections/HotelImageManager';
import { CardRow } from './CardRow';
import { GroupCard } from './GroupCard';
import { type Loading, Section, SectionSkeleton } from './Section';

/**
 * `memo` compares `highlight` by reference. New content has to arrive as a new model object; a
 * field changed inside the old one does not redraw this section.
 */
export const Highlight = memo(function Highlight({ highlight, isLoad }: Loading & { highlight: ModelHighlight }) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (isLoad) return <SectionSkeleton height={120} />;
  if (!highlight.isVisible) return null;
  return (
    <Section title={t('hotel.content.header.highlight')}>
      <View style={styles.rows}>
        <CardRow
          items={highlight.atfPropertyInfo.atfPropertyHighlights}
          renderItem={(entry) => <HighlightInfoItem {...entry} />}
        />
        <CardRow
          items={highlight.staycationFacilityInfo.staycationFacilitiesHighlights}
          renderItem={(group) => (
            <GroupCard
              isHighlight
              group={group}
              highlights={group.itemsFacilityHighlights}
              items={group.itemsFacility}
            />
          )}
        />
      </View>
    </Section>
  );
});

/**
 * The entry is spread into props, so the names of its fields are the names of the props here.
 */
function HighlightInfoItem({ imageId, name }: PropertyEntry) {
  const styles = useStyles();
  return (
    <View style={styles.chip}>
      <View style={styles.icon}>
        <SVGBase {...HotelImageManager.get(imageId, 'default.v2.icon32.Check_ill_32')} width={32} height={32} />
      </View>
      <TextStyled numberOfLines={1} size="extraBage">
        {name}
      </TextStyled>
    </View>
  );
}

/**
 * `minWidth` keeps chips with short names from shrinking: a name 40 wide needs about 57 with
 * padding and borders, and its chip still gets 70.
 */
const useStyles = themedStyles(({ background }) => ({
  rows: { gap: 12 },
  chip: {
    minWidth: 70,
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: background.selected,
  },
  icon: { height: 32 },
}));
