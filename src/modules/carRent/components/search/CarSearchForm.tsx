/*
 * Collects the places, car types and dates of a rental search and opens the list of cars. The
 * values live in the stores under CarRootStore, not in the component, so they outlast it and are
 * shared with the screens that it opens. Each field writes what the next screen needs to a store
 * or to the parameters, then leaves through one helper that closes the top sheet and navigates.
 * Being an observer, the form redraws when observable values read in its render change.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { SelectTagInput } from '@/common/components/Base/inputs/SelectTagInput';
import { Strip } from '@/common/components/Base/Strip';
import { Title } from '@/common/components/Base/Title';
import type { CalendarParams } from '@/common/components/UI/Calendar';
import { useStores } from '@/common/functions/hook/useStores';
import { keepDatesFresh } from '@/common/functions/keepDatesFresh';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { CarAutoCompleteModels } from '../../models/search/CarAutoCompleteModels';
import { Car } from '../../routes';
import { useCarStyles } from '../useCarStyles';
import { CarTypeCard } from './CarTypeCard';

/** Asks where, what and when to rent. It stands on the first screen, and over the list, without a navigator there. */
export const CarSearchForm = observer(function CarSearchForm() {
  const { CarRootStore, ModalStore } = useStores();
  const { CarMainUIStore: form, CarSearchUIStore: places, CarFilterStore: filter } = CarRootStore;
  const { t } = useTranslation();
  const { Parking_20px, Calendar_20px } = ImageManager.v2.icon20;
  // Read during render on purpose: MobX tracks only what is read there, so moving these reads into
  // a handler would stop the redraws.
  const { dropOff, carDate, dateDayLabel } = form;

  // The arrow returns the result of the call, which React takes as the cleanup for unmounting or
  // for a new form store. Braces without a return would lose it.
  useEffect(() => keepDatesFresh(form), [form]);

  // Every way out of the form passes through here. It uses the shared navigation object because a
  // navigation hook would fail where the form stands outside a navigator.
  const open = (route: string, params?: object) => {
    // Over the list the form lies in this sheet, which would otherwise stay open above the next
    // screen.
    ModalStore.setVisible('fromTop', false);
    DeeplinkManager.navigation.navigate(route, params);
  };
  // Both place fields lead to the same screen. The flag in the store tells which one was pressed,
  // true for pick-up and false for drop-off, and must be set before the screen opens, as the route
  // gets no parameters.
  const choosePlace = (isPick: boolean) => {
    places.isPick = isPick;
    open(Car.SearchCar);
  };
  const chooseDates = () => {
    // The calendar gets the store object itself, not a copy of the dates, and no callback for a
    // result is passed along.
    const params: CalendarParams = {
      subtitle: t('hotel.search.byTime'),
      startDayTitle: t('car.rental.Main11'),
      endDayTitle: t('car.rental.Main12'),
      dataStore: form.CalendarInterval,
      isDiffTime: true,
    };
    open(MainStack.Calendar, params);
  };
  // The order matters: the store takes over the search data before the list is opened, so the list
  // does not start from the previous search.
  const search = () => {
    form.setSerachData();
    // Cleared for a search only; choosing a place or dates leaves this flag as it is.
    ModalStore.constVisible = false;
    open(Car.CarList);
  };

  // With one field the first title differs, since that place then serves without a separate
  // drop-off. The car types appear once the filter has categories. Their chosen marks lie in a
  // parallel array, matched by index, so both arrays must keep the same order; a missing mark
  // counts as not chosen.
  return (
    <View>
      <View style={styles.part}>
        <PlaceField
          title={t(dropOff ? 'car.rental.Main5' : 'car.rental.Main3')}
          place={places.searchDataPick}
          onPress={() => choosePlace(true)}
        />
        {dropOff && (
          <PlaceField
            title={t('car.rental.Main6')}
            place={places.searchDataDrop}
            onPress={() => choosePlace(false)}
            style={styles.next}
          />
        )}
        <CheckBox
          text={t('car.rental.Main7')}
          value={dropOff}
          onPress={() => {
            // Writes to the store, and the redraw then adds or removes the second field. The
            // drop-off place itself is not touched by this handler.
            form.dropOff = !dropOff;
          }}
          containerStyle={styles.box}
        />
      </View>
      {filter.carCategory.length > 0 && (
        <>
          <Title isCaption type="iconShadow" icon={Parking_20px} text={t('car.rental.Main8')} style={styles.inset} />
          <Strip gap={12} style={styles.next}>
            {filter.carCategory.map((type, index) => (
              <CarTypeCard
                key={type.key}
                type={type}
                isChosen={!!filter.carCategorySelect[index]}
                onPress={() => filter.checkBoxSelected(index)}
              />
            ))}
          </Strip>
          <View style={styles.part}>
            <CheckBox
              text={t('car.rental.Main9')}
              value={filter.checkCategoryAll()}
              onPress={() => filter.checkBoxCategory()}
              containerStyle={styles.box}
            />
          </View>
        </>
      )}
      <View style={styles.part}>
        <Title isCaption type="iconShadow" icon={Calendar_20px} text={t('hotel.search.byTime')} />
        <SelectTagInput
          type="double"
          hasTimeDiff
          tagTitle={t('car.rental.Main11')}
          value={carDate.start}
          subValue={carDate.timeStart}
          tagLabel={dateDayLabel.start}
          tagTitle2={t('car.rental.Main12')}
          value2={carDate.end}
          subValue2={carDate.timeEnd}
          tagLabel2={dateDayLabel.end}
          placeholder="Label"
          onPress={chooseDates}
          textInputStyle={styles.date}
        />
        <Button
          type="solid"
          size="large"
          text={t('hotel.search.search')}
          disabled={form.checkDisable()}
          onPress={search}
          containerStyle={styles.button}
        />
      </View>
    </View>
  );
});

/**
 * Without a place the field shows its placeholder, and the style for a filled value is left off.
 */
type PlaceFieldProps = {
  title: string;
  place?: CarAutoCompleteModels;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The title serves twice, as the visible caption and as the label of the input. The input is
 * pressed, not typed in: the press opens the search screen.
 */
function PlaceField({ title, place, onPress, style }: PlaceFieldProps) {
  const { t } = useTranslation();
  const car = useCarStyles();
  const { Location_20px, Search_20px } = ImageManager.v2.icon20;
  return (
    <View style={[styles.place, style]}>
      <Title isCaption type="iconShadow" icon={Location_20px} text={title} />
      <SelectInput
        type="medium"
        label={title}
        iconLeft={Search_20px}
        value={place?.title}
        placeholder={t('car.rental.Main4')}
        textInputStyle={place && car.complete}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * The strip of car types stands outside the padded parts, so their side padding does not narrow
 * it; its caption gets the same inset separately.
 */
const styles = StyleSheet.create({
  part: { gap: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  place: { gap: 8 },
  inset: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  next: { marginTop: 8 },
  box: { alignSelf: 'flex-end', marginVertical: 4 },
  // On a narrow phone the weekday moves a little to the side, and the year stays whole.
  date: { flexShrink: 0 },
  button: { marginTop: 16 },
});
