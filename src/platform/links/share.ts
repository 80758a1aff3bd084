import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';
import { done } from '../settle';

export const share = {
  file: (uri: string) => done(() => Sharing.shareAsync(uri)),
  text: (message: string) => done(() => Share.share({ message })),
};
