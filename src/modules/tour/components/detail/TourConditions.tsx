/*
 * Draws a heading and a grid of tiles, and keeps in local state which section was last pressed.
 * conditionSections turns the remarks into sections with label keys, icons and colours; a press
 * stores the whole section with visible set to true, and ConditionSheet gets both as props.
 * Closing changes only the visible flag, so the sheet still has its content on the way out.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PlainCard } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourRemarks } from '../../models/detail/TourRemarks';
import { ConditionSheet } from './ConditionSheet';
import { type ConditionSection, conditionSections } from './conditionSections';

/** The sections of a tour's conditions, as tiles that open a sheet. */
export function TourConditions({ remarks }: { remarks: TourRemarks }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { typography } = useTheme().color;
  // The section stays while its sheet slides away.
  const [sheet, setSheet] = useState<{ section: ConditionSection; visible: boolean }>();
  // No sheet is mounted until the first press. After that it stays mounted, and a press on another
  // tile swaps its section. The tile's least height follows the screen: 390 wide gives 390 /
  // 4.105, about 95. A section without tileColor passes undefined on to SVGBase.
  return (
    <View style={styles.page}>
      <Title type="normal" text={t('tour.tour.program.conditions')} />
      <View style={styles.grid}>
        {conditionSections(remarks).map((section) => (
          <Touchable key={section.title} onPress={() => setSheet({ section, visible: true })} style={styles.cell}>
            <PlainCard style={[styles.tile, { minHeight: CM.screenWidth() / 4.105 }]}>
              <SVGBase
                xml={section.tileIcon}
                width={32}
                height={32}
                color={section.tileColor && typography[section.tileColor]}
              />
              <Text centered style={styles.title}>
                {t(section.title)}
              </Text>
              <Text centered style={styles.subtitle}>
                {t(section.tileText)}
              </Text>
            </PlainCard>
          </Touchable>
        ))}
      </View>
      {sheet && <ConditionSheet {...sheet} onClose={() => setSheet({ ...sheet, visible: false })} />}
    </View>
  );
}

/**
 * Three cells of 33.33% make 99.99%, so they fit in one row and the fourth wraps. The grid's
 * margin of -6 cancels the outer padding of its cells, which keeps the outer tiles in line with
 * the heading.
 */
const useStyles = themedStyles(({ typography }) => ({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6, marginTop: 6 },
  cell: { width: '33.33%', padding: 6 },
  tile: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, paddingVertical: 8 },
  title: { marginTop: 4, fontSize: FontManager.bage },
  subtitle: { marginVertical: 0, fontSize: 10, color: typography.textDisable },
}));
