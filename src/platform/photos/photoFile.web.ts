import { settle } from '../settle';

/** A browser gives a picked picture a "blob:" or "data:" address, which says nothing of its name. */
export const photoFile = (address: string) =>
  settle<Blob | null>(
    async () => {
      const photo = await (await fetch(address)).blob();
      return new File([photo], `photo.${photo.type.replace(/^.*\//, '')}`, { type: photo.type });
    },
    null,
    10_000,
  );
