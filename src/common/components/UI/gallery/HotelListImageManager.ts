import { prefetchPicture } from '@/platform/views/RemotePicture';

class HotelListImages {
  private readonly fetched = new Set<string>();

  /** Fetches a picture before it is shown; tells whether that worked. */
  async addImage(url: string): Promise<boolean> {
    const isThere = await prefetchPicture(url);
    if (isThere) this.fetched.add(url);
    return isThere;
  }

  isLoad(url: string): boolean {
    return this.fetched.has(url);
  }
}

export const HotelListImageManager = new HotelListImages();
