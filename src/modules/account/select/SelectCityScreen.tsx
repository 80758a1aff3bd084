/*
 * Opens the shared `Picker` on the provinces of the country in the route's parameters and hands
 * the chosen one to `chooseCity` along with them.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { chooseCity } from './chooseAddressPart';
import { namedRow, Picker } from './Picker';
import type { SelectScreenProps } from './routes';

/** Chooses a province. */
export const SelectCityScreen = observer(function SelectCityScreen({
  route: { params = {} },
}: SelectScreenProps<'SelectCityScreen'>) {
  // `valueSelected` serves twice: the store receives it while loading, and the picker marks its
  // row.
  const { SelectCityStore: list } = useStores();
  return (
    <Picker
      list={list}
      load={() => list.getCity(params.country, params.valueSelected)}
      entries={list.getCityList}
      rowOf={namedRow}
      placeholder="member.select.city.placeolder.search"
      currentId={params.valueSelected}
      onChoose={(city) => chooseCity(city, params)}
    />
  );
});
