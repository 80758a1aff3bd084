/*
 * Draws a strip of passenger cards that scrolls sideways, each with a name and either a seat or a
 * text that none is chosen. Passengers and seats are matched by index, and the same index goes out
 * through `onSelect` and comes in as `current`. The strip keeps no selection of its own: the
 * caller does, and a new `current` makes the strip scroll to that card.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Passenger } from '../../../models/booking/Passenger';
import type { Slots } from '../../stores/FlightSeats';

type Props = {
  passengers: readonly Passenger[];
  /**
   * Runs parallel to `passengers`: the entry at an index is that passenger's seat, and an empty
   * one means that none is chosen.
   */
  purchasedSSRs: Slots;
  /** The place of the passenger whose turn it is. */
  current: number;
  onSelect: (index: number) => void;
};

/**
 * The scroll position is worked out from this width and the gap, so the styles must use the same
 * two constants.
 */
const WIDTH = 155;
const GAP = 12;

/** The passengers of a flight with their seats, side by side. */
export function PassengerSelection({ passengers, purchasedSSRs, current, onSelect }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    // A card and its gap take 167, so place 2 scrolls to 1.5 * 167 = 250.5, which leaves part of
    // the card before it in view. Place 0 would give -83.5 and is held at 0.
    strip.current?.scrollTo({ x: Math.max(0, (current - 0.5) * (WIDTH + GAP)) });
  }, [current]);
  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {passengers.map(({ uuid, fullname }, index) => {
        const seat = purchasedSSRs[index];
        return (
          <Touchable
            key={uuid}
            {...chosenState(index === current)}
            onPress={() => onSelect(index)}
            style={[
              styles.card,
              passengers.length > 1 && styles.ofSeveral,
              seat && styles.seated,
              index === current && styles.current,
            ]}
          >
            <TextStyled size="bage" weight="semibold" numberOfLines={1}>
              {fullname}
            </TextStyled>
            <TextStyled size="bage" color={seat ? 'textComplete' : 'textDisable'}>
              {seat?.displayValue ?? t('flight.add.on.seat.not.selected')}
            </TextStyled>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The fixed width is for several passengers; a lone card is as wide as its content. `current`
 * stands last in the card's list of styles, so its border colour wins over that of `card`.
 */
const useStyles = themedStyles(({ dividers }) => ({
  strip: { alignItems: 'center', gap: GAP, paddingLeft: MAIN_PADDINGHORIZONTAL },
  card: { gap: 2, padding: 8, borderWidth: 1, borderRadius: 8, borderColor: dividers.defaultBoarder },
  ofSeveral: { width: WIDTH },
  seated: { backgroundColor: '#F7FAF7' },
  current: { borderColor: dividers.complete },
}));
