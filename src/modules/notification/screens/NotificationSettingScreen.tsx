/*
 * Shows the channels as a fixed list of cards and, below them, one card for each notification
 * type, all read from a store that hangs on the account profile store. A tap on a card only tells
 * that store what to open; the three sheets stay mounted beside the page and are given the same
 * store. While pushes are muted, the section of types is left out.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/account/components/Section';
import { SheetPage } from '@/modules/account/components/SheetPage';
import { ModalActivityNoti } from '../components/settings/ModalActivityNoti';
import { ModalEmailNoti } from '../components/settings/ModalEmailNoti';
import { ModalPushNoti } from '../components/settings/ModalPushNoti';
import { SettingCard } from '../components/settings/SettingCard';
import { dataOption } from '../models/settingTables';

/** How the member is told, and of what. */
export const NotificationSettingScreen = observer(function NotificationSettingScreen() {
  const store = useStores().AccountProfileStore.NotificationUIStore;
  const { t } = useTranslation();
  useEffect(() => {
    // Both loads start together. One that fails neither holds up the other nor ends as an
    // unhandled rejection.
    void Promise.allSettled([store.setupNotifications(), store.getPushSetting()]);
    // Which sheet is open is kept in the store and not in the screen, so a sheet left open would
    // otherwise be up again on the next visit.
    return () => store.closeSheets();
  }, [store]);

  return (
    <>
      <SheetPage>
        <TextStyled size="textSmall">{t('notification.header.policy')}</TextStyled>
        <Section header="notification.set.noti.title" note="notification.set.noti.note">
          {dataOption.map(({ key, icon, title, note }) => (
            <SettingCard key={key} icon={icon} title={t(title)} note={t(note)} onPress={() => store.openChannel(key)} />
          ))}
        </Section>
        {!store.flags.isMute && (
          <Section header="notification.activity.title" note="notification.activity.note">
            {store.typeNotification.map((row) => (
              <SettingCard
                key={row.key}
                icon={row.icon}
                title={t(row.title)}
                note={row.push ? t('Push') : t('off')}
                isOn={row.push}
                onPress={() => store.openActivity(row)}
              />
            ))}
          </Section>
        )}
      </SheetPage>
      <ModalPushNoti store={store} />
      <ModalEmailNoti store={store} />
      <ModalActivityNoti store={store} />
    </>
  );
});
