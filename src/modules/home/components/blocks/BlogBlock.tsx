/*
 * Draws a titled strip of article cards whose content is fetched by the block itself. `useSection`
 * asks `HomeManager` for the section, and nothing is drawn while there is no answer. Each item
 * then goes to a `BlogCard` together with its picture, already picked for `locale`. The card as a
 * whole is wrapped in the item's deeplink, so picture, title and writer row respond to one press.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Strip } from '@/common/components/Base/Strip';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { HomeManager } from '../../managers/HomeManager';
import type { Blog } from '../../models/ContentBlog';
import { BlockHeader } from '../BlockHeader';
import { Linked } from '../Linked';
import { Picture } from '../Picture';
import { useSection } from '../useSection';

type Props = { locale: string; style?: StyleProp<ViewStyle> };

/** Articles to read before the journey. */
export const BlogBlock = memo(function BlogBlock({ locale, style }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The manager's function is passed as it is, because `useSection` lists it among its effect's
  // dependencies. An arrow written here would be new on each render and would start the request
  // again.
  const section = useSection(HomeManager.fetchContentBlog);
  // Undefined stands for "not answered yet", "failed" and "no such section" alike. The return has
  // to stay below the hooks, which must run in the same order on each render.
  if (!section) return null;
  return (
    <View style={[styles.block, style]}>
      <BlockHeader title={t(section.title)} uri={section.icon} />
      <Strip gap={8} style={styles.cards}>
        {section.content.map((item, index) => (
          <BlogCard key={String(index)} item={item} picture={item.imageLocale(locale)} />
        ))}
      </Strip>
    </View>
  );
});

/**
 * Takes a picture address instead of the locale, so `memo` compares one string and an item that
 * stays the same object once the section is kept in state.
 */
const BlogCard = memo(function BlogCard({ item, picture }: { item: Blog; picture: string }) {
  const { icon } = useTheme().color;
  const styles = useStyles();
  return (
    <Linked link={item.deeplink} style={styles.card}>
      <Picture uri={picture} width={175} height={116} radius={16} isHead />
      <Text weight="semibold" numberOfLines={2} style={styles.title}>
        {item.title}
      </Text>
      <View style={styles.writer}>
        <Picture uri={item.imageWriter} width={24} height={24} radius={12} />
        <Text numberOfLines={1} style={styles.name}>
          {item.nameWriter}
        </Text>
        <SVGBase xml={ImageManager.v2.icon24.Right_S_24px} width={24} height={24} color={icon.fillEmpty} />
      </View>
    </Linked>
  );
});

/**
 * `title` grows into spare height, which pushes the writer row to the bottom of a card that is
 * taller than its content. `name` takes the width left between portrait and arrow, so a long name
 * is cut instead of moving the arrow.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  block: { marginTop: 16 },
  cards: { marginTop: 8 },
  card: { width: 175, borderRadius: 16, backgroundColor: background.white, ...shadows.card },
  title: { flexGrow: 1, marginTop: 8, marginHorizontal: 8, fontSize: FontManager.textSmall },
  writer: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingLeft: 8, paddingRight: 4 },
  name: { flex: 1, fontSize: FontManager.bage, color: typography.textBody },
}));
