/*
 * Draws the opening screen of the consent gate and starts what it shows: policies, consents and
 * the order of languages go into ConsentUIStore, and the screen redraws as that store changes.
 * From here the traveller reads a policy, picks another language, opens the settings or accepts
 * everything. Both buttons wait while policies load, because accepting stores the policies that
 * the store holds at that moment. Leaving goes through leaveConsentGate, which stores the answers
 * before it resets navigation.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL, SELECTED_LANGUAGE } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { Consent } from '@/core/navigation/Consent';
import { changeLanguage } from '@/modules/account/settings/changeLanguage';
import { ConsentHeader } from '../components/ConsentHeader';
import { ConsentPicture } from '../components/ConsentPicture';
import { LanguageSelectionSheet } from '../components/LanguageSelectionSheet';
import { PolicyLinks } from '../components/PolicyLinks';
import { leaveConsentGate } from '../leaveConsentGate';
import type { ConsentScreenProps } from '../routes';
import type { ConsentUIStore } from '../stores/ConsentUIStore';

const storage = StorageManager.default;

/** Until a language was confirmed once, the choice opens by itself. */
async function offerLanguage(store: ConsentUIStore): Promise<void> {
  // A failed read counts as not chosen, so the sheet opens. The stored flag is the text 'true',
  // not a boolean.
  const isChosen = await storage.getData(SELECTED_LANGUAGE).catch(() => undefined);
  if (isChosen !== 'true') store.languageVisible = true;
}

function chooseLanguage(store: ConsentUIStore, code: string): void {
  store.languageVisible = false;
  // A flag that cannot be written changes nothing now; the sheet opens by itself again when this
  // screen is next mounted.
  storage.setData([[SELECTED_LANGUAGE, 'true']]).catch(() => {});
  // The code is passed on, because the default, LocaleManager.locale, may still be the old
  // language until changeLanguage is done.
  void store.getPolicy(code);
  // When the language cannot be changed, this brings the policies back in the old one.
  const showPolicies = () => void store.getPolicy();
  // Both outcomes lead to the same call. After a change from en to th the default locale is th,
  // and policies already shown in it are not asked for again; after a failure it is still en, and
  // the th list gives way to it.
  changeLanguage(code).then(showPolicies, showPolicies);
}

/** The first thing a traveller sees: what is asked, the terms to read, and the way into the app. */
export const ConsentMainScreen = observer(function ConsentMainScreen({
  navigation,
}: ConsentScreenProps<'ConsentMain'>) {
  const stores = useStores();
  const { ConsentUIStore: store } = stores;
  const { t } = useTranslation();
  const styles = useStyles();

  // Runs on mount, and again only if the store is replaced. None of the loads waits for another;
  // getLanguage merely reorders the languages that LanguageManager already holds.
  useEffect(() => {
    void offerLanguage(store);
    void store.getPolicy();
    void store.getConsent();
    store.getLanguage(LocaleManager.locale);
  }, [store]);

  // The switches are turned on first, because leaveConsentGate stores them as they stand, and one
  // moved to off in the settings would otherwise be stored as declined.
  const acceptAll = () => {
    store.checkAllConsent();
    void leaveConsentGate(stores);
  };

  return (
    <SafeAreaWrapper noneFocus={['bottom']} style={styles.screen}>
      <ScrollViewWapper showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ConsentHeader
          language={store.currentLanguage}
          onPress={() => {
            store.languageVisible = true;
          }}
        />
        <ConsentPicture />
        <Text weight="bold" style={styles.title}>
          {t('consent.title')}
        </Text>
        <Text style={styles.text}>{t('consent.detail.purpose')}</Text>
        {!store.isLoadingPolicy && (
          <PolicyLinks
            policies={store.policy}
            onPress={(type) => navigation.navigate(Consent.TermAndPolicyDetail, { type })}
          />
        )}
        <Text style={styles.text}>{t('consent.detail.consent.setting')}</Text>
        <Text style={styles.text}>{t('consent.detail.accept.all')}</Text>
      </ScrollViewWapper>
      <FixBottomView wrapperStyle={styles.buttons}>
        <Button
          type="outline"
          size="large"
          text={t('consent.button.consent.setting')}
          disabled={store.isLoadingPolicy}
          onPress={() => navigation.navigate(Consent.ConsentSeting, { isInitial: true })}
          containerStyle={styles.button}
          style={styles.buttonBody}
        />
        <Button
          type="solid"
          size="large"
          text={t('consent.button.accept.all')}
          disabled={store.isLoadingPolicy}
          onPress={acceptAll}
          containerStyle={styles.button}
          style={styles.buttonBody}
        />
      </FixBottomView>
      <LanguageSelectionSheet
        data={store.settingLanguage}
        valueSelected={stores.locale.locale}
        visible={store.languageVisible}
        onClose={() => {
          store.languageVisible = false;
        }}
        onPress={(code) => chooseLanguage(store, code)}
      />
    </SafeAreaWrapper>
  );
});

const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, width: '100%', backgroundColor: background.white },
  content: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 16 },
  title: { marginTop: 16, fontSize: FontManager.small },
  text: { marginTop: 8, color: typography.textBody },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
  buttonBody: { paddingHorizontal: 8 },
}));
