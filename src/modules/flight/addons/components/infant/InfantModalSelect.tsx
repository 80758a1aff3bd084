/*
 * Draws the dialog in which an infant's title, names, birth date, nationality and passport are
 * entered. The `form` store holds all the state: its `fields` feed the inputs, and each change
 * goes back through `form.enter` as an object with a single key. As an observer, the component
 * redraws when store values that it has read change. The save button stays disabled until
 * `form.isAllValid` is true; a press then submits the form and closes the dialog.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { FormGuide } from '@/common/components/Base/inputs/FormGuide';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { Title } from '@/common/components/Base/Title';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { SegmentControlBar } from '@/common/components/UI/SegmentControlBar';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChoiceField } from '@/modules/checkout/components/form/ChoiceField';
import { chooseCountry, chooseNationality } from '@/modules/checkout/components/form/chooseFrom';
import { DateField } from '@/modules/checkout/components/form/DateField';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import type { InfantPassengerDetailItemUIStore } from '../../stores/InfantPassengerDetailItemUIStore';
import { PassengerModalSelect } from '../PassengerModalSelect';

/**
 * Only `form` is taken out by the component. The other three go on untouched to
 * PassengerModalSelect through the rest object, and `onClose` is called once more after a save.
 */
type Props = { form: InfantPassengerDetailItemUIStore; typeIndex: string; isVisible: boolean; onClose: () => void };

/** Asks who the infant is. It lies inside its screen, so that the lists of countries can open over it. */
export const InfantModalSelect = observer(function InfantModalSelect({ form, ...modal }: Props) {
  const { t } = useTranslation();
  // `fields` is what the inputs are given to show, while `entries` holds the present values that
  // go to the two pickers and the title bar.
  const { fields, entries } = form;
  // The form changes only in the callback, so the press by itself enters nothing.
  const onPressNationality = () => chooseNationality(entries.nationality, (nationality) => form.enter({ nationality }));
  const onPressIssueCountry = () =>
    chooseCountry(entries.passportIssuingCountry, (passportIssuingCountry) => form.enter({ passportIssuingCountry }));
  // Closes right after submitting, without looking at any result. No check is made here: the
  // disabled button is what keeps an incomplete form from being submitted, so another caller of
  // `save` would have to test `form.isAllValid` as well.
  const save = () => {
    form.submit();
    modal.onClose();
  };
  // The passenger handed to the frame is the adult, while the fields inside are the infant's. With
  // `keyboardShouldPersistTaps` set to "handled", a tap on a choice field acts at once while the
  // keyboard is open, instead of being spent on closing it. The save button stands outside the
  // scroll view, so it does not scroll away with the fields.
  return (
    <PassengerModalSelect
      {...modal}
      title={t('add.on.type.infant')}
      passenger={form.adultPassenger}
      bgColor={ColorManager.neutral5}
      coverScreen={false}
    >
      <FormGuide>
        <KeyboardAwareScrollViewWapper
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.fields}
        >
          <Title type="icon" icon={ImageManager.v2.icon24.Infants2_24px} text={t('add.on.type.infant')} />
          <SegmentControlBar
            data={form.titleList}
            selectedIndex={entries.selectedTitleIndex}
            itemWidth={72}
            onSelect={({ value: selectedTitleIndex }) => form.enter({ selectedTitleIndex })}
          />
          <LatinField field={fields.firstname} onChangeText={(firstname) => form.enter({ firstname })} />
          <LatinField field={fields.lastname} onChangeText={(lastname) => form.enter({ lastname })} />
          <DateField field={fields.birthDate} onChange={(birthDate) => form.enter({ birthDate })} />
          <ChoiceField field={fields.nationality} onPress={onPressNationality} />
          <Title type="normal" text={t('flight.passenger.detail.travel.document.title')} />
          <LatinField
            field={fields.passportNumber}
            keyboardType="email-address"
            useUpperCase={false}
            onChangeText={(passportNumber) => form.enter({ passportNumber })}
          />
          <ChoiceField field={fields.country} onPress={onPressIssueCountry} />
          <DateField
            field={fields.passportExpiryDate}
            onChange={(passportExpiryDate) => form.enter({ passportExpiryDate })}
          />
        </KeyboardAwareScrollViewWapper>
        <SubmitButton
          size="small"
          text={t('flight.add.on.save.text')}
          disabled={!form.isAllValid}
          onPress={save}
          containerStyle={styles.save}
        />
      </FormGuide>
    </PassengerModalSelect>
  );
});

const styles = StyleSheet.create({ fields: { gap: 16, paddingHorizontal: 16 }, save: { padding: 16 } });
