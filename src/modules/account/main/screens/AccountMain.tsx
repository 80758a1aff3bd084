/*
 * Puts the account tab together for members and visitors alike, with the sign-in state choosing
 * between them. A member's e-mails and phones are loaded first, behind a loading view, while a
 * visitor gets the page at once. Below the card come the promotion, the menu and, for members,
 * signing out and deleting the account. The photo and distance unit sheets stand outside the
 * scroll view, and flags in the profile store open and close the unit sheet.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import type { ScrollHandle } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { Loading } from '@/common/components/Base/loading/Loading';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { UnseenTitle } from '@/common/components/Base/UnseenTitle';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGHORIZONTAL, TABBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import {
  CustomerPromotionManager,
  FIRST_SIGN_UP,
} from '@/modules/promotion/customerPromotion/CustomerPromotionManager';
import { PromotionBanner } from '@/modules/promotion/customerPromotion/PromotionBanner';
import { useFirstLoad } from '../../components/useFirstLoad';
import { OwnPhotoSheet } from '../../profile/components/sheets/OwnPhotoSheet';
import { afterSheet } from '../../stores/dialogs';
import { AccountMenu } from '../components/AccountMenu';
import { MemberCard } from '../components/MemberCard';
import { ModalDistanceUnit } from '../components/ModalDistanceUnit';
import { QuickButtons } from '../components/QuickButtons';
import { SigninInvitation } from '../components/SigninInvitation';
import { VersionLines } from '../components/VersionLines';

/** Where the refresh button of a browser covers nothing: the name above it may be long. */
const BESIDE_NUMBER = 70;

/** The member who is signed in, the menu of everything about the account, and the ways out of it. */
export const AccountMain = observer(function AccountMain() {
  const { AuthStore, ProfileStore, AccountProfileStore } = useStores();
  const { MainPageUIStore, SettingUIStore } = AccountProfileStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // Handed to signing out inside a callback, so the page can return to the top, where the card
  // gives way to the invitation. The ref is empty once the view is gone, hence the optional call.
  const scroller = useRef<ScrollHandle>(null);
  const [refreshing, setRefreshing] = useState(false);
  // Read once and used for the load, the pull to refresh, the card and the buttons, so that all
  // parts of one render agree.
  const isMember = AuthStore.isAuthenticated;

  // The two loads run side by side, and the loading view stays until both are done. For a visitor
  // the function ends without asking for anything.
  const loading = useFirstLoad(async () => {
    if (isMember) await Promise.all([ProfileStore.setupEmails(), ProfileStore.setupPhones()]);
  });
  // The second condition keeps a visitor from seeing the loading view for a load that does
  // nothing. The return must stay below every hook.
  if (loading && isMember) return <Loading />;

  // The spinner is driven by this state alone, so it stays until the profile has been reloaded.
  const refresh = async () => {
    setRefreshing(true);
    await ProfileStore.setupProfileRefresh();
    setRefreshing(false);
  };
  // The field is a boolean in the store, despite sharing its name with the sheet component. Both
  // dismissing the sheet and choosing a unit come through here.
  const closeUnits = () => {
    ProfileStore.ModalDistanceUnit = false;
  };
  const { Logout_24px, Delete_24px } = ImageManager.v2.icon24;

  return (
    <SafeAreaWrapper style={styles.screen}>
      <UnseenTitle text={t('tabbar.account')} />
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={
          isMember ? <PullToRefresh refreshing={refreshing} onRefresh={refresh} roomAt={BESIDE_NUMBER} /> : undefined
        }
      >
        {isMember ? <MemberCard /> : <SigninInvitation />}
        <View>
          <PromotionBanner authenticated={isMember} promotion={CustomerPromotionManager.get(FIRST_SIGN_UP)} />
          {isMember && <QuickButtons />}
        </View>
        <AccountMenu />
        {isMember && (
          <Button
            type="outline"
            size="large"
            icon={Logout_24px}
            text={t('account.button.sign.out')}
            onPress={() => MainPageUIStore.signout(() => scroller.current?.scrollTo({ y: 0, animated: true }))}
          />
        )}
        {isMember && AppMenuConfigManager.get('profile.delete.account').visible && (
          <Button
            type="clear"
            size="large"
            icon={Delete_24px}
            text={t('account.button.delete.account')}
            onPress={() => MainPageUIStore.deleteAccount()}
          />
        )}
        <VersionLines />
      </ScrollView>
      <OwnPhotoSheet />
      <ModalDistanceUnit
        visible={ProfileStore.ModalDistanceUnit}
        onClose={closeUnits}
        data={SettingUIStore.settingDistanceUnit}
        selected={SettingUIStore.selectDistanceUnit}
        onSelect={({ id }) => {
          // The sheet does not close itself on a choice, so the flag is lowered here, before the
          // change is passed on.
          closeUnits();
          // The change is handed to afterSheet instead of being called directly, and it takes only
          // the id of the option.
          afterSheet(() => SettingUIStore.onChangeDistanceUnit(id));
        }}
      />
    </SafeAreaWrapper>
  );
});

/**
 * Built from the theme, so the background follows it. The bottom padding overrides the general
 * one: the height of the tab bar plus 24 lets the version lines scroll clear of the bar.
 */
const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  content: { gap: 16, padding: MAIN_PADDINGHORIZONTAL, paddingBottom: TABBAR_HEIGHT + 24 },
}));
