/*
 * Lists the passengers of one tab with the plan each holds, then the guide to the plans and the
 * consent. Pressing an uninsured passenger opens the form, and pressing an insured one cancels the
 * plan and submits at once. Cards read the working selection, so a cancellation that is not
 * accepted has to be put back by hand. The consent is kept in the store, outside the passengers'
 * choices.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { whileBusy } from '@/core/state/whileBusy';
import { JourneyDirectionEnum } from '../../../models/trip/JourneyDirectionEnum';
import type { JourneyTab } from '../../components/KindFrame';
import { PassengerCardSelection } from '../../components/PassengerCardSelection';
import { plainTypeIndex } from '../../models/addonTexts';
import type { AddonItemUIStore } from '../../stores/AddonItemUIStore';
import type { PassengerRow } from '../../stores/AddonUIStore';
import { ConsentRow } from './ConsentRow';
import { GuideList } from './GuideList';

const { DEPARTURE } = JourneyDirectionEnum;

type Props = { store: AddonItemUIStore; tab: JourneyTab; onOpenForm: (uuid: string) => void };

/** The passengers of a journey. A plan covers the whole trip, so every tab shows and changes that of the first. */
export const InsuranceTab = observer(function InsuranceTab({ store, tab, onOpenForm }: Props) {
  // The steps run in order: take the plan out of the working choices, submit, and on a falsy
  // result choose again what `committed` holds. Without that last step the card would show the
  // passenger as uninsured.
  const cancel = ({ passenger, committed, working }: PassengerRow) =>
    whileBusy(async () => {
      store.onCancelItem(DEPARTURE, passenger);
      // A passenger who is still insured can cancel again.
      if (!(await store.onSubmit())) working.choose(DEPARTURE, 'INSURANCE', committed.choices(DEPARTURE).INSURANCE);
    });
  const consent = (isGiven: boolean) =>
    runInAction(() => {
      store.consentUseAndCollectionPersonalInfo = isGiven;
    });
  return (
    <>
      {tab.rows.map((row) => {
        // The plan's name and picture come from the insured details by uuid, but whether the card
        // is selected comes from the working choices. With no plan found, the title is empty.
        const plan = store.insuredDetail.get(row.uuid)?.ssr;
        const isSelect = row.working.selectedDepartureSSR.INSURANCE.length > 0;
        return (
          <PassengerCardSelection
            key={row.uuid}
            bookingInfo={row.bookingInfo}
            typeIndex={plainTypeIndex(row)}
            selectedSSR={plan}
            isSelect={isSelect}
            title={plan?.structure.name ?? ''}
            image={plan?.structure.icon}
            onPress={() => (isSelect ? cancel(row) : onOpenForm(row.uuid))}
            onPressOut={() => onOpenForm(row.uuid)}
          />
        );
      })}
      <GuideList offers={store.departureDetail} />
      <ConsentRow isGiven={store.consentUseAndCollectionPersonalInfo} onChange={consent} />
    </>
  );
});
