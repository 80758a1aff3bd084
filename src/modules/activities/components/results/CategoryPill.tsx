/*
 * Joins translated category keys into one line of text, cut short until the first tap.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { fingersOnly } from '@/common/components/Base/Touchable';
import { useTranslation } from '@/core/locale/useTranslation';
import { CATEGORY_BACKGROUND } from '../useTagStyles';

const AT_FIRST = 2;

/** The first two categories of an activity; a tap shows them all, and does not open the card. */
export function CategoryPill({ categories }: { categories: readonly string[] }) {
  // Goes from false to true only: once opened, the pill stays so until it is unmounted.
  const [showsAll, setShowsAll] = useState(false);
  const { t } = useTranslation();
  if (categories.length === 0) return null;
  // Three keys a, b, c give "a | b ..." at first and "a | b | c" after a tap. With two or fewer
  // nothing is hidden, so there are no dots and the pill is not announced as a button.
  const hasMore = !showsAll && categories.length > AT_FIRST;
  const names = (showsAll ? categories : categories.slice(0, AT_FIRST)).map((key) => t(key)).join(' | ');
  return (
    <Pressable
      {...(hasMore ? { accessibilityRole: 'button' } : fingersOnly)}
      hitSlop={6}
      onPress={() => setShowsAll(true)}
      style={styles.pill}
    >
      <TextStyled size="bage">{hasMore ? `${names} ...` : names}</TextStyled>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: CATEGORY_BACKGROUND,
  },
});
