import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { translatedTypeIndex } from '../../models/addonTexts';
import type { JourneyTab } from '../KindFrame';
import { useAddons } from '../useAddons';
import { useModal } from '../useModal';
import { type ChoiceKind, ChoiceModal } from './ChoiceModal';
import { PassengerCard } from './PassengerCard';

type Props = { kind: ChoiceKind; tab: JourneyTab; ignoreAvailable?: boolean };

/** The passengers of a journey, each of whom opens a dialog with the kind's offers. */
export const ChoiceTab = observer(function ChoiceTab({ kind, tab, ignoreAvailable }: Props) {
  const store = useAddons().addonItemUIStore[kind];
  const { isVisible, open, close } = useModal();
  const [selectedPassenger, setSelectedPassenger] = useState<string>();
  const opened = tab.rows.find(({ uuid }) => uuid === selectedPassenger);
  return (
    <>
      {tab.rows.map((row) => (
        <PassengerCard
          key={row.uuid}
          bookingInfo={row.bookingInfo}
          ssrType={kind}
          selectItems={row.committed.choices(tab.direction)[kind]}
          loading={store?.loading}
          typeIndex={translatedTypeIndex(row)}
          ignoreAvailable={ignoreAvailable}
          onPress={() => {
            setSelectedPassenger(row.uuid);
            open();
          }}
        />
      ))}
      {opened && <ChoiceModal kind={kind} tab={tab} row={opened} isVisible={isVisible} onClose={close} />}
    </>
  );
});
