import { type ComponentProps, memo, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ImageError } from '@/common/components/UI/gallery/ImageError';

type Props = Omit<ComponentProps<typeof ImageError>, 'onError'> & {
  /** Stand-ins, in their order; an empty one ends the chain. `textWatermark` is written over these only. */
  tryUri: readonly (string | { readonly imageUrl: string })[];
  /** The stand-in at this place is shown now. */
  onErroUri?: (index: number) => void;
};

/** A room's picture, or the first of its stand-ins that loads. It keeps its state: key it by its address. */
export const ImageSafe = memo(function ImageSafe({ uri, tryUri, onErroUri, textWatermark, ...rest }: Props) {
  const [index, setIndex] = useState(uri ? -1 : 0);
  const entry = tryUri[index];
  const standIn = typeof entry === 'string' ? entry : entry?.imageUrl;
  const next = useCallback(() => setIndex(index + 1), [index]);
  const report = useEffectEvent((place: number) => onErroUri?.(place));
  useEffect(() => {
    if (standIn) report(index);
  }, [standIn, index]);
  return (
    <ImageError
      {...rest}
      key={index}
      uri={index < 0 ? uri : standIn}
      textWatermark={standIn ? textWatermark : undefined}
      onError={next}
    />
  );
});
