import { useMemo, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { makeSearch } from '@/common/functions/makeSearch';
import { useTranslation } from '@/core/locale/useTranslation';
import { type Choice, ChoiceList } from './ChoiceList';

/** A caller's own record with what the list shows of it. */
export type SelectionItem = Choice & {
  valueId: number | string;
  /** Found by the search, though it is not shown: "TH". */
  valueCode?: string;
};

/** What callers pass with the route. The header shows `title`, already translated. */
export type SelectionListParams<Item extends SelectionItem = SelectionItem> = {
  title?: string;
  dataList?: readonly Item[];
  /** The id of the present choice; none is 0, negative or empty. */
  valueSelected?: Item['valueId'];
  placeholder?: string;
  /** Called once, when the traveller is done: with nothing when nothing is chosen. */
  onSelect?: (item?: Item) => void;
};
type Props = { route: { params?: object }; navigation: { goBack: () => void; isFocused: () => boolean } };

const NOBODY = -1;

function openingState({ dataList = [], valueSelected }: SelectionListParams) {
  const isNone = !valueSelected || (typeof valueSelected === 'number' && valueSelected < 0);
  const present = isNone ? NOBODY : valueSelected;
  const choice = present === NOBODY ? undefined : dataList.find(({ valueId }) => valueId === present);
  return {
    items: choice ? [choice, ...dataList.filter((item) => item !== choice)] : dataList,
    markedId: present,
    choice,
  };
}

/** The screen for one choice out of a list that the caller brings. */
export function SelectionList({ route, navigation }: Props) {
  const params: SelectionListParams = route.params ?? {};
  const { t } = useTranslation();
  const [opening] = useState(() => openingState(params));
  const [{ markedId, choice }, setMarked] = useState<Pick<typeof opening, 'markedId' | 'choice'>>(opening);
  const [search, setSearch] = useState('');
  const find = useMemo(
    () => makeSearch(opening.items, (item) => [item.valueTitle, item.valueSubTitle, item.valueCode]),
    [opening],
  );
  const items = useMemo(() => find(search), [find, search]);

  const [choose] = useState(() => (item: SelectionItem) => {
    setMarked((before) =>
      before.markedId === item.valueId
        ? { markedId: NOBODY, choice: undefined }
        : { markedId: item.valueId, choice: item },
    );
  });
  const done = () => {
    if (!navigation.isFocused()) return; // pressed twice
    params.onSelect?.(choice);
    navigation.goBack();
  };
  return (
    <ChoiceList
      items={items}
      markedId={markedId}
      onChoose={choose}
      searchField={{
        placeholder: params.placeholder ?? t('flight.input.placeholder.search'),
        iconRight: ImageManager.v2.icon24.Search_24px,
      }}
      search={search}
      onSearch={setSearch}
      onDone={done}
    />
  );
}
