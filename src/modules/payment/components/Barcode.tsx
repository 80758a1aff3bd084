import { useMemo } from 'react';
import { PixelRatio } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { code128 } from '../barcode/code128';

/** Bars blur unless they are whole pixels wide; wider than this they gain nothing. */
const WIDEST_BAR = 3;
/** Readers want this much white at either side, in bars. */
const QUIET = 10;

type Props = {
  value: string;
  height: number;
  /** Its white sides included. */
  maxWidth: number;
};

/** A barcode that the scanner of a shop reads off the screen. */
export function Barcode({ value, height, maxWidth }: Props) {
  const { bars, size } = useMemo(() => {
    let x = QUIET;
    const drawn = code128(value).map((width, at) => {
      const bar = at % 2 === 0 ? `M${x} 0h${width}v1h-${width}z` : '';
      x += width;
      return bar;
    });
    return { bars: drawn.join(''), size: x + QUIET };
  }, [value]);
  if (!bars) return null;
  const fitting = Math.min(maxWidth / size, WIDEST_BAR);
  const pixels = PixelRatio.get();
  const bar = Math.floor(fitting * pixels) / pixels || fitting;
  return (
    <Svg width={bar * size} height={height} viewBox={`0 0 ${size} 1`} preserveAspectRatio="none">
      <Path d={bars} fill="#000" />
    </Svg>
  );
}
