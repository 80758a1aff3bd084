/*
 * Connects the nationality store to the shared picker: the store loads and filters the rows, and
 * the choice is written into the form that the route names. `getNationalityList` is read during an
 * observed render, so the rows follow both the load and the search text.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { chooseNationality } from './chooseNationality';
import { namedRow, Picker } from './Picker';
import type { SelectScreenProps } from './routes';

export const SelectNationalityScreen = observer(function SelectNationalityScreen({
  route: { params = {} },
}: SelectScreenProps<'SelectNationalityScreen'>) {
  const { SelectNationalityStore: list } = useStores();
  // Without route params this is undefined, and no row is moved to the front.
  const { valueSelected } = params;
  return (
    <Picker
      list={list}
      load={() => list.getNationality(valueSelected)}
      entries={list.getNationalityList}
      rowOf={namedRow}
      placeholder="member.select.nationality.placeolder.search"
      currentId={valueSelected}
      onChoose={(nationality) => chooseNationality(nationality, params)}
    />
  );
});
