/*
 * Edits one traveller in a form that all slots of the booking share. The key from the route tells
 * the form which slot to load, and the main screen looks up the saved traveller under the same
 * key. Each field reports its change as a partial record, and the observer draws the outcome from
 * the form's metadata. Closing the screen empties the form for the next slot.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChoiceField } from '@/modules/checkout/components/form/ChoiceField';
import { chooseCountry, chooseNationality } from '@/modules/checkout/components/form/chooseFrom';
import { DateField } from '@/modules/checkout/components/form/DateField';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import { TourPersonForm } from '../../components/booking/TourPersonForm';
import type { TourBookingScreenProps } from '../../routes';

/** One traveller, as their passport names them. Leaving without saving keeps who was saved before. */
export const TravelerDetailScreen = observer(function TravelerDetailScreen({
  navigation,
  route,
}: TourBookingScreenProps<'TourBookingTravelerDetails'>) {
  // A single form object for all travellers, so it must not carry anything over from one slot to
  // the next.
  const form = useStores().TourRootStore.TourBookingStore.travelerDetail;
  const { t } = useTranslation();
  const { key } = route.params;
  // With another key the cleanup runs first and init follows for the new slot. Without the key
  // among the dependencies, the form would go on showing the previous traveller.
  useLayoutEffect(() => {
    void form.init(key);
    return form.forceClearField;
  }, [form, key]);
  // The metadata describes the fields for drawing, while the entries are the plain values that the
  // two choosers start from. Taken out of the form like this, change is called without a receiver
  // and must work that way.
  const { fieldMetadata: fields, entries, change } = form;
  // Each handler names just its own field, as in { firstName }, so the others are left to the
  // form. The choosers get the present choice and a callback, and the form changes when that
  // callback is called. The passport number turns upper case off, unlike the two names, which keep
  // the field's defaults.
  return (
    <TourPersonForm
      navigation={navigation}
      form={form}
      heading={t('flight.passenger.detail.title')}
      isComplete={form.isAllValid}
      onSave={form.submit}
    >
      <LatinField field={fields.firstName} autoFill="given-name" onChangeText={(firstName) => change({ firstName })} />
      <LatinField field={fields.lastName} autoFill="family-name" onChangeText={(lastName) => change({ lastName })} />
      <DateField field={fields.birthDate} onChange={(birthDate) => change({ birthDate })} />
      <ChoiceField
        field={fields.nationality}
        onPress={() => chooseNationality(entries.nationality, (nationality) => change({ nationality }))}
      />
      <Title type="normal" text={t('flight.passenger.detail.travel.document.title')} />
      <LatinField
        field={fields.passportNumbers}
        keyboardType="email-address"
        useUpperCase={false}
        onChangeText={(passportNumbers) => change({ passportNumbers })}
      />
      <DateField field={fields.passportExpiryDate} onChange={(passportExpiryDate) => change({ passportExpiryDate })} />
      <ChoiceField
        field={fields.passportIssuingCountry}
        onPress={() =>
          chooseCountry(entries.passportIssuingCountry, (passportIssuingCountry) => change({ passportIssuingCountry }))
        }
      />
    </TourPersonForm>
  );
});
