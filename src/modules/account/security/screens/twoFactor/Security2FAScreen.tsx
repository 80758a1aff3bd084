/*
 * Lists the second factors in two groups, those in use and those still to be set up, and leads
 * from each to its setup screen. Opening the screen loads the methods into SecurityMainUIStore,
 * whose two lists are then drawn by the same card function. Leaving the screen clears that part of
 * the store, so the next visit loads it again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { PlainCard } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import type { SecurityMethod } from '@/core/auth/securityRows';
import { useTranslation } from '@/core/locale/useTranslation';
import { LinkRow } from '../../../components/LinkRow';
import { NoteBox } from '../../../components/NoteBox';
import { SheetPage } from '../../../components/SheetPage';
import type { StackScreenProps } from '../../../components/StackScreenProps';
import { SwitchRow } from '../../../components/SwitchRow';
import { Security } from '../../routes';

/**
 * Keyed by the key of a security method. A key that is not listed gives undefined, although the
 * type promises a string, so the lookup has to be checked before use.
 */
const setupScreens: Readonly<Record<string, string>> = {
  email: Security.Setup2FAEmail,
  mobile: Security.Setup2FAMobile,
  authenticationApp: Security.SetupAuthenticator,
};

/** The second factors that are on, and those that can be set up. */
export const Security2FAScreen = observer(function Security2FAScreen({ navigation }: StackScreenProps) {
  const { SecurityMainUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const styles = useStyles();
  useEffect(() => {
    // A failed load is swallowed here, and the page goes on showing whatever the lists hold.
    store.get2FAMethod().catch(() => {});
    // The function is returned, not called: React runs it as the cleanup when the screen unmounts
    // or the store changes. It is called without the store as its receiver, so it has to work that
    // way.
    return store.clearStore2FA;
  }, [store]);

  // Used for both groups. The value of a method is passed on only while it is active, and pressing
  // a method without a setup screen does nothing.
  const card = (methods: readonly SecurityMethod[]) => (
    <PlainCard style={styles.methods}>
      {methods.map(({ key, icon, title, note, value, isActive }) => (
        <LinkRow
          key={key}
          icon={<SVGBase xml={ImageManager.v2.icon32[icon]} width={36} height={36} color={ColorManager.main1} />}
          weight="bold"
          title={t(title)}
          notes={[t(note), isActive ? value : undefined]}
          onPress={() => setupScreens[key] && navigation.navigate(setupScreens[key])}
        />
      ))}
    </PlainCard>
  );
  // Both are read as properties, without a call, and during the render, so that the observer can
  // follow them.
  const { getSecurityMethodActive: on, getSecurityMethodInActive: off } = store;

  // Three cases depend on the lengths. With no active method, a note takes the place of the first
  // card. With some active and none left over, the "all done" panel stands in for the second. With
  // both lists empty, the note appears but the panel does not, since having nothing to list is not
  // the same as having set up everything.
  return (
    <SheetPage>
      <TextStyled size="textSmall" color="textBody">
        {t('2fa.setting.note')}
      </TextStyled>
      <SwitchRow
        icon={<SVGBase xml={ImageManager.commons.rectangle_icon} />}
        title="Using 2FA"
        value={store.visibleTurnOffModal}
        onChange={(isOn) => {
          store.visibleTurnOffModal = isOn;
        }}
      />
      <Title text={t('2fa.setting.active.header')} />
      {on.length > 0 ? card(on) : <NoteBox text={t('2fa.setting.active.text.no.items')} />}
      <Title text={t('2fa.setting.inactive.header')} />
      {off.length > 0 && card(off)}
      {off.length === 0 && on.length > 0 && (
        <View style={styles.allDone}>
          <SVGBase xml={ImageManager.v2.icon32.Check_Fill_32px} color={ColorManager.white} />
          <TextStyled centered size="textSmall" color="textWhite">
            {t('2fa.setting.inactive.text.all.done')}
          </TextStyled>
        </View>
      )}
      <NoteBox text={t('2fa.setting.note.2')} />
    </SheetPage>
  );
});

const useStyles = themedStyles(({ background }) => ({
  methods: { gap: 12 },
  allDone: { alignItems: 'center', gap: 4, padding: 16, borderRadius: 12, backgroundColor: background.toggleSelected },
}));
