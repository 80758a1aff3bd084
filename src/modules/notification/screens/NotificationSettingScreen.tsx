import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ModalActivityNoti } from '../components/settings/ModalActivityNoti';
import { ModalEmailNoti } from '../components/settings/ModalEmailNoti';
import { ModalPushNoti } from '../components/settings/ModalPushNoti';
import { SettingCard } from '../components/settings/SettingCard';
import { dataOption } from '../models/settingTables';

/** How the member is told, and of what. */
export const NotificationSettingScreen = observer(function NotificationSettingScreen() {
  const store = useStores().AccountProfileStore.NotificationUIStore;
  const { t } = useTranslation();
  const styles = useStyles();
  useEffect(() => {
    void Promise.allSettled([store.setupNotifications(), store.getPushSetting()]);
    return () => store.closeSheets();
  }, [store]);

  return (
    <>
      <ScrollViewWapper useInsetBottom showsVerticalScrollIndicator={false} style={styles.screen}>
        <MainLayout>
          <Text>{t('notification.header.policy')}</Text>
          <Title type="normal" text={t('notification.set.noti.title')} style={styles.title} />
          <Text style={styles.note}>{t('notification.set.noti.note')}</Text>
          {dataOption.map(({ key, icon, title, note }) => (
            <SettingCard key={key} icon={icon} title={t(title)} note={t(note)} onPress={() => store.openChannel(key)} />
          ))}
          {!store.flags.isMute && (
            <>
              <Title type="normal" text={t('notification.activity.title')} style={styles.title} />
              <Text style={styles.note}>{t('notification.activity.note')}</Text>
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
            </>
          )}
        </MainLayout>
      </ScrollViewWapper>
      <ModalPushNoti store={store} />
      <ModalEmailNoti store={store} />
      <ModalActivityNoti store={store} />
    </>
  );
});

const useStyles = themedStyles(({ background, typography }) => ({
  screen: { backgroundColor: background.white },
  title: { marginTop: 24 },
  note: { fontSize: FontManager.extraSmall, color: typography.textBody },
}));
