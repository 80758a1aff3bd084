/*
 * Opens the shared `Picker` on the frequent-flyer programmes. A tap is the choice, with no mark or
 * button in between, and goes either to the caller's `onSelect` or into a field of the caller's
 * store.
 */
import { observer } from 'mobx-react-lite';
import { fieldAt } from '@/common/functions/fieldAt';
import { useStores } from '@/common/functions/hook/useStores';
import { Picker } from './Picker';
import type { SelectScreenProps } from './routes';

/** Chooses a frequent-flyer programme. */
export const SelectAirlineScreen = observer(function SelectAirlineScreen({
  route: { params: { store, valueName, onSelect } = {} },
}: SelectScreenProps<'SelectAirlineScreen'>) {
  // `onSelect` wins over `store` and `valueName`, which are read only without it.
  const { SelectAirlineStore: list } = useStores();
  return (
    <Picker
      atOnce
      list={list}
      load={() => list.getAirline()}
      entries={list.getAirlineList}
      rowOf={({ id, name, airline }) => ({
        valueId: id,
        valueTitle: airline.name,
        valueSubTitle: name,
        valueIcon: airline.primaryIconUrl,
      })}
      placeholder="member.select.mileage.airline.placeolder.search"
      onChoose={onSelect ?? fieldAt(store, valueName).write}
    />
  );
});
