/*
 * Renders a day's number and title as one heading, with its HTML description below. Being
 * memoised, it renders again for a new day object, not for one changed in place.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { LateHtmlText } from '@/common/components/UI/html/LateHtmlText';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { planHtml } from '../../models/detail/planHtml';
import type { TourDay } from '../../models/detail/TourDay';

/** One day of the programme. */
export const ContentInfo = memo(function ContentInfo({ day }: { day: TourDay }) {
  // The number is nested in the title's text, so both are one heading; the line break in the
  // string puts the title on its own row.
  const { t } = useTranslation();
  return (
    <View style={styles.day}>
      <Text role="heading" aria-level={2} weight="bold" style={styles.title}>
        <Text weight="bold" style={styles.number}>{`${t('tour.title.day')} ${day.dayNum}`}</Text>
        {`\n${day.title}`}
      </Text>
      <LateHtmlText html={planHtml(day.detailHtml)} />
    </View>
  );
});

const styles = StyleSheet.create({
  day: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingVertical: 8 },
  number: { textTransform: 'capitalize' },
  title: { marginBottom: 8 },
});
