import { memo, useEffect, useEffectEvent, useId, useMemo, useState } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { SvgAst } from 'react-native-svg';
import {
  downloadedMarkup,
  downloadMarkup,
  hasIds,
  type Paint,
  pictureOf,
  readMarkup,
  recolour,
  withOwnIds,
} from './svgMarkup';

export type SVGBaseProps = {
  /** Markup; wins over `uri`. */
  xml?: string;
  /** Where to fetch the markup from. */
  uri?: string;
  width?: number;
  height?: number;
  /** Written over every fill and stroke; `fill` and `stroke` change only their own kind. */
  color?: string;
  fill?: string;
  stroke?: string;
  style?: StyleProp<ViewStyle>;
  /** A new key draws the picture afresh. */
  keySVG?: string;
  /** Called whenever markup has been taken in. */
  onLoad?: () => void;
};

function useMarkup({ xml, uri, onLoad }: SVGBaseProps): string | undefined {
  const [last, setLast] = useState<string>();
  const loaded = useEffectEvent(() => onLoad?.());
  useEffect(() => {
    if (xml) return loaded();
    if (!uri) return setLast(undefined);
    let wanted = true;
    void downloadMarkup(uri).then((markup) => {
      if (!wanted) return;
      setLast(markup);
      if (markup) loaded();
    });
    return () => {
      wanted = false;
    };
  }, [xml, uri]);
  if (xml) return xml;
  return uri ? (downloadedMarkup(uri) ?? last) : undefined;
}

/** Draws a vector picture from its markup, in its own colours or in one. Without a picture it takes no space. */
export const SVGBase = memo(function SVGBase(props: SVGBaseProps) {
  const { width, height, color, fill, stroke, style, keySVG } = props;
  const markup = useMarkup(props);
  const own = useId();
  const paint: Paint | undefined = color ? 'color' : fill ? 'fill' : stroke ? 'stroke' : undefined;
  const colour = color || fill || stroke;
  const picture = useMemo(() => {
    if (!markup) return null;
    if (Platform.OS !== 'web' || !hasIds(markup)) return pictureOf(markup, paint, colour);
    const mine = withOwnIds(markup, own.replace(/\W/g, ''));
    return readMarkup(paint && colour ? recolour(mine, paint, colour) : mine);
  }, [markup, paint, colour, own]);
  if (!picture) return null;

  // A recoloured picture takes both measures or neither.
  const sized = !paint || (width && height);
  const override = {
    ...(sized && width ? { width } : null),
    ...(sized && height ? { height } : null),
    ...(Platform.OS === 'web' ? { 'aria-hidden': true } : null),
    style: [{ flexShrink: 0 }, style],
  };
  return <SvgAst key={keySVG} ast={picture} override={override} />;
});
