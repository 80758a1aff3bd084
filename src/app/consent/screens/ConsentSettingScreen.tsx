/*
 * Lists the consents as cards with switches and hands the result on in one of two ways. Switch
 * moves stay in the memory of ConsentUIStore until the button is pressed. Opened from the gate,
 * the screen then leaves it with policies and consents stored; opened elsewhere, it goes back and
 * stores the consents alone.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Consent } from '@/core/navigation/Consent';
import { ConsentCard } from '../components/ConsentCard';
import { leaveConsentGate } from '../leaveConsentGate';
import type { ConsentScreenProps } from '../routes';

/** Every use of the traveller's data with its switch. Nothing is stored before it is accepted. */
export const ConsentSettingScreen = observer(function ConsentSettingScreen({
  navigation,
  route,
}: ConsentScreenProps<'ConsentSeting'>) {
  const stores = useStores();
  const { ConsentUIStore: store } = stores;
  const { t } = useTranslation();
  const styles = useStyles();

  // Loading again on mount rebuilds the switches from the accepted answers, so moves left
  // unaccepted on an earlier visit are dropped.
  useEffect(() => {
    void store.getConsent();
  }, [store]);

  const accept = () => {
    // In the gate the policies must be stored as well, and the screen stays when storing fails.
    // Without parameters isInitial is undefined, which takes the other way.
    if (route.params?.isInitial) return void leaveConsentGate(stores);
    // The screen closes without waiting for the phone; a failed write is logged.
    navigation.goBack();
    store.acceptConsent().catch((error) => console.log('The answers could not be stored', error));
  };

  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      <ScrollViewWapper contentContainerStyle={styles.content}>
        {!store.isLoading &&
          store.consentSettingList.map((setting) => (
            <ConsentCard
              key={setting.key}
              setting={setting}
              onDetails={() => navigation.navigate(Consent.ConsentDetail, { type: setting.type })}
            />
          ))}
      </ScrollViewWapper>
      <FixBottomView>
        <Button type="solid" size="large" text={t('consent.setting.button.accept')} onPress={accept} />
      </FixBottomView>
    </SafeAreaWrapper>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  content: { padding: MAIN_PADDINGHORIZONTAL, gap: 16 },
}));
