import { clipboard } from '../device/clipboard';
import { savePhoto } from '../photos/savePhoto';
import { done } from '../settle';
import type { ShareDetails } from './share.types';

// Desktop browsers may lack the share sheet: a picture is downloaded, a text copied.
export const share = {
  file: (uri: string) =>
    done(async () => {
      const blob = await (await fetch(uri)).blob();
      const files = [new File([blob], 'image.png', { type: blob.type })];
      if (navigator.canShare?.({ files })) await navigator.share({ files });
      else await savePhoto(uri);
    }),
  text: (text: string, { title, url }: ShareDetails = {}) =>
    'share' in navigator ? done(() => navigator.share({ text, title, url })) : clipboard.copy(text),
};
