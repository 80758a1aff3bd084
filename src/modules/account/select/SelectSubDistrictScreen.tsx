/*
 * Connects the sub-district store to the shared picker. The route's `state` goes to the store as
 * the place to look inside, and the choice is written together with its postal code. The rows come
 * from an observed getter, so they change as places arrive or the search text is edited.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { chooseSubDistrict } from './chooseAddressPart';
import { namedRow, Picker } from './Picker';
import type { SelectScreenProps } from './routes';

export const SelectSubDistrictScreen = observer(function SelectSubDistrictScreen({
  route: { params = {} },
}: SelectScreenProps<'SelectSubDistrictScreen'>) {
  const { SelectSubDistrictStore: list } = useStores();
  return (
    <Picker
      list={list}
      load={() => list.getSubDistrict(params.state, params.valueSelected)}
      entries={list.getSubDistrictList}
      rowOf={namedRow}
      placeholder="member.select.sub.district.placeolder.search"
      currentId={params.valueSelected}
      onChoose={(subDistrict) => chooseSubDistrict(subDistrict, params)}
    />
  );
});
