/*
 * Hands a file or a text to the phone's share sheet; the title doubles as the heading of Android's
 * chooser.
 */
import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';
import { done } from '../settle';
import type { ShareDetails } from './share.types';

export const share = {
  file: (uri: string) => done(() => Sharing.shareAsync(uri)),
  text: (message: string, { title, subject, url }: ShareDetails = {}) =>
    done(() => Share.share({ message, title, url }, { subject, dialogTitle: title })),
};
