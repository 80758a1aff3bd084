/*
 * Shows the form for one passenger of a reservation, with passport and mileage parts that appear
 * as needed. The route's parameters name the reservation and the passenger's index; the effect
 * loads that passenger into a shared store, and the fields read from and write to it. The two
 * parts below get the same store, so the whole form is checked and submitted as one. A successful
 * save goes back to the screen before, and leaving clears the store for the next passenger.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { CheckBox } from '@/common/components/Base/CheckBox';
import { Row } from '@/common/components/Base/Row';
import { Switch } from '@/common/components/Base/Switch';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { NationalityManager } from '@/core/lookups/NationalityManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { ChoiceField } from '../components/travellers/ChoiceField';
import { chooseFrom } from '../components/travellers/chooseFrom';
import { DateField } from '../components/travellers/DateField';
import { FormPlace } from '../components/travellers/FormPlace';
import { LatinField } from '../components/travellers/LatinField';
import { MileagePickerModal } from '../components/travellers/MileagePickerModal';
import { ProfileRow } from '../components/travellers/ProfileRow';
import { TitleChoice } from '../components/travellers/TitleChoice';
import { TravellerForm } from '../components/travellers/TravellerForm';
import { MileageManager } from '../managers/MileageManager';
import type { FlightScreenProps } from '../routes';
import type { PassengerDetailItemUIStore } from '../stores/PassengerDetailItemUIStore';

/** One traveller, as the passport or the identity card has them. */
export const PassengerDetailScreen = observer(function PassengerDetailScreen({
  navigation,
  route,
}: FlightScreenProps<'PassengerDetail'>) {
  const { AuthStore, FlightRootStore } = useStores();
  const { PassengerDetailItemUIStore: store } = FlightRootStore.BookingInformationStore;
  const { t } = useTranslation();
  // The index counts from 0 and the heading adds 1, so index 0 is shown as passenger 1.
  const { reservation, passengerIndex } = route.params;
  // One store serves all passengers, so a change of reservation or index first runs the cleanup
  // and then loads again. The order matters: clearing after loading would empty the new
  // passenger's form.
  useEffect(() => {
    const passenger = reservation.passengers[passengerIndex];
    // An index outside the list loads nothing, yet the cleanup below is still registered.
    if (passenger) store.init(passenger, passengerIndex, reservation.flightPlan);
    return () => store.clearFields();
  }, [store, reservation, passengerIndex]);

  // `validFullname` is combined with the check of each single name, so a failing pair marks first
  // and last name invalid together. A title message that is not empty marks both the title's place
  // and its choice.
  const { fieldMetadata: fields, forceValidated: isTried, passengerTitleErrorMessage } = store;
  const save = async () => {
    const isSaved = await store.submit();
    // Goes back only if the screen is still in front: the user may have left it during the submit,
    // and a second step back would be one too many.
    if (isSaved && navigation.isFocused()) navigation.goBack();
    // The form that called gets the result too, so a failed save keeps the screen open and is
    // known to the caller.
    return isSaved;
  };
  return (
    <TravellerForm isReady={store.isReady} isComplete={store.isAllValid} isSaving={store.loading} onSave={save}>
      <ProfileRow store={store} />
      <FormPlace isWrong={!!passengerTitleErrorMessage}>
        <Title type="normal" text={`${t(store.headerTitle)} ${passengerIndex + 1}`} />
        <TitleChoice
          titles={store.titleList}
          selectedIndex={store.selectedTitleIndex}
          onSelect={(index) => {
            store.selectedTitleIndex = index;
          }}
          isMissing={!!passengerTitleErrorMessage}
        />
      </FormPlace>
      <LatinField
        field={fields.firstname}
        isValid={store.validateFirstName && store.validFullname}
        isTried={isTried}
        autoFill="given-name"
        onChangeText={(text) => {
          store.firstname = text;
        }}
      />
      <LatinField
        field={fields.lastname}
        isValid={store.validateLastName && store.validFullname}
        isTried={isTried}
        autoFill="family-name"
        onChangeText={(text) => {
          store.lastname = text;
        }}
      />
      <DateField
        field={store.birthDateFieldMetadata}
        isTried={isTried}
        onChange={(date) => {
          store.birthDate = date;
        }}
      />
      {fields.passportNumber.visible && <PassportFields store={store} />}
      <MileageFields store={store} />
      {AuthStore.isAuthenticated && (
        <CheckBox
          text={t('flight.add.to.family.member')}
          value={store.addToFamily}
          onPress={() => {
            store.addToFamily = !store.addToFamily;
          }}
        />
      )}
    </TravellerForm>
  );
});

