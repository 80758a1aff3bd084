/*
 * Draws a heading with an icon and, below it, one panel row for each help topic. Titles and
 * subtitles in the section are passed through `t` before they are shown, for the heading and the
 * rows alike. `linkPress` turns each topic's deeplink into the row's press handler.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { HomeManager } from '../../managers/HomeManager';
import { linkPress } from '../linkPress';
import { PanelRow } from '../PanelRow';
import { useSection } from '../useSection';

export const HelpBlock = memo(function HelpBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const section = useSection(HomeManager.fetchContentHelp);
  // Covers waiting, failure and a missing section at once, so the heading does not appear before
  // its rows.
  if (!section) return null;
  // The section's subtitle is optional and is skipped when empty. A topic with an empty deeplink
  // gets undefined from `linkPress`, so its row is drawn without a press action.
  return (
    <View style={[styles.block, style]}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <Text role="heading" aria-level={2} weight="bold" style={styles.title}>
            {t(section.title)}
          </Text>
          {!!section.subTitle && <Text style={styles.subTitle}>{t(section.subTitle)}</Text>}
        </View>
        <View style={styles.icon}>
          <SVGBase uri={section.icon} width={48} height={48} />
        </View>
      </View>
      {section.content.map(({ icon, title, subTitle, deeplink }, index) => (
        <PanelRow
          key={String(index)}
          icon={<SVGBase uri={icon} width={32} height={32} />}
          title={t(title)}
          subTitle={t(subTitle)}
          onPress={linkPress(deeplink)}
          style={styles.row}
        />
      ))}
    </View>
  );
});

/**
 * The header's -4 works against the 8 above each row: the first row sits 4 below the header, while
 * later rows are 8 apart. The fixed 48 by 48 `icon` box reserves the picture's space, so the
 * heading's width does not depend on the picture.
 */
const useStyles = themedStyles(({ typography }) => ({
  block: { marginTop: 16, marginHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: -4 },
  texts: { flex: 1 },
  title: { fontSize: FontManager.small },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
  icon: { width: 48, height: 48 },
  row: { marginTop: 8 },
}));
