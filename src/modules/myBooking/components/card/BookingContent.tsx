/*
 * Turns a booking model into the two lines that sum it up, choosing the fields by product type.
 * Flights get a pair of airport blocks with a plane between them, and the other products share the
 * Lines component directly. The isDisable flag is passed down unchanged and ends as the muted text
 * colour in Lines.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { MyBookingFlight, MyBookingModel } from '../../models/MyBookingModel';

type Props<Model> = { model: Model; isDisable: boolean };

/** What was booked, in two lines. */
export function BookingContent({ model, isDisable }: Props<MyBookingModel>) {
  // The type narrows the model, so each case can reach the fields of its own product. There is no
  // default: a product added to the union needs a case here.
  switch (model.type) {
    case 'Flight':
      return <BookingFlightContent model={model} isDisable={isDisable} />;
    case 'Hotel':
      return <Lines first={model.hotelName} second={model.location} isDisable={isDisable} />;
    // The place comes first for a car, with the vehicle below it; the other products that show a
    // location put it second.
    case 'Car_Rental':
      return <Lines first={model.location} second={model.vehicleModel} isDisable={isDisable} />;
    case 'Tour':
      return <Lines first={model.tourName} second={model.location} isDisable={isDisable} />;
    case 'Activities':
      return <Lines first={model.packageName} second={model.location} isDisable={isDisable} />;
  }
}

/**
 * Takes the narrowed flight model, since origin and destination are read straight from it.
 */
function BookingFlightContent({ model: { origin, destination }, isDisable }: Props<MyBookingFlight>) {
  const styles = useStyles();
  const { fillEmpty } = useTheme().color.icon;
  return (
    <View style={styles.route}>
      <Lines isAirport first={origin.code} second={origin.fullName} isDisable={isDisable} />
      <SVGBase xml={ImageManager.v2.icon16.Airplane_16px} color={fillEmpty} style={styles.plane} />
      <Lines isAirport first={destination.code} second={destination.fullName} isDisable={isDisable} />
    </View>
  );
}

type LinesProps = { first: string; second: string; isDisable: boolean; isAirport?: boolean };

/**
 * An empty second line is left out, so no blank row remains. The double negation matters: a bare
 * empty string would be rendered inside a View, where React Native does not accept text.
 */
function Lines({ first, second, isDisable, isAirport }: LinesProps) {
  const styles = useStyles();
  return (
    <View style={isAirport && styles.airport}>
      <Text weight="semibold" numberOfLines={1} style={isDisable && styles.disabled}>
        {first}
      </Text>
      {!!second && (
        <Text numberOfLines={1} style={[styles.second, isAirport && styles.small, isDisable && styles.disabled]}>
          {second}
        </Text>
      )}
    </View>
  );
}

/**
 * Each airport takes at most 40% of the width, which leaves a fifth for the plane and gaps when
 * both names are long. Small and disabled are applied after second, so that they override its size
 * and colour.
 */
const useStyles = themedStyles(({ typography }) => ({
  route: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  airport: { maxWidth: '40%' },
  plane: { marginTop: 3 },
  second: { fontSize: FontManager.extraSmall, color: typography.textBody },
  small: { fontSize: FontManager.bage },
  disabled: { color: typography.textDisable },
}));
