/*
 * Gives each passenger of the tab a card that shows whether the extra is among their working
 * choices. A press goes to the kind's store with the same call whether the extra is held or not;
 * what differs is the card's button and mark. As an observer, the tab draws again when the
 * observable choices it read change.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/core/locale/useTranslation';
import { plainTypeIndex } from '../../models/addonTexts';
import type { JourneyTab } from '../KindFrame';
import { PassengerCardSelection } from '../PassengerCardSelection';
import { useAddons } from '../useAddons';
import { useIconAddon } from '../useIconAddon';

/**
 * The keys also define which kinds the tab accepts, so a kind added here becomes a valid SSRType.
 */
const TITLES = {
  PRIORITY_BOARDING: 'flight.add.on.type.priority.display.name',
  FLEXIBLE: 'flight.add.on.type.flexible.display.name',
  REFUND: 'flight.add.on.type.refund.display.name',
};

/** The passengers of a journey, for a kind to which each says yes or no. */
export const BuyTab = observer(function BuyTab({ SSRType, tab }: { SSRType: keyof typeof TITLES; tab: JourneyTab }) {
  const store = useAddons().addonItemUIStore[SSRType];
  const { t } = useTranslation();
  const icon = useIconAddon(SSRType);
  const { direction, isSameBooking, rows } = tab;
  return rows.map((row) => {
    const [held] = row.working.choices(direction)[SSRType];
    // A held extra goes before the first one offered, so the price and the press refer to the very
    // one picked. With neither, the card shows no price and no button.
    const offer = held ?? store?.offersTo(row.bookingInfo)[0];
    return (
      <PassengerCardSelection
        key={row.uuid}
        bookingInfo={row.bookingInfo}
        typeIndex={plainTypeIndex(row)}
        selectedSSR={offer}
        isSelect={!!held}
        title={t(isSameBooking ? 'add.on.depart.return.flight.short' : TITLES[SSRType])}
        icon={icon}
        slash={SSRType === 'REFUND' ? '/ ' : '/'}
        onPress={() => offer && store?.onSelectitem(direction, row.passenger, offer)}
      />
    );
  });
});
