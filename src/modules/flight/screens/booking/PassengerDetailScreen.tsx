/*
 * Edits one passenger of a reservation, picked by the index in the route. The effect loads that
 * passenger into the store, the fields write each change back to it, and leaving empties it.
 * PassportFields and MileageFields share the same store and are split off so that each observes
 * just what it draws. Name and saving are left to FlightPersonForm, which is given the same store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Switch } from '@/common/components/Base/inputs/Switch';
import { Row } from '@/common/components/Base/layout/Row';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChoiceField } from '@/modules/checkout/components/form/ChoiceField';
import { chooseCountry, chooseFrom, chooseNationality } from '@/modules/checkout/components/form/chooseFrom';
import { DateField } from '@/modules/checkout/components/form/DateField';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import { MileageManager } from '@/modules/checkout/managers/MileageManager';
import { FlightPersonForm } from '../../components/booking/FlightPersonForm';
import { MileagePickerModal } from '../../components/booking/MileagePickerModal';
import type { FlightScreenProps } from '../../routes';
import type { PassengerDetailItemUIStore } from '../../stores/booking/PassengerDetailItemUIStore';

/** One traveller, as the passport or the identity card has them. */
export const PassengerDetailScreen = observer(function PassengerDetailScreen({
  navigation,
  route,
}: FlightScreenProps<'PassengerDetail'>) {
  const { PassengerDetailItemUIStore: store } = useStores().FlightRootStore.BookingInformationStore;
  const { t } = useTranslation();
  const { reservation, passengerIndex } = route.params;
  // Another reservation object or index runs the cleanup and then loads again, so the fields are
  // refilled from the new passenger and unsaved typing gives way.
  useEffect(() => {
    const passenger = reservation.passengers[passengerIndex];
    // An index outside the list gives undefined, and the form then stays unfilled instead of
    // failing. The flight plan goes along because init takes it together with the passenger and
    // the position.
    if (passenger) store.init(passenger, passengerIndex, reservation.flightPlan);
    return () => store.clearFields();
  }, [store, reservation, passengerIndex]);

  return (
    <FlightPersonForm
      store={store}
      navigation={navigation}
      heading={`${t(store.headerTitle)} ${passengerIndex + 1}`}
      isNameTaken={!store.validFullname}
    >
      <DateField
        field={store.birthDateFieldMetadata}
        onChange={(date) => {
          store.birthDate = date;
        }}
      />
      {store.fieldMetadata.passportNumber.visible && <PassportFields store={store} />}
      <MileageFields store={store} />
    </FlightPersonForm>
  );
});

type PartProps = { store: PassengerDetailItemUIStore };

/**
 * The parent shows this group by the visible flag of the passport number alone, so number, expiry
 * date, nationality and issuing country appear and vanish together.
 */
const PassportFields = observer(function PassportFields({ store }: PartProps) {
  // Both are read during the render, which makes this component follow the selection. The press
  // handlers below hand the current selectedItem to the chooser, and the answer comes back through
  // a store method.
  const { nationalityFieldMetadata: nationality, passportIssuingCountryFieldMetadata: country } = store;
  return (
    <>
      <LatinField
        field={store.fieldMetadata.passportNumber}
        isValid={store.validatePassport}
        onChangeText={(text) => {
          store.passportNumber = text;
        }}
      />
      <DateField
        field={store.passportExpiryDateFieldMetadata}
        onChange={(date) => {
          store.passportExpiryDate = date;
        }}
      />
      <ChoiceField
        field={nationality}
        isValid={store.validateNationality}
        onPress={() => chooseNationality(nationality.selectedItem, (entry) => store.onNationalitySelect(entry))}
      />
      <ChoiceField
        field={country}
        isValid={store.validatePassportIssueCountry}
        onPress={() => chooseCountry(country.selectedItem, (entry) => store.onCountrySelect(entry))}
      />
    </>
  );
});

/**
 * The switch governs the programme and number fields. The button for saved entries depends on the
 * list alone: it shows with the switch off too, and is missing when nothing is saved.
 */
const MileageFields = observer(function MileageFields({ store }: PartProps) {
  const { t } = useTranslation();
  const { useMileageProgram, mileageList, mileageProgramSelectorFieldMetadata: program } = store;
  const label = t('flight.passenger.detail.mileage.use');
  // Returns a handler instead of acting at once: toggleList(true) is the press that opens the
  // list, toggleList(false) the one that closes it. Without the second arrow the store would be
  // changed during the render.
  const toggleList = (isOpen: boolean) => () => {
    store.visibleMileageList = isOpen;
  };
  return (
    <>
      <Row ifJusBetween style={styles.row}>
        <Title isCaption type="normal" text={label} style={styles.caption} />
        <Switch
          mode="dark"
          accessibilityLabel={label}
          value={useMileageProgram}
          onValueChange={(isUsed) => {
            // The two fields below are mounted or removed by this flag. Their values live in the
            // store and not in the inputs, so unmounting them does not by itself lose what was
            // typed.
            store.useMileageProgram = isUsed;
          }}
        />
      </Row>
      {mileageList.length > 0 && (
        <Button
          type="outline"
          size="small"
          text={t('flight.passenger.detail.mileage.saved')}
          onPress={toggleList(true)}
          containerStyle={styles.saved}
        />
      )}
      {useMileageProgram && (
        <>
          <ChoiceField
            field={program}
            isValid={store.validateMileageProgram}
            onPress={() =>
              chooseFrom(
                'flight.nav.title.select.mileage',
                MileageManager.mileage,
                ({ name, airline }) => ({
                  valueCode: airline.code,
                  valueTitle: airline.name,
                  valueSubTitle: name,
                  valueIcon: airline.primaryIconUrl,
                }),
                program.selectedItem,
                (entry) => {
                  // The mapping function above only says how a programme is shown: the airline's
                  // name as title, the programme's own name below it. What was picked arrives
                  // here.
                  store.mileageProgram = entry;
                },
              )
            }
          />
          <LatinField
            field={store.fieldMetadata.mileage}
            isValid={store.validateMileage}
            onChangeText={(text) => {
              store.mileage = text;
            }}
          />
        </>
      )}
      <MileagePickerModal
        visible={store.visibleMileageList}
        onClose={toggleList(false)}
        mileages={mileageList}
        selectIndex={store.selectedIndexMileage}
        onPress={(entry) => store.onSelectMileage(entry)}
      />
    </>
  );
});

/**
 * The caption takes the width that is left, which pushes the switch to the far edge and lets a
 * long label wrap instead of shoving it out.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  caption: { flex: 1 },
  saved: { alignItems: 'flex-start' },
});
