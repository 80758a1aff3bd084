import { useEffect, useEffectEvent, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { AuthManager } from '@/core/auth/AuthManager';
import { LocalAuthenManager } from '@/core/auth/LocalAuthenManager';
import { STORAGE_BIOMETRIC } from '@/core/constants';

const DELAY = 500;

type Options = { isOff: boolean; isOnTop: () => boolean; onSuccess: () => void };

/**
 * Lets a member who chose so show a finger or the face in place of the pincode. Asks by itself once the screen is there;
 * the icon is for the key that asks again.
 */
export function useBiometrics({ isOff, isOnTop, onSuccess }: Options) {
  const [isOffered, setOffered] = useState(false);
  useEffect(() => {
    if (!isOff) AuthManager.checkActivity(STORAGE_BIOMETRIC).then(setOffered, () => {});
  }, [isOff]);

  const ask = async () => {
    // biome-ignore lint/correctness/useHookAtTopLevel: not a hook, for all its name
    if ((await LocalAuthenManager.useBiometric()).success) onSuccess();
  };
  const askFirst = useEffectEvent(() => {
    if (isOnTop()) void ask();
  });
  useEffect(() => {
    if (!isOffered) return;
    const timer = setTimeout(() => askFirst(), DELAY);
    return () => clearTimeout(timer);
  }, [isOffered]);

  const icon = isOffered ? LocalAuthenManager.renderIcon() : undefined;
  return { ask, icon: icon && ImageManager.v2.icon32[icon] };
}