/**
 * The parts take the store and not single values: each is an observer of its own and can redraw
 * for what it reads without the whole screen.
 */
type PartProps = { store: PassengerDetailItemUIStore };

/**
 * Mounted only while the passport number field is marked visible. Number and expiry date are
 * assigned to the store directly, while nationality and issuing country go through its select
 * methods.
 */
const PassportFields = observer(function PassportFields({ store }: PartProps) {
  // Each metadata object serves twice: it describes the field, and its `selectedItem` goes to the
  // list along with the entries.
  const { nationalityFieldMetadata: nationality, passportIssuingCountryFieldMetadata: country } = store;
  const { forceValidated: isTried } = store;
  return (
    <>
      <LatinField
        field={store.fieldMetadata.passportNumber}
        isValid={store.validatePassport}
        isTried={isTried}
        onChangeText={(text) => {
          store.passportNumber = text;
        }}
      />
      <DateField
        field={store.passportExpiryDateFieldMetadata}
        isTried={isTried}
        onChange={(date) => {
          store.passportExpiryDate = date;
        }}
      />
      <ChoiceField
        field={nationality}
        isValid={store.validateNationality}
        isTried={isTried}
        onPress={() =>
          chooseFrom(
            'flight.nav.title.select.nationality',
            NationalityManager.nationality,
            ({ code, name }) => ({ valueCode: code, valueTitle: name }),
            nationality.selectedItem,
            (entry) => store.onNationalitySelect(entry),
          )
        }
      />
      <ChoiceField
        field={country}
        isValid={store.validatePassportIssueCountry}
        isTried={isTried}
        onPress={() =>
          chooseFrom(
            'flight.nav.title.select.country',
            PhoneCodeCountryManager.countries,
            ({ code, name, flagIconUrl }) => ({ valueCode: code, valueTitle: name, valueIcon: flagIconUrl }),
            country.selectedItem,
            (entry) => store.onCountrySelect(entry),
          )
        }
      />
    </>
  );
});

/**
 * Offers two ways to a mileage programme: picking a saved one from the modal, or switching the
 * programme on and filling in its two fields. The button for saved ones depends on the list alone,
 * so it shows even while the switch is off.
 */
const MileageFields = observer(function MileageFields({ store }: PartProps) {
  const { t } = useTranslation();
  const { useMileageProgram, mileageList, mileageProgramSelectorFieldMetadata: program } = store;
  const label = t('flight.passenger.detail.mileage.use');
  // Returns a handler instead of acting at once: `toggleList(true)` opens the list for the button,
  // `toggleList(false)` closes it for the modal.
  const toggleList = (isOpen: boolean) => () => {
    // The modal stays mounted and follows this flag, so opening and closing are only a change in
    // the store.
    store.visibleMileageList = isOpen;
  };
  return (
    <>
      <Row ifJusBetween style={styles.row}>
        <Title type="normal" text={label} style={styles.caption} />
        <Switch
          mode="dark"
          accessibilityLabel={label}
          value={useMileageProgram}
          onValueChange={(isUsed) => {
            // Switching off unmounts the programme and number fields. Their values live in the
            // store, so hiding the fields does not by itself erase them.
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
            isTried={false}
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
                  // Keeps the whole entry, not just the airline code by which the list identifies
                  // it.
                  store.mileageProgram = entry;
                },
              )
            }
          />
          <LatinField
            field={store.fieldMetadata.mileage}
            isValid={store.validateMileage}
            isTried={false}
            onChangeText={(text) => {
              // The number belongs to the programme above; both fields get a constant false for
              // `isTried`, so a tried save does not reach them through that property.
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
 * The caption takes all the width that the switch leaves, which pushes the switch to the end of
 * the row. `saved` lines the button up at the start instead of stretching it.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  caption: { flex: 1 },
  saved: { alignItems: 'flex-start' },
});
