import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { useStores } from '@/common/functions/hook/useStores';
import { PermissionsManager } from '@/core/device/PermissionsManager';
import { t } from '@/core/locale/Translations';

/** A slip that is drawn out of sight, and what puts a picture of it among the traveller's photos. */
export function useSlip(savedLabel: string, failedLabel: string) {
  const { StickyStore } = useStores();
  const refShot = useRef<ComponentRef<typeof View>>(null);
  const save = async () => {
    const success = (await PermissionsManager.captureViewContentToGallery(refShot)) === true;
    StickyStore.show({ message: t(success ? savedLabel : failedLabel), success });
  };
  return { refShot, save };
}
