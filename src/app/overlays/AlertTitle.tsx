/*
 * Draws an alert's title as plain text or, if it is wrapped in a div, hands it to LateHtmlText in
 * a matching style.
 */
import { Text } from '@/common/components/Base/Text';
import { FontManager, fontStyles } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LateHtmlText } from '@/common/components/UI/html/LateHtmlText';

/** The body text of an alert: plain words, or markup when it stands in a "<div>". */
export function AlertTitle({ title }: { title: string }) {
  const styles = useStyles();
  // Either end is enough, so a title that lost its opening tag still counts as markup; "5 < 6"
  // stays plain.
  if (title.startsWith('<div>') || title.endsWith('</div>'))
    return <LateHtmlText html={title} baseStyle={styles.markup} />;
  return <Text style={styles.title}>{title}</Text>;
}

const useStyles = themedStyles(({ typography }) => {
  const title = { fontSize: FontManager.textSmall, color: typography.textBody, textAlign: 'center' } as const;
  return { title, markup: { ...fontStyles.medium, ...title, whiteSpace: 'pre' } } as const;
});
