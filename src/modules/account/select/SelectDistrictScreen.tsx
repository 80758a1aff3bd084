/*
 * Opens the shared `Picker` on the districts of the province in `params.state` and hands the
 * chosen one to `chooseDistrict` together with the route's parameters.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { chooseDistrict } from './chooseAddressPart';
import { namedRow, Picker } from './Picker';
import type { SelectScreenProps } from './routes';

export const SelectDistrictScreen = observer(function SelectDistrictScreen({
  route: { params = {} },
}: SelectScreenProps<'SelectDistrictScreen'>) {
  // The store lives longer than the screen, so `getDistrict` is told the province at each opening.
  const { SelectDistrictStore: list } = useStores();
  return (
    <Picker
      list={list}
      load={() => list.getDistrict(params.state, params.valueSelected)}
      entries={list.getDistrictList}
      rowOf={namedRow}
      placeholder="member.select.district.placeolder.search"
      currentId={params.valueSelected}
      onChoose={(district) => chooseDistrict(district, params)}
    />
  );
});
