/*
 * Shows the selected family member in the shared ProfilePage, with a personal tab, a contact tab
 * and a sheet for changing the photo. Whether the sheet is open is kept in ProfileFamilyUIStore,
 * where the page sets it and the sheet reads it. The personal tab also hands its person to that
 * store and carries the button that starts the removal of the member.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Button } from '@/common/components/Base/Button';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { PhotoSheet } from '@/common/components/UI/gallery/PhotoSheet';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { copyRecord } from '../../models/copyRecord';
import { CardList } from '../../profile/components/page/CardList';
import { ContactTab } from '../../profile/components/page/ContactTab';
import { PersonalCards } from '../../profile/components/page/PersonalCards';
import { ProfilePage } from '../../profile/components/page/ProfilePage';
import { usePerson } from '../../profile/components/usePerson';

/** The page of the selected family member. It loads nothing: every save reloads the family. */
export const FamilyProfileInformationScreen = observer(function FamilyProfileInformationScreen() {
  const { ProfileFamilyUIStore: form } = useStores().AccountProfileStore;
  // Opening and closing both go through the store's flag; the page is an observer, so writing the
  // flag is enough to redraw the sheet.
  const showSheet = (visible: boolean) => {
    form.modalPictureVisible = visible;
  };
  return (
    <>
      <ProfilePage
        whose="family"
        defaultPhoto={form.defaultProfileImage}
        onChangePhoto={() => showSheet(true)}
        personalTab={<FamilyPersonalTab />}
        contactTab={<FamilyContactTab />}
      />
      <PhotoSheet
        visible={form.modalPictureVisible}
        onClose={() => showSheet(false)}
        setImage={(address) => void form.updateImageFamilyProfile(address)}
      />
    </>
  );
});

const FamilyPersonalTab = observer(function FamilyPersonalTab() {
  const { AccountProfileStore, AlertStore } = useStores();
  const { ProfileFamilyUIStore: form } = AccountProfileStore;
  const { person, navigation } = usePerson('family');
  const { t } = useTranslation();
  const styles = useStyles();
  useEffect(() => {
    // The store gets the result of copyRecord, not the held record itself. Since the effect
    // depends on person, a new record after a reload replaces the store's one too; without that
    // dependency the store would stay with the record of the first drawing.
    form.selectedMember = copyRecord(person);
  }, [form, person]);
  return (
    <CardList>
      <PersonalCards whose="family" />
      <Button
        type="outline"
        size="large"
        text={t('account.family.button.remove.member')}
        onPress={() => form.removeMember(AlertStore, navigation)}
        style={styles.remove}
        btnActiveStyle={styles.removePressed}
        textStyle={styles.removeText}
      />
    </CardList>
  );
});

/**
 * Has no effect of its own: selectedMember is set by the personal tab alone.
 */
const FamilyContactTab = () => <ContactTab whose="family" />;

const useStyles = themedStyles(({ dividers, typography }) => ({
  remove: { borderColor: dividers.errorState },
  removePressed: { backgroundColor: dividers.errorState },
  removeText: { color: typography.textError },
}));
