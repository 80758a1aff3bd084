/*
 * Lists places under a header with a clear button, and shows a notice in their stead when there
 * are none. The component stores nothing: choosing, removing and clearing all go to the parent,
 * which must pass a new list for the rows to change.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { HistorySearch } from '@/common/components/UI/HistorySearch';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourPlace } from '../../models/search/TourPlace';
import { NotFoundTour } from '../NotFoundTour';

type Props = {
  /**
   * Drawn in the order given. The title is the React key of a row, so no two places may share one.
   */
  places: readonly TourPlace[];
  onPress: (place: TourPlace) => void;
  onRemove: (place: TourPlace) => void;
  onClear: () => void;
};

/** The places that were chosen before. */
export function RecentPlaces({ places, onPress, onRemove, onClear }: Props) {
  const { t } = useTranslation();
  // One test decides both: with no places the clear button is disabled and the notice appears.
  const isEmpty = places.length === 0;
  return (
    <>
      <View style={styles.header}>
        <Title type="normal" text={t('tour.title.recentlySearch')} />
        <Button type="clear" size="small" text={t('tour.title.clear')} disabled={isEmpty} onPress={onClear} />
      </View>
      {isEmpty && <NotFoundTour context="history" marginTop={35} />}
      {places.map((place, n) => (
        <Fragment key={place.title}>
          {n > 0 && <HairlineDivider />}
          <View>
            <HistorySearch name={place.title} subName={place.country} onRemove={() => onRemove(place)} />
            <Touchable accessibilityLabel={place.title} onPress={() => onPress(place)} style={styles.besideCross} />
          </View>
        </Fragment>
      ))}
    </>
  );
}

/**
 * `besideCross` lies over the row as its press area but stops 40 short of the right edge, so that
 * the remove control there still gets its own presses.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16 },
  besideCross: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 40 },
});
