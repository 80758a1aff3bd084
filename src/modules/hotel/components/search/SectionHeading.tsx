/*
 * Puts a title and a small underlined link on one row. For a screen reader the link's label also
 * holds the title, as in "See all, Recent searches", because the link's words alone do not say
 * what they belong to.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Title, type TitleProps } from '@/common/components/Base/Title';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

/**
 * The title's `style` is left out on purpose of the type: it is set here, so that a long title
 * shrinks before the link.
 */
type Props = Pick<TitleProps, 'type' | 'icon' | 'text'> & { link: string; onPress: () => void };

/** A title with a link at its right. */
export function SectionHeading({ link, onPress, ...title }: Props) {
  return (
    <View style={styles.row}>
      <Title {...title} style={styles.title} />
      <Button
        type="clear"
        size="small"
        underline
        text={link}
        accessibilityLabel={`${link}, ${title.text}`}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 8,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
  },
  title: { flexShrink: 1 },
});
