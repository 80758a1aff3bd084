/*
 * Offers an empty personal form and saves it through submit.newMember. The filling step clears the
 * selected family member and then puts a blank Family into the form; the fields are drawn after
 * that. The save button is governed by the form's own disableProfileSave.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { EditorPage } from '../../components/EditorPage';
import { useFilled } from '../../components/useFilled';
import { Family } from '../../models/Family';
import { PersonalFields } from '../../profile/components/editors/PersonalFields';
import { usePerson } from '../../profile/components/usePerson';

export const NewMemberScreen = observer(function NewMemberScreen() {
  const { ProfileStore } = useStores();
  const { form, submit } = usePerson('family');
  const { t } = useTranslation();
  const styles = useStyles();
  const isFilled = useFilled(() => {
    ProfileStore.selectFamily(undefined); // otherwise the save would change whoever was open last
    form.fillPersonal(new Family());
  });
  // The fields wait until the blank record is in the form; drawn earlier, they could show what the
  // form held before. The return has to stay below all the hooks, since React needs the same hooks
  // in each drawing.
  if (!isFilled) return null;
  return (
    <EditorPage button="FAMILY.MEMBER.BUTTON.ADD.MEMBER" disabled={form.disableProfileSave} onSave={submit.newMember}>
      <PersonalFields whose="family" birthdateAfterTitle />
      <View style={styles.box}>
        <Text style={styles.note}>{t('FAMILY.MEMBER.NOTE.ADD.FAMILY')}</Text>
      </View>
    </EditorPage>
  );
});

const useStyles = themedStyles(({ background, typography }) => ({
  box: { padding: 12, borderRadius: 12, backgroundColor: background.whiteOverlay },
  note: { fontSize: FontManager.extraSmall, color: typography.textBody },
}));
