/*
 * Draws the form in which a member describes a problem by its kind, a title and the details.
 * Nothing entered is kept here: each field shows a part of the store's draft, and typing goes back
 * through store.write. The kind isn't typed but picked, so its field only asks the store to open
 * the sheet of kinds. The button hands over to store.sendReport, which clears the draft, and with
 * it the fields.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { FormPage } from '@/modules/memberAccount/components/FormPage';

export const ReportForm = observer(function ReportForm() {
  const { ReportUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  // Read inside the observer, so that each new draft object from the store redraws the fields.
  const { issue, title, detail } = store.makeReport;
  const label = t('report.problem.button.make.report');
  return (
    <FormPage buttons={<SubmitButton text={label} disabled={store.disableSendReport} onPress={store.sendReport} />}>
      <TextStyled size="textSmall" color="textPlaceholder">
        {t('report.problem.report.note')}
      </TextStyled>
      <Title type="icon" icon={ImageManager.v2.icon24.Review_24px} text={t('report.problem.make.report')} />
      <SelectInput
        isNeeded
        placeholder={t('report.problem.placeholder.select.issue')}
        value={issue}
        onPress={() => store.showKinds(true)}
      />
      <TextInput
        editable
        isNeeded
        autoCapitalize="sentences"
        placeholder={t('report.problem.placeholder.issue')}
        value={title}
        onChangeText={(text) => store.write({ title: text })}
      />
      <TextInput
        editable
        isNeeded
        multiline
        autoCapitalize="sentences"
        placeholder={t('report.problem.placeholder.detail')}
        value={detail}
        onChangeText={(text) => store.write({ detail: text })}
        textInputContainerStyle={styles.lines}
        textInputStyle={styles.linesText}
      />
    </FormPage>
  );
});

/**
 * The box has a fixed height and its text fills it; textAlignVertical makes Android start the text
 * at the top instead of halfway down.
 */
const styles = StyleSheet.create({
  lines: { height: 196, borderRadius: 20 },
  linesText: { height: '100%', paddingVertical: 10, textAlignVertical: 'top' },
});
