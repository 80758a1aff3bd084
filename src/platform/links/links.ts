import { Linking } from 'react-native';
import { done, settle } from '../settle';
import { mayLeave } from './mayLeave';

export const links = {
  /** The link that opened the app. */
  first: () => settle(() => Linking.getInitialURL(), null, 3000),
  /** A phone shows no address. */
  forget(_url: string): void {},
  hear(heard: (url: string) => void): () => void {
    const events = Linking.addEventListener('url', ({ url }) => heard(url));
    return () => events.remove();
  },
  /** Whether the app itself is what stands at this address. */
  isApp: (_url: string) => false,
  canOpen: async (url: string) => mayLeave(url) && settle(() => Linking.canOpenURL(url), false, 3000),
  /** Opens an address outside the app; false when nothing on the phone takes it. */
  open: async (url: string) => mayLeave(url) && done(() => Linking.openURL(url), 5000),
  /** Opens an address that is still asked for. */
  openOnceKnown: async (url: Promise<string>): Promise<boolean> => links.open(await settle(() => url, '')),
};
