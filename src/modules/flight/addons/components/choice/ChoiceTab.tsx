/*
 * Lists a journey's passengers as cards and keeps a single dialog for whichever of them was
 * pressed. The cards read the committed choices and the dialog the working ones, so a pick made in
 * the dialog reaches the card once it is committed.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { translatedTypeIndex } from '../../models/addonTexts';
import type { JourneyTab } from '../KindFrame';
import { useAddons } from '../useAddons';
import { useModal } from '../useModal';
import { type ChoiceKind, ChoiceModal } from './ChoiceModal';
import { PassengerCard } from './PassengerCard';

type Props = { SSRType: ChoiceKind; tab: JourneyTab; ignoreAvailable?: boolean };

/** The passengers of a journey, each of whom opens a dialog with the kind's offers. */
export const ChoiceTab = observer(function ChoiceTab({ SSRType, tab, ignoreAvailable }: Props) {
  const store = useAddons().addonItemUIStore[SSRType];
  const { isVisible, open, close } = useModal();
  // Holds the uuid and not the row, so each render looks up the current row and the dialog never
  // works on an outdated one.
  const [selectedPassenger, setSelectedPassenger] = useState<string>();
  // Closing does not clear the uuid, so the dialog stays mounted with its content while it is
  // hidden. Before the first press nothing is found and no dialog is drawn.
  const opened = tab.rows.find(({ uuid }) => uuid === selectedPassenger);
  return (
    <>
      {tab.rows.map((row) => (
        <PassengerCard
          key={row.uuid}
          bookingInfo={row.bookingInfo}
          ssrType={SSRType}
          selectItems={row.committed.choices(tab.direction)[SSRType]}
          loading={store?.loading}
          typeIndex={translatedTypeIndex(row)}
          ignoreAvailable={ignoreAvailable}
          onPress={() => {
            setSelectedPassenger(row.uuid);
            open();
          }}
        />
      ))}
      {opened && <ChoiceModal SSRType={SSRType} tab={tab} row={opened} isVisible={isVisible} onClose={close} />}
    </>
  );
});
