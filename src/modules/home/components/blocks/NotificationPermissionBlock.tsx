/*
 * Offers a row that leads to the notification settings while permission is not granted. The
 * store's flag gives the first answer, and `NotificationManager.checkPermission` then replaces it
 * with its own result. The check runs on mount and again whenever the flag changes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { NotificationManager } from '@/modules/notification/managers/NotificationManager';
import type { WNDHomeUIStore } from '../../stores/WNDHomeUIStore';
import { PanelRow } from '../PanelRow';

type Props = { uiStore: WNDHomeUIStore; style?: StyleProp<ViewStyle> };

const open = () => DeeplinkManager.navigation.navigate(MainStack.NotificationSettingStack);

/** Asks to allow push messages, for as long as the phone shows none. */
export const NotificationPermissionBlock = observer(function NotificationPermissionBlock({ uiStore, style }: Props) {
  const { t } = useTranslation();
  // Read during render, where `observer` tracks what it depends on. The same value is the effect's
  // dependency, although the effect's body does not use it.
  const { allowNotification } = uiStore;
  // Starting from the store's flag avoids showing the row for a moment to someone whose flag
  // already says yes.
  const [granted, setGranted] = useState(allowNotification);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the phone allows may have changed with it
  useEffect(() => {
    // A failed check is swallowed and leaves `granted` as it was, so the row neither appears nor
    // vanishes because of an error.
    NotificationManager.checkPermission().then(setGranted, () => {});
  }, [allowNotification]);
  if (granted) return null;
  return (
    <PanelRow
      icon={<SVGBase xml={ImageManager.v2.icon32.bell_illus} />}
      title={t('home.content.notification.title')}
      subTitle={t('home.content.notification.sub.title')}
      onPress={open}
      style={[styles.block, style]}
    />
  );
});

const styles = StyleSheet.create({ block: { marginTop: 16, marginHorizontal: 16 } });
