/*
 * Draws one flight as a pressable box with the airline's picture, a number and the route, followed
 * by the passengers who have a saved seat. Whether `seats` is given decides its whole state:
 * without it the box is greyed, takes no press and lists nobody. The box only reports a press, and
 * its caller decides what happens then.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { AirlineImage } from '../../../components/AirlineImage';
import type { FlightDetail } from '../../../models/detail/FlightDetail';
import type { FlightSeats } from '../../stores/FlightSeats';

type Props = {
  flight: FlightDetail;
  /**
   * Counts from 1, for display only. JourneySelection passes the segment's index plus one, so the
   * numbers start again in each leg.
   */
  number: number;
  /** None for a flight on which no seat can be chosen. */
  seats: FlightSeats | undefined;
  /**
   * Called only when `seats` is given, since the box is disabled otherwise.
   */
  onPress: () => void;
};

/** A flight, and who sits where on it. */
export const SegmentBox = observer(function SegmentBox({ flight, number, seats, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  // Both lines of the title share this colour, so that they turn grey together with the arrow and
  // the box.
  const color = seats ? 'textPrimary' : 'textDisable';
  return (
    <Touchable disabled={!seats} onPress={onPress} style={[styles.box, !seats && styles.disabled]}>
      <View style={styles.line}>
        <AirlineImage airlineImage={[flight.airlineModel.primaryIconUrl ?? '']} baseSize={24} />
        <View style={styles.fill}>
          <TextStyled color={color}>{t('flight.add.on.seat.segment.title', { value: number })}</TextStyled>
          <TextStyled color={color} weight="semibold">
            {flight.route}
          </TextStyled>
        </View>
        <SVGBase xml={ImageManager.v2.icon16.Right_16px} color={seats ? icon.fillPrimary : typography.textDisable} />
      </View>
      {seats?.passengers.map(({ uuid, fullname }, slot) => {
        // `saved` runs parallel to `passengers`. An empty slot gives that passenger no line, so a
        // flight without saved seats shows its heading alone.
        const seat = seats.saved[slot];
        return (
          seat && (
            <View key={uuid} style={styles.line}>
              <Text numberOfLines={1} style={styles.fill}>
                {fullname}
              </Text>
              <Text weight="semibold">{seat.displayValue}</Text>
            </View>
          )
        );
      })}
    </Touchable>
  );
});

/**
 * `disabled` follows `box` in the list of styles, so its border colour replaces the usual one.
 * Being the same as the background, it makes the outline disappear.
 */
const useStyles = themedStyles(({ button, dividers }) => ({
  box: { gap: 6, padding: 12, borderWidth: 1, borderRadius: 12, borderColor: dividers.defaultBoarder },
  disabled: { borderColor: button.disable, backgroundColor: button.disable },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
}));
