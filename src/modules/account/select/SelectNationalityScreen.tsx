import { observer } from 'mobx-react-lite';
import { fieldAt } from '@/common/functions/fieldAt';
import { useStores } from '@/common/functions/hook/useStores';
import type { AppNationality } from '@/core/lookups/AppNationalityManager';
import { namedRow, Picker } from './Picker';
import type { SelectScreenProps } from './routes';

export const SelectNationalityScreen = observer(function SelectNationalityScreen({
  route: { params: { store, valueName, valueSelected } = {} },
}: SelectScreenProps<'SelectNationalityScreen'>) {
  const { SelectNationalityStore: list } = useStores();
  return (
    <Picker
      list={list}
      load={() => list.getNationality(valueSelected)}
      entries={list.getNationalityList}
      rowOf={namedRow}
      placeholder="member.select.nationality.placeolder.search"
      currentId={valueSelected}
      onChoose={({ id, code, name }) => fieldAt<AppNationality>(store, valueName).change({ id, code, name })}
    />
  );
});
