/*
 * Works out how many calendar days lie between two datetimes and prints the difference as a small
 * signed suffix, or nothing when it is zero.
 */
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { FlightDatetime } from '../../models/FlightDatetime';

type Props = { from: string; to: string };

const DAY = 86_400_000;
const dayOf = (datetime: string) => Date.parse(FlightDatetime.day(datetime)) / DAY;

/** " +1" after the time of an arrival on the next day. */
export function DayChange({ from, to }: Props) {
  const styles = useStyles();
  // Day numbers 20000 and 20001 give 1, printed as " +1"; a negative result carries its own minus.
  // A date that can't be parsed gives NaN, which is falsy and prints nothing.
  const days = dayOf(to) - dayOf(from);
  return days ? <Text style={styles.days}>{` ${days > 0 ? '+' : ''}${days}`}</Text> : null;
}

const useStyles = themedStyles(({ typography }) => ({
  days: { fontSize: FontManager.bage, color: typography.textError },
}));
