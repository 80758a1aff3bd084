/*
 * Turns the sections of a package into titled lists of lines. The key of a section picks a look,
 * which sets the icon, its colour and either a heading of its own or a cancellation label. That
 * label decides how lines are written: sections without one show their lines as HTML, sections
 * with one show the label and plain text. Sections without lines are dropped before anything is
 * drawn.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LateHtmlText } from '@/common/components/UI/html/LateHtmlText';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeMain, localePackageType } from '../locale/discovery';
import type { DetailSection } from '../models/ActivityPackage';

/**
 * The literal types kept by `as const` let `icon` index the icon set, and `tone` index both the
 * theme's icon colours and the styles below. A new tone needs an entry in both.
 */
const YES = { icon: 'Check_Fill_16px', tone: 'complete' } as const;
const NO = { icon: 'Close_Fill_16px', tone: 'error' } as const;
const OTHER = { icon: 'Bookmark_16px', tone: 'fillPrimary' } as const;

/** `label` names the kind of a cancellation. */
type Look = (typeof YES | typeof NO | typeof OTHER) & { heading?: string; label?: string };

/**
 * Keys must equal the section's key exactly, letter case included. A `heading` replaces the title
 * that came with the section; a `label` leaves that title and changes how the lines are written.
 */
const looks = new Map<string, Look>([
  ['included', { ...YES, heading: localePackageType.modalPackageDetailInclude }],
  ['excluded', { ...NO, heading: localePackageType.modalPackageDetailExclude }],
  ['free cancellation', { ...YES, label: localeMain.freeCancellation }],
  ['cancellation condition', { ...YES, label: localeMain.cancelCondition }],
  ['non refunable', { ...NO, label: 'activity.non.refundable' }],
]);

/**
 * Shared by HTML and plain lines so that both have the same size and line height.
 */
const LINE = { fontSize: FontManager.bage, lineHeight: 20 };

type Props = {
  sections: readonly DetailSection[];
  /** The policy depends on a day that is not chosen yet: the cancellation section says only that. */
  isConditional?: boolean;
};

/** The details of a package: a heading for each section that has lines, and an icon before each line. */
export function DetailSections({ sections, isConditional = false }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  return sections
    .filter(({ content }) => content.length > 0)
    .map(({ key, title, content, cancelBefore }, place) => {
      // A key of "excluded" gives the error cross and its own heading. A key that is not in the
      // map falls back to the bookmark, the section's own title and HTML lines.
      const look: Look = looks.get(key) ?? OTHER;
      // Writes one line in one of three ways. Without a label it is HTML; with a label while the
      // policy is conditional, a fixed sentence stands in for it; otherwise come the label, the
      // `cancelBefore` text if there is one, and the line itself. `cancelBefore` is left out for
      // the error tone, where there is no free period to name.
      const words = (line: string) => {
        if (!look.label) return <LateHtmlText html={line} baseStyle={LINE} />;
        if (isConditional) return <Text style={LINE}>{t('activity.title.conditional.policy')}</Text>;
        return (
          <>
            <Text weight="bold" style={[LINE, styles[look.tone]]}>
              {t(look.label)}
            </Text>
            {!!cancelBefore && look.tone !== 'error' && (
              <Text weight="bold" style={LINE}>
                {cancelBefore}
              </Text>
            )}
            <Text style={LINE}>{line}</Text>
          </>
        );
      };
      // Section key with title, and each line within a section, serve as React keys, so they need
      // to be distinct. `place` counts after the empty sections are gone: if the first of three is
      // empty, the second has place 0, and its lines go without icons while the policy is
      // conditional.
      return (
        <View key={key + title} style={styles.section}>
          <Title type="normal" text={t(look.heading ?? title)} />
          {content.map((line) => (
            <View key={line} style={styles.row}>
              {!(isConditional && place === 0) && (
                <SVGBase
                  xml={ImageManager.v2.icon16[look.icon]}
                  width={16}
                  height={16}
                  color={icon[look.tone]}
                  style={styles.icon}
                />
              )}
              <View style={styles.words}>{words(line)}</View>
            </View>
          ))}
        </View>
      );
    });
}

/**
 * The last three are looked up by tone for the cancellation label. `fillPrimary` is empty so that
 * each tone has a style to find, and it leaves the text in its usual colour.
 */
const useStyles = themedStyles(({ typography }) => ({
  section: { gap: 8, marginBottom: 16 },
  row: { flexDirection: 'row' },
  icon: { marginTop: 2 },
  words: { flex: 1, marginLeft: 8 },
  complete: { color: typography.textComplete },
  error: { color: typography.textError },
  fillPrimary: {},
}));
