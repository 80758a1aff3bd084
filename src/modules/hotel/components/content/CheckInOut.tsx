/*
 * Shows the check-in and check-out times of a hotel as a section with one row for each.
 * `stayTimes` turns the raw times into texts, and a row without a text is left out.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelTimeOfStay } from '../../models/content/ModelTimeOfStay';
import { stayTimes } from '../../models/content/stayTimes';
import { ValueChip } from '../sections/ValueChip';
import { type Loading, Section } from './Section';

/**
 * `memo` compares the props by reference, so a `timeOfStay` changed in place does not redraw the
 * section.
 */
export const CheckInOut = memo(function CheckInOut({ timeOfStay, isLoad }: Loading & { timeOfStay: ModelTimeOfStay }) {
  const { t } = useTranslation();
  // Comes after the hook, because React needs the same hooks in the same order at every render,
  // and before `timeOfStay` is read.
  if (isLoad) return null;
  const { checkIn, checkOut } = stayTimes(timeOfStay);
  return (
    <Section title={t('hotel.content.header.facilities.checkin.checkout')}>
      <View style={styles.rows}>
        <Time name={t('hotel.content.checkIn')} time={checkIn} />
        <Time name={t('hotel.content.checkout')} time={checkOut} />
      </View>
    </Section>
  );
});

/**
 * An empty text gives no row, so no icon and name stand there without a time. The section's title
 * stays even if both rows are gone.
 */
const Time = ({ name, time }: { name: string; time: string }) =>
  time ? (
    <View style={styles.row}>
      <SVGBase xml={ImageManager.v2.icon16.check_in_B_16px} width={16} height={16} />
      <TextStyled size="extraBage">{name}</TextStyled>
      <ValueChip text={time} style={styles.time} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: { marginBottom: 0 },
});
