/*
 * Frames the page that the member and a family member have in common, while the caller supplies
 * the contents of both tabs as ready nodes. The sign-in state, the loaded profile and the menu
 * configuration decide whether the header and the passport button appear; the tabs are drawn in
 * any case. Editing the name and the passport go through `open` from usePerson, whereas changing
 * the photo is handed back to the caller.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import { isVisible } from '../../models/FieldRow';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';
import { ProfileHeader } from './ProfileHeader';

type Props = {
  whose: Whose;
  /**
   * Used when the person's photo address is missing or empty, since the choice is made with `||`.
   */
  defaultPhoto: string;
  onChangePhoto: () => void;
  personalTab: ReactNode;
  contactTab: ReactNode;
};

/**
 * Names of entries in the app's menu configuration, one for each value of Whose.
 */
const passportSwitch = { profile: 'my.account.passport', family: 'top.menu.family.passport' };

/** A person's page: photo and name, the way to the passport, and two tabs. */
export const ProfilePage = observer(function ProfilePage(props: Props) {
  const { whose, defaultPhoto, onChangePhoto, personalTab, contactTab } = props;
  const { AuthStore, ProfileStore } = useStores();
  const { person, open } = usePerson(whose);
  const { t } = useTranslation();
  // A family member counts as known at once, without a look at the sign-in state. The member is
  // known only when signed in; otherwise both the header and the passport button are left out and
  // just the tabs remain.
  const isKnown = whose === 'family' || AuthStore.isAuthenticated;
  // Two separate settings come from this entry: without `visible` the button is not drawn at all,
  // while `disable` leaves it in place but inactive.
  const passport = AppMenuConfigManager.get(passportSwitch[whose]);
  // The header also waits for ProfileStore.profileInfo, even on a family member's page; the
  // passport button does not. The switch for the edit button is built from `whose`, so 'family'
  // asks for 'family.edit.display.name'.
  return (
    <AccountPage>
      <View style={styles.top}>
        {isKnown && ProfileStore.profileInfo && (
          <ProfileHeader
            photo={person.imageProfile.url || defaultPhoto}
            firstname={person.firstname}
            lastname={person.lastname}
            onChangePhoto={onChangePhoto}
          >
            {isVisible(`${whose}.edit.display.name`) && (
              <Button
                type="clear"
                size="small"
                text={t('account.profile.edit')}
                iconRight={ImageManager.v2.icon20.Edit_20px}
                onPress={() => open('personal')}
              />
            )}
          </ProfileHeader>
        )}
        {isKnown && passport.visible && (
          <Button
            type="outline"
            size="medium"
            text={t('account.button.passport')}
            icon={ImageManager.v2.icon16.passport_16px}
            disabled={passport.disable}
            onPress={() => open('passport')}
          />
        )}
      </View>
      <View style={styles.tabs}>
        <NewTabView>
          <TabPage key="personal" tabtitle={t('account.profile.tab.personal')}>
            {personalTab}
          </TabPage>
          <TabPage key="contact" tabtitle={t('account.profile.tab.contact')}>
            {contactTab}
          </TabPage>
        </NewTabView>
      </View>
    </AccountPage>
  );
});

/**
 * The tabs take all the height that the top part leaves.
 */
const styles = StyleSheet.create({
  top: { gap: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 16 },
  tabs: { flex: 1 },
});
