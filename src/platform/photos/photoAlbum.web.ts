import { done } from '../settle';

/** A browser has no albums: the picture goes to its downloads. */
export const photoAlbum = {
  mayUse: async () => true,

  download: (address: string, fileName: string, _title: string) =>
    done(async () => {
      // A link to another host would open the picture in place of the app.
      const reply = await fetch(new URL(address));
      if (!reply.ok) throw new Error(`A download ended with ${reply.status}`);
      const link = document.createElement('a');
      link.href = URL.createObjectURL(await reply.blob());
      link.download = fileName;
      link.click();
      setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
    }, 60_000),
};
