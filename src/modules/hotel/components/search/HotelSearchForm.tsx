/*
 * Draws the place, stay and guest parts of a search as the store's `modalShow` asks, and sends the
 * search. The place comes from the shared `SearchUIStore`, whereas dates, guests and status belong
 * to the store passed as a prop. A press on the place leads to another screen, and one on the stay
 * opens the calendar. The button awaits `sumbitSearch`, then may call `setStoreNumber`, then tells
 * the caller. While the status is pending, the whole form takes no touches.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { SelectTagInput } from '@/common/components/Base/inputs/SelectTagInput';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import type { CalendarParams } from '@/common/components/UI/Calendar';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { OneAtATime } from '@/core/state/OneAtATime';
import { useServiceSwitch } from '../../hook/useServiceSwitch';
import type { HotelPlace } from '../../models/search/HotelPlace';
import { Hotel, type HotelNavigation } from '../../routes';
import type { BaseSearch } from '../../stores/search/BaseSearch';
import { AgeOfChildren } from './AgeOfChildren';
import { GuestCounters } from './GuestCounters';

type Props = {
  store: BaseSearch;
  /** The form is in the sheet over results, whose stay must not change with a search that has failed. */
  isModal?: boolean;
  /** The search was sent: the store's `status` tells how it went. */
  onSumbit?: (place?: HotelPlace) => void;
};

/** Asks where, when and for whom. It draws and edits the store that it is given. */
export const HotelSearchForm = observer(function HotelSearchForm({ store, isModal, onSumbit }: Props) {
  const { SearchUIStore } = useStores().HotelRootStore;
  const { t } = useTranslation();
  // Made once and kept while the form is mounted. An instance made on each render would know
  // nothing of a run started through an earlier one.
  const [sending] = useState(() => new OneAtATime());
  // The flags work apart from each other, so a form can show a single part. The search button
  // stands in the guest part: without `isInputGuest` there is nothing here to send the search
  // with.
  const { isInputSearch, isInputDate, isInputGuest } = store.modalShow;

  const submit = () =>
    sending.run(async () => {
      // Read before the wait, so that `onSumbit` gets the very place that was sent, even if
      // another is chosen meanwhile.
      const place = SearchUIStore.searchData;
      await store.sumbitSearch(place);
      // The status is read after the wait, when it tells of this search. In the sheet a failed
      // search skips `setStoreNumber`; outside it the call is made whatever the status. `onSumbit`
      // follows in both cases, so its receiver has to look at the status itself.
      if (!isModal || store.status !== 'failed') store.setStoreNumber();
      onSumbit?.(place);
    });

  return (
    <View pointerEvents={store.status === 'pending' ? 'none' : 'auto'} style={styles.form}>
      {isInputSearch && <PlaceField place={SearchUIStore.searchData} />}
      {isInputDate && <StayField store={store} />}
      {isInputGuest && (
        <View>
          <GuestCounters store={store} />
          <AgeOfChildren store={store} isModal={isModal} />
          <Button
            type="solid"
            size="medium"
            text={t('hotel.search.search')}
            disabled={store.isDisabledForm}
            onPress={submit}
            containerStyle={styles.button}
          />
        </View>
      )}
    </View>
  );
});

/**
 * No observer is needed: the form reads `searchData` in its own render and passes the place down.
 * Name and region are joined without empty parts: "Hoi An" with "Quang Nam" gives "Hoi An, Quang
 * Nam", and without a region just "Hoi An". With no place the value is undefined and the
 * placeholder can show.
 */
function PlaceField({ place }: { place?: HotelPlace }) {
  const navigation = useNavigation<HotelNavigation>();
  const { t } = useTranslation();
  const { icon, typography } = useTheme().color;
  return (
    <View style={styles.field}>
      <View {...useServiceSwitch()}>
        <Title
          isCaption
          type="iconShadow"
          icon={ImageManager.v2.icon24.Location_24px}
          text={t('hotel.search.location')}
        />
      </View>
      <SelectInput
        type="normal"
        iconLeft={ImageManager.v2.icon20.Search_20px}
        iconLeftColor={icon.fillEmpty}
        placeholder={t('hotel.search.placeholderLocation')}
        value={place && [place.name, place.regionADMName].filter(Boolean).join(', ')}
        textInputStyle={place && { color: typography.textComplete }}
        textInputContainerStyle={styles.place}
        onPress={() => navigation.navigate(Hotel.Search)}
      />
    </View>
  );
}

/**
 * Reads the dates and their day labels from the store itself, so that a change of dates redraws
 * this field without the rest of the form having to read them.
 */
const StayField = observer(function StayField({ store }: { store: BaseSearch }) {
  const { t } = useTranslation();
  const { hotelDate, dateDayLabel } = store;
  // Shared by the field and the calendar, so that both name the two days alike.
  const [title, startDayTitle, endDayTitle] = [
    t('hotel.search.byTime'),
    t('hotel.search.check.In'),
    t('hotel.search.check.out'),
  ];
  const openCalendar = () => {
    // The calendar is handed the store's own interval object, not a pair of dates, and no callback
    // for a result is passed. `canBeSameDay: false` asks for two different days.
    const dataStore = store.CalendarInterval;
    const params: CalendarParams = {
      subtitle: title,
      startDayTitle,
      endDayTitle,
      dataStore,
      canBeSameDay: false,
    };
    DeeplinkManager.navigation.navigate(MainStack.Calendar, params);
  };
  return (
    <View style={styles.field}>
      <Title isCaption type="iconShadow" icon={ImageManager.v2.icon24.Calendar_24px} text={title} />
      <SelectTagInput
        type="double"
        tagTitle={startDayTitle}
        value={hotelDate.start}
        tagLabel={dateDayLabel.start}
        tagTitle2={endDayTitle}
        value2={hotelDate.end}
        tagLabel2={dateDayLabel.end}
        placeholder="Label"
        onPress={openCalendar}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  form: { gap: 16 },
  field: { gap: 8 },
  place: { height: 40 },
  button: { marginTop: 16 },
});
