/*
 * Lists the visible distance units in a sheet, marks the one in use and reports a choice to the
 * caller.
 */
import { ListSheet } from '@/common/components/UI/pickers/ListSheet';
import { t } from '@/core/locale/Translations';
import type { SettingOption } from '@/core/lookups/SettingOption';

type Props = {
  visible: boolean;
  onClose: () => void;
  data: readonly SettingOption[];
  /** The id of the unit in use. */
  selected: string;
  /**
   * Gets the whole option, not just its id. The sheet is not closed here, so the caller has to do
   * that.
   */
  onSelect: (unit: SettingOption) => void;
};

/**
 * What is left in the rest object, visible and onClose, goes to the sheet unchanged.
 */
export const ModalDistanceUnit = ({ data, selected, onSelect, ...sheet }: Props) => (
  <ListSheet
    {...sheet}
    label={t('account.menu.list.distance.unit')}
    lines={data
      .filter((unit) => unit.visible)
      .map((unit) => ({
        key: unit.id,
        text: unit.name,
        selected: unit.id === selected,
        onPress: () => onSelect(unit),
      }))}
  />
);
