import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { type Choice, ChoiceList } from '@/common/components/UI/pickers/ChoiceList';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Id } from '../models/readId';

type Props<Entry> = {
  list: { search: string; clearSearch(): void };
  /** Fills the list, once for each opening. A failure leaves it empty. */
  load: () => Promise<void>;
  entries: readonly Entry[];
  rowOf: (entry: Entry) => Choice;
  /** The label of the search field. */
  placeholder: string;
  /** The id of the row that is marked until one is chosen. */
  currentId?: Id;
  /** A tap on a row is the choice: there is no mark and no button. */
  atOnce?: boolean;
  /** Stands between the button and the choice; it calls `goOn` if the choice is to be made. */
  confirm?: (entry: Entry, goOn: () => void) => void;
  /** The picker closes after it. */
  onChoose: (entry: Entry) => void;
};

/** The row of an entry that has nothing but its name. */
export const namedRow = ({ id, name }: { id?: Id; name?: string }): Choice => ({ valueId: id, valueTitle: name });

/** The body of the searchable pickers of the profile's forms. */
export const Picker = observer(function Picker<Entry>(props: Props<Entry>) {
  const { list, load, entries, rowOf, placeholder, currentId, atOnce, confirm, onChoose } = props;
  const navigation = useNavigation();
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const [chosen, setChosen] = useState<Entry>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useLayoutEffect(() => {
    list.clearSearch();
    load().catch(() => {});
  }, []);

  const finish = (entry: Entry) => {
    if (!navigation.isFocused()) return; // pressed twice
    onChoose(entry);
    navigation.goBack();
  };
  const done = (entry: Entry) => (confirm ? confirm(entry, () => finish(entry)) : finish(entry));
  return (
    <ChoiceList
      items={entries.map((entry) => ({ ...rowOf(entry), entry }))}
      markedId={chosen ? rowOf(chosen).valueId : currentId}
      withoutMarks={atOnce}
      onChoose={({ entry }) => (atOnce ? finish(entry) : setChosen(entry))}
      searchField={{
        placeholder: t(placeholder),
        iconLeft: ImageManager.v2.icon24.Search_24px,
        iconLeftColor: icon.fillPrimary,
      }}
      search={list.search}
      onSearch={(text) => {
        list.search = text;
      }}
      onDone={chosen ? () => done(chosen) : undefined}
    />
  );
});
