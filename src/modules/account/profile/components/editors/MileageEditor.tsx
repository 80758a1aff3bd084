/*
 * Adds, changes or removes one mileage entry of the user or a family member. The form decides the
 * mode through isEdit, which selects the header, the button text and the submit call. The fill
 * step loads the entry and then sets up the navigation header from it. After that the airline
 * comes from a selection screen and the number is typed, both ending up in the form. The form's
 * loading flag mutes the number's check while a save runs.
 */
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { ButtonRight, HeaderTitle } from '@/common/components/Base/navbar';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import type { MileageProgram } from '@/modules/checkout/models/MileageProgram';
import { EditorPage } from '../../../components/EditorPage';
import { useFilled } from '../../../components/useFilled';
import { isVisible } from '../../models/FieldRow';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';
import { fieldTexts } from './fieldTexts';

/**
 * Placeholder of the number field for both kinds of person, and also its title for family.
 */
const NUMBER = 'account.profile.placeholder.mileage.number';

/**
 * The texts that differ between the two kinds of person; the other texts of the editor are shared.
 */
const twins = {
  profile: {
    numberTitle: 'account.profile.title.mileage.number',
    save: 'account.profile.mileage.button.save',
    add: 'account.profile.mileage.button.add',
  },
  family: { numberTitle: NUMBER, save: 'account.profile.button.save', add: 'account.profile.button.add' },
};

/** Adds a frequent-flyer number, or changes or removes the one that the form's store names. */
export const MileageEditor = observer(function MileageEditor({ whose }: { whose: Whose }) {
  const { form, navigation, submit } = usePerson(whose);
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const { isEdit, mileage, loading } = form;
  const labels = twins[whose];

  const isFilled = useFilled(() => {
    // Has to run first, because the header text below reads the entry that it loads.
    form.fillMileage();
    // A plain string made at fill time, so the subtitle keeps naming the stored entry while the
    // user types. A name 'Alpha' and number '123' give 'Alpha 123'.
    const entry = `${form.mileage.mileage_airline_name} ${form.mileage.mileage_number}`;
    const bin = {
      icon: ImageManager.v2.icon20.Delete_20px,
      iconColor: icon.error,
      label: t('account.profile.mileage.remove'),
      onPress: submit.removeMileage,
    };
    // Only an existing entry gets the remove button; when adding, just the title is set.
    navigation.setOptions(
      isEdit
        ? {
            headerTitle: () => <HeaderTitle title={t('account.profile.edit_mileage')} subTitle={entry} />,
            headerRight: () => <ButtonRight items={[bin]} />,
          }
        : { headerTitle: () => <HeaderTitle title={t('account.profile.add_mileage')} /> },
    );
  });
  if (!isFilled) return null;

  const chooseProgramme = () =>
    navigation.navigate(MainStack.SelectAirlineScreen, {
      // The choice comes back through a callback, not as a path to write to, so the form itself
      // handles a change of programme.
      onSelect: (programme: MileageProgram) => form.chooseProgramme(programme),
    });
  // The flag is raised before the request starts, and the result of submit is returned so that
  // EditorPage receives it.
  const save = () => {
    form.loading = true; // once the list is reloaded, the entry would count as its own duplicate
    return isEdit ? submit.changeMileage() : submit.addMileage();
  };
  // The number can't be edited until an airline name is present, which makes the airline the first
  // step. While loading is true the number gets no mode, so its check can't show an error.
  return (
    <EditorPage button={isEdit ? labels.save : labels.add} disabled={form.disableMileageSave} onSave={save}>
      {isVisible(`${whose}.personal.mileage.airline`) && (
        <SelectInput
          {...fieldTexts(['account.profile.title.mileage.airline', 'account.profile.placeholder.mileage.airline'])}
          isNeeded
          value={mileage.mileage_airline_name}
          mode={form.checkMileageAirline}
          onPress={chooseProgramme}
        />
      )}
      {isVisible(`${whose}.personal.mileage.number`) && (
        <TextInput
          {...fieldTexts([labels.numberTitle, NUMBER])}
          isNeeded
          useUpperCase
          maxLength={15}
          editable={Boolean(mileage.mileage_airline_name)}
          value={mileage.mileage_number}
          mode={loading ? undefined : form.checkMileageNumber}
          errorMessage={form.renderErrorMileage}
          onChangeText={(number) => {
            // After a cancelled save, a new number is judged again.
            if (number !== mileage.mileage_number) form.loading = false;
            // Assigned after the comparison above, which needs the old number; the other way round
            // the two would always be equal and loading would stay true.
            mileage.mileage_number = number;
          }}
        />
      )}
    </EditorPage>
  );
});
