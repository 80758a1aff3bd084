/*
 * Draws the heading of a cart row in one of two shapes, chosen by the type of `title`. A string
 * becomes a single line; a route becomes two columns, each with an airport's code over its full
 * name. The codes are drawn by the same component as the plain names, so a change to its style
 * shows in both.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Airport = { readonly airportCode: string; readonly airportFullName: string };
/**
 * It is told from a name merely by not being a string, so a third kind of title would need a check
 * of its own.
 */
type Route = { readonly origin: Airport; readonly destination: Airport };

/** What a row calls its item: a name, or a flight's two airports. */
export const ContentHeader = ({ title, isDisable }: { title: string | Route; isDisable: boolean }) =>
  typeof title === 'string' ? (
    <CommonContent title={title} isDisable={isDisable} />
  ) : (
    <FlightContent {...title} isDisable={isDisable} />
  );

function CommonContent({ title, isDisable }: { title: string; isDisable: boolean }) {
  const styles = useStyles();
  return (
    <Text weight="semibold" numberOfLines={1} style={[styles.title, isDisable && styles.grey]}>
      {title}
    </Text>
  );
}

function FlightContent({ origin, destination, isDisable }: Route & { isDisable: boolean }) {
  const styles = useStyles();
  // Called as a function and not used as a component: a component created anew at each drawing
  // would be mounted anew as well.
  const airport = ({ airportCode, airportFullName }: Airport) => (
    <View style={styles.airport}>
      <CommonContent title={airportCode} isDisable={isDisable} />
      <Text numberOfLines={1} style={[styles.name, isDisable && styles.grey]}>
        {airportFullName}
      </Text>
    </View>
  );
  return (
    <View style={styles.route}>
      {airport(origin)}
      {airport(destination)}
    </View>
  );
}

/**
 * `flex: 1` gives both airports the same width however long their names are, and a name that does
 * not fit is cut at one line.
 */
const useStyles = themedStyles(({ typography }) => ({
  title: { marginVertical: 0, fontSize: FontManager.textSmall },
  route: { flexDirection: 'row', gap: 8, marginTop: 8 },
  airport: { flex: 1 },
  name: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  grey: { color: typography.textDisable },
}));
