/*
 * Turns a configuration text into a gradient, or into undefined when the text is not usable, so
 * that the caller can put its own default in place.
 */
import type { Gradient } from '@/common/components/Base/GradientColor';
import { Fields } from '@/core/network/Fields';

const isNumber = (value: unknown) => typeof value === 'number';

function readPoint(fields: Fields) {
  const [x, y] = [fields.optionalNumber('x'), fields.optionalNumber('y')];
  // Half a point is dropped whole. A coordinate of 0 counts as present.
  return x === undefined || y === undefined ? undefined : { x, y };
}

/** A gradient written as JSON, such as {"colors":["#2F77FF","#2F97FF"],"locations":[0,0.55]}; nothing for other texts. */
export function readGradient(text: string): Gradient | undefined {
  try {
    const fields = new Fields(JSON.parse(text));
    const colors = fields.texts('colors');
    // Entries that are no numbers drop out here. [0,"x"] for two colours becomes [0]; one against
    // two, so the locations are left out.
    const locations = fields.list('locations').filter(isNumber) as number[];
    if (!colors.length) return undefined;
    return {
      colors,
      start: readPoint(fields.record('start')),
      end: readPoint(fields.record('end')),
      locations: locations.length === colors.length ? locations : undefined,
    };
  } catch {
    return undefined;
  }
}
