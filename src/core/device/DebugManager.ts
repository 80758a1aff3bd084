import { tell } from '@/platform/screen/alert';
import { ConfigurationManager } from '../config/ConfigurationManager';

/** Messages for the makers of the app, on phones whose configuration asks for them. */
export const DebugManager = {
  alert(text: string | null | undefined): void {
    if (ConfigurationManager.get('is.debug.mode.enable') === '1') tell(text ?? '');
  },
};
