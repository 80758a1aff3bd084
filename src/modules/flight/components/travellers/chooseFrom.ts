import type { SelectionItem, SelectionListParams } from '@/common/components/UI/pickers/SelectionList';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';

/** Opens a list to choose one record from. `title` is a label; `show` says how a record looks there. */
export function chooseFrom<Entry extends { readonly id: string | undefined }>(
  title: string,
  entries: readonly Entry[],
  show: (entry: Entry) => Omit<SelectionItem, 'valueId'>,
  chosen: { readonly id: string | undefined } | undefined,
  /** Gets nothing when the traveller takes the choice back. */
  onChoose: (entry?: Entry) => void,
): void {
  const params: SelectionListParams = {
    title: t(title),
    valueSelected: chosen?.id ?? '',
    dataList: entries.map((entry) => ({ ...show(entry), valueId: entry.id ?? '' })),
    onSelect: (item) => onChoose(entries.find(({ id }) => id === item?.valueId)),
  };
  DeeplinkManager.navigation.navigate(MainStack.SelectionList, params);
}
