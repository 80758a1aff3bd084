/*
 * Draws a remote picture from its cached copy. A known copy is used during rendering; otherwise an
 * effect looks it up and its answer triggers another render.
 */
import { useEffect, useState } from 'react';
import { CacheImageManager } from '@/core/device/CacheImageManager';
import { pictureCache } from '@/platform/storage/pictureCache';
import { RemotePicture } from '@/platform/views/RemotePicture';
import type { RemotePictureProps } from '@/platform/views/RemotePicture.types';

type CachedImageProps = Omit<RemotePictureProps, 'uri' | 'onError'> & { source: { uri?: string } };

/** A remote picture, drawn from a copy that the phone keeps. */
export function CachedImage({ source: { uri }, ...rest }: CachedImageProps) {
  // Keeps the address beside the place, so that a result for an earlier `uri` is ignored while
  // rendering.
  const [found, setFound] = useState<{ uri: string; place: string }>();
  const [broken, setBroken] = useState<string>();
  useEffect(() => {
    if (!uri || pictureCache.known(uri)) return;
    let wanted = true;
    void pictureCache.find(uri, CacheImageManager.getfolder()).then((place) => wanted && setFound({ uri, place }));
    return () => {
      wanted = false;
    };
  }, [uri]);
  if (!uri) return null;

  const copy = pictureCache.known(uri) ?? (found?.uri === uri ? found.place : undefined);
  // Once drawing has failed for this address, the address itself is drawn instead of the copy.
  const place = broken === uri ? uri : copy;
  return <RemotePicture {...rest} uri={place} onError={() => setBroken(uri)} />;
}
