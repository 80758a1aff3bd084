/*
 * Shows the security settings: ways to sign in, actions that can be protected, and details that
 * can be hidden. The switches read their values from SecurityMainUIStore and send changes back to
 * it, while AppMenuConfigManager decides which parts and rows appear. The pincode and the second
 * factor are links to screens of their own, labelled with whether they are on. The pincode matters
 * to the rest of the page, since biometrics count as on only together with it and the activities
 * appear only while it is active.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { PlainCard } from '@/common/components/Base/Card';
import { useStores } from '@/common/functions/hook/useStores';
import { LocalAuthenManager } from '@/core/auth/LocalAuthenManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { VISIBILITY_CREDIT_CARD } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { securitySwitches } from '@/modules/memberAccount/stores/securitySwitches';
import { LinkRow } from '../../components/LinkRow';
import { NoteBox } from '../../components/NoteBox';
import { Section } from '../../components/Section';
import { SheetPage } from '../../components/SheetPage';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { SwitchRow } from '../../components/SwitchRow';
import { Security } from '../routes';

/**
 * The configuration is looked up on every call, so a key that is passed here must have an entry to
 * read "visible" from.
 */
const isOffered = (key: string) => AppMenuConfigManager.get(key).visible;
const isRowOffered = ({ configKey }: { configKey: string }) => isOffered(configKey);

export const SecurityMainScreen = observer(function SecurityMainScreen({ navigation }: StackScreenProps) {
  const { ProfileStore, AccountProfileStore } = useStores();
  const { SecurityMainUIStore: store } = AccountProfileStore;
  const { t } = useTranslation();
  // The three loads run side by side, and allSettled lets one fail without affecting the others or
  // leaving an unhandled rejection. The void keeps the promise from being returned, since React
  // takes an effect's return value for its cleanup.
  useEffect(
    () => void Promise.allSettled([store.getActivity(), store.getVisibility(), securitySwitches.load()]),
    [store],
  );
  // Runs each time the screen comes into focus, also on coming back from one of the linked
  // screens, where a mount effect would not run again. Without useCallback it would run after
  // every render too.
  useFocusEffect(useCallback(() => securitySwitches.forgetUnprotected(), []));

  const { pincodeActive } = store;
  // Without a profile, the visibility switches are locked except the one for credit cards.
  const hasProfile = Boolean(ProfileStore.profileInfo);
  // Builds a card that leads to another screen. It only reports on or off; the change itself is
  // made over there.
  const wayTo = (route: string, title: string, isOn: boolean) => (
    <PlainCard>
      <LinkRow
        title={t(title)}
        notes={[t(isOn ? '2fa.setting.button.turn.on' : '2fa.setting.button.turn.off')]}
        onPress={() => navigation.navigate(route)}
      />
    </PlainCard>
  );

  // The two lists lock their rows differently. An activity that the configuration disables is
  // locked only while it is on: it cannot be switched off, but one that is off can still be
  // switched on. A visibility row is locked by the missing profile, whether it is on or off. Rows
  // that are not offered are filtered out before they are drawn.
  return (
    <SheetPage>
      <Section header="security.setting.feature.header" note="security.setting.feature.note">
        {store.compatible && isOffered('security.biometric') && (
          <>
            <PlainCard>
              <SwitchRow
                title={LocalAuthenManager.renderText()}
                value={store.biometricActive && pincodeActive}
                disabled={store.disableBiometric}
                onChange={store.switchBiometric}
              />
            </PlainCard>
            <NoteBox text={t('security.setting.fingerprint.note')} />
          </>
        )}
        {isOffered('security.pincode') &&
          wayTo(Security.SecurityPincode, 'security.setting.pincode.title', pincodeActive)}
        {isOffered('security.2fa') && (
          <>
            {wayTo(Security.Security2FA, 'security.setting.2fa.title', store.buttonTurnOff)}
            <NoteBox text={t('security.setting.2fa.note')} />
          </>
        )}
      </Section>

      {pincodeActive && isOffered('security.activity') && (
        <Section header="security.setting.activity.header" note="security.setting.activity.note">
          <PlainCard>
            {store.activities.filter(isRowOffered).map((row) => (
              <SwitchRow
                key={row.activity}
                title={t(row.name)}
                value={row.isActive}
                disabled={row.isActive && AppMenuConfigManager.get(row.configKey).disable}
                onChange={(isOn) => store.changeActivity(isOn, row)}
              />
            ))}
          </PlainCard>
        </Section>
      )}

      {isOffered('security.visibility') && (
        <Section header="security.setting.visibility.header" note="security.setting.visibility.note">
          <PlainCard>
            {store.visibilities.filter(isRowOffered).map((row) => (
              <SwitchRow
                key={row.visibility}
                title={t(row.name)}
                value={row.isActive}
                disabled={!hasProfile && row.visibility !== VISIBILITY_CREDIT_CARD}
                onChange={(isOn) => store.changeVisibility(isOn, row)}
              />
            ))}
          </PlainCard>
        </Section>
      )}
    </SheetPage>
  );
});
